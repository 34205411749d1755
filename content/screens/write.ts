/** Writes all scenes into the scene map, and the types of their views, against which the game's code is checked. */
import type { SceneDesc } from '../../src/engine/ui/description';
import { report } from '../faults';
import type { Build } from '../job';
import { allScenes } from './index';
import { registeredName } from './kit';
import { nodesOf } from './nodes';
import { prefabs } from './prefabs';
import { findTextFaults, say } from './say';
import { skeletons } from './skeletons';
import { viewTypes } from './view-types';

/** Numbers the nodes of a copy and lets timelines address them by number. */
function numbered(path: string, scene: SceneDesc, fault: (text: string) => void): SceneDesc {
  const copy = say(scene);
  const nodes = [...nodesOf(copy)];
  nodes.forEach((node, index) => {
    node.id = index + 1;
  });
  for (const { name, tracks } of copy.animations ?? [])
    for (const track of tracks) {
      const target =
        nodes.find((node) => node.var === track.node) ?? nodes.find((node) => node.name === track.node);
      if (target) track.node = target.id!;
      else fault(`${path}: ${name} moves "${track.node}", which is no node`);
    }
  return copy;
}

function checkFields(path: string, scene: SceneDesc, fault: (text: string) => void) {
  const fields = new Set<string>();
  for (const node of nodesOf(scene)) {
    if (node.var && fields.has(node.var)) fault(`${path}: two nodes are called ${node.var}`);
    if (node.var) fields.add(node.var);
  }
}

export default ((_, out) => {
  const faults = findTextFaults({ ...allScenes, ...skeletons });
  const fault = (text: string) => faults.push(text);
  const known = new Set(Object.keys(allScenes).map(registeredName));
  const map = Object.fromEntries(
    Object.entries(allScenes).map(([path, scene]) => {
      checkFields(path, scene, fault);
      for (const node of nodesOf(scene))
        if (node.view && !known.has(node.view)) fault(`${path}: ${node.view} is no scene`);
      return [path, numbered(path, scene, fault)];
    }),
  );
  out.write('ui.json', JSON.stringify(map));
  for (const [name, prefab] of Object.entries(prefabs))
    out.write(`prefab/${name}.json`, JSON.stringify(prefab));
  for (const [name, skeleton] of Object.entries(skeletons))
    out.write(`skeleton/${name}.json`, JSON.stringify(say(skeleton)));
  out.write('meta/screens/views.d.ts', viewTypes(allScenes));
  // Last, so that the other screens can be looked at while one is mended.
  report(faults);
}) satisfies Build;
