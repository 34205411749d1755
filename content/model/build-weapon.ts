/** Writes a weapon: its root is the grip and carries the mesh, "gunPos" is where its shots leave. */
import type { Build } from '../job';
import { ModelFile } from './glb';
import { rigid, skin } from './skin';
import { type WeaponRow, weapon } from './weapons';

const build: Build = async (row: WeaponRow, out) => {
  const { parts, muzzle } = weapon(row);
  const file = new ModelFile(row.name);
  file.draw(file.root, skin(parts, rigid));
  file.node('gunPos', file.root, { at: muzzle });
  out.write(`3d/Conventional/${row.name}.glb`, await file.bytes());
};
export default build;
