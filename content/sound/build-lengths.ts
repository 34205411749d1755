/** The tracks' true lengths in seconds: their files begin and end in a short silence, which a loop has to leave out. */
import type { Build } from '../job';
import { music } from './music';
import { loopLength } from './score';

const build: Build = (_, out) => {
  const loops = Object.entries(music).filter(([, song]) => !song.once);
  const lengths = loops.map(([name, song]) => [`Sounds/Music/${name}.mp3`, loopLength(song)]);
  out.write('Sounds/Music/lengths.json', JSON.stringify(Object.fromEntries(lengths)));
};
export default build;
