import type { Object3D } from 'three';

/** Puts a node where another one is, with its name, place and children. */
export function replaceNode(old: Object3D, node: Object3D): void {
  const parent = old.parent!;
  const index = parent.children.indexOf(old);
  node.name = old.name;
  node.userData = old.userData;
  node.position.copy(old.position);
  node.quaternion.copy(old.quaternion);
  node.scale.copy(old.scale);
  for (const child of [...old.children]) node.add(child);
  parent.add(node);
  parent.children.pop();
  parent.children[index] = node;
  old.parent = null;
}
