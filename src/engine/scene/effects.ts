import type { Object3D } from 'three';
import { findParts } from './parts';

/** Starts all effects of a node and of everything below it anew, and its animators at their default states. */
export function restart(node: Object3D): void {
  const parts = findParts(node);
  parts?.trail?.clear();
  if (parts?.emitter) parts.emitter.restart();
  else parts?.animator?.restart();
  for (const child of node.children) restart(child);
}
