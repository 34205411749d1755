/** What all bows share: their ends, where the string is tied. They are drawn from the side, [ahead, up]. */
import { blend, type Paint } from '../paint';
import { ball, join, limb, move, type Outline, plate, type Solid, turn, type V3 } from '../solid';
import { BOW } from '../string';
import { type Drawn, drawn, rod, rows, type Smith } from './smith';

/** A flat piece that stands ahead of the hand. */
export const side = (shape: Drawn, thick = 0.03) => turn(plate(drawn(shape), thick, 0.012), [0, -90, 0]);

export const flip = (shape: Drawn): Outline => drawn(shape).map(([ahead, up]) => [ahead, -up] as const);

/** A piece on the upper limb, and its mirror image on the lower one. */
export const pair = (shape: Drawn, thick?: number): Solid =>
  join(0, side(shape, thick), side(flip(shape), thick));

/** Bends both limbs through "ahead up radius, …" and on to the string's ends. */
export function limbs(
  smith: Smith,
  colour: string | readonly [string, string],
  points = '0 .04 .06, .07 .2 .07, -.01 .38 .05',
  triangles = 260,
) {
  const [grip, tip] = typeof colour === 'string' ? [colour, blend(colour, '#ffffff', 0.35)] : colour;
  for (const up of [1, -1]) {
    const path = rows<V3>(points).map(([ahead, height, r]) => [0, height * up, ahead, r] as const);
    const ends = [
      [0, BOW.tip * up, BOW.back, 0.032],
      [0, (BOW.tip + 0.07) * up, BOW.back + 0.09, 0.014],
    ] as const;
    const paint: Paint = up > 0 ? [grip, tip] : [tip, grip];
    smith.add(limb([...path, ...ends], 5), paint, { triangles });
  }
}

/** What the hand holds. */
export const wrap = (smith: Smith, colour: string, r = 0.066) =>
  smith.add(rod(`0 -.09 0 ${r}, 0 .09 0 ${r}`), colour, { triangles: 110 });

/** Moves a solid ahead of the hand and up. */
export const put = (solid: Solid, ahead: number, up: number): Solid => move(solid, [0, up, ahead]);

/** Dots on both sides: "ahead up radius, …"; `thick` tells how far they reach outwards. */
export const dots = (places: string, thick: number, stretch = 1): Solid =>
  join(0, ...rows<V3>(places).map(([ahead, up, r]) => ball([0, up, ahead], [thick, r, r * stretch])));
