/** What a cell can hold, in words that the build says to whoever writes something else. */

/** What a cell can name besides rows of other tables. `text` is a key of the language table. */
export const assets = [
  'text',
  'model',
  'scene',
  'effect',
  'sound',
  'motion',
  'skill icon',
  'role icon',
  'item icon',
  'picture',
] as const;
export type Asset = (typeof assets)[number];

interface Range {
  is: string;
  from: number;
  to: number;
  whole?: boolean;
}

/** Lists are checked entry by entry; "", "null" and 0 name nothing. */
export interface Cell {
  /** The table whose keys the entries are; a key is compared strictly, as the game does. */
  table?: string;
  /** What others make for an entry, which stands in the place of "*". */
  assets?: readonly (readonly [kind: Asset, name: string])[];
  /** Of numbers; 0 and more if nothing else is said. */
  range?: Range;
  /** What the sources call it, where they don't use the column's name. */
  called?: string;
}

export const ref = (table: string): Cell => ({ table });
export const asset = (kind: Asset, ...names: string[]): Cell => ({
  assets: (names.length > 0 ? names : ['*']).map((name) => [kind, name]),
});
export const text = asset('text');

const endless = Number.POSITIVE_INFINITY;
/** `is` is what the build calls it: "a price". */
export const number = (is: string, from = 0, to = endless): Cell => ({ range: { is, from, to } });
export const whole = (is: string, from = 0, to = endless): Cell => ({ range: { is, from, to, whole: true } });

export const amount = number('it');
export const price = whole('a price');
export const count = whole('a count', 1);
/** -1 is without end. */
export const limit = whole('a limit', -1);
export const weight = number('a weight');
export const quality = whole('a quality', 1, 5);
export const percent = number('a chance in percent', 0, 100);
export const part = number('a part', 0, 1);
export const yesOrNo = whole('yes (1) or no (0)', 0, 1);
/** Also below zero: what weakens, slows or leads back. */
export const signed = number('it', -endless);
