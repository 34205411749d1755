import { RandomSource } from '../../src/engine/core/random';

export type Chance = () => number;

/** Numbers from 0 to 1, the same ones for the same seed. */
export function chance(seed: number): Chance {
  const source = new RandomSource(seed);
  return () => source.next();
}
