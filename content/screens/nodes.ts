import type { NodeDesc } from '../../src/engine/ui/description';

/** The node and all below it; a list's cell is a scene of its own or a part of this one. */
export function* nodesOf(node: NodeDesc): Generator<NodeDesc> {
  yield node;
  for (const child of node.children ?? []) yield* nodesOf(child);
  if (node.cell) yield* nodesOf(node.cell);
}
