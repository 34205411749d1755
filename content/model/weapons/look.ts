/** How a weapon looks: its shape, how far it has come, and its colours. */
import { blend, type Paint } from '../paint';
import type { Part } from '../skin';
import { join, type Solid, size, type V3 } from '../solid';

export interface Look {
  /** 0 to 7 for the weapons that are merged, 8 to 12 for the skins. */
  shape: number;
  /** 0 to 4 within a shape: the weapon grows, gains a gem and begins to glow. */
  step: number;
  body: string;
  trim: string;
  gem: string;
}

export interface Weapon {
  parts: Part[];
  /** Where shots leave. */
  muzzle: V3;
  /** It bends, and has a string that can be drawn. */
  isStrung?: boolean;
}

/** Collects the parts of a weapon around its grip. */
export class Smith {
  readonly parts: Part[] = [];

  constructor(
    private readonly grow = 1,
    private readonly bones: readonly string[] = [],
  ) {}

  add(solid: Solid, colour: Paint, triangles: number, glow = 0, voxel = 0.014) {
    this.parts.push({
      solid: size(solid, this.grow),
      colour,
      triangles,
      glow,
      bones: this.bones,
      voxel,
    });
  }
}

/** Repeats a solid in a circle around the y axis. */
export const around = (n: number, make: (degrees: number) => Solid, seam = 0.01): Solid =>
  join(seam, ...Array.from({ length: n }, (_, i) => make((i * 360) / n)));

/** Body, trim and gem of each shape. */
const metals = [
  ['#c98f5a', '#8a5a34', '#8fe07a'],
  ['#b9c4d6', '#7a6a5a', '#5ab8ff'],
  ['#dfe9ff', '#4f7dff', '#ff5d5d'],
  ['#ffd65a', '#c7423a', '#4fe0ff'],
  ['#8ff0b0', '#2f8f6a', '#ffe14d'],
  ['#ff8a4d', '#7a1f2a', '#ffe14d'],
  ['#c9a0ff', '#4a2f9a', '#ff7ad0'],
  ['#ffd23f', '#ff6fb8', '#7af0ff'],
  ['#ffb3cf', '#ff5d8f', '#fff6c2'],
  ['#bff0ff', '#4fa8e8', '#ffffff'],
  ['#f4efe0', '#6a5a8a', '#7dff9a'],
  ['#ff9a3d', '#a32a2a', '#ffe14d'],
  ['#fff0a8', '#5a3fa8', '#7ad8ff'],
] as const;

/** Each step leans towards the next shape's colours, so that all differ. */
export function lookOf(shape: number, step = 2): Look {
  const next = metals[shape < 7 ? shape + 1 : shape]!;
  const [body, trim, gem] = metals[shape]!.map((colour, i) => blend(colour, next[i]!, step * 0.07));
  return { shape, step, body: body!, trim: trim!, gem: gem! };
}

export const growth = ({ shape, step }: Look) => 1 + Math.min(shape, 7) * 0.03 + step * 0.03;
export const shine = ({ shape, step }: Look) => (shape > 3 ? 0.12 : 0.05) * step;
