/** Motions as a few poses in time. Angles are degrees about the axes of the bind pose: x bends, y turns, z leans. */
import type { V3 } from '../solid';

/**
 * Angles by bone. Some keys are no bones: "move" shifts the whole figure, "stretch" changes its size (0 is as it is),
 * "reach" shifts both shoulders, and "draw" tells whether an archer holds the string (1) or not (0).
 */
export type Pose = Readonly<Record<string, V3>>;
export type Key = readonly [time: number, pose: Pose];

export interface Clip {
  name: string;
  /** In seconds. */
  length: number;
  loop: boolean;
  /** The pose at a phase from 0 to 1. */
  pose(phase: number): Record<string, V3>;
}

const still: V3 = [0, 0, 0];

export function add(a: Pose, b: Pose): Pose {
  const sum: Record<string, V3> = { ...a };
  for (const [bone, [x, y, z]] of Object.entries(b)) {
    const from = sum[bone] ?? still;
    sum[bone] = [from[0] + x, from[1] + y, from[2] + z];
  }
  return sum;
}

/** Poses at phases between 0 and 1; each bone eases through those that name it. */
export function keyed(name: string, length: number, keys: readonly Key[]): Clip {
  const tracks = new Map<string, { at: number; value: V3 }[]>();
  for (const [at, pose] of keys)
    for (const [bone, value] of Object.entries(pose)) {
      if (!tracks.has(bone)) tracks.set(bone, []);
      tracks.get(bone)!.push({ at, value });
    }
  return {
    name,
    length,
    loop: false,
    pose: (phase) => Object.fromEntries([...tracks].map(([bone, track]) => [bone, between(track, phase)])),
  };
}

function between(track: readonly { at: number; value: V3 }[], phase: number): V3 {
  const next = track.findIndex((key) => key.at > phase);
  if (next === -1) return track.at(-1)!.value;
  if (next === 0) return track[0]!.value;
  const [a, b] = [track[next - 1]!, track[next]!];
  const t = (phase - a.at) / (b.at - a.at);
  const eased = t * t * (3 - 2 * t);
  const at = (i: 0 | 1 | 2) => a.value[i] + (b.value[i] - a.value[i]) * eased;
  return [at(0), at(1), at(2)];
}

/** A sine of the phase, `shift` turns late and `times` as fast. */
export type Wave = (shift?: number, times?: number) => number;

/** A motion without an end. */
export const wave = (name: string, length: number, pose: (s: Wave) => Pose): Clip => ({
  name,
  length,
  loop: true,
  pose: (phase) => ({ ...pose((shift = 0, times = 1) => Math.sin((phase * times + shift) * Math.PI * 2)) }),
});

/** Ends in its last pose and begins from rest: every bone that a key names starts and, unless it stays, ends there. */
export function strike(name: string, length: number, rest: Pose, keys: readonly Key[], stays = false): Clip {
  const bones = [...new Set(keys.flatMap(([, pose]) => Object.keys(pose)))];
  const from = { ...Object.fromEntries(bones.map((bone) => [bone, still])), ...rest };
  const last: Key[] = stays ? [] : [[1, { ...from, ...keys.find(([at]) => at === 1)?.[1] }]];
  return keyed(name, length, [[0, from], ...keys.filter(([at]) => at > 0 && (stays || at < 1)), ...last]);
}

/** A set of motions in which a figure does some in its own way. */
export const withOwn = (clips: readonly Clip[], own: readonly Clip[]): Clip[] => [
  ...clips.filter(({ name }) => !own.some((clip) => clip.name === name)),
  ...own,
];
