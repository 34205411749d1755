import { type Object3D, Vector3 } from 'three';
import { Body } from '../physics';
import { scriptsOf } from './parts';

/**
 * What a node is touched by, in its own units: a round pillar that stands on the node's place, a ball around it, or a
 * box given by half its sizes. Solids are touched by triggers and stop rays; triggers let rays pass; walls only stop rays.
 */
export interface ColliderRow {
  radius?: number;
  /** Of a pillar. */
  height?: number;
  half?: readonly [number, number, number];
  /** The middle of a ball or box, seen from the node. */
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
  private readonly half: readonly [number, number, number] | undefined;
  private readonly middle: readonly [number, number, number];

  constructor(
    readonly node: Object3D,
    readonly row: ColliderRow,
  ) {
    const kind = row.trigger ? 'trigger' : row.wall ? 'wall' : 'solid';
    this.half = row.half ?? pillar(row);
    this.middle = row.at ?? [0, (row.height ?? 0) / 2, 0];
    this.body = new Body(node, { radius: row.radius ?? 0 });
    this.body.group = groups[kind];
    this.body.mask = touches[kind];
    this.body.onEnter = ({ owner }) => {
      for (const script of scriptsOf(node)) script.triggerEnter?.(owner);
    };
  }

  follow(): void {
    const { node, row, body, half } = this;
    node.updateWorldMatrix(true, false);
    const { matrixWorld } = node;
    scale.setFromMatrixScale(matrixWorld);
    middle.set(...this.middle).applyMatrix4(matrixWorld);
    body.place(middle.x, middle.y, middle.z, Math.atan2(matrixWorld.elements[8]!, matrixWorld.elements[10]!));
    if (half) {
      body.isBox = true;
      body.halfX = half[0] * scale.x;
      body.halfY = half[1] * scale.y;
      body.halfZ = half[2] * scale.z;
      body.radius = Math.hypot(body.halfX, body.halfZ);
    } else body.radius = body.halfX = body.halfY = body.halfZ = (row.radius ?? 0) * scale.x;
  }
}

/** As a box that covers as much ground. */
function pillar({ radius = 0, height }: ColliderRow): readonly [number, number, number] | undefined {
  const half = (radius * Math.sqrt(Math.PI)) / 2;
  return height === undefined ? undefined : [half, height / 2, half];
}
