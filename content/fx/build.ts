/** Writes every effect as a model file without shapes, and checks that nobody waits for one in vain. */
import { FXType } from '../../src/data/config/skill-codes';
import type { FxConfig } from '../../src/data/config/skills';
import { findMissing, report } from '../faults';
import type { Build } from '../job';
import { ModelFile } from '../model/glb';
import { things } from '../model/things';
import { askedFor, rowsOf } from '../tables/read';
import { effects } from './effects';

const build: Build = async (_, out) => {
  for (const [path, layers] of Object.entries(effects)) {
    const name = path.slice(path.lastIndexOf('/') + 1);
    const file = new ModelFile(name, { particles: [...layers] });
    out.write(`3d/Conventional/${path}.glb`, await file.bytes());
  }
  const shown = rowsOf<FxConfig>(out, 'FxConfig')
    .filter(({ Type }) => Type === FXType.FX)
    .map(({ ID, Path }) => [Path, `FxConfig ${ID}`]);
  const wanted = { ...Object.fromEntries(shown), ...askedFor(out, 'effect') };
  const isMade = (name: string) => name in effects || name in things;
  report(findMissing(wanted, isMade, 'content/fx/effects.ts or content/model/things'));
};
export default build;
