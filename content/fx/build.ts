/** Writes every effect as a model file without shapes, and checks that nobody waits for one in vain. */
import type { Build } from '../job';
import { ModelFile } from '../model/glb';
import { things } from '../model/things';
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
  const asked = JSON.parse(out.read('meta/needs/effect.json').toString()) as Record<string, string>;
  const { FxConfig } = JSON.parse(out.read('config/FxConfig.json').toString()) as { FxConfig: FxRow[] };
  const shown = FxConfig.filter(({ Type }) => Type === 1).map(({ Path }) => Path);
  const names = new Set([...Object.keys(asked), ...shown]);
  const missing = [...names].filter((name) => !(name in effects || name in things));
  if (missing.length > 0) throw new Error(`nobody has made these effects: ${missing.join(', ')}`);
};
export default build;
