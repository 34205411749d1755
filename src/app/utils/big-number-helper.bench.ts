/*
 * Times a thousand chained sums, with a constant addend and with one multiplied anew each round.
 */
import { bench, describe } from 'vitest';
import { BigNumberHelper } from './big-number-helper';

/** A run of 1 ms means a million sums a second. */
describe('a thousand sums', () => {
  bench('of stored amounts', () => {
    let coins = '123456789012345678901234567890.0000000000';
    for (let i = 0; i < 1000; i++) coins = BigNumberHelper.jia(coins, '98765.5000000000');
  });

  bench('with an income that was multiplied', () => {
    let coins = '1234.0000000000';
    // `cheng` returns '2250.0000000000', which is the stored form, so `jia` can still add whole
    // numbers.
    for (let i = 0; i < 1000; i++) coins = BigNumberHelper.jia(coins, BigNumberHelper.cheng('1500', 1.5));
  });
});
