import { Matrix3, Matrix4, Vector3 } from 'three';
import { RandomSource } from '../core/random';
import { type Quads, type Rgba, type Sprite, sprites } from './quads';

/** A number, or the least and the greatest of a range out of which each particle gets its own. */
export type Range = number | readonly [least: number, greatest: number];

/** One layer of an effect: particles of one kind. Lengths are units of the node, times seconds, angles degrees. */
export interface Layer {
  sprite: Sprite;
  /** Most particles that live at the same time. */
  count: number;
  life: Range;
  /** Seconds over which the particles are spread; 0 lets all start at once. */
  over?: number;
  delay?: number;
  /** Starts again for ever. */
  loop?: boolean;
  /** A loop that looks as if it had run for a while when it starts. */
  warm?: boolean;
  /** Where particles start: at most so far from `at`, in a ball or flat on a ring. */
  at?: readonly [number, number, number];
  radius?: number;
  ring?: boolean;
  /** Anywhere on a flat disc. */
  disc?: boolean;
  /** On a ring, or flat over the `spread`: at even distances instead of by chance. */
  even?: boolean;
  /** Degrees a second about the node's upright axis. */
  orbit?: number;
  /** Which way they go: out from the middle when left out. `spread` is how far off that way they may start. */
  way?: readonly [number, number, number];
  spread?: number;
  speed?: Range;
  /** Gain in speed downwards each second; below 0 they rise. */
  fall?: number;
  /** Over the particle's life, at even distances. */
  size: number | readonly number[];
  /** Over the particle's life: #rrggbb or #rrggbbaa. */
  colour: string | readonly string[];
  /** Marks where somebody is struck: red for those whom it endangers, in its own colour for all others. */
  warns?: boolean;
  turn?: Range;
  /** Degrees a second. */
  spin?: Range;
  /** Adds light; otherwise it covers what lies behind. */
  shine?: boolean;
  /** To the camera when left out, flat on the ground, or stretched along its way. */
  face?: 'ground' | 'way';
  /** How many times as long as wide, for `face: 'way'`. */
  stretch?: number;
  /** So much closer to the camera, to be seen before the body that it belongs to. */
  front?: number;
  /** Stays where it began when the node moves on. */
  stay?: boolean;
}

/** The camera's axes, for particles that face it. */
export interface Facing {
  right: Vector3;
  up: Vector3;
  place: Vector3;
}

/** An effect on a node. What a particle does follows from its number and the time, so that nothing is kept for it. */
export class Emitter {
  /** The player is among those whom it strikes. */
  isDanger = false;
  private readonly layers: RunningLayer[];
  private time = 0;

  constructor(readonly rows: readonly Layer[]) {
    this.layers = rows.map((row) => new RunningLayer(row));
    this.restart();
  }

  restart(): void {
    this.time = 0;
    for (const layer of this.layers) layer.restart();
  }

  advance(seconds: number): void {
    this.time += seconds;
  }

  draw(quads: Quads, matrix: Matrix4, facing: Facing): void {
    for (const layer of this.layers) layer.draw(quads, matrix, facing, this.time, this.isDanger);
  }
}

const middle = new Vector3();
const start = new Vector3();
const way = new Vector3();
const across = new Vector3();
const along = new Vector3();
const turned = new Matrix3();
const scale = new Vector3();
const towards = new Vector3();
const upright = new Vector3(0, 1, 0);

class RunningLayer {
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
