/** Stops the build when the code or a table names a sound that nobody has made. */
import { SoundDefine } from '../../src/services/audio/sound-define';
import { findMissing, report } from '../faults';
import type { Build } from '../job';
import { askedFor } from '../tables/read';
import { effects } from './effects';
import { music } from './music';

const build: Build = (_, out) => {
  const named = Object.values(SoundDefine).map((name) => [name, "the game's code"]);
  const wanted = { ...Object.fromEntries(named), ...askedFor(out, 'sound') };
  const isMade = (name: string) => name in effects || name in music;
  report(findMissing(wanted, isMade, 'content/sound/effects or music'));
};
export default build;
