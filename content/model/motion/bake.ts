/** Turns poses into a value for each frame, and lets hair, capes and the archer's string follow. */
import { framesIn, type Motion, type Track } from '../glb';
import { HIDDEN, type Rig } from '../rig';
import type { V3 } from '../solid';
import { BOW } from '../string';
import { inverse, multiply, quaternion, rotate, towards } from '../turn';
import type { Clip, Pose } from './clip';

export function bake(clip: Clip, rig: Rig): Motion {
  const frames = framesIn(clip.length);
  const swing = new Swing(clip);
  const poses: Record<string, V3>[] = [];
  // a loop runs three times unseen, until the swing repeats itself
  for (let frame = clip.loop ? -3 * frames : 0; frame <= frames; frame++) {
    const phase = frame / frames;
    const pose = clip.pose(clip.loop ? phase - Math.floor(phase) : phase);
    const hanging = swing.follow(pose);
    if (frame >= 0) poses.push({ ...pose, ...hanging });
  }
  return { name: clip.name, length: clip.length, loop: clip.loop, tracks: tracksOf(poses, rig) };
}

function tracksOf(poses: readonly Record<string, V3>[], rig: Rig): Track[] {
  const keys = Object.keys(poses[0]!);
  const turned = keys.filter((key) => rig.segments.has(key));
  const values = (key: string) => poses.map((pose) => pose[key]!);
  const tracks: Track[] = turned.map((node) => ({
    node,
    path: 'rotation',
    values: values(node).map(quaternion),
  }));
  if (keys.includes('move')) tracks.push({ node: 'Sway', path: 'translation', values: values('move') });
  if (keys.includes('stretch')) {
    const sizes = values('stretch').map(([x, y, z]): V3 => [1 + x, 1 + y, 1 + z]);
    tracks.push({ node: 'Sway', path: 'scale', values: sizes });
  }
  if (keys.includes('reach'))
    for (const node of ['ArmL', 'ArmR'])
      tracks.push({
        node,
        path: 'translation',
        values: values('reach').map((reach) => shoulder(node, reach, rig)),
      });
  if (rig.segments.has('Nock')) tracks.push(...bowTracks(poses, rig));
  return tracks;
}

/** Where an arm starts, seen from the chest. */
function shoulder(arm: string, [x, y, z]: V3, { segments }: Rig): V3 {
  const from = segments.get(arm)!.from;
  const chest = segments.get('Chest')!.from;
  return [from[0] - chest[0] + x, from[1] - chest[1] + y, from[2] - chest[2] + z];
}

/** Bones that hang follow their parent late, as if on a soft spring. */
const HANGING: Record<string, { heavy: number; part: number }> = {
  Cape1: { heavy: 1, part: 0.9 },
  Cape2: { heavy: 1.5, part: 0.5 },
  Tail1: { heavy: 1, part: 0.9 },
  Tail2: { heavy: 1.5, part: 0.5 },
};

const within = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value));

class Swing {
  private readonly state = Object.keys(HANGING).map((bone) => ({ bone, x: 0, speedX: 0, y: 0, speedY: 0 }));
  private last: Pose;
  /** Wind from running, in degrees. */
  private readonly wind: number;

  constructor(clip: Clip) {
    this.last = clip.pose(0);
    this.wind = /_(Run|Move)/.test(clip.name) ? 26 : 4;
  }

  follow(pose: Pose): Record<string, V3> {
    const change = (bone: string, axis: 0 | 1) => (pose[bone]?.[axis] ?? 0) - (this.last[bone]?.[axis] ?? 0);
    const bend = change('Hips', 0) + change('Chest', 0);
    const spin = change('Hips', 1) + change('Chest', 1);
    const lift = change('move', 1);
    const lean = (pose.Hips?.[0] ?? 0) + (pose.Chest?.[0] ?? 0);
    this.last = pose;
    const turns = this.state.map((state) => {
      const { heavy, part } = HANGING[state.bone]!;
      const all = state.bone.startsWith('Tail') ? lean + (pose.Head?.[0] ?? 0) : lean;
      const goal = this.wind - Math.max(-30, Math.min(60, all)) * 0.5;
      state.speedX = 0.78 * (state.speedX + ((goal - state.x) * 0.09 - bend * 0.35 - lift * 260) * heavy);
      state.speedY = 0.76 * (state.speedY + (-state.y * 0.12 - spin * 0.3) * heavy);
      state.x += state.speedX;
      state.y += state.speedY;
      // outwards only: nothing swings into the back
      const out = Math.max(-4, within(state.x, 62) * part);
      return [state.bone, [out, within(state.y, 34) * 0.5, within(state.y, 34) * 0.35] as V3] as const;
    });
    return Object.fromEntries(turns);
  }
}

/** How far the limbs bend when the string is drawn to the ear, in degrees, and how far that is. */
const BEND = 20;
const FULL_DRAW = 0.5;
/** A drawn bow also grows by this part, to be seen on both sides of the head from behind. */
const GROWTH = 0.45;

/** While the string is held, the nock sits in the right hand, the arrow points from there to the bow, and the limbs bend. */
function bowTracks(poses: readonly Record<string, V3>[], rig: Rig): Track[] {
  const held = poses.map((pose) => (pose.draw?.[0] ?? 0) > 0.5);
  const nocks = poses.map((pose, i): V3 => (held[i] ? rightHandFromBow(pose, rig) : [0, 0, BOW.back]));
  const pulls = nocks.map((nock) => Math.min(1, (Math.hypot(...nock) + BOW.back) / FULL_DRAW));
  const bends = pulls.map((pull) => pull * BEND);
  let grown = 0;
  const sizes = pulls.map((pull) => {
    grown += (pull - grown) * 0.3;
    return 1 + grown * GROWTH;
  });
  const places = nocks.map(([x, y, z], i): V3 => {
    const size = held[i] ? sizes[i]! : 1;
    return [x / size, y / size, z / size];
  });
  return [
    { node: 'LimbTop', path: 'rotation', values: bends.map((bend) => quaternion([-bend, 0, 0])) },
    { node: 'LimbLow', path: 'rotation', values: bends.map((bend) => quaternion([bend, 0, 0])) },
    { node: 'Grip', path: 'scale', values: sizes.map((size): V3 => [size, size, size]) },
    { node: 'Nock', path: 'translation', values: places },
    { node: 'Arrow', path: 'translation', values: places.map((at, i): V3 => (held[i] ? at : [0, 0, 0])) },
    { node: 'Arrow', path: 'rotation', values: nocks.map(([x, y, z]) => towards([-x, -y, -z])) },
    {
      node: 'Arrow',
      path: 'scale',
      values: held.map((is, i): V3 => {
        const size = is ? 1 / sizes[i]! : HIDDEN;
        return [size, size, size];
      }),
    },
  ];
}

function rightHandFromBow(pose: Pose, rig: Rig): V3 {
  const start = (bone: string) => rig.segments.get(bone)!.from;
  const minus = (a: V3, b: V3): V3 => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];
  const turn = (bone: string) => quaternion(pose[bone] ?? [0, 0, 0]);
  const handOf = (side: 'L' | 'R'): V3 => {
    const reach = rotate(turn(`Arm${side}`), minus(start(`Hand${side}`), start(`Arm${side}`)));
    const from = shoulder(`Arm${side}`, pose.reach ?? [0, 0, 0], rig);
    return [from[0] + reach[0], from[1] + reach[1], from[2] + reach[2]];
  };
  const bow = multiply(multiply(turn('ArmL'), turn('HandL')), quaternion([BOW.lean, 0, 0]));
  return rotate(inverse(bow), minus(handOf('R'), handOf('L')));
}
