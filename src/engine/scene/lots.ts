import { Vector3 } from 'three';
import { RandomSource } from '../core/random';
import type { Layer, Range } from './emitter';

/** Where each number of a lot stands in it. Turns are radians. */
export const lot = { life: 0, start: 1, way: 4, turn: 7, spin: 8 } as const;
const numbersOfLot = 9;

const start = new Vector3();
const way = new Vector3();
const spread = new Vector3();
const upright = new Vector3(0, 1, 0);

/** What chance gives each particle of a layer when it begins: its life, from where and whither it goes, how it turns. */
export class Lots {
  /** The lots of all places in a row. */
  readonly values: Float32Array;
  /** Round of the particle that each place's lot belongs to. */
  private readonly rounds: Int32Array;
  private seed = 0;
  /** Neighbours on an even ring start far apart in time. */
  private readonly step: number;

  constructor(private readonly row: Layer) {
    this.values = new Float32Array(row.count * numbersOfLot);
    this.rounds = new Int32Array(row.count).fill(-1);
    this.step = (stepOver(row.count) / row.count) * Math.PI * 2;
  }

  /** All particles get new lots. */
  restart(): void {
    this.seed = (this.seed + 1) % 1000;
    this.rounds.fill(-1);
  }

  /** Where the lot of a place begins. */
  at(i: number): number {
    return i * numbersOfLot;
  }

  /** To be called before a place's particle is drawn. Answers whether it is a new one. */
  begin(i: number, round: number): boolean {
    if (this.rounds[i] === round) return false;
    this.rounds[i] = round;
    this.draw(i, round);
    return true;
  }

  private draw(i: number, round: number): void {
    const { row, values } = this;
    const at = this.at(i);
    chance.seed(this.seed * 7919 + i * 104729 + round * 1299709);
    values[at + lot.life] = chance.pick(row.life);
    this.place(i);
    start.toArray(values, at + lot.start);
    way.toArray(values, at + lot.way);
    values[at + lot.turn] = (chance.pick(row.turn ?? 0) * Math.PI) / 180;
    values[at + lot.spin] = (chance.pick(row.spin ?? 0) * Math.PI) / 180;
  }

  /** Sets `start` to where a particle begins, seen from the layer's middle, and `way` to how far it gets each second. */
  private place(i: number): void {
    const { radius = 0, ring, disc, even, way: direction, spread: width = 0, speed = 0 } = this.row;
    chance.direction(start, ring || disc);
    if (even) start.set(1, 0, 0).applyAxisAngle(upright, i * this.step);
    if (direction) {
      way.set(...direction).normalize();
      if (width && even)
        way.applyAxisAngle(upright, ((((i * this.step) / Math.PI / 2) % 1) - 0.5) * width * (Math.PI / 180));
      else if (width)
        way.add(chance.direction(spread).multiplyScalar(Math.tan((width * Math.PI) / 360))).normalize();
    } else way.copy(start);
    if (disc) start.multiplyScalar(Math.sqrt(chance.next()) * radius);
    else start.multiplyScalar(radius * (ring ? 1 : chance.next()));
    way.multiplyScalar(chance.pick(speed));
  }
}

/** Seeded anew for each particle, so that an effect looks the same each time. */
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
