import { GetRandomInt, idOf } from './random';

const formalNumerals: Record<string, string> = {
  1: '壹',
  2: '贰',
  3: '叁',
  4: '肆',
  5: '伍',
  6: '陆',
  7: '柒',
  8: '捌',
  9: '玖',
  10: '拾',
};

/** A Chinese character is as wide as two others. */
function widthOf(character: string): number {
  return character >= '\u4e00' && character <= '\u9fa5' ? 2 : 1;
}

function isNullorEmpty(text: string | null | undefined): text is null | undefined | '' {
  return !text;
}

/** Fills the first {0}, {1} and so on of a text with the values. */
function Format(format: string, ...values: unknown[]): string {
  return values.reduce<string>((text, value, i) => text.replace(`{${i}}`, () => String(value)), format);
}

function translateChineseNum(digit: string): string {
  return formalNumerals[digit] ?? '';
}

/** The formal Chinese numeral of a number from 1 to 99, as on banknotes. */
function GetChineseNum(digits: string): string {
  if (digits.length < 2 || digits === '10') return translateChineseNum(digits);
  return `${translateChineseNum(digits[0]!)}拾${[...digits.slice(1)].map(translateChineseNum).join('')}`;
}

/** Groups the digits of a decimal text by threes, away from the point on both sides. */
function numberFormat(value: string, prefix = ''): string {
  const [whole = '', fraction] = value.split(/\.(.*)/s);
  const grouped = prefix + whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return fraction ? `${grouped}.${fraction.replace(/\d{3}(?=\d)/g, '$&,')}` : grouped;
}

function coinDisplayFormat(value: number, grouped = true, prefix = ''): string {
  const coins = String(value / 100);
  return grouped ? numberFormat(coins, prefix) : coins;
}

function getStrLen(text: string): number {
  return [...text].reduce((width, character) => width + widthOf(character), 0);
}

/** Cuts a text that is wider than this many letters. */
function suitString(text: string, width = 8): string {
  let used = 0;
  let kept = '';
  for (const character of text) {
    used += widthOf(character);
    if (used > width) return `${kept}...`;
    kept += character;
  }
  return text;
}

/** A value behind the question mark of an address, as it stands there. */
function getUrlAttr(address: string, name: string): string | undefined {
  const query = address.slice(address.indexOf('?') + 1);
  const pairs = query.split('&').map((part) => part.split('='));
  return pairs.find(([key, value]) => key === name && value !== undefined)?.[1];
}

/** Fills a pattern as `yyyy-MM-dd hh:mm:ss`; q is the quarter, S the milliseconds. */
function formatDate(date: Date, pattern: string): string {
  const parts: [letter: string, value: number][] = [
    ['M', date.getMonth() + 1],
    ['d', date.getDate()],
    ['h', date.getHours()],
    ['m', date.getMinutes()],
    ['s', date.getSeconds()],
    ['q', Math.floor(date.getMonth() / 3) + 1],
    ['S', date.getMilliseconds()],
  ];
  const withYear = pattern.replace(/y+/, (run) => String(date.getFullYear()).slice(-Math.min(run.length, 4)));
  return parts.reduce(
    (text, [letter, value]) =>
      text.replace(new RegExp(`${letter}+`), (run) => String(value).padStart(run.length > 1 ? 2 : 1, '0')),
    withYear,
  );
}

function Join(separator: string, list: readonly unknown[]): string {
  return list.join(separator);
}

/** A random id that also differs by the time at which it was made. */
function getUUID(): string {
  let time = Date.now();
  return idOf(() => {
    const digit = (time + GetRandomInt(0, 16)) % 16;
    time = Math.floor(time / 16);
    return digit;
  });
}

/** The address that a 32-bit number stands for, lowest byte first. */
function numberToIp(value: number): string {
  return [0, 8, 16, 24].map((shift) => (value >>> shift) & 255).join('.');
}

export const StringUtil = {
  Format,
  isNullorEmpty,
  GetChineseNum,
  translateChineseNum,
  numberFormat,
  coinDisplayFormat,
  getStrLen,
  suitString,
  getUrlAttr,
  formatDate,
  Join,
  getUUID,
  numberToIp,
};
