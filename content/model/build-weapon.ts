/** Writes a weapon: its root is the grip, "gunPos" is where its shots leave. */
import type { Build } from '../job';
import { ModelFile } from './glb';
import { rigid } from './skin';
import { bowBones, strung } from './string';
import { type WeaponRow, weapon } from './weapons';

const build: Build = async (row: WeaponRow, out) => {
  const { parts, muzzle, isStrung } = weapon(row);
  const file = new ModelFile(row.name);
  if (isStrung) {
    file.bones(bowBones, file.root);
    file.draw(file.node('Body'), strung(parts));
  } else file.draw(file.root, rigid(parts));
  file.node('gunPos', file.root, { at: muzzle });
  out.write(`3d/Conventional/${row.name}.glb`, await file.bytes());
};
export default build;
