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

/** Says whether what a node and everything below it strike is the player. */
export function setDanger(node: Object3D, isDanger: boolean): void {
  const emitter = findParts(node)?.emitter;
  if (emitter) emitter.isDanger = isDanger;
  for (const child of node.children) setDanger(child, isDanger);
}
