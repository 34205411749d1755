import { type Object3D, Vector3 } from 'three';
import { Body } from '../physics';
import { scriptsOf } from './parts';

/**
 * Solids are touched by triggers and stop rays. Triggers notice solids and let rays pass. Walls only stop rays.
 */
export type ColliderKind = 'solid' | 'trigger' | 'wall';

/** A ball or, with half its sizes, an upright box; in the node's own units. */
export interface ColliderRow {
  kind?: ColliderKind;
  radius?: number;
  half?: readonly [number, number, number];
  /** Its middle, seen from the node. */
  at?: readonly [number, number, number];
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

  constructor(
    readonly node: Object3D,
    readonly row: ColliderRow,
  ) {
    const kind = row.kind ?? 'solid';
    this.body = new Body(node, { radius: row.radius ?? 0 });
    this.body.group = groups[kind];
    this.body.mask = touches[kind];
    this.body.onEnter = ({ owner }) => {
      for (const script of scriptsOf(node)) script.triggerEnter?.(owner);
    };
  }

  follow(): void {
    const { node, row, body } = this;
    node.updateWorldMatrix(true, false);
    const { matrixWorld } = node;
    scale.setFromMatrixScale(matrixWorld);
    middle.set(...(row.at ?? origin)).applyMatrix4(matrixWorld);
    body.place(middle.x, middle.y, middle.z, Math.atan2(matrixWorld.elements[8]!, matrixWorld.elements[10]!));
    if (row.half) {
      body.isBox = true;
      body.halfX = row.half[0] * scale.x;
      body.halfY = row.half[1] * scale.y;
      body.halfZ = row.half[2] * scale.z;
      body.radius = Math.hypot(body.halfX, body.halfZ);
    } else body.radius = body.halfX = body.halfY = body.halfZ = (row.radius ?? 0) * scale.x;
  }
}

const origin = [0, 0, 0] as const;
