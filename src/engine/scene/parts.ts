import type { Object3D } from 'three';
import type { Animator } from './animator';
import type { Collider } from './collider';
import type { Emitter } from './emitter';
import type { Face } from './face';
import type { GroundShadow } from './ground-shadow';
import type { Stamps } from './stamps';
import type { Trail } from './trail';

/** Code that lives on a node. Its hooks are called while the node and all above it are visible in the world. */
export interface Script {
  /** Once, in the first frame in which the node can be seen in the world. */
  awake?(): void;
  update?(): void;
  /** After every script's update. */
  lateUpdate?(): void;
  /** When the collider of another node begins to touch this node's. */
  triggerEnter?(other: Object3D): void;
}

/** What a node has besides its place and its shape. */
export interface Parts {
  readonly node: Object3D;
  scripts: Script[];
  /** How many of the scripts have had their `awake`. */
  awake: number;
  animator?: Animator;
  face?: Face;
  emitter?: Emitter;
  trail?: Trail;
  shadow?: GroundShadow;
  collider?: Collider;
  /** Draws the node's shape, with those of all its copies. */
  stamps?: Stamps;
}

const partsOfNodes = new WeakMap<Object3D, Parts>();

export function findParts(node: Object3D): Parts | undefined {
  return partsOfNodes.get(node);
}

export function partsOf(node: Object3D): Parts {
  let parts = partsOfNodes.get(node);
  if (!parts) {
    parts = { node, scripts: [], awake: 0 };
    partsOfNodes.set(node, parts);
  }
  return parts;
}

export function dropParts(node: Object3D): void {
  partsOfNodes.delete(node);
}

export function addScript<T extends Script>(node: Object3D, script: T): T {
  partsOf(node).scripts.push(script);
  return script;
}

export function removeScript(node: Object3D, script: Script): void {
  const parts = partsOfNodes.get(node);
  const index = parts?.scripts.indexOf(script) ?? -1;
  if (!parts || index < 0) return;
  // a new list, since the old one may just be running
  parts.scripts = parts.scripts.filter((each) => each !== script);
  if (index < parts.awake) parts.awake -= 1;
}

/** The scripts of a node in the order in which they were added. */
export function scriptsOf(node: Object3D): readonly Script[] {
  return partsOfNodes.get(node)?.scripts ?? noScripts;
}

const noScripts: readonly Script[] = [];

export function animatorOf(node: Object3D): Animator | undefined {
  return partsOfNodes.get(node)?.animator;
}

export function colliderOf(node: Object3D): Collider | undefined {
  return partsOfNodes.get(node)?.collider;
}
