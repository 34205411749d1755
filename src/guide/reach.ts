import { engine } from '../engine';
import type { UINode } from '../engine/ui';
import type { Area } from './guide-info';

/** Where a node is on the stage, whatever its parents do to its size. */
export function areaOf(node: UINode): Area {
  const { x, y } = node.localToGlobal();
  const end = node.localToGlobal(node.width, node.height);
  return { x, y, width: end.x - x, height: end.y - y };
}

/** What still fades in can't be seen yet. */
const isSeen = (node: UINode | null): boolean => !node || (node.alpha > 0.5 && isSeen(node.parent));

/** Whether a player sees a node, and his finger on its middle would meet it. */
export function canBePressed(node: UINode): boolean {
  if (!isSeen(node)) return false;
  const { x, y } = node.localToGlobal(node.width / 2, node.height / 2);
  return node.contains(engine.stage.pick(x, y));
}
