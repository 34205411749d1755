/** Colours, and how they are mixed. */
import { Fault } from '../faults';
import { mix } from './solid';

/** "#rrggbb", or two of them from a part's bottom to its top. */
export type Paint = string | readonly [string, string];

export function channels(hex: string): [red: number, green: number, blue: number] {
  if (!/^#[0-9a-f]{6}$/i.test(hex))
    throw new Fault(`"${hex}" is no colour: behind the # stand six of 0 to 9 and a to f`);
  return [1, 3, 5].map((i) => Number.parseInt(hex.slice(i, i + 2), 16)) as [number, number, number];
}

const toHex = (values: readonly number[]) =>
  `#${values.map((v) => Math.round(Math.min(255, v)).toString(16).padStart(2, '0')).join('')}`;

/** Darkens (below 1) or lightens (above 1) a colour. Dark tones lean to violet and stay rich, so nothing turns muddy. */
export function tone(hex: string, k: number): string {
  const [r, g, b] = channels(hex);
  if (k > 1) return toHex([r, g, b].map((v) => mix(v, 255, k - 1)));
  const rich = (v: number, lean: number) => v * (k * (1 - lean) + lean * k * k);
  return toHex([rich(r, 0.15), rich(g, 0.75), rich(b, 0.3) + (1 - k) * 10]);
}

/** A soft run from a deeper foot to a lighter top. */
export const run = (hex: string, k = 0.2): Paint => [tone(hex, 1 - k * 0.8), tone(hex, 1 + k * 0.5)];

export function blend(a: string, b: string, t: number): string {
  const to = channels(b);
  return toHex(channels(a).map((v, i) => mix(v, to[i]!, t)));
}

/** A screen colour as the amounts of light that a renderer reckons with. */
export const linear = (hex: string) =>
  channels(hex).map((v) => (v <= 10 ? v / 255 / 12.92 : ((v / 255 + 0.055) / 1.055) ** 2.4)) as [
    number,
    number,
    number,
  ];
