import { type Object3D, Vector3 } from 'three';
import { Body, type Shape } from '../physics';
import { scriptsOf } from './parts';

/**
 * What a node is touched by, in its own units. A pillar stands on the node's place. Solids are touched by triggers and
 * stop rays; triggers let rays pass; walls only stop rays.
 */
export interface ColliderRow extends Shape {
  /** The middle, seen from the node. */
  at?: readonly [number, number, number];
  trigger?: boolean;
  wall?: boolean;
}

const groups = { solid: 1, trigger: 2, wall: 4 };
const touches = { solid: groups.trigger, trigger: groups.solid, wall: 0 };
export const stopsRays = groups.solid | groups.wall;

const middle = new Vector3();
const scale = new Vector3();

/** Lets a node touch others. It follows the node and counts while the node is visible in the world. */
export class Collider {
  enabled = true;
  readonly body: Body<Object3D>;
  /** Number of the last frame in which it counted. */
  seen = 0;
  private readonly middle: Vector3;

  constructor(
    readonly node: Object3D,
    readonly row: ColliderRow,
  ) {
    const kind = row.trigger ? 'trigger' : row.wall ? 'wall' : 'solid';
    this.middle = new Vector3(...(row.at ?? [0, (row.height ?? 0) / 2, 0]));
    this.body = new Body(node, row);
    this.body.group = groups[kind];
    this.body.mask = touches[kind];
    this.body.onEnter = ({ owner }) => {
      for (const script of scriptsOf(node)) script.triggerEnter?.(owner);
    };
  }

  follow(): void {
    const { node, body } = this;
    node.updateWorldMatrix(true, false);
    const { matrixWorld } = node;
    scale.setFromMatrixScale(matrixWorld);
    middle.copy(this.middle).applyMatrix4(matrixWorld);
    body.place(middle.x, middle.y, middle.z, Math.atan2(matrixWorld.elements[8]!, matrixWorld.elements[10]!));
    body.scale(scale.x, scale.y, scale.z);
  }
}
