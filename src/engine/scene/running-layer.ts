import { Matrix3, Matrix4, Vector3 } from 'three';
import type { Emitter, Facing, Layer, Range } from './emitter';
import { Lots, lot } from './lots';
import { type Quads, type Rgba, sprites } from './quads';

const middle = new Vector3();
const way = new Vector3();
const across = new Vector3();
const along = new Vector3();
const turned = new Matrix3();
const towards = new Vector3();
const upright = new Vector3(0, 1, 0);

/** What a row leaves out. With it all rows have the same shape; else the browser makes an object of each number it reads. */
const usual = {
  over: 0,
  delay: 0,
  loop: false,
  warm: false,
  at: undefined as Layer['at'],
  way: undefined as Layer['way'],
  orbit: 0,
  fall: 0,
  shine: false,
  face: undefined as Layer['face'],
  stretch: 1,
  front: 0,
};

/**
 * Draws the particles of one layer. There are hundreds in each picture, and a number that a function takes or answers
 * may be an object for the browser: those that change with the time stand in fields.
 */
export class RunningLayer {
  private readonly row: Layer & typeof usual;
  private readonly sprite: number;
  private readonly sizes: readonly number[];
  private readonly own: readonly Rgba[];
  private readonly red: readonly Rgba[];
  private colours: readonly Rgba[];
  /** After so many seconds a place is free for its next particle. */
  private readonly round: number;
  private readonly lots: Lots;
  /** Where each place's particle began, for those that stay behind. */
  private readonly origins: readonly Matrix4[] | undefined;
  private readonly colour: [number, number, number, number] = [1, 1, 1, 1];
  /** Of the particle that is being drawn, in seconds and as a part of its life. */
  private age = 0;
  private part = 0;
  /** From its middle to its edge. */
  private size = 0;

  constructor(row: Layer) {
    this.row = { ...usual, ...row };
    this.sprite = sprites.indexOf(row.sprite);
    this.sizes = typeof row.size === 'number' ? [row.size] : row.size;
    this.own = (typeof row.colour === 'string' ? [row.colour] : row.colour).map(readColour);
    this.red = row.warns ? this.own.map(([, , , alpha]) => [1, 0.2, 0.14, Math.max(alpha, 0.8)]) : this.own;
    this.colours = this.own;
    this.round = Math.max(row.over ?? 0, greatest(row.life));
    this.lots = new Lots(row);
    if (row.stay) this.origins = Array.from({ length: row.count }, () => new Matrix4());
  }

  restart(): void {
    this.lots.restart();
  }

  draw(quads: Quads, matrix: Matrix4, facing: Facing, { time: now, isDanger }: Emitter): void {
    const { row, lots, origins } = this;
    if (row.onlyInDanger && !isDanger) return;
    this.colours = isDanger ? this.red : this.own;
    const time = now - row.delay + (row.warm ? this.round : 0);
    for (let i = 0; i < row.count; i++) {
      const since = time - (i / row.count) * row.over;
      if (since < 0) continue;
      const round = row.loop ? Math.floor(since / this.round) : 0;
      if (lots.begin(i, round)) origins?.[i]?.copy(matrix);
      this.age = since - round * this.round;
      this.part = this.age / lots.values[lots.at(i) + lot.life]!;
      if (this.part < 1) this.drawParticle(quads, origins?.[i] ?? matrix, facing, i);
    }
  }

  private drawParticle(quads: Quads, matrix: Matrix4, facing: Facing, i: number): void {
    const { row } = this;
    const { values } = this.lots;
    const at = this.lots.at(i);
    this.place(matrix, at);
    if (row.front) middle.add(towards.copy(facing.place).sub(middle).setLength(row.front));
    this.grow();
    const angle = values[at + lot.turn]! + values[at + lot.spin]! * this.age;
    if (row.face === 'ground') {
      // the node's own axes, so that a stretched node stretches its marks on the ground
      across.setFromMatrixColumn(matrix, 0);
      along.setFromMatrixColumn(matrix, 2).negate();
      span(across, along, this.size, angle);
    } else {
      const reach = this.size * across.setFromMatrixColumn(matrix, 0).length();
      if (row.face === 'way' && way.lengthSq() > 0) {
        along.copy(way).normalize();
        across.copy(facing.place).sub(middle).cross(along).normalize().multiplyScalar(reach);
        along.multiplyScalar(reach * row.stretch);
      } else span(facing.right, facing.up, reach, angle);
    }
    quads.add(this.sprite, middle, across, along, this.colour, row.shine ? 1 : 0);
  }

  /** Sets `middle` to where the particle is, and `way` to where it is going. */
  private place(matrix: Matrix4, lotAt: number): void {
    const { at, orbit, way: direction, fall, face } = this.row;
    const { age } = this;
    const { values } = this.lots;
    const startAt = lotAt + lot.start;
    const wayAt = lotAt + lot.way;
    middle.set(values[startAt]!, values[startAt + 1]!, values[startAt + 2]!);
    way.set(values[wayAt]!, values[wayAt + 1]!, values[wayAt + 2]!);
    if (orbit) {
      const angle = (orbit * age * Math.PI) / 180;
      middle.applyAxisAngle(upright, angle);
      if (!direction) way.applyAxisAngle(upright, angle);
    }
    if (at) middle.set(middle.x + at[0], middle.y + at[1], middle.z + at[2]);
    middle.addScaledVector(way, age).applyMatrix4(matrix);
    middle.y -= (fall * age * age) / 2;
    if (face !== 'way') return;
    way.applyMatrix3(turned.setFromMatrix4(matrix));
    way.y -= fall * age;
  }

  /** Sets size and colour to what they are at this part of the life. */
  private grow(): void {
    const { sizes, colours, colour, part } = this;
    const sizeAt = part * (sizes.length - 1);
    const size = sizes[Math.floor(sizeAt)]!;
    const nextSize = sizes[Math.floor(sizeAt) + 1] ?? size;
    this.size = (size + (nextSize - size) * (sizeAt % 1)) / 2;
    const colourAt = part * (colours.length - 1);
    const before = colours[Math.floor(colourAt)]!;
    const after = colours[Math.floor(colourAt) + 1] ?? before;
    for (let i = 0; i < 4; i++) colour[i] = before[i]! + (after[i]! - before[i]!) * (colourAt % 1);
  }
}

/** Sets `across` and `along` to two axes, turned in their plane and made so long. */
function span({ x, y, z }: Vector3, up: Vector3, reach: number, angle: number): void {
  const cos = Math.cos(angle) * reach;
  const sin = Math.sin(angle) * reach;
  const { x: upX, y: upY, z: upZ } = up;
  across.set(x * cos + upX * sin, y * cos + upY * sin, z * cos + upZ * sin);
  along.set(upX * cos - x * sin, upY * cos - y * sin, upZ * cos - z * sin);
}

function greatest(range: Range): number {
  return typeof range === 'number' ? range : range[1];
}

export function readColour(hex: string): Rgba {
  const part = (at: number) => Number.parseInt(hex.slice(at, at + 2) || 'ff', 16) / 255;
  return [part(1), part(3), part(5), part(7)];
}
