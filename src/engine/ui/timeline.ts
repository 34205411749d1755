import { type Ease, Easing } from '../core/tweens';
import type { KeyDesc, TimelineDesc, TrackDesc } from './description';
import { Emitter } from './emitter';
import { keepMoving, rest } from './moving';
import type { UINode } from './node';

const shapes: Record<string, { In: Ease; Out: Ease; InOut: Ease }> = {
  quad: Easing.Quadratic,
  cubic: Easing.Cubic,
  quart: Easing.Quartic,
  sine: Easing.Sinusoidal,
  circ: Easing.Circular,
  expo: Easing.Exponential,
  back: Easing.Back,
  elastic: Easing.Elastic,
  bounce: Easing.Bounce,
};

/** 'quadOut', 'sineInOut' and so on; 'step' jumps at the end; anything else is even. */
function easeByName(name = ''): Ease {
  if (name === 'step') return (part) => (part < 1 ? 0 : 1);
  const [, shape = '', way] = /^([a-z]+?)(InOut|In|Out)$/.exec(name) ?? [];
  return shapes[shape]?.[way as 'In'] ?? Easing.Linear.None;
}

interface Track {
  node: UINode;
  prop: TrackDesc['prop'];
  keys: readonly KeyDesc[];
  eases: readonly Ease[];
}

/** A named animation of a view. It keeps its time while the view is hidden. */
export class Timeline extends Emitter<{
  /** A single play has ended; also when another play takes its place, so that whoever waits goes on. */
  complete: [];
}> {
  private readonly tracks: readonly Track[];
  private readonly length: number;
  /** What the nodes looked like before the first play. */
  private pose: (number | boolean)[] | undefined;
  private time = 0;
  private loops = false;
  private running = false;

  constructor(desc: TimelineDesc, findNode: (id: number | string) => UINode | undefined) {
    super();
    this.tracks = desc.tracks.flatMap(({ node: id, prop, keys }) => {
      const node = findNode(id);
      return node && keys.length ? { node, prop, keys, eases: keys.map(({ ease }) => easeByName(ease)) } : [];
    });
    this.length = Math.max(0, ...desc.tracks.flatMap(({ keys }) => keys.map(({ t }) => t)));
  }

  get isPlaying(): boolean {
    return this.running;
  }

  get isPlayingOnce(): boolean {
    return this.running && !this.loops;
  }

  /** Starts from the first frame. */
  play(loop = false): void {
    if (this.isPlayingOnce) {
      // the end comes first: whoever answers it with another play must not cut short this one
      this.running = false;
      this.emit('complete');
    }
    this.pose ??= this.tracks.map(({ node, prop }) => node[prop]);
    this.time = 0;
    this.loops = loop;
    this.running = true;
    this.show();
    keepMoving(this);
  }

  /** Leaves the nodes as they are now. */
  stop(): void {
    this.running = false;
    rest(this);
  }

  /** Stops, and gives the nodes back the look they had before they were first moved. */
  reset(): void {
    this.stop();
    this.pose?.forEach((value, i) => {
      const { node, prop } = this.tracks[i]!;
      Object.assign(node, { [prop]: value });
    });
  }

  advance(ms: number): void {
    // a loop would keep a screen that was closed for ever
    if (this.tracks.length > 0 && this.tracks.every(({ node }) => node.destroyed)) {
      this.stop();
      return;
    }
    this.time += ms;
    if (this.loops && this.length > 0) this.time %= this.length;
    const isOver = !this.loops && this.time >= this.length;
    this.show();
    if (!isOver) return;
    this.stop();
    this.emit('complete');
  }

  private show(): void {
    for (const { node, prop, keys, eases } of this.tracks) {
      const value = valueAt(keys, eases, this.time);
      if (prop === 'visible') node.visible = value > 0.5;
      else node[prop] = value;
    }
  }
}

function valueAt(keys: readonly KeyDesc[], eases: readonly Ease[], time: number): number {
  const next = keys.findIndex(({ t }) => t > time);
  if (next === 0) return keys[0]!.v;
  if (next < 0) return keys.at(-1)!.v;
  const from = keys[next - 1]!;
  const to = keys[next]!;
  return from.v + (to.v - from.v) * eases[next]!((time - from.t) / (to.t - from.t));
}
