import type { AnimationClip, KeyframeTrack } from 'three';

/** Poses a second; fast strikes still look right when they are drawn between two of them. */
const rate = 30;

/** A value of a node that motions change. */
export interface Channel {
  node: string;
  property: 'position' | 'quaternion' | 'scale';
}

export interface Motion {
  name: string;
  /** In seconds. */
  duration: number;
  loop: boolean;
  /** Number of the last pose; the first is 0. */
  last: number;
  /** For each channel the values of all poses in a row; nothing where this motion leaves the channel at rest. */
  values: (Float32Array | undefined)[];
}

/** The motions of one kind of figure, kept as evenly spaced poses so that playing them costs next to nothing. */
export class MotionSet {
  readonly channels: Channel[] = [];
  /** How the figure walks, if it does. */
  readonly steps: Motion | undefined;
  private readonly motions = new Map<string, Motion>();

  constructor(clips: readonly AnimationClip[]) {
    for (const clip of clips) this.motions.set(clip.name, this.bake(clip));
    this.steps = this.get(this.names.find((name) => name.endsWith('_Move')) ?? '');
  }

  get(name: string): Motion | undefined {
    return this.motions.get(name);
  }

  get names(): string[] {
    return [...this.motions.keys()];
  }

  /** The one that plays unasked: standing, or else the first. */
  get first(): string {
    return this.names.find((name) => name.endsWith('_Stand')) ?? this.names[0] ?? '';
  }

  private bake(clip: AnimationClip): Motion {
    const last = Math.max(1, Math.round(clip.duration * rate));
    const values: Motion['values'] = [];
    for (const track of clip.tracks) {
      const index = this.channelOf(track);
      if (index >= 0) values[index] = samplesOf(track, last, clip.duration);
    }
    return { name: clip.name, duration: clip.duration, loop: clip.userData.loop === true, last, values };
  }

  private channelOf(track: KeyframeTrack): number {
    const dot = track.name.lastIndexOf('.');
    const node = track.name.slice(0, dot);
    const property = track.name.slice(dot + 1) as Channel['property'];
    if (!sizes[property]) return -1;
    const known = this.channels.findIndex((each) => each.node === node && each.property === property);
    return known >= 0 ? known : this.channels.push({ node, property }) - 1;
  }
}

export const sizes = { position: 3, quaternion: 4, scale: 3 };

function samplesOf(track: KeyframeTrack, last: number, duration: number): Float32Array {
  const size = track.getValueSize();
  const samples = new Float32Array((last + 1) * size);
  // three makes the fitting one for each kind of track, but leaves it out of its types
  const { createInterpolant } = track as unknown as {
    createInterpolant(this: KeyframeTrack): { evaluate(time: number): ArrayLike<number> };
  };
  const curve = createInterpolant.call(track);
  for (let pose = 0; pose <= last; pose++) samples.set(curve.evaluate((pose / last) * duration), pose * size);
  return samples;
}
