/** Writes where the weapon of each figure is when it strikes, so that shots start right without a picture. */
import type { MuzzleConfig } from '../../src/data/config/fighters';
import type { Build } from '../job';
import { bodyOf, gripOf } from './body';
import { motions } from './motion';
import type { Pose } from './motion/clip';
import type { Rig } from './rig';
import { figures } from './roster';
import { type Figure, motionsOf, radiusOf, sizeOf } from './roster/figure';
import { type V3, v3 } from './solid';
import { quaternion, rotate } from './turn';
import { weapon, weaponRows } from './weapons';

/** Moments of the strike, as parts of it. */
const moments = Array.from({ length: 21 }, (_, i) => i / 20);

const armed: Partial<Record<string, V3>> = {};
for (const row of weaponRows) armed[row.holder] ??= weapon(row).muzzle;

const plus = (...all: V3[]): V3 => v3((k) => all.reduce((sum, v) => sum + v[k], 0));
const times = (v: V3, by: number): V3 => v3((k) => v[k] * by);
const none: V3 = [0, 0, 0];

/** Goes from the hand up to the feet, turning and shifting the point with each bone. */
function raise(point: V3, hand: string, pose: Pose, { segments, bones }: Rig): V3 {
  const bone = bones.find(({ name }) => name === hand)!;
  const parent = bone.parent ? segments.get(bone.parent)!.from : none;
  const shift = hand === 'Sway' ? pose.move : hand.startsWith('Arm') ? pose.reach : none;
  const moved = plus(
    rotate(quaternion(pose[hand] ?? none), point),
    bone.from,
    times(parent, -1),
    shift ?? none,
  );
  return bone.parent ? raise(moved, bone.parent, pose, { segments, bones } as Rig) : moved;
}

/** The point that the weapon reaches farthest ahead: there blows land and shots leave. */
function muzzleOf(figure: Figure): V3 {
  const { rig } = bodyOf(figure);
  const clip = motions[motionsOf(figure)]!.clips().find(({ name }) => name === `${figure.career}_Atk_1`);
  const held = rotate(quaternion([gripOf(figure), 0, 0]), armed[figure.career] ?? none);
  const hand = figure.career === 'Archer' ? 'HandL' : 'HandR';
  const points = moments.map((moment) => raise(held, hand, clip?.pose(moment) ?? {}, rig));
  const farthest = points.reduce((best, point) => (point[2] > best[2] ? point : best));
  return times(farthest, sizeOf(figure));
}

const short = (value: number) => Math.round(value * 100) / 100;

const build: Build = (_input, out) => {
  const rows = figures.map((figure): MuzzleConfig => {
    const [, height, ahead] = muzzleOf(figure);
    // no farther than the middle of somebody who stands right before it, or the shot would start behind him
    return { ID: figure.id, Height: short(height), Ahead: short(Math.min(ahead, radiusOf(figure) + 0.6)) };
  });
  out.write('config/MuzzleConfig.json', JSON.stringify({ MuzzleConfig: rows }));
};
export default build;
