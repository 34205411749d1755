import type { UINode } from './node';
import { View } from './view';

/** For tests: the views of a scene, as 'common/AlertView', that can be seen in a node. */
export function viewsIn(root: UINode, scenePath: string): View[] {
  if (!root.visible) return [];
  const below = root.children.flatMap((child) => viewsIn(child, scenePath));
  return root instanceof View && root.scenePath === scenePath ? [root, ...below] : below;
}
