/** Plays one track and writes it. */
import type { Build } from '../job';
import { perform } from './band';
import { stereoMp3 } from './encode';
import { bringTo, loudnessOf } from './loudness';
import { music } from './music';
import { fadeOut, trimEnd } from './samples';

/** In LUFS, for every track. */
const musicLoudness = -19;

const build: Build = async ({ name }: { name: string }, out) => {
  const song = music[name]!;
  let samples = await perform(song);
  bringTo(musicLoudness, samples, loudnessOf);
  if (song.once) {
    samples = trimEnd(samples);
    fadeOut(samples, 0.5);
  }
  out.write(`Sounds/Music/${name}.mp3`, await stereoMp3(samples, 80));
};
export default build;
