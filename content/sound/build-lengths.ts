/** Seconds after which each looping track comes round: its file has a little more at both ends. */
import type { Build } from '../job';
import { music } from './music';
import { loopLength } from './score';

const build: Build = (_, out) => {
  const loops = Object.entries(music).filter(([, song]) => !song.once);
  const lengths = loops.map(([name, song]) => [`Sounds/Music/${name}.mp3`, loopLength(song)]);
  out.write('Sounds/Music/lengths.json', JSON.stringify(Object.fromEntries(lengths)));
};
export default build;
