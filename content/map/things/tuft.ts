/** Blades of grass and small flowers: single triangles that can be seen from both sides. */
import { linear } from '../../model/paint';
import type { Thing } from './thing';

type Corner = readonly [x: number, y: number, z: number];
type Leaf = readonly [Corner, Corner, Corner];

const blades = [-2, -1, 0, 1, 2].map((i): Leaf => {
  const z = (i % 2) * 0.06;
  return [
    [i * 0.05 - 0.045, 0, z],
    [i * 0.05 + 0.045, 0, z],
    [i * 0.13, 0.32 - Math.abs(i) * 0.045, z * 1.6],
  ];
});

/** Five petals that look up. */
const petals = ([x, y, z]: Corner): Leaf[] =>
  [0, 1, 2, 3, 4].map((i) => {
    const [sin, cos] = [Math.sin(i * Math.PI * 0.4), Math.cos(i * Math.PI * 0.4)];
    const out = (along: number, aside: number): Corner => [
      x + (sin * along + cos * aside) * 0.12,
      y + along * 0.03,
      z + (cos * along - sin * aside) * 0.12,
    ];
    return [[x, y, z], out(1, -0.55), out(1, 0.55)];
  });

/** One colour for each corner of a leaf. */
const grow = (leaves: readonly Leaf[], paints: readonly [string, string, string]): Thing => {
  const colours = paints.flatMap((paint) => [...linear(paint), 1]);
  return {
    pieces: [],
    mesh: {
      position: Float32Array.from(leaves.flat(2)),
      // lit like the ground that they grow on
      normal: Float32Array.from(leaves.flat().flatMap(() => [0, 0.9, 0.44])),
      colour: Float32Array.from(leaves.flatMap(() => colours)),
      index: Uint32Array.from(leaves.flatMap((_, i) => [0, 1, 2, 0, 2, 1].map((corner) => i * 3 + corner))),
    },
  };
};

export const tuftOf = (foot: string, tip: string) => grow(blades, [foot, foot, tip]);
export const bloomOf = (heart: string, petal: string, edge: string) =>
  grow(
    [
      [0, 0.16, 0],
      [0.3, 0.12, 0.14],
      [-0.2, 0.13, 0.24],
    ].flatMap(([x, y, z]) => petals([x!, y!, z!])),
    [heart, petal, edge],
  );

export const tuft = tuftOf('#2f8f7a', '#9ff0b0');
export const bloom = bloomOf('#ffe27a', '#e88ae0', '#f0a8f0');
