/** What all weapons are made with: parts around a grip at the origin, the blade or the head upwards. */
import type { Paint } from '../paint';
import type { Part } from '../skin';
import {
  ball,
  hoop,
  join,
  limb,
  move,
  type Outline,
  plate,
  type Solid,
  size,
  star,
  turn,
  type V3,
} from '../solid';

export interface Weapon {
  parts: Part[];
  /** Where shots leave. */
  muzzle: V3;
  /** It bends, and has a string that can be drawn. */
  isStrung?: boolean;
}

/** Draws one weapon. */
export type Design = (smith: Smith) => void;

interface Finish {
  /** 0 is matt; 1 shines by itself. */
  glow?: number;
  triangles?: number;
}

export class Smith {
  readonly parts: Part[] = [];

  constructor(
    private readonly grow = 1,
    private readonly bones: readonly string[] = [],
  ) {}

  add(solid: Solid, colour: Paint, { glow = 0, triangles = 240 }: Finish = {}) {
    const grown = size(solid, this.grow);
    this.parts.push({ solid: grown, colour, triangles, glow, bones: this.bones, voxel: 0.014 });
  }
}

/** Repeats a solid in a circle around the y axis. */
export const around = (n: number, make: (degrees: number) => Solid, seam = 0.01): Solid =>
  join(seam, ...Array.from({ length: n }, (_, i) => make((i * 360) / n)));

/** "1 2, 3 4" as rows of numbers: shapes are drawn with many points. */
export const rows = <Row>(text: string) =>
  text.split(',').map((row) => row.trim().split(' ').map(Number) as unknown as Row);

/** "x y, x y" as points. */
export const outline = (points: string): Outline => rows(points);

/** A limb through "x y z radius, x y z radius". */
export const rod = (points: string, steps?: number): Solid => limb(rows(points), steps);

/** Small stars with four points: "x y radius, x y radius". */
export const twinkles = (places: string, thick = 0.025): Solid => {
  const at = ([x, y, r]: V3) => move(plate(star(4, r, r * 0.4), thick), [x, y, 0]);
  return join(0, ...rows<V3>(places).map(at));
};

/** The right half of an outline, from its foot to its top, with its mirror image. */
export const even = (points: string): Outline => {
  const right = outline(points);
  return [
    ...right,
    ...right
      .filter(([x]) => x !== 0)
      .map(([x, y]) => [-x, y] as const)
      .reverse(),
  ];
};

/** Points, or a text that names them. */
export type Drawn = string | Outline;
export const drawn = (shape: Drawn): Outline => (typeof shape === 'string' ? outline(shape) : shape);

/** A soft line through all points. */
export const soft = (shape: Drawn, steps = 3): Outline =>
  drawn(shape).flatMap((b, i, points) => {
    const at = (k: number) => points[(k + points.length) % points.length]!;
    const [a, c, d] = [at(i - 1), at(i + 1), at(i + 2)];
    return Array.from({ length: steps }, (_, s) => {
      const t = s / steps;
      const curve = (k: 0 | 1) =>
        0.5 *
        (2 * b[k] +
          (c[k] - a[k]) * t +
          (2 * a[k] - 5 * b[k] + 4 * c[k] - d[k]) * t * t +
          (3 * b[k] - a[k] - 3 * c[k] + d[k]) * t ** 3);
      return [curve(0), curve(1)] as const;
    });
  });

/** Thick in the middle, sharp at its edges. */
export const blade = (shape: Drawn, bevel = 0.07) => plate(drawn(shape), 0.036, 0.01, bevel);
/** Stands out from both sides of a blade. */
export const mark = (shape: Drawn, thick = 0.052) => plate(drawn(shape), thick, 0.004);

/** What a hand holds: a handle with a knob at its end. */
export function handle(smith: Smith, wrap: string, knob: string) {
  smith.add(rod('0 -.14 0 .034, 0 .12 0 .034'), wrap, { triangles: 90 });
  smith.add(ball([0, -0.17, 0], 0.055), knob, { triangles: 90 });
}

/** The bar between handle and blade; its ends may rise or hang. */
export const bar = (reach: number, rise = 0, thick = 0.036) =>
  limb([
    [-reach, 0.12 + rise, 0, thick * 0.7],
    [-reach / 2, 0.12 + rise * 0.25, 0, thick],
    [reach / 2, 0.12 + rise * 0.25, 0, thick],
    [reach, 0.12 + rise, 0, thick * 0.7],
  ]);

/** A flat ring that faces the viewer. */
export const ring = (inner: number, outer: number, [x, y, z]: V3, thick = 0.03) =>
  move(turn(hoop([inner, outer], [-thick, thick], 0.008), [90, 0, 0]), [x, y, z]);

/** The shaft of a wand, with rings around it; what it carries begins at `top`. */
export function staff(smith: Smith, wood: string, metal: string, top = 0.4, thick = 0.042) {
  smith.add(rod(`0 -.26 0 ${thick}, 0 ${top} 0 ${thick}`), wood, { triangles: 110 });
  const rings = [-0.2, 0.2].map((y) => hoop([0, thick + 0.022], [y - 0.025, y + 0.025], 0.008));
  smith.add(join(0, ball([0, -0.28, 0], thick * 1.5), ...rings), metal, { triangles: 240 });
}
