/** What is the same in all bows: the bones that the archers' motions bend, the string and the arrow on it. */
import { type Bone, HIDDEN, segmentsOf } from './rig';
import { mergeSkinned, type Part, type SkinnedMesh, skin } from './skin';
import { join, limb, plate, turn, type V3 } from './solid';

/** All bows are this high above and below the grip, their strings this far behind it; `lean` is how a hand holds them. */
export const BOW = { tip: 0.52, back: -0.18, lean: 88 };

const tip = (up: 1 | -1): V3 => [0, BOW.tip * up, BOW.back];
const nock: V3 = [0, 0, BOW.back];
/** Half as thick as a string would be seen from above: it has to show on small icons. */
const THREAD = 0.015;

export const bowBones: Bone[] = [
  { name: 'Grip', parent: null, from: [0, 0, 0], to: [0, 0.02, 0] },
  { name: 'LimbTop', parent: 'Grip', from: [0, 0.12, 0.03], to: tip(1) },
  { name: 'LimbLow', parent: 'Grip', from: [0, -0.12, 0.03], to: tip(-1) },
  { name: 'Nock', parent: 'Grip', from: nock, to: nock },
  // hides inside the grip
  { name: 'Arrow', parent: 'Grip', from: [0, 0, 0], to: [0, 0, 0], scale: HIDDEN },
];
const segments = segmentsOf(bowBones);

/** A bow with its string. The arrow can only be seen while a motion shows it. */
export const strung = (parts: readonly Part[]): SkinnedMesh =>
  mergeSkinned([skin(parts, segments), thread(1), thread(-1), skin(arrow(), segments)]);

function arrow(): Part[] {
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
    solid,
    colour,
    triangles,
    glow,
    bones: ['Arrow'],
    voxel: 0.012,
  });
  return [on(shaft, '#8a5a34', 120), on(head, '#dff4ff', 120, 0.5), on(lying, '#ff5d5d', 160)];
}

/** Half of the string, from a tip to the nock. */
function thread(up: 1 | -1): SkinnedMesh {
  const ends = [
    { at: tip(up), slot: segments.get(up > 0 ? 'LimbTop' : 'LimbLow')!.slot },
    { at: nock, slot: segments.get('Nock')!.slot },
  ];
  const corners = ends.flatMap(({ at, slot }) =>
    [0, 120, 240].map((degrees) => {
      const angle = (degrees * Math.PI) / 180;
      const out: V3 = [Math.cos(angle), 0, Math.sin(angle)];
      return { at: [at[0] + out[0] * THREAD, at[1], at[2] + out[2] * THREAD] as V3, out, slot };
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
    index: Uint32Array.from(up > 0 ? sides : [...sides].reverse()),
  };
}
