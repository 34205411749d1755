/*
 * Remembers where a node has been and draws a ribbon through those places, fading with age.
 * Drawing is also what records: each `draw` adds a mark at the node's present place, while
 * `advance` only moves the clock and drops marks that are too old. Marks stay in order from oldest
 * to newest, and dropped ones are kept for reuse.
 */
import { type Matrix4, Vector3 } from 'three';
import type { Facing } from './emitter';
import type { Edge, Quads, Rgba } from './quads';
import { readColour } from './running-layer';

export interface TrailRow {
  /** Seconds until a place is forgotten. */
  life: number;
  colour: string;
  width: number;
  shine?: boolean;
}

interface Mark extends Edge {
  time: number;
}

/**
 * When full, the oldest mark goes even if its `life` is not over: at 60 pictures a second, 24
 * marks span about 0.4 seconds.
 */
const mostMarks = 24;
const way = new Vector3();
const side = new Vector3();

/** A ribbon along the way that a node has gone; it faces the camera. */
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
    const { marks, row, colour } = this;
    for (let i = 0; i < marks.length; i++) {
      const mark = marks[i]!;
      // With a `life` of 0.5, a mark that is 0.1 seconds old has strength 0.8.
      mark.strength = Math.max(0, 1 - (this.time - mark.time) / row.life);
      if (i > 0) quads.addPiece(marks[i - 1]!, mark, colour, row.shine ? 1 : 0);
    }
  }

  private mark(matrix: Matrix4, facing: Facing): void {
    if (this.marks.length === mostMarks) this.forget();
    const mark = this.spare.pop() ?? { time: 0, left: new Vector3(), right: new Vector3(), strength: 1 };
    mark.time = this.time;
    mark.left.setFromMatrixPosition(matrix);
    this.widen(mark, facing);
    this.marks.push(mark);
  }

  /**
   * Must run before the new mark is pushed, as the last one in the list has to be its predecessor.
   * `left` comes in as the centre of the ribbon, so `right` is derived from it before `left`
   * itself moves.
   */
  private widen({ left, right }: Mark, facing: Facing): void {
    const last = this.marks.at(-1);
    if (last) way.addVectors(last.left, last.right).multiplyScalar(0.5).sub(left);
    side.copy(facing.place).sub(left).cross(way).normalize();
    // A node that stands still gives a zero cross product, and without a predecessor `way` still
    // holds an older value; both take the camera's right instead.
    if (!last || side.lengthSq() === 0) side.copy(facing.right);
    side.multiplyScalar(this.row.width / 2);
    right.copy(left).sub(side);
    left.add(side);
  }

  private forget(): void {
    this.spare.push(this.marks.shift()!);
  }
}
