/** Writes every effect as a model file without shapes. */
import type { Build } from '../job';
import { ModelFile } from '../model/glb';
import { effects } from './effects';

const build: Build = async (_, out) => {
  for (const [path, layers] of Object.entries(effects)) {
    const name = path.slice(path.lastIndexOf('/') + 1);
    const file = new ModelFile(name, { particles: [...layers] });
    out.write(`3d/Conventional/${path}.glb`, await file.bytes());
  }
};
export default build;
