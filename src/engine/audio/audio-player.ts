import type { Loader } from '../assets';
import { type EffectOptions, fadeOut, Mixer } from './mixer';
import { Recordings } from './recordings';

interface Track {
  path: string;
  times: number;
  volume: number;
}

/** Why the sound rests for a while. */
type Rest = 'hidden' | 'ad';

/** Effects that arrive later than this, in milliseconds, no longer fit what is seen. */
const tooLate = 300;

/** Milliseconds after which a sound system that was asked to go on must have done so, at the first try. */
const shortestPatience = 500;
/** The same for one that was heard a moment ago: its clock may stand while the page is busy. */
const busyTime = 3000;

/**
 * Where the loop of a track closes, in seconds: its file begins again after the last bar, because what an encoder makes
 * of a first or last moment is too rough for a seam, and starts with a short silence that only some browsers cut off.
 */
const seam = 0.3;

/** Seconds in which music makes room for other music, or for silence. */
const fadeTime = 0.5;

/**
 * One music track and any number of effects. Nothing ever waits for a sound: what is missing, muted or not yet allowed
 * to play is silent. Without `open` it stays silent and only knows what it was asked for.
 */
export class AudioPlayer {
  private context: AudioContext | undefined;
  private mixer: Mixer | undefined;
  private wanted: Track | undefined;
  private music: { source: AudioBufferSourceNode; gain: GainNode } | undefined;
  private readonly rests = new Set<Rest>();
  /** How much had been heard at the last look, and when there must be more. Nothing before the first touch. */
  private heard: { seconds: number; moreBy: number } | undefined;
  private patience = shortestPatience;
  /** The longest sound of all is decoded once, however often it has to begin anew. */
  private tune: { path: string; buffer: Promise<AudioBuffer | null> } | undefined;
  private readonly recordings: Recordings;
  private isMusicMuted = false;
  private areEffectsMuted = false;

  constructor(
    private readonly files: Pick<Loader, 'bytes' | 'json' | 'fetchAhead'>,
    private readonly open?: () => AudioContext,
  ) {
    this.recordings = new Recordings(files);
  }

  /** Path of the track that plays, or would play if it were allowed to. */
  get track(): Readonly<Track> | undefined {
    return this.wanted;
  }

  get musicMuted(): boolean {
    return this.isMusicMuted;
  }

  set musicMuted(muted: boolean) {
    if (muted === this.isMusicMuted) return;
    this.isMusicMuted = muted;
    if (muted) {
      this.silenceMusic();
      this.tune = undefined;
    } else void this.startMusic();
  }

  get effectsMuted(): boolean {
    return this.areEffectsMuted;
  }

  set effectsMuted(muted: boolean) {
    this.areEffectsMuted = muted;
    if (muted) this.mixer?.stop();
  }

  /** Replaces the track that plays. */
  playMusic(path: string, times = Number.POSITIVE_INFINITY, volume = 1): void {
    this.wanted = { path, times, volume };
    this.silenceMusic();
    void this.startMusic();
  }

  stopMusic(): void {
    this.wanted = undefined;
    this.tune = undefined;
    this.silenceMusic();
  }

  async playEffect(path: string, options: EffectOptions = {}): Promise<void> {
    const { context } = this;
    if (context?.state !== 'running' || this.areEffectsMuted || options.volume === 0) return;
    const asked = performance.now();
    const buffer = await this.recordings.get(path);
    if (!buffer || this.areEffectsMuted || performance.now() - asked > tooLate) return;
    this.mixer?.play(path, buffer, options);
  }

  stopEffect(path: string): void {
    this.mixer?.stop(path);
  }

  /** Makes effects ready, so that the first time of each is heard at once. */
  async preload(paths: readonly string[]): Promise<void> {
    if (this.open) await Promise.all(paths.map((path) => this.recordings.get(path)));
  }

  /** Opening a sound system takes a moment. It is better spent while nobody presses anything; the touch then wakes it. */
  prepare(): void {
    if (!this.context) this.connect();
  }

  /** To be called within a touch or a key press: only there a browser lets sound begin. */
  unlock(): void {
    if (this.rests.has('ad')) return; // this very touch may have begun a video
    if (!this.context || this.isDead()) this.renew();
    else if (this.context.state !== 'running' || !this.heard) this.resume();
    else if (this.context.currentTime !== this.heard.seconds) this.expectMore(busyTime);
  }

  sleep(reason: Rest): void {
    this.rests.add(reason);
    void this.context?.suspend().catch(ignore);
  }

  /** The sound goes on when no reason for its rest is left. */
  wake(reason: Rest): void {
    this.rests.delete(reason);
    if (this.rests.size === 0 && this.heard) this.resume();
  }

  private expectMore(within: number): void {
    this.heard = { seconds: this.context!.currentTime, moreBy: performance.now() + within };
  }

  private resume(): void {
    if (!this.context) return;
    this.expectMore(this.patience);
    void this.context.resume().catch(ignore);
    void this.startMusic();
  }

  /** Some phones come back from the background, a call or an ad with a dead sound system that claims to run. */
  private isDead(): boolean {
    const { context, heard } = this;
    return heard !== undefined && heard.seconds === context?.currentTime && performance.now() > heard.moreBy;
  }

  /** A fresh way to the speakers; the music begins anew. */
  private renew(): void {
    // without a way to any speakers, each new try would only cost time
    this.patience = this.context?.currentTime === 0 ? this.patience * 2 : shortestPatience;
    void this.context?.close().catch(ignore);
    this.silenceMusic();
    this.connect();
    this.resume();
  }

  private connect(): void {
    try {
      const context = this.open?.();
      this.mixer = context && new Mixer(context);
      this.context = context;
    } catch {
      // a browser may refuse: the game is silent, and the next touch tries again
      this.context = this.mixer = undefined;
    }
  }

  private async startMusic(): Promise<void> {
    const { context, wanted } = this;
    if (!context || !this.heard || !wanted || this.music || this.isMusicMuted) return;
    // the longest files of all: whatever is looked at comes first
    await this.files.fetchAhead([{ kind: 'bytes', path: wanted.path }], () => wanted === this.wanted);
    if (wanted !== this.wanted) return;
    if (this.tune?.path !== wanted.path)
      this.tune = { path: wanted.path, buffer: this.recordings.decode(wanted.path) };
    const [buffer, length] = await Promise.all([this.tune.buffer, this.lengthOf(wanted.path)]);
    if (!buffer) this.tune = undefined; // it may be there the next time
    const isStillWanted = wanted === this.wanted && context === this.context && !this.isMusicMuted;
    if (!buffer || !isStillWanted || this.music) return;
    const [loopStart, loopEnd] = length === undefined ? [0, buffer.duration] : [seam, seam + length];
    const source = new AudioBufferSourceNode(context, { buffer, loop: wanted.times > 1, loopStart, loopEnd });
    const gain = new GainNode(context, { gain: wanted.volume });
    source.connect(gain).connect(this.mixer!.music);
    source.start();
    if (wanted.times > 1 && Number.isFinite(wanted.times))
      source.stop(context.currentTime + wanted.times * (loopEnd - loopStart));
    const music = { source, gain };
    this.music = music;
    source.onended = () => {
      gain.disconnect();
      // what has come to its end does not begin again with the next touch
      if (this.music === music) this.stopMusic();
    };
  }

  private silenceMusic(): void {
    if (this.music) fadeOut(this.music, fadeTime);
    this.music = undefined;
  }

  /** Seconds after which each looping track comes round, by path. */
  private async lengthOf(path: string): Promise<number | undefined> {
    return (await this.files.json<Record<string, number>>('Sounds/Music/lengths.json'))?.[path];
  }
}

function ignore(): void {
  // the next touch tries again
}
