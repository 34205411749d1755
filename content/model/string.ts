/** What an archer holds while the bow is drawn: the bent string and an arrow. Both are hidden at rest. */
import type { Rig } from './rig';
import { type Mesh, merge, type Part, skin } from './skin';
import { join, limb, move, plate, turn, type V3 } from './solid';
import { quaternion, rotate } from './turn';

/** All bows are this high above and below the grip, and their strings this far behind it. */
export const BOW = { tip: 0.46, back: -0.12 };

const GRIP: V3 = [88, 0, 0];

export function drawnString(rig: Rig): Mesh {
  const arrow = skin(arrowParts(rig.hand), rig.segments);
  return merge([half(rig, BOW.tip), half(rig, -BOW.tip), arrow]);
}

function arrowParts(hand: V3): Part[] {
  const feather = plate(
    [
      [0, 0.02],
      [0.06, 0],
      [0.06, 0.12],
      [0, 0.18],
    ],
    0.004,
    0.006,
  );
  // plates stand upright: lay them along the shaft
  const lying = turn(join(0, feather, turn(feather, [0, 120, 0]), turn(feather, [0, 240, 0])), [90, 0, 0]);
  const shaft = limb([
    [0, 0, 0, 0.02],
    [0, 0, 1.1, 0.02],
  ]);
  const head = limb([
    [0, 0, 1.08, 0.06],
    [0, 0, 1.3, 0.004],
  ]);
  const on = (solid: Part['solid'], colour: string, triangles: number, glow = 0): Part => ({
    solid: move(solid, hand),
    colour,
    triangles,
    glow,
    bones: ['Nock'],
    voxel: 0.012,
  });
  return [on(shaft, '#8a5a34', 120), on(head, '#dff4ff', 120, 0.5), on(lying, '#ff5d5d', 160)];
}

/** A thin thread from a tip of the bow to the nock, stretched by its two bones. */
function half({ hand, segments }: Rig, tip: number): Mesh {
  const [x, y, z] = rotate(quaternion(GRIP), [0, tip, BOW.back]);
  const ends: { at: V3; slot: number }[] = [
    { at: [hand[0] + x, hand[1] + y, hand[2] + z], slot: segments.get('Bow')!.slot },
    { at: hand, slot: segments.get('Nock')!.slot },
  ];
  const corners = ends.flatMap(({ at, slot }) =>
    [0, 120, 240].map((degrees) => {
      const angle = (degrees * Math.PI) / 180;
      const out: V3 = [Math.cos(angle), Math.sin(angle), 0];
      return { at: [at[0] + out[0] * 0.009, at[1] + out[1] * 0.009, at[2]] as V3, out, slot };
    }),
  );
  const sides = [0, 1, 2].flatMap((i) => {
    const next = (i + 1) % 3;
    return [i, next, next + 3, i, next + 3, i + 3];
  });
  return {
    position: Float32Array.from(corners.flatMap(({ at }) => at)),
    normal: Float32Array.from(corners.flatMap(({ out }) => out)),
    colour: Float32Array.from(corners.flatMap(() => [1, 0.95, 0.8, 0.4])),
    joints: Uint16Array.from(corners.flatMap(({ slot }) => [slot, 0, 0, 0])),
    weights: Float32Array.from(corners.flatMap(() => [1, 0, 0, 0])),
    index: Uint32Array.from([...sides, ...sides.toReversed()]),
  };
}
