/** The sky around a house that one looks across: a night with a moon and stars, drawn around the camera. */
import { blend, linear } from '../model/paint';
import { type Mesh, merge } from '../model/skin';
import type { V3 } from '../model/solid';
import { radians } from './blocks';
import { chance } from './chance';

export interface Sky {
  /** Colours by how high above the horizon they lie, in degrees. */
  colours: readonly (readonly [height: number, colour: string])[];
  /** In degrees; at 0 it hangs where the battle's camera looks. */
  moon: { turn: number; height: number; size: number; colour: string };
  stars: { count: number; colour: string };
}

/** A place around the camera. The dome is a unit away; what hangs before it is nearer. */
const towards = (turn: number, height: number, far: number): V3 => {
  const [a, b] = [radians(turn), radians(height)];
  return [Math.sin(a) * Math.cos(b) * far, Math.sin(b) * far, Math.cos(a) * Math.cos(b) * far];
};

const colourAt = ({ colours }: Sky, height: number): string => {
  const next = colours.findIndex(([at]) => at > height);
  if (next <= 0) return colours.at(next)![1];
  const [[low, below], [high, above]] = [colours[next - 1]!, colours[next]!];
  return blend(below, above, (height - low) / (high - low));
};

type Corner = readonly [turn: number, height: number, colour: string];

const sheet = (corners: readonly Corner[], index: readonly number[], far: number): Mesh => ({
  position: Float32Array.from(corners.flatMap(([turn, height]) => towards(turn, height, far))),
  normal: Float32Array.from(corners.flatMap(() => [0, 1, 0])),
  colour: Float32Array.from(corners.flatMap(([, , colour]) => [...linear(colour), 1])),
  index: Uint32Array.from(index),
});

/** Rows of corners with the same number each, joined from row to row. */
function woven(rows: readonly (readonly Corner[])[], far = 1): Mesh {
  const wide = rows[0]!.length;
  const index = rows.slice(1).flatMap((_, row) =>
    Array.from({ length: wide - 1 }, (_, i) => {
      const a = row * wide + i;
      return [a, a + wide, a + 1, a + 1, a + wide, a + wide + 1];
    }).flat(),
  );
  return sheet(rows.flat(), index, far);
}

const dome = (sky: Sky): Mesh =>
  woven(
    sky.colours.map(([height, colour]) =>
      Array.from({ length: 25 }, (_, i): Corner => [i * 15, height, colour]),
    ),
  );

/** A disc with a soft shine that ends in the sky's own colour. */
function moonOf(sky: Sky): Mesh {
  const { turn, height, size, colour } = sky.moon;
  const ring = (radius: number, strength: number): Corner[] =>
    Array.from({ length: 33 }, (_, i) => {
      const angle = (i / 32) * Math.PI * 2;
      const [aside, up] = [turn + Math.sin(angle) * radius, height + Math.cos(angle) * radius];
      return [aside, up, blend(colourAt(sky, up), colour, strength)];
    });
  return merge([
    woven([ring(size * 2.4, 0), ring(size, 0.35)], 0.9),
    woven([ring(size, 1), ring(0, 1)], 0.8),
  ]);
}

/** Nobody looks up far: the first star stands so many degrees above the horizon, the last 16 higher. */
const lowest = -1;

function starsOf(sky: Sky): Mesh {
  const random = chance(31);
  return merge(
    Array.from({ length: sky.stars.count }, () => {
      const [turn, height] = [random() * 360, lowest + random() * 16];
      const size = 0.1 + random() ** 3 * 0.22;
      const colour = blend(colourAt(sky, height), sky.stars.colour, 0.45 + random() * 0.55);
      const tips = [
        [0, size],
        [size, 0],
        [0, -size],
        [-size, 0],
      ].map(([x, y]): Corner => [turn + x!, height + y!, colour]);
      return sheet(tips, [0, 2, 1, 0, 3, 2], 0.95);
    }),
  );
}

export const skyMesh = (sky: Sky): Mesh => merge([dome(sky), starsOf(sky), moonOf(sky)]);
