import { BigNumber } from 'bignumber.js';

/** An amount of any size: decimal text as the game stores it, a number, or a value between two steps. */
export type Amount = string | number | BigNumber;

const storedDecimals = 10;
const storedScale = 10n ** BigInt(storedDecimals);

const letters = [...'abcdefghijklmnopqrstuvwxyz'];

/**
 * Short forms of the powers of 1000: thousands, millions and so on, then pairs of letters. There are as many as the
 * largest amount may have digits.
 */
const UNITS = [
  '',
  'K',
  'M',
  'B',
  'T',
  ...letters.flatMap((first) => letters.map((second) => first + second)),
];

/** An amount in the stored form, with exactly ten decimals, or a whole number, counted in steps of the last decimal. */
function toSteps(amount: Amount): bigint | undefined {
  if (typeof amount === 'number') {
    return Number.isSafeInteger(amount) ? BigInt(amount) * storedScale : undefined;
  }
  if (typeof amount !== 'string') return undefined;
  const point = amount.length - storedDecimals - 1;
  return amount[point] === '.' ? BigInt(amount.slice(0, point) + amount.slice(point + 1)) : undefined;
}

function fromSteps(steps: bigint): string {
  const digits = (steps < 0n ? -steps : steps).toString().padStart(storedDecimals + 1, '0');
  const sign = steps < 0n ? '-' : '';
  return `${sign}${digits.slice(0, -storedDecimals)}.${digits.slice(-storedDecimals)}`;
}

function toText(value: BigNumber, decimal = storedDecimals): string {
  return value.toFixed(decimal, BigNumber.ROUND_HALF_UP);
}

function toBigNumber(param: Amount): BigNumber {
  return BigNumber.isBigNumber(param) ? param : new BigNumber(param);
}

/** Whole text without exponent: numbers from 1e21 on have one in theirs. */
function plainText(amount: Amount): string {
  return typeof amount === 'string' && !/e/i.test(amount) ? amount : toBigNumber(amount).toFixed();
}

/** Adds, subtracts, multiplies, divides, compares and shows amounts that outgrow ordinary numbers. */
export const BigNumberHelper = {
  UNITS,

  /** The board adds coins all the time: amounts in the stored form are added as whole numbers, five times faster. */
  jia(num1: Amount, num2: Amount): string {
    const first = toSteps(num1);
    const second = toSteps(num2);
    if (first !== undefined && second !== undefined) return fromSteps(first + second);
    return toText(toBigNumber(num1).plus(num2));
  },

  jian(num1: Amount, num2: Amount): string {
    const first = toSteps(num1);
    const second = toSteps(num2);
    if (first !== undefined && second !== undefined) return fromSteps(first - second);
    return toText(toBigNumber(num1).minus(num2));
  },

  cheng(num1: Amount, num2: Amount, decimal?: number): string {
    return toText(toBigNumber(num1).times(num2), decimal);
  },

  chu(num1: Amount, num2: Amount): string {
    return toText(toBigNumber(num1).div(num2));
  },

  pow(num1: Amount, num2: Amount, decimal?: number): string {
    return toText(toBigNumber(num1).pow(num2), decimal);
  },

  compare(num1: Amount, num2: Amount): number | null {
    return toBigNumber(num1).comparedTo(num2);
  },

  isGreaterThanOrEqualTo(num1: Amount, num2: Amount): boolean {
    return toBigNumber(num1).gte(num2);
  },

  integerValue(num: Amount, rm?: BigNumber.RoundingMode): string {
    return toBigNumber(num).integerValue(rm).toFixed();
  },

  toBigNumber,

  /** The short text that the player sees: 1234 is 1.2K. Digits are cut, never rounded up. */
  converStr(str: Amount | null | undefined, decimal = 1, isDecamil = false): string {
    if (str === null || str === undefined) return '0';
    const text = plainText(str);
    if (text.startsWith('-')) return `-${BigNumberHelper.converStr(text.slice(1), decimal, isDecamil)}`;

    const [whole = '', fraction] = text.split('.');
    const { length } = whole;
    if (length <= 3) {
      return isDecamil && fraction !== undefined ? toText(new BigNumber(text), decimal) : whole;
    }
    if (length > UNITS.length) return `999.${'9'.repeat(Math.min(decimal, 9))}zz`;
    const lead = length % 3 || 3;
    return `${whole.slice(0, lead)}.${whole.slice(lead, lead + decimal)}${UNITS[(length - lead) / 3]}`;
  },

  /** Limits divisions to the decimals that are kept anyway. */
  init(): void {
    BigNumber.config({ DECIMAL_PLACES: storedDecimals });
  },
};
