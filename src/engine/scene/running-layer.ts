import { Matrix3, Matrix4, Vector3 } from 'three';
import { RandomSource } from '../core/random';
import type { Facing, Layer, Range } from './emitter';
import { type Quads, type Rgba, sprites } from './quads';

const middle = new Vector3();
const start = new Vector3();
const way = new Vector3();
const across = new Vector3();
const along = new Vector3();
const turned = new Matrix3();
const scale = new Vector3();
const towards = new Vector3();
const upright = new Vector3(0, 1, 0);

/** Draws the particles of one layer. */
export class RunningLayer {
  private readonly sprite: number;
  private readonly sizes: readonly number[];
  private readonly own: readonly Rgba[];
  private readonly red: readonly Rgba[];
  private colours: readonly Rgba[];
  /** After so many seconds a place is free for its next particle. */
  private readonly round: number;
  /** Round in which each place's particle began, and from where, for particles that stay behind. */
  private readonly begun: Int32Array | undefined;
  private readonly origins: Matrix4[] = [];
  private readonly colour: [number, number, number, number] = [1, 1, 1, 1];
  private seed = 0;
  /** Neighbours on an even ring start far apart in time. */
  private readonly step: number;

  constructor(private readonly row: Layer) {
    this.sprite = sprites.indexOf(row.sprite);
    this.sizes = typeof row.size === 'number' ? [row.size] : row.size;
    this.own = (typeof row.colour === 'string' ? [row.colour] : row.colour).map(readColour);
    this.red = row.warns ? this.own.map(([, , , alpha]) => [1, 0.2, 0.14, Math.max(alpha, 0.8)]) : this.own;
    this.colours = this.own;
    this.round = Math.max(row.over ?? 0, greatest(row.life));
    this.step = (stepOver(row.count) / row.count) * Math.PI * 2;
    if (row.stay) this.begun = new Int32Array(row.count).fill(-1);
  }

  restart(): void {
    this.seed = (this.seed + 1) % 1000;
    this.begun?.fill(-1);
  }

  draw(quads: Quads, matrix: Matrix4, facing: Facing, now: number, isDanger: boolean): void {
    const { row } = this;
    this.colours = isDanger ? this.red : this.own;
    const time = now - (row.delay ?? 0) + (row.warm ? this.round : 0);
    for (let i = 0; i < row.count; i++) {
      const since = time - (i / row.count) * (row.over ?? 0);
      if (since < 0) continue;
      const round = row.loop ? Math.floor(since / this.round) : 0;
      const age = since - round * this.round;
      chance.seed(this.seed * 7919 + i * 104729 + round * 1299709);
      const life = chance.pick(row.life);
      if (age < life) this.drawParticle(quads, this.originOf(i, round, matrix), facing, i, age, age / life);
    }
  }

  private originOf(i: number, round: number, matrix: Matrix4): Matrix4 {
    if (!this.begun) return matrix;
    this.origins[i] ??= new Matrix4();
    if (this.begun[i] !== round) {
      this.begun[i] = round;
      this.origins[i]!.copy(matrix);
    }
    return this.origins[i]!;
  }

  private drawParticle(
    quads: Quads,
    matrix: Matrix4,
    facing: Facing,
    i: number,
    age: number,
    part: number,
  ): void {
    const { row } = this;
    this.place(matrix, i, age);
    if (row.front) middle.add(towards.copy(facing.place).sub(middle).setLength(row.front));
    const size = between(this.sizes, part) / 2;
    const angle = ((chance.pick(row.turn ?? 0) + chance.pick(row.spin ?? 0) * age) * Math.PI) / 180;
    if (row.face === 'ground') {
      const { elements } = matrix;
      // the node's own axes, so that a stretched node stretches its marks on the ground
      across.set(elements[0]!, elements[1]!, elements[2]!).multiplyScalar(size);
      along.set(-elements[8]!, -elements[9]!, -elements[10]!).multiplyScalar(size);
      rotate(angle);
    } else {
      const reach = size * scale.setFromMatrixScale(matrix).x;
      if (row.face === 'way' && way.lengthSq() > 0) {
        along.copy(way).normalize();
        across.copy(facing.place).sub(middle).cross(along).normalize().multiplyScalar(reach);
        along.multiplyScalar(reach * (row.stretch ?? 1));
      } else {
        across.copy(facing.right).multiplyScalar(reach);
        along.copy(facing.up).multiplyScalar(reach);
        rotate(angle);
      }
    }
    mixColours(this.colours, part, this.colour);
    quads.add(this.sprite, middle, across, along, this.colour, row.shine ? 1 : 0);
  }

  /** Sets `middle` to where the particle is, and `way` to where it is going. */
  private place(matrix: Matrix4, i: number, age: number): void {
    const { at, radius = 0, ring, disc, even, orbit, way: direction } = this.row;
    const { spread = 0, speed = 0, fall = 0 } = this.row;
    chance.direction(start, ring || disc);
    if (even) start.set(1, 0, 0).applyAxisAngle(upright, i * this.step);
    if (orbit) start.applyAxisAngle(upright, (orbit * age * Math.PI) / 180);
    if (direction) {
      way.set(...direction).normalize();
      if (spread && even)
        way.applyAxisAngle(upright, ((((i * this.step) / Math.PI / 2) % 1) - 0.5) * spread * (Math.PI / 180));
      else if (spread)
        way.add(chance.direction(middle).multiplyScalar(Math.tan((spread * Math.PI) / 360))).normalize();
    } else way.copy(start);
    if (disc) start.multiplyScalar(Math.sqrt(chance.next()) * radius);
    else start.multiplyScalar(radius * (ring ? 1 : chance.next()));
    if (at) start.set(start.x + at[0], start.y + at[1], start.z + at[2]);
    way.multiplyScalar(chance.pick(speed));
    middle.copy(start).addScaledVector(way, age).applyMatrix4(matrix);
    way.applyMatrix3(turned.setFromMatrix4(matrix));
    way.y -= fall * age;
    middle.y -= (fall * age * age) / 2;
  }
}

/** Turns the two axes of a picture in their plane. */
function rotate(angle: number): void {
  if (angle === 0) return;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  way.copy(across);
  across.multiplyScalar(cos).addScaledVector(along, sin);
  along.multiplyScalar(cos).addScaledVector(way, -sin);
}

/** Seeded anew for each particle, so that it gets the same numbers in every frame. */
class Chance extends RandomSource {
  pick(range: Range): number {
    return typeof range === 'number' ? range : range[0] + this.next() * (range[1] - range[0]);
  }

  direction(into: Vector3, flat = false): Vector3 {
    const angle = this.next() * Math.PI * 2;
    const height = flat ? 0 : this.next() * 2 - 1;
    const reach = Math.sqrt(1 - height * height);
    return into.set(Math.cos(angle) * reach, height, Math.sin(angle) * reach);
  }
}

const chance = new Chance();

/** Steps of so many places reach all places of a ring, and never two neighbours in a row if that can be. */
function stepOver(count: number): number {
  let step = Math.max(1, Math.round(count * 0.382));
  while (sharesFactor(step, count)) step -= 1;
  return step;
}

function sharesFactor(a: number, b: number): boolean {
  return b === 0 ? a > 1 : sharesFactor(b, a % b);
}

function greatest(range: Range): number {
  return typeof range === 'number' ? range : range[1];
}

function between(values: readonly number[], part: number): number {
  const place = part * (values.length - 1);
  const before = Math.floor(place);
  const value = values[before]!;
  return value + ((values[before + 1] ?? value) - value) * (place - before);
}

function mixColours(colours: readonly Rgba[], part: number, into: [number, number, number, number]): void {
  const place = part * (colours.length - 1);
  const before = colours[Math.floor(place)]!;
  const after = colours[Math.floor(place) + 1] ?? before;
  for (let i = 0; i < 4; i++) into[i] = before[i]! + (after[i]! - before[i]!) * (place % 1);
}

export function readColour(hex: string): Rgba {
  const part = (at: number) => Number.parseInt(hex.slice(at, at + 2) || 'ff', 16) / 255;
  return [part(1), part(3), part(5), part(7)];
}
