/** Makes a few effects, each for browsers (.mp3) and for the native shell (.ogg). */
import type { Build } from '../job';
import { make } from './effect';
import { effects } from './effects';
import { monoMp3, monoOgg } from './encode';
import { loudestMoment } from './loudness';
import { demandHeard } from './phone';

const build: Build = async ({ names }: { names: string[] }, out) => {
  for (const name of names) {
    const samples = await make(effects[name]!);
    demandHeard(name, samples, loudestMoment);
    out.write(`Sounds/Sfx/${name}.mp3`, monoMp3(samples));
    out.write(`Sounds/Sfx/${name}.ogg`, monoOgg(samples));
  }
};
export default build;
