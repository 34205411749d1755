/** Writes boxes, drops and all that flies. */
import type { Node } from '@gltf-transform/core';
import type { Build } from '../job';
import { ModelFile } from './glb';
import { rigid } from './skin';
import { things } from './things';
import type { Thing } from './things/thing';

const build: Build = async ({ name }: { name: string }, out) => {
  const model = things[name]!;
  const file = new ModelFile(name, model.extras);
  draw(file, file.root, model);
  // Comes after draw, since motion throws when a track names a node that is not there yet. The
  // root is not among the nodes it can find, so only children can be moved.
  for (const motion of model.motions ?? []) file.motion(motion);
  out.write(`3d/Conventional/${name}.glb`, await file.bytes());
};
export default build;

/**
 * Calls itself for each child, whose place, turn and scale are therefore relative to its parent.
 */
function draw(file: ModelFile, node: Node, { pieces, mark, children = {} }: Thing) {
  if (pieces) file.draw(node, rigid(pieces));
  if (mark) file.draw(node, mark, 'shadow');
  for (const [name, child] of Object.entries(children)) {
    const { at, turn, size: scale, extras } = child;
    draw(file, file.node(name, node, { at, turn, scale, extras }), child);
  }
}
