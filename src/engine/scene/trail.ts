import { type Matrix4, Vector3 } from 'three';
import { type Facing, readColour } from './emitter';
import type { Quads, Rgba } from './quads';

export interface TrailRow {
  /** Seconds until a place is forgotten. */
  life: number;
  colour: string;
  /** Width of a ribbon that faces the camera. */
  width?: number;
  /** Or the second edge of a ribbon whose first edge is the node itself, as for a blade. */
  edge?: readonly [number, number, number];
  shine?: boolean;
}

interface Mark {
  time: number;
  edges: [Vector3, Vector3];
}

const most = 24;
const way = new Vector3();
const side = new Vector3();

/** A ribbon along the way that a node has gone. */
export class Trail {
  private marks: Mark[] = [];
  private readonly spare: Mark[] = [];
  private readonly colour: Rgba;
  private time = 0;

  constructor(readonly row: TrailRow) {
    this.colour = readColour(row.colour);
  }

  clear(): void {
    this.spare.push(...this.marks);
    this.marks = [];
  }

  advance(seconds: number): void {
    this.time += seconds;
    while (this.marks.length && this.time - this.marks[0]!.time > this.row.life) this.forget();
  }

  draw(quads: Quads, matrix: Matrix4, facing: Facing): void {
    this.mark(matrix, facing);
    for (let i = 1; i < this.marks.length; i++) {
      const last = this.marks[i - 1]!;
      const next = this.marks[i]!;
      const shine = this.row.shine ? 1 : 0;
      quads.addPiece(last.edges, this.strength(last), next.edges, this.strength(next), this.colour, shine);
    }
  }

  private mark(matrix: Matrix4, facing: Facing): void {
    if (this.marks.length === most) this.forget();
    const mark = this.spare.pop() ?? { time: 0, edges: [new Vector3(), new Vector3()] };
    const [left, right] = mark.edges;
    mark.time = this.time;
    left.setFromMatrixPosition(matrix);
    if (this.row.edge) right.set(...this.row.edge).applyMatrix4(matrix);
    else this.widen(left, right, facing);
    this.marks.push(mark);
  }

  private widen(left: Vector3, right: Vector3, facing: Facing): void {
    const last = this.marks.at(-1);
    if (last) way.addVectors(last.edges[0], last.edges[1]).multiplyScalar(0.5).sub(left);
    side.copy(facing.place).sub(left).cross(way).normalize();
    if (!last || side.lengthSq() === 0) side.copy(facing.right);
    side.multiplyScalar((this.row.width ?? 0.2) / 2);
    right.copy(left).sub(side);
    left.add(side);
  }

  private strength(mark: Mark): number {
    return Math.max(0, 1 - (this.time - mark.time) / this.row.life);
  }

  private forget(): void {
    this.spare.push(this.marks.shift()!);
  }
}
