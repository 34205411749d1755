import { compressor } from './compressor';

/** Equal effects that begin within this time, in seconds, are one to the ear: together they would only be too loud. */
const sameMoment = 0.05;
/** The same for those of the crowd, so that ten who strike at once don't rattle. */
const sameMomentInCrowd = 0.12;
/** Nobody tells more effects apart. */
const mostEffects = 10;
/** Seconds in which an effect makes room for another. */
const fadeTime = 0.03;

/** Whoever is heard alone keeps his strength; ten at once are hardly louder than he. */
const front = { threshold: -12, ratio: 4, attack: 0.003, release: 0.2, gain: 3.5 };
/** Many together make an even noise behind those in front. */
const crowd = { threshold: -30, ratio: 5, attack: 0.003, release: 0.15, gain: 4 };
/** Music and effects together never get louder than speakers can be. */
const all = { threshold: -2, ratio: 20, attack: 0.001, release: 0.1, gain: 0 };

export interface EffectOptions {
  times?: number;
  volume?: number;
  /** Higher above 1, lower below. */
  pitch?: number;
  /** From where it comes: -1 is left, 1 right. */
  side?: number;
  /** One of many who make the same noise: it stays behind what matters and gives way to it. */
  inCrowd?: boolean;
}

interface Effect {
  name: string;
  inCrowd: boolean;
  source: AudioBufferSourceNode;
  gain: GainNode;
  /** On the clock of the sound system. */
  begun: number;
  ends: number;
}

/**
 * Fades a sound and ends it. It stays connected until then: Safari never ends what leads nowhere, and keeps its memory.
 */
export function fadeOut({ source, gain }: Pick<Effect, 'source' | 'gain'>, seconds: number): void {
  const now = gain.context.currentTime;
  gain.gain.setTargetAtTime(0, now, seconds / 4);
  source.stop(now + seconds);
}

const starts = new WeakMap<AudioBuffer, number>();

/** Encoders put a short silence before a sound. Answers where it begins to be heard, in seconds. */
function startOf(buffer: AudioBuffer): number {
  const known = starts.get(buffer);
  if (known !== undefined) return known;
  const samples = buffer.getChannelData(0);
  const end = Math.min(samples.length, Math.round(buffer.sampleRate * 0.06));
  const first = samples.subarray(0, end).findIndex((value) => Math.abs(value) > 0.01);
  const start = Math.max(0, first) / buffer.sampleRate;
  starts.set(buffer, start);
  return start;
}

/** What sounds at once, on its way to the speakers. */
export class Mixer {
  /** Where music goes in. */
  readonly music: AudioNode;
  private readonly front: AudioNode;
  private readonly crowd: AudioNode;
  private effects: Effect[] = [];

  constructor(private readonly context: BaseAudioContext) {
    this.music = compressor(context, all, context.destination);
    this.front = compressor(context, front, this.music);
    this.crowd = compressor(context, crowd, this.music);
  }

  /** How many effects are heard now. */
  get count(): number {
    return this.effects.length;
  }

  play(name: string, buffer: AudioBuffer, options: EffectOptions): void {
    const { times = 1, volume = 1, pitch = 1, side = 0, inCrowd = false } = options;
    const { context } = this;
    const begun = context.currentTime;
    this.effects = this.effects.filter(({ ends }) => ends > begun);
    const span = inCrowd ? sameMomentInCrowd : sameMoment;
    const same = this.effects.find(
      (effect) => effect.name === name && effect.inCrowd === inCrowd && begun - effect.begun < span,
    );
    if (same) {
      same.gain.gain.value = Math.max(same.gain.gain.value, volume);
      return;
    }
    if (this.effects.length >= mostEffects) this.makeRoom();
    const gain = new GainNode(context, { gain: volume });
    const way = side ? gain.connect(new StereoPannerNode(context, { pan: side })) : gain;
    way.connect(inCrowd ? this.crowd : this.front);
    const loopStart = startOf(buffer);
    const source = new AudioBufferSourceNode(context, {
      buffer,
      loop: times > 1,
      loopStart,
      loopEnd: buffer.duration,
      playbackRate: pitch,
    });
    source.connect(gain);
    source.onended = () => gain.disconnect();
    source.start(0, loopStart);
    const ends = begun + (times * (buffer.duration - loopStart)) / pitch;
    if (times > 1 && Number.isFinite(times)) source.stop(ends);
    this.effects.push({ name, inCrowd, source, gain, begun, ends });
  }

  /** Of the crowd, the one that would end first fades; if nobody is there, another one. */
  private makeRoom(): void {
    const ofCrowd = this.effects.filter(({ inCrowd }) => inCrowd);
    const candidates = ofCrowd.length > 0 ? ofCrowd : this.effects;
    const next = candidates.reduce((first, effect) => (effect.ends < first.ends ? effect : first));
    fadeOut(next, fadeTime);
    this.effects.splice(this.effects.indexOf(next), 1);
  }

  /** Ends an effect, or all of them. */
  stop(name?: string): void {
    for (const effect of this.effects) if (name === undefined || effect.name === name) effect.source.stop();
  }
}
