import type { UINode } from './node';

/** Code that lives on a 2D node, until the node is destroyed, whether it can be seen or not. */
export interface NodeScript {
  /** In each frame, after cameras have moved. */
  lateUpdate(ms: number): void;
}

const scripts = new Map<NodeScript, UINode>();

export function addNodeScript<Script extends NodeScript>(node: UINode, script: Script): Script {
  scripts.set(script, node);
  return script;
}

export function removeNodeScript(script: NodeScript): void {
  scripts.delete(script);
}

export function runScripts(ms: number): void {
  for (const [script, node] of scripts) {
    if (node.destroyed) scripts.delete(script);
    else script.lateUpdate(ms);
  }
}
