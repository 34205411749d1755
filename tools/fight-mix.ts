/**
 * Mixes what a fight has asked for, through the game's own mixer, and measures it. The page of `film.ts` plays the fight;
 * `npm run bench -- sound` prints the figures.
 */

import { loudnessOf, powers } from '../content/sound/loudness';
import { throughPhone } from '../content/sound/phone';
import type { Samples } from '../content/sound/samples';
import { groupBy } from '../src/app/utils/group-by';
import { engine } from '../src/engine';
import { Mixer } from '../src/engine/audio';
import { listen, nameOf, type Wish } from './asked';

const rate = 44100;
/** Seconds of what is looked at as one moment. */
const moment = 0.05;
/** Below it, a moment counts as silent. */
const unheard = 0.003;
/** Seconds that the last sounds get to ring out. */
const tail = 3;

let wishes: Wish[] = [];
let begin = 0;

/** What is asked for from here on will be measured. */
export function listenToFight(): void {
  begin = engine.clock.now;
  wishes = listen();
}

const buffers = new Map<string, AudioBuffer>();

async function decode(path: string): Promise<void> {
  const file = await fetch(`/${path}`);
  if (!file.ok) throw new Error(`${path} is asked for, but isn't there`);
  buffers.set(path, await new OfflineAudioContext(2, 1, rate).decodeAudioData(await file.arrayBuffer()));
}

/** What comes out of the speakers if only these wishes are fulfilled. */
async function mix(wanted: readonly Wish[], seconds: number): Promise<{ heard: Samples; crowd: number }> {
  const context = new OfflineAudioContext(2, Math.ceil(seconds * rate), rate);
  const mixer = new Mixer(context);
  let crowd = 0;
  let music: AudioBufferSourceNode | undefined;
  const fulfil = ({ path, options, isMusic }: Wish) => {
    const buffer = buffers.get(path)!;
    if (!isMusic) mixer.play(path, buffer, options);
    else {
      music?.stop();
      music = new AudioBufferSourceNode(context, { buffer, loop: true });
      const gain = new GainNode(context, { gain: options.volume ?? 1 });
      music.connect(gain).connect(mixer.music);
      music.start();
    }
    crowd = Math.max(crowd, mixer.count);
  };
  // the sound system stops only between blocks of 128 samples
  const blocks = groupBy(wanted, ({ at }) => Math.ceil((at * rate) / 128));
  for (const [block, together] of blocks) {
    void context.suspend((block * 128) / rate).then(() => {
      for (const wish of together) fulfil(wish);
      return context.resume();
    });
  }
  const whole = await context.startRendering();
  return { heard: { left: whole.getChannelData(0), right: whole.getChannelData(1) }, crowd };
}

function peaksOf({ left, right }: Samples): number[] {
  const size = Math.round(moment * rate);
  return Array.from({ length: Math.floor(left.length / size) }, (_, nth) => {
    let peak = 0;
    for (let i = nth * size; i < (nth + 1) * size; i++)
      peak = Math.max(peak, Math.abs(left[i]!), Math.abs(right[i]!));
    return peak;
  });
}

function longestSilence(peaks: readonly number[]): number {
  let [longest, length] = [0, 0];
  for (const peak of peaks) {
    length = peak < unheard ? length + 1 : 0;
    longest = Math.max(longest, length);
  }
  return longest * moment;
}

/** Volume from which on a giggle comes from nearby, and the seconds that it lasts. */
const giggle = { name: 'ghost_king/giggle', near: 0.5, time: 0.5 };

/** How many of the giggles near the king are, at some moment, louder than all else, on good speakers and on a phone's. */
async function countHeardGiggles(seconds: number) {
  const isGiggle = (wish: Wish) => nameOf(wish) === giggle.name;
  const near = wishes.filter((wish) => isGiggle(wish) && (wish.options.volume ?? 1) >= giggle.near);
  if (near.length === 0) return undefined;
  const { heard } = await mix(near, seconds);
  const { heard: rest } = await mix(
    wishes.filter((wish) => !isGiggle(wish)),
    seconds,
  );
  const count = (play: (samples: Samples) => Samples) => {
    const [own, others] = [heard, rest].map((samples) => powers(play(samples), moment, 1)) as [
      number[],
      number[],
    ];
    const rises = ({ at }: Wish) => {
      const from = Math.floor(at / moment);
      return own.slice(from, from + giggle.time / moment).some((power, n) => power > others[from + n]!);
    };
    return near.filter(rises).length;
  };
  return { near: near.length, heard: count((samples) => samples), onPhone: count(throughPhone) };
}

export async function measure() {
  const seconds = (engine.clock.now - begin) / 1000;
  await Promise.all([...new Set(wishes.map(({ path }) => path))].map(decode));
  const effects = wishes.filter(({ isMusic }) => !isMusic);
  const { heard, crowd } = await mix(effects, seconds + tail);
  const { heard: tune } = await mix(
    wishes.filter(({ isMusic }) => isMusic),
    seconds + tail,
  );
  const { heard: all } = await mix(wishes, seconds + tail);
  const peaks = peaksOf(all);
  return {
    seconds,
    effects: loudnessOf(heard),
    music: loudnessOf(tune),
    peak: Math.max(...peaks),
    clipped: peaks.filter((peak) => peak > 1).length,
    crowd,
    silence: longestSilence(peaksOf(heard).slice(0, Math.floor(seconds / moment))),
    phone: { effects: loudnessOf(throughPhone(heard)), music: loudnessOf(throughPhone(tune)) },
    giggles: await countHeardGiggles(seconds + tail),
    count: effects.length,
    asked: [...groupBy(effects, nameOf)]
      .sort(([, a], [, b]) => b.length - a.length)
      .map(([name, all]) => `${name} (${all.length}): ${all.map(({ at }) => at.toFixed(1)).join(' ')}`),
  };
}
