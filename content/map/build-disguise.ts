/** Writes the shapes that ghosts hide in: the very furniture of the haunted house. */
import type { Build } from '../job';
import { ModelFile } from '../model/glb';
import { darken, modelOf } from './shapes';
import { houseNight, type PropName, props } from './things/props';

const build: Build = async ({ name }: { name: PropName }, out) => {
  const file = new ModelFile(name, { collider: { radius: 0.6, height: 1.8 } });
  const mesh = modelOf(props[name]);
  file.draw(file.node('Body'), { ...mesh, colour: darken(mesh.colour, houseNight) });
  out.write(`3d/Conventional/${name}.glb`, await file.bytes());
};
export default build;
