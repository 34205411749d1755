/** Draws a built mesh as an icon without any graphics card: one light, the game's shading steps, a thick outline. */
import sharp from 'sharp';
import type { Overlay } from './glb';
import type { Mesh } from './skin';

export interface View {
  turn?: number;
  tilt?: number;
  roll?: number;
  /** Part of the figure to show: from this height up. */ from?: number;
  fill?: number;
}
const srgb = (v: number) => (v <= 0.0031308 ? v * 12.92 : 1.055 * Math.min(1, v) ** (1 / 2.4) - 0.055) * 255;
const step = (a: number, b: number, x: number) => {
  const t = Math.min(1, Math.max(0, (x - a) / (b - a)));
  return t * t * (3 - 2 * t);
};

export async function portrait(mesh: Mesh, size: number, view: View = {}, face?: Overlay): Promise<Buffer> {
  const S = size * 3;
  const rad = Math.PI / 180;
  const [cy, sy] = [Math.cos((view.turn ?? 0) * rad), Math.sin((view.turn ?? 0) * rad)];
  const [ct, st] = [Math.cos((view.tilt ?? 8) * rad), Math.sin((view.tilt ?? 8) * rad)];
  const [cr, sr] = [Math.cos((view.roll ?? 0) * rad), Math.sin((view.roll ?? 0) * rad)];
  const spin = (x: number, y: number, z: number): [number, number, number] => {
    const a = x * cy + z * sy;
    const b = z * cy - x * sy;
    const h = y * ct - b * st;
    return [a * cr - h * sr, a * sr + h * cr, y * st + b * ct];
  };
  const points = Array.from({ length: mesh.position.length / 3 }, (_, i) =>
    spin(mesh.position[i * 3]!, mesh.position[i * 3 + 1]!, mesh.position[i * 3 + 2]!),
  );
  const seen = points.filter((_, i) => mesh.position[i * 3 + 1]! >= (view.from ?? -9));
  const [lo, hi] = [0, 1].map(
    (k) => [Math.min(...seen.map((p) => p[k]!)), Math.max(...seen.map((p) => p[k]!))] as const,
  ) as [readonly [number, number], readonly [number, number]];
  const scale = (S * (view.fill ?? 0.86)) / Math.max(lo[1] - lo[0], hi[1] - hi[0]);
  const ox = S / 2 - ((lo[0] + lo[1]) / 2) * scale;
  const oy = S / 2 + ((hi[0] + hi[1]) / 2) * scale;
  const depth = new Float32Array(S * S).fill(-1e9);
  const pixels = new Float32Array(S * S * 4);
  const texture =
    face && (await sharp(face.picture).ensureAlpha().raw().toBuffer({ resolveWithObject: true }));
  const draw = (
    m: { position: Float32Array; normal: Float32Array; index: Uint32Array },
    paint: (w: readonly number[], tri: readonly number[]) => [number, number, number, number, number],
  ) => {
    const at = Array.from({ length: m.position.length / 3 }, (_, i) => {
      const [x, y, z] = spin(m.position[i * 3]!, m.position[i * 3 + 1]!, m.position[i * 3 + 2]!);
      return [x * scale + ox, oy - y * scale, z * scale] as const;
    });
    const up = Array.from({ length: m.normal.length / 3 }, (_, i) =>
      spin(m.normal[i * 3]!, m.normal[i * 3 + 1]!, m.normal[i * 3 + 2]!),
    );
    for (let t = 0; t < m.index.length; t += 3) {
      const tri = [m.index[t]!, m.index[t + 1]!, m.index[t + 2]!];
      const [a, b, c] = tri.map((i) => at[i]!) as [(typeof at)[0], (typeof at)[0], (typeof at)[0]];
      const area = (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]);
      if (area >= 0) continue;
      for (
        let y = Math.max(0, Math.ceil(Math.min(a[1], b[1], c[1])));
        y <= Math.min(S - 1, Math.max(a[1], b[1], c[1]));
        y++
      )
        for (
          let x = Math.max(0, Math.ceil(Math.min(a[0], b[0], c[0])));
          x <= Math.min(S - 1, Math.max(a[0], b[0], c[0]));
          x++
        ) {
          const u = ((b[0] - x) * (c[1] - y) - (b[1] - y) * (c[0] - x)) / area;
          const v = ((c[0] - x) * (a[1] - y) - (c[1] - y) * (a[0] - x)) / area;
          const w = [u, v, 1 - u - v];
          if (w[0]! < 0 || w[1]! < 0 || w[2]! < 0) continue;
          const z = w[0]! * a[2] + w[1]! * b[2] + w[2]! * c[2];
          const i = y * S + x;
          if (z <= depth[i]!) continue;
          const [r, g, bl, alpha, shine] = paint(w, tri);
          if (alpha < 0.02) continue;
          const n = [0, 1, 2].map(
            (k) => w[0]! * up[tri[0]!]![k]! + w[1]! * up[tri[1]!]![k]! + w[2]! * up[tri[2]!]![k]!,
          );
          const l = Math.hypot(...n) || 1;
          const lit = ((n[0]! * -0.38 + n[1]! * 0.6 + n[2]! * 0.7) / l) * 0.5 + 0.5;
          const light = 0.62 + 0.42 * step(0.4, 0.54, lit) + 0.14 * step(0.76, 0.88, lit);
          const spark = 0.35 * step(0.965, 0.985, (n[0]! * -0.22 + n[1]! * 0.35 + n[2]! * 0.91) / l);
          const rim = 0.35 * step(0.6, 0.85, 1 - n[2]! / l) * Math.max(0, n[1]! / l + 0.3);
          const shade = [r, g, bl].map((q, k) =>
            srgb(
              q * (shine * 1.1 + (1 - shine) * (light + (k === 2 ? 0.08 : 0))) +
                (1 - shine) * (spark + rim * [0.5, 0.6, 1][k]!) * (0.25 + q),
            ),
          );
          for (let k = 0; k < 3; k++)
            pixels[i * 4 + k] = pixels[i * 4 + k]! * (1 - alpha) + shade[k]! * alpha;
          pixels[i * 4 + 3] = 255;
          if (alpha > 0.9) depth[i] = z;
        }
    }
  };
  draw(
    mesh,
    (w, t) =>
      [0, 1, 2, 3]
        .map(
          (k) =>
            w[0]! * mesh.colour[t[0]! * 4 + k]! +
            w[1]! * mesh.colour[t[1]! * 4 + k]! +
            w[2]! * mesh.colour[t[2]! * 4 + k]!,
        )
        .map((v, k) => (k === 3 ? 1 - v : v))
        .reduce((o, v, k) => (k === 3 ? [...o, 1, v] : [...o, v]), [] as number[]) as [
        number,
        number,
        number,
        number,
        number,
      ],
  );
  if (face && texture)
    draw(face, (w, t) => {
      const uv = [0, 1].map(
        (k) =>
          w[0]! * face.uv[t[0]! * 2 + k]! + w[1]! * face.uv[t[1]! * 2 + k]! + w[2]! * face.uv[t[2]! * 2 + k]!,
      );
      const i =
        (Math.floor(uv[1]! * texture.info.height) * texture.info.width +
          Math.floor(uv[0]! * texture.info.width)) *
        4;
      const lin = (v: number) => (v / 255) ** 2.2;
      return [
        lin(texture.data[i]!),
        lin(texture.data[i + 1]!),
        lin(texture.data[i + 2]!),
        texture.data[i + 3]! / 255,
        1,
      ];
    });
  return sharp(Buffer.from(Uint8ClampedArray.from(pixels).buffer), {
    raw: { width: S, height: S, channels: 4 },
  })
    .resize(size, size, { kernel: 'lanczos3' })
    .png()
    .toBuffer();
}

/** Puts a line of one colour around whatever a picture shows. */
export async function outlined(
  picture: Buffer,
  width: number,
  colour = '#2b1a4a',
  margin = Math.ceil(width) + 1,
): Promise<Buffer> {
  const image = sharp(picture).extend({
    top: margin,
    bottom: margin,
    left: margin,
    right: margin,
    background: { r: 0, g: 0, b: 0, alpha: 0 },
  });
  const { data, info } = await image.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const out = Buffer.alloc(data.length);
  const [r, g, b] = [1, 3, 5].map((i) => parseInt(colour.slice(i, i + 2), 16)) as [number, number, number];
  const reach = Math.ceil(width);
  for (let y = 0; y < info.height; y++)
    for (let x = 0; x < info.width; x++) {
      let near = 0;
      for (let j = -reach; j <= reach; j++)
        for (let i = -reach; i <= reach; i++) {
          const px = x + i;
          const py = y + j;
          const k = Math.min(1, Math.max(0, width + 0.5 - Math.hypot(i, j)));
          if (k > 0 && px >= 0 && py >= 0 && px < info.width && py < info.height)
            near = Math.max(near, data[(py * info.width + px) * 4 + 3]! * k);
        }
      const i = (y * info.width + x) * 4;
      const a = data[i + 3]! / 255;
      [r, g, b].forEach((c, k) => {
        out[i + k] = c * (1 - a) + data[i + k]! * a;
      });
      out[i + 3] = Math.max(near, data[i + 3]!);
    }
  return sharp(out, { raw: { width: info.width, height: info.height, channels: 4 } })
    .png()
    .toBuffer();
}
