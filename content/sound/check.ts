/** Stops the build when the code or a table names a sound that nobody has made. */
import { SoundDefine } from '../../src/services/audio/sound-define';
import type { Build } from '../job';
import { askedFor } from '../tables/read';
import { effects } from './effects';
import { music } from './music';

const build: Build = (_, out) => {
  const names = [...Object.values(SoundDefine), ...Object.keys(askedFor(out, 'sound'))];
  const missing = names.filter((name) => !(name in effects || name in music));
  if (missing.length > 0) throw new Error(`nobody has made these sounds: ${missing.join(', ')}`);
};
export default build;
