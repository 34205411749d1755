import { RandomSource } from '../../src/engine/core/random';

/** Numbers from 0 to 1, the same ones for the same seed. */
export function chance(seed: number): () => number {
  const source = new RandomSource(seed);
  return () => source.next();
}
