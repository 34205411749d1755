/** Writes a set of motions: a skeleton without a body. They fit every figure by the names of its bones. */
import type { Build } from '../job';
import { ModelFile } from './glb';
import { motions } from './motion';
import { bake } from './motion/bake';

const build: Build = async ({ name }: { name: string }, out) => {
  const { rig, clips } = motions[name]!;
  const file = new ModelFile(`Clips_${name}`);
  file.bones(rig.bones, file.node('Role'));
  for (const clip of clips()) file.motion(bake(clip, rig));
  out.write(`3d/Conventional/Clips_${name}.glb`, await file.bytes());
};
export default build;
