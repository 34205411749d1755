/** Stops the build when the code or a table names a sound that nobody has made. */
import { SoundDefine } from '../../src/services/audio/sound-define';
import type { Build } from '../job';
import { effects } from './effects';
import { music } from './music';

const build: Build = (_, out) => {
  const asked = JSON.parse(out.read('meta/needs/sound.json').toString()) as Record<string, string>;
  const names = [...Object.values(SoundDefine), ...Object.keys(asked)];
  const missing = names.filter((name) => !(name in effects || name in music));
  if (missing.length > 0) throw new Error(`nobody has made these sounds: ${missing.join(', ')}`);
};
export default build;
