/** Writes every effect as a model file without shapes, and checks that nobody waits for one in vain. */
import type { Build } from '../job';
import { ModelFile } from '../model/glb';
import { things } from '../model/things';
import { askedFor, rowsOf } from '../tables/read';
import { effects } from './effects';

interface FxRow {
  /** 1 is seen, 2 is heard. */
  Type: number;
  Path: string;
}

const build: Build = async (_, out) => {
  for (const [path, layers] of Object.entries(effects)) {
    const name = path.slice(path.lastIndexOf('/') + 1);
    const file = new ModelFile(name, { particles: [...layers] });
    out.write(`3d/Conventional/${path}.glb`, await file.bytes());
  }
  const shown = rowsOf<FxRow>(out, 'FxConfig')
    .filter(({ Type }) => Type === 1)
    .map(({ Path }) => Path);
  const names = new Set([...Object.keys(askedFor(out, 'effect')), ...shown]);
  const missing = [...names].filter((name) => !(name in effects || name in things));
  if (missing.length > 0) throw new Error(`nobody has made these effects: ${missing.join(', ')}`);
};
export default build;
