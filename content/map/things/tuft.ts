/** Blades of grass: single triangles that can be seen from both sides. */
import { linear } from '../../model/paint';
import type { Thing } from './thing';

const [foot, tip] = [linear('#2f8f7a'), linear('#9ff0b0')];
const blades = [-2, -1, 0, 1, 2].map((i) => {
  const z = (i % 2) * 0.06;
  const top = [i * 0.13, 0.32 - Math.abs(i) * 0.045, z * 1.6];
  return [[i * 0.05 - 0.045, 0, z], [i * 0.05 + 0.045, 0, z], top] as const;
});

export const tuft: Thing = {
  pieces: [],
  mesh: {
    position: Float32Array.from(blades.flat(2)),
    // lit like the ground that they grow on
    normal: Float32Array.from(blades.flat().flatMap(() => [0, 0.9, 0.44])),
    colour: Float32Array.from(blades.flatMap(() => [...foot, 1, ...foot, 1, ...tip, 1])),
    joints: new Uint16Array(),
    weights: new Float32Array(),
    index: Uint32Array.from(blades.flatMap((_, i) => [0, 1, 2, 0, 2, 1].map((corner) => i * 3 + corner))),
  },
};
