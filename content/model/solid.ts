/** Solids as signed distances: small shapes that are joined, cut and moved before they become meshes. */
export type V3 = readonly [number, number, number];
/** A value for each axis. */
export const v3 = (value: (axis: 0 | 1 | 2) => number): V3 => [value(0), value(1), value(2)];
/**
 * A shape is a function that tells how far a point is from the surface. The builders below make
 * one from numbers, or wrap the functions of other solids, so a finished model is a nest of calls
 * that run anew for every point asked.
 */
export interface Solid {
  /**
   * Less than 0 inside, 0 on the surface, more than 0 outside. Some shapes give an estimate
   * instead of the exact distance.
   */
  d(x: number, y: number, z: number): number;
  /**
   * The box must hold the whole shape. The contact shade skips solids whose box is too far away,
   * and a colour that changes with height runs from `lo` to `hi`, so a box that is too large
   * shifts the colours.
   */
  lo: V3;
  hi: V3;
}

const RAD = Math.PI / 180;
const clamp = (v: number, low = 0, high = 1) => Math.min(Math.max(v, low), high);
/**
 * Does not clamp `t`: beyond 0 to 1 it runs on past `a` and `b`.
 */
export const mix = (a: number, b: number, t: number) => a + (b - a) * t;
const solid = (lo: V3, hi: V3, d: Solid['d']): Solid => ({ d, lo, hi });

/**
 * Exact for a single radius, where the formula comes down to distance minus `r`; an estimate when
 * the three radii differ.
 */
export function ball([cx, cy, cz]: V3, r: number | V3): Solid {
  const [rx, ry, rz] = typeof r === 'number' ? [r, r, r] : r;
  return solid([cx - rx, cy - ry, cz - rz], [cx + rx, cy + ry, cz + rz], (x, y, z) => {
    const px = (x - cx) / rx;
    const py = (y - cy) / ry;
    const pz = (z - cz) / rz;
    const k0 = Math.sqrt(px * px + py * py + pz * pz);
    // In the very centre the formula below would divide 0 by 0.
    if (k0 < 1e-6) return -Math.min(rx, ry, rz);
    const qx = px / rx;
    const qy = py / ry;
    const qz = pz / rz;
    return (k0 * (k0 - 1)) / Math.sqrt(qx * qx + qy * qy + qz * qz);
  });
}

/** A limb: a ball swept along a smooth path of [x, y, z, radius] points. */
export function limb(points: readonly (readonly [number, number, number, number])[], steps = 4): Solid {
  const path: number[][] = [];
  // The first and last points stand in for the neighbours they lack.
  const at = (i: number) => points[clamp(i, 0, points.length - 1)]!;
  for (let i = 0; i < points.length - 1; i++) {
    // A Catmull-Rom curve from `b` to `c`, bent by `a` and `d`. It goes through the given points,
    // and the radius is smoothed just like the place.
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    // Two points give a straight line, which needs no steps between.
    const n = points.length === 2 ? 1 : steps;
    for (let s = 0; s < n; s++) {
      const t = s / n;
      path.push(
        [0, 1, 2, 3].map(
          (k) =>
            0.5 *
            (2 * b[k]! +
              (c[k]! - a[k]!) * t +
              (2 * a[k]! - 5 * b[k]! + 4 * c[k]! - d[k]!) * t * t +
              (3 * b[k]! - a[k]! - 3 * c[k]! + d[k]!) * t ** 3),
        ),
      );
    }
  }
  // The steps stop short of the end of a stretch, because the next one starts there; so the last
  // point is still missing. Three points in 4 steps make 2 * 4 + 1 = 9.
  path.push([...at(points.length - 1)]);
  const lo = v3((k) => Math.min(...path.map((p) => p[k]! - p[3]!)));
  const hi = v3((k) => Math.max(...path.map((p) => p[k]! + p[3]!)));
  return solid(lo, hi, (x, y, z) => {
    let best = 1e9;
    for (let i = 0; i < path.length - 1; i++) {
      const p = path[i]!;
      const q = path[i + 1]!;
      const bx = q[0]! - p[0]!;
      const by = q[1]! - p[1]!;
      const bz = q[2]! - p[2]!;
      const ax = x - p[0]!;
      const ay = y - p[1]!;
      const az = z - p[2]!;
      // The nearest place on this stretch, kept between its ends. The tiny addend avoids dividing
      // by 0 where two points coincide.
      const t = clamp((ax * bx + ay * by + az * bz) / (bx * bx + by * by + bz * bz + 1e-9));
      const dx = ax - bx * t;
      const dy = ay - by * t;
      const dz = az - bz * t;
      // The radius changes along the stretch: halfway from 0.1 to 0.2 it is 0.15.
      const d = Math.sqrt(dx * dx + dy * dy + dz * dz) - mix(p[3]!, q[3]!, t);
      if (d < best) best = d;
    }
    return best;
  });
}

/**
 * Takes half sizes. The rounding is cut from the corners and adds nothing outside: with `hx` 0.5
 * and `round` 0.02, the side at 0.5 has `qx` 0.02, and 0.02 - 0.02 = 0.
 */
export function box([cx, cy, cz]: V3, [hx, hy, hz]: V3, round = 0.02): Solid {
  return solid([cx - hx, cy - hy, cz - hz], [cx + hx, cy + hy, cz + hz], (x, y, z) => {
    const qx = Math.abs(x - cx) - hx + round;
    const qy = Math.abs(y - cy) - hy + round;
    const qz = Math.abs(z - cz) - hz + round;
    const ox = Math.max(qx, 0);
    const oy = Math.max(qy, 0);
    const oz = Math.max(qz, 0);
    return Math.sqrt(ox * ox + oy * oy + oz * oz) + Math.min(Math.max(qx, qy, qz), 0) - round;
  });
}

/**
 * Points in order around the shape. It closes by itself, so the first point need not be repeated.
 */
export type Outline = readonly (readonly [number, number])[];

/** A star of n points between two radii. */
export const star = (n: number, outer: number, inner: number): Outline =>
  Array.from({ length: n * 2 }, (_, i) => {
    // Starts at the top with an outer point; a star of 5 has 10 corners, 36 degrees apart.
    const angle = (i * Math.PI) / n;
    const r = i % 2 === 1 ? inner : outer;
    return [Math.sin(angle) * r, Math.cos(angle) * r] as const;
  });

/** How far a point is from an outline; less than 0 inside. */
function distanceTo(outline: Outline): (x: number, y: number) => number {
  // Six numbers for each side, worked out once because the function below runs so often: a corner,
  // the way to the corner before it, that one's height and the squared length.
  const sides = Float64Array.from(
    outline.flatMap(([ax, ay], i) => {
      // For the first corner this is `at(-1)`, the last one, which closes the outline.
      const [bx, by] = outline.at(i - 1)!;
      return [ax, ay, bx - ax, by - ay, by, (bx - ax) ** 2 + (by - ay) ** 2 + 1e-12];
    }),
  );
  return (x, y) => {
    // Holds the square of the distance until the end, which saves a root for each side.
    let d = 1e9;
    let inside = false;
    for (let i = 0; i < sides.length; i += 6) {
      const ay = sides[i + 1]!;
      const ex = sides[i + 2]!;
      const ey = sides[i + 3]!;
      const wx = x - sides[i]!;
      const wy = y - ay;
      const t = clamp((wx * ex + wy * ey) / sides[i + 5]!);
      const dx = wx - ex * t;
      const dy = wy - ey * t;
      d = Math.min(d, dx * dx + dy * dy);
      // Counts the sides that a ray towards +x crosses: an odd number means inside. A level side
      // fails the first test, so `ey` is not 0 in the division.
      if (ay > y !== sides[i + 4]! > y && wx < (ex * wy) / ey) inside = !inside;
    }
    return inside ? -Math.sqrt(d) : Math.sqrt(d);
  };
}

/** Turns an outline of [radius, height] points around the y axis. */
export function lathe(outline: Outline, round = 0): Solid {
  const r = Math.max(...outline.map((p) => p[0])) + round;
  const ys = outline.map((p) => p[1]);
  const distance = distanceTo(outline);
  // A point counts by its distance from the axis: x 3 and z 4 are looked up at radius 5.
  return solid(
    [-r, Math.min(...ys) - round, -r],
    [r, Math.max(...ys) + round, r],
    (x, y, z) => distance(Math.sqrt(x * x + z * z), y) - round,
  );
}

type Span = readonly [from: number, to: number];
/** A ring around the y axis between two radii and two heights; from a radius of 0 it is a disc. */
export const hoop = ([inner, outer]: Span, [low, high]: Span, round = 0): Solid =>
  lathe(
    [
      [inner, low],
      [outer, low],
      [outer, high],
      [inner, high],
    ],
    round,
  );

/** Gives an outline in the xy plane a thickness along z that thins to `edge` of itself at the rim (a blade). */
export function plate(outline: Outline, thick: number, round = 0.01, bevel = 0): Solid {
  const xs = outline.map((p) => p[0]);
  const ys = outline.map((p) => p[1]);
  const distance = distanceTo(outline);
  // `thick` is half the thickness, and `round` is added on all sides.
  return solid(
    [Math.min(...xs) - round, Math.min(...ys) - round, -thick - round],
    [Math.max(...xs) + round, Math.max(...ys) + round, thick + round],
    (x, y, z) => {
      const f = distance(x, y);
      // With a `bevel` of 0.1, a point 0.05 inside the rim gets half the thickness, and from 0.1
      // inwards all of it. At the rim 0.12 of it is left, so that a blade does not thin to
      // nothing.
      const t = bevel ? thick * clamp(-f / bevel, 0.12) : thick;
      const w = Math.abs(z) - t;
      return Math.min(Math.max(f, w), 0) + Math.hypot(Math.max(f, 0), Math.max(w, 0)) - round;
    },
  );
}

const cover = (s: readonly Solid[], grow = 0): [V3, V3] => [
  v3((k) => Math.min(...s.map((o) => o.lo[k])) - grow),
  v3((k) => Math.max(...s.map((o) => o.hi[k])) + grow),
];

/** Union; `k` is the width of the soft seam. */
export function join(k: number, ...parts: Solid[]): Solid {
  // The soft seam swells beyond the parts, by k / 4 where two are equally near, so the box grows
  // as much. At least one part is needed.
  const [lo, hi] = cover(parts, k / 4);
  return solid(lo, hi, (x, y, z) => {
    let d = parts[0]!.d(x, y, z);
    for (let i = 1; i < parts.length; i++) {
      const e = parts[i]!.d(x, y, z);
      // 1 where both are equally near, 0 from a difference of `k` on. With `k` 0.1 and both at
      // 0.02, the result is 0.02 - 0.025 = -0.005: the gap between them is filled.
      const h = k > 0 ? Math.max(k - Math.abs(d - e), 0) / k : 0;
      d = Math.min(d, e) - (h * h * k) / 4;
    }
    return d;
  });
}
/**
 * Takes `b` away from `a` by turning it inside out. Cutting adds nothing, so the box of `a` still
 * holds the rest; it is not made smaller.
 */
export function cut(a: Solid, b: Solid, k = 0): Solid {
  return solid(a.lo, a.hi, (x, y, z) => {
    const d = a.d(x, y, z);
    const e = -b.d(x, y, z);
    const h = k > 0 ? Math.max(k - Math.abs(d - e), 0) / k : 0;
    return Math.max(d, e) + (h * h * k) / 4;
  });
}
export function common(a: Solid, b: Solid, k = 0): Solid {
  // Cutting off all that is not in `b` leaves what both share, with the same soft seam.
  const c = cut(a, { ...b, d: (x, y, z) => -b.d(x, y, z) }, k);
  return solid(
    v3((k) => Math.max(a.lo[k], b.lo[k])),
    v3((k) => Math.min(a.hi[k], b.hi[k])),
    c.d,
  );
}
/** The half space below (`-`) or above (`+`) a height, to cut with. */
export const above = (h: number): Solid => solid([-9, h, -9], [9, 9, 9], (_x, y) => h - y);
/**
 * `common` with a half space also trims the box, while `cut` keeps it whole.
 */
export const below = (h: number): Solid => solid([-9, -9, -9], [9, h, 9], (_x, y) => y - h);
/** Repeats what stands on the +x side on the other side. */
export const both = (s: Solid): Solid => {
  // The wider side sets both: from 0.1 to 0.3 becomes from -0.3 to 0.3.
  const m = Math.max(Math.abs(s.lo[0]), Math.abs(s.hi[0]));
  return solid([-m, s.lo[1], s.lo[2]], [m, s.hi[1], s.hi[2]], (x, y, z) =>
    Math.min(s.d(x, y, z), s.d(-x, y, z)),
  );
};
/**
 * Moves the question instead of the shape: the point is shifted back and put to the solid as it
 * was.
 */
export const move = (s: Solid, [a, b, c]: V3): Solid =>
  solid([s.lo[0] + a, s.lo[1] + b, s.lo[2] + c], [s.hi[0] + a, s.hi[1] + b, s.hi[2] + c], (x, y, z) =>
    s.d(x - a, y - b, z - c),
  );
/**
 * Grows the solid by `r` on all sides; a negative `r` shrinks it.
 */
export const swell = (s: Solid, r: number): Solid =>
  solid(
    v3((k) => s.lo[k] - r),
    v3((k) => s.hi[k] + r),
    (x, y, z) => s.d(x, y, z) - r,
  );
/**
 * Scales from the origin, so what stands away from it moves, too. The factors must be above 0.
 */
export const size = (s: Solid, k: number | V3): Solid => {
  const [a, b, c] = typeof k === 'number' ? [k, k, k] : k;
  // Uneven factors distort distances; the smallest one keeps them from coming out too long. A ball
  // of radius 1 sized by [2, 1, 1] tells 1 at x = 4, where the true distance is 2.
  const m = Math.min(a, b, c);
  return solid(
    [s.lo[0] * a, s.lo[1] * b, s.lo[2] * c],
    [s.hi[0] * a, s.hi[1] * b, s.hi[2] * c],
    (x, y, z) => s.d(x / a, y / b, z / c) * m,
  );
};
/** Turns a solid around the origin: degrees about x, then y, then z. */
export function turn(s: Solid, [ax, ay, az]: V3): Solid {
  const [cx, sx, cy, sy, cz, sz] = [
    Math.cos(ax * RAD),
    Math.sin(ax * RAD),
    Math.cos(ay * RAD),
    Math.sin(ay * RAD),
    Math.cos(az * RAD),
    Math.sin(az * RAD),
  ];
  // The three turns in one matrix, row by row.
  const m = [
    cz * cy,
    cz * sy * sx - sz * cx,
    cz * sy * cx + sz * sx,
    sz * cy,
    sz * sy * sx + cz * cx,
    sz * sy * cx - cz * sx,
    -sy,
    cy * sx,
    cy * cx,
  ] as const;
  // The bits of `i` choose a low or high side for each axis: 5 is high x, low y, high z. The new
  // box encloses the turned corners, so it may be roomier than the shape.
  const corners = [0, 1, 2, 3, 4, 5, 6, 7]
    .map((i) => [i & 1 ? s.hi[0] : s.lo[0], i & 2 ? s.hi[1] : s.lo[1], i & 4 ? s.hi[2] : s.lo[2]] as V3)
    .map(([x, y, z]) => [
      m[0] * x + m[1] * y + m[2] * z,
      m[3] * x + m[4] * y + m[5] * z,
      m[6] * x + m[7] * y + m[8] * z,
    ]);
  // Reads the matrix by columns, which for a rotation is its inverse: the point is turned back
  // before `s` is asked.
  return solid(
    v3((k) => Math.min(...corners.map((c) => c[k]!))),
    v3((k) => Math.max(...corners.map((c) => c[k]!))),
    (x, y, z) =>
      s.d(m[0] * x + m[3] * y + m[6] * z, m[1] * x + m[4] * y + m[7] * z, m[2] * x + m[5] * y + m[8] * z),
  );
}
