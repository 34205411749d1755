/** The one skeleton that all figures share: only lengths and places differ, so motions fit every body of a kind. */
import type { Segments } from './skin';
import type { V3 } from './solid';

/** Sizes against the standard figure. */
export interface Build {
  head: number;
  wide: number;
  leg: number;
  arm: number;
  fist: number;
}
export const standard: Build = { head: 1, wide: 1, leg: 1, arm: 1, fist: 1 };

export interface Bone {
  name: string;
  parent: string | null;
  from: V3;
  to: V3;
  /** While no motion plays. */
  scale?: number;
}

export interface Rig {
  bones: Bone[];
  segments: Segments;
  headRadius: number;
  headCentre: V3;
  neck: number;
  hip: number;
  /** Left ones; the right side mirrors them. */
  shoulder: V3;
  hand: V3;
  build: Build;
}

/** Nothing has no size: a hidden bone keeps a trace of one. */
export const HIDDEN = 0.001;

/** Names the bones that both sides have, and mirrors them. */
const sided = (bones: readonly Bone[]): Bone[] =>
  bones.flatMap((bone) =>
    (['L', 'R'] as const).map((side) => {
      const mirror = ([x, y, z]: V3): V3 => [side === 'L' ? x : -x, y, z];
      const parent = /^(Arm|Leg)$/.test(bone.parent!) ? bone.parent + side : bone.parent;
      return { name: bone.name + side, parent, from: mirror(bone.from), to: mirror(bone.to) };
    }),
  );

export const segmentsOf = (bones: readonly Bone[]): Segments =>
  new Map(bones.map(({ name, from, to }, slot) => [name, { slot, from, to }]));

const withSegments = (rig: Omit<Rig, 'segments'>): Rig => ({ ...rig, segments: segmentsOf(rig.bones) });

/** So that motions can move what the figure holds, too. */
export const holding = (rig: Rig, bones: readonly Bone[]): Rig =>
  withSegments({ ...rig, bones: [...rig.bones, ...bones] });

/** Stands on two legs. */
export function uprightRig(build: Build = standard): Rig {
  const hip = 0.2 + 0.24 * build.leg;
  const neck = hip + 0.4;
  const r = 0.47 * build.head;
  const w = build.wide;
  const headCentre: V3 = [0, neck + r * 0.8, 0.02];
  const shoulder: V3 = [0.17 * w + 0.02, neck - 0.09, 0];
  const hand: V3 = [shoulder[0] + 0.19 * build.arm, shoulder[1] - 0.23 * build.arm, 0.05];
  const leg = 0.115 * Math.sqrt(w);
  const nape = headCentre[1];
  const bones: Bone[] = [
    // carries the shifts of the motions from zero, so that they fit every leg length
    { name: 'Sway', parent: null, from: [0, 0, 0], to: [0, 0.01, 0] },
    { name: 'Hips', parent: 'Sway', from: [0, hip, 0], to: [0, hip + 0.12, 0] },
    { name: 'Chest', parent: 'Hips', from: [0, hip + 0.14, 0], to: [0, neck - 0.05, 0] },
    { name: 'Head', parent: 'Chest', from: [0, neck, 0], to: [0, neck + r * 1.6, 0] },
    { name: 'Tail1', parent: 'Head', from: [0, nape + r * 0.1, -r], to: [0, nape - r * 0.7, -r * 1.3] },
    {
      name: 'Tail2',
      parent: 'Tail1',
      from: [0, nape - r * 0.7, -r * 1.3],
      to: [0, nape - r * 1.6, -r * 1.3],
    },
    { name: 'Cape1', parent: 'Chest', from: [0, neck - 0.06, -0.13 * w], to: [0, hip + 0.06, -0.22 * w] },
    { name: 'Cape2', parent: 'Cape1', from: [0, hip + 0.06, -0.22 * w], to: [0, 0.12, -0.3 * w] },
    ...sided([
      { name: 'Arm', parent: 'Chest', from: shoulder, to: [hand[0] - 0.05, hand[1] + 0.06, 0.03] },
      { name: 'Hand', parent: 'Arm', from: hand, to: [hand[0] + 0.03, hand[1] - 0.08, 0.07] },
      { name: 'Leg', parent: 'Hips', from: [leg, hip - 0.04, 0], to: [leg + 0.01, 0.16, 0] },
      { name: 'Foot', parent: 'Leg', from: [leg + 0.01, 0.1, 0], to: [leg + 0.01, 0.07, 0.12] },
    ]),
  ];
  return withSegments({ bones, headRadius: r, headCentre, neck, hip, shoulder, hand, build });
}

/** Stands on four legs: the arms are the forelegs, the cape is the tail. */
export function beastRig(build: Build = standard): Rig {
  const r = 0.47 * build.head;
  const w = build.wide;
  const neck = 0.2 + 0.5 * build.leg;
  const back = 0.16 + 0.4 * build.leg;
  const headCentre: V3 = [0, neck + r * 0.55, 0.42 + r * 0.45];
  const shoulder: V3 = [0.2 * w, back - 0.02, 0.24];
  const hand: V3 = [0.23 * w, 0.1, 0.3];
  const bones: Bone[] = [
    { name: 'Sway', parent: null, from: [0, 0, 0], to: [0, 0.01, 0] },
    { name: 'Hips', parent: 'Sway', from: [0, back, -0.36], to: [0, back, -0.2] },
    { name: 'Chest', parent: 'Hips', from: [0, back + 0.04, -0.05], to: [0, back + 0.08, 0.25] },
    { name: 'Head', parent: 'Chest', from: [0, neck, 0.34], to: [0, neck + r, 0.42 + r * 0.6] },
    { name: 'Tail1', parent: 'Head', from: [0, neck + r, 0.2], to: [0, neck + r * 0.5, 0] },
    { name: 'Tail2', parent: 'Tail1', from: [0, neck + r * 0.5, 0], to: [0, neck, -0.2] },
    { name: 'Cape1', parent: 'Hips', from: [0, back + 0.08, -0.56], to: [0, back + 0.2, -0.8] },
    { name: 'Cape2', parent: 'Cape1', from: [0, back + 0.2, -0.8], to: [0, back + 0.42, -0.98] },
    ...sided([
      { name: 'Arm', parent: 'Chest', from: shoulder, to: [hand[0], 0.18, 0.26] },
      { name: 'Hand', parent: 'Arm', from: hand, to: [hand[0], 0.06, 0.4] },
      { name: 'Leg', parent: 'Hips', from: [0.19 * w, back - 0.04, -0.38], to: [0.21 * w, 0.18, -0.42] },
      { name: 'Foot', parent: 'Leg', from: [0.21 * w, 0.1, -0.42], to: [0.21 * w, 0.06, -0.3] },
    ]),
  ];
  return withSegments({ bones, headRadius: r, headCentre, neck, hip: back, shoulder, hand, build });
}
