/** Things without thickness: what lies flat on the floor. */
import { linear } from '../../model/paint';
import type { Thing } from './thing';

/** A colour and the corners of its convex shape, one after the other around it. */
export type Sheet = readonly [colour: string, corners: readonly (readonly [x: number, z: number])[]];

/** Later sheets lie on earlier ones. */
export function flat(sheets: readonly Sheet[]): Thing {
  const position = sheets.flatMap(([, corners], i) => corners.flatMap(([x, z]) => [x, 0.02 + i * 0.008, z]));
  let start = 0;
  const index = sheets.flatMap(([, corners]) => {
    const first = start;
    start += corners.length;
    return corners.slice(2).flatMap((_, i) => [first, first + i + 1, first + i + 2]);
  });
  return {
    pieces: [],
    mesh: {
      position: Float32Array.from(position),
      normal: Float32Array.from(position, (_, i) => (i % 3 === 1 ? 1 : 0)),
      colour: Float32Array.from(
        sheets.flatMap(([colour, corners]) => corners.flatMap(() => [...linear(colour), 1])),
      ),
      index: Uint32Array.from(index),
    },
  };
}
