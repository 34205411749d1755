/** Plays one track and writes it. */
import type { Build } from '../job';
import { perform } from './band';
import { stereoMp3 } from './encode';
import { bringTo, loudnessOf } from './loudness';
import { music } from './music';
import { demandHeard } from './phone';
import { fadeOut, rate, type Samples, trimEnd } from './samples';

/** In LUFS. */
const usualLoudness = -19;

/** Seconds for which a track that goes round begins again after its end. The player closes the loop after 0.3. */
const overlap = 0.4;

function beginAgain({ left, right }: Samples): Samples {
  const extend = (side: Float32Array) => {
    const longer = new Float32Array(side.length + Math.round(overlap * rate));
    longer.set(side);
    longer.set(side.subarray(0, longer.length - side.length), side.length);
    return longer;
  };
  return { left: extend(left), right: extend(right) };
}

const build: Build = async ({ name }: { name: string }, out) => {
  const song = music[name]!;
  let samples = await perform(song);
  bringTo(song.loudness ?? usualLoudness, samples, loudnessOf);
  demandHeard(name, samples, loudnessOf);
  if (song.once) {
    samples = trimEnd(samples);
    fadeOut(samples, 0.5);
  }
  out.write(`Sounds/Music/${name}.mp3`, stereoMp3(song.once ? samples : beginAgain(samples)));
};
export default build;
