import type { SceneDesc } from './description';
import { UINode } from './node';
import { Timeline } from './timeline';

/**
 * A figure of jointed pictures. Its file ("skeleton/*.json") is written like a screen: the parts are nodes that hang on
 * each other and turn about their anchors; the clips are its `animations`, in order.
 */
export class Skeleton extends UINode {
  private timelines: readonly Timeline[] = [];
  private names: readonly string[] = [];
  private current: Timeline | undefined;

  /** Called once with the parts built. */
  setClips(desc: SceneDesc, findNode: (id: number | string) => UINode | undefined): void {
    this.timelines = (desc.animations ?? []).map((clip) => new Timeline(clip, findNode));
    this.names = (desc.animations ?? []).map(({ name }) => name);
    for (const timeline of this.timelines) timeline.on('complete', this, () => this.emit('stopped'));
  }

  /** Plays a clip by its name or its place. "stopped" follows when a single play ends, also when another clip ends it. */
  play(clip: number | string, loop = false): void {
    const next = this.timelines[typeof clip === 'string' ? this.names.indexOf(clip) : clip];
    const cutShort = this.current !== next && this.current?.isPlayingOnce;
    if (this.current !== next) this.current?.reset();
    this.current = next;
    next?.play(loop);
    if (cutShort || !next) this.emit('stopped');
  }

  stop(): void {
    this.current?.stop();
  }

  protected override dispose(): void {
    for (const timeline of this.timelines) timeline.stop();
    super.dispose();
  }
}
