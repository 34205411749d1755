import type { UINode } from './node';

/** Code that lives on a 2D node, until the node is destroyed. */
export interface NodeScript {
  /** In each frame in which the node hangs on the stage, after cameras have moved. */
  lateUpdate(ms: number): void;
}

const scripts = new Map<NodeScript, UINode>();

export function addNodeScript(node: UINode, script: NodeScript): void {
  scripts.set(script, node);
}

export function forgetScripts(): void {
  scripts.clear();
}

export function runScripts(stage: UINode, ms: number): void {
  for (const [script, node] of scripts) {
    if (node.destroyed) scripts.delete(script);
    else if (stage.contains(node)) script.lateUpdate(ms);
  }
}
