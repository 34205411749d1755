/*
 * Checks exact sums, comparisons and the short display text of amounts. The inputs mix stored text
 * with ten decimals, other text and numbers, so that `jia` and `jian` are tried both with
 * whole-number steps and through BigNumber.
 */
import { describe, expect, test } from 'vitest';
import { type Amount, BigNumberHelper } from './big-number-helper';

/**
 * The methods can be taken off the object because none of them uses `this`.
 */
const { jia, jian, cheng, chu, converStr, UNITS } = BigNumberHelper;
const huge = `1${'0'.repeat(40)}`;

// 'below zero and back' adds -5000000000 and 4999999999 steps. The resulting -1 must be padded
// with zeros before the point is set.
test.each<[string, string, string]>([
  ['1 + 2', jia('1', '2'), '3.0000000000'],
  ['1 - 2', jian('1', '2'), '-1.0000000000'],
  ['stored amounts', jia('1234.5000000000', '0.6000000000'), '1235.1000000000'],
  ['a stored amount and a number', jian('0.2500000000', 1), '-0.7500000000'],
  ['below zero and back', jia('-0.5000000000', '0.4999999999'), '-0.0000000001'],
  ['a fraction as number', jia(0.1, 0.2), '0.3000000000'],
  ['beyond ordinary numbers', jia(huge, '1'), `1${'0'.repeat(39)}1.0000000000`],
  ['3 × 0.5', cheng(3, '0.5'), '1.5000000000'],
  ['2 ÷ 3', chu('2', 3), '0.6666666667'],
  ['half away from zero', cheng('-0.5', '0.1', 1), '-0.1'],
  ['2 to the 100th', BigNumberHelper.pow(2, 100, 0), '1267650600228229401496703205376'],
  ['the integer value', BigNumberHelper.integerValue('12.5'), '13'],
])('%s', (_, result, expected) => {
  expect(result).toBe(expected);
});

// Compared as text, '9' would come after '10'.
test.each<[Amount, Amount, number]>([
  ['9.0000000000', 10, -1],
  ['10.0000000000', 10, 0],
  [huge, '9', 1],
])('%s compared with %s', (one, other, expected) => {
  expect(BigNumberHelper.compare(one, other)).toBe(expected);
  expect(BigNumberHelper.isGreaterThanOrEqualTo(one, other)).toBe(expected >= 0);
});

describe('the short text', () => {
  // Digits are cut, so 999999 stays 999.9K and doesn't become 1.0M. The last two rows lie on
  // either side of the limit: as many digits as there are units still get a regular unit, one more
  // gives the fixed text.
  test.each<[Amount | null, string]>([
    [null, '0'],
    ['12', '12'],
    ['999.5', '999'],
    [1000, `1.0${UNITS[1]}`],
    ['1234.0000000000', `1.2${UNITS[1]}`],
    ['12345', `12.3${UNITS[1]}`],
    [999999, `999.9${UNITS[1]}`],
    [1e6, `1.0${UNITS[2]}`],
    [1.5e21, `1.5${UNITS[7]}`],
    [1e-7, '0'],
    ['-1234', `-1.2${UNITS[1]}`],
    [
      '1'.repeat(UNITS.length),
      `${UNITS.length % 3 === 0 ? '111' : '1'.repeat(UNITS.length % 3)}.1${UNITS[Math.ceil(UNITS.length / 3) - 1]}`,
    ],
    ['1'.repeat(UNITS.length + 1), '999.9zz'],
  ])('of %s is %s', (amount, text) => {
    expect(converStr(amount)).toBe(text);
  });

  test('keeps decimals of small amounts when asked', () => {
    // Unlike the shortened forms, this one rounds half up: 12.345 becomes 12.35.
    expect(converStr('12.345', 2, true)).toBe('12.35');
  });

  test('has a unit of its own for every size', () => {
    expect(new Set(UNITS).size).toBe(UNITS.length);
  });
});
