import type { Object3D } from 'three';
import { addScript, removeScript, type Script } from '../engine/scene/parts';
import { addNodeScript, type NodeScript, type UINode } from '../engine/ui';
import { BaseMediator } from './base-mediator';
import type { AnySystem } from './base-system';

/** A mediator that is also a script on a 3D node: the hooks that it has are called while the node is visible. */
export class Script3DMediator<System extends AnySystem = AnySystem>
  extends BaseMediator<System>
  implements Script
{
  node!: Object3D;

  /** Takes it from the node on which it was before. */
  attachTo(node: Object3D): void {
    this.detach();
    this.node = node;
    addScript(node, this);
  }

  /** Leaves its node, which may serve another thing next: then this one must not be found there any more. */
  detach(): void {
    if (this.node) removeScript(this.node, this);
  }

  awake?(): void;
  update?(): void;
  lateUpdate?(): void;
  triggerEnter?(other: Object3D): void;
}

/** A mediator that follows the 3D world with a 2D node: its hook is called every frame while the node is on the stage. */
export abstract class Script2DMediator<System extends AnySystem = AnySystem>
  extends BaseMediator<System>
  implements NodeScript
{
  node!: UINode;

  attachTo(node: UINode): void {
    this.node = node;
    addNodeScript(node, this);
  }

  abstract lateUpdate(ms: number): void;
}
