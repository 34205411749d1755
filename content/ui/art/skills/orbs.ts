/** What lies about in battles and helps whoever steps on it. */
import { ink } from '../../colours';
import { flat } from '../paint';
import type { Drawing } from './ground';
import { at, band, drop, flame, lined, plump, star, sword } from './pieces';

/** A gust that curls at its ends. */
const gust = [
  'M-38 -8 H14 Q32 -8 32 -24 Q32 -38 18 -38 Q6 -38 7 -26',
  'M-28 10 H26 Q42 11 41 25 Q39 37 27 35 Q19 33 21 25',
  'M-40 27 H2',
]
  .map((path) => band(path, '#ffffff', 10))
  .join('');

const glare = flat(
  'M-19 10 L-4 18 Q-6 26 -13 25 Q-20 23 -19 10Z M19 10 L4 18 Q6 26 13 25 Q20 23 19 10Z',
  ink,
);

const leaf = drop('#e4ff9a', '#4fb83a') + band('M0 -22 V34', '#2f8a34', 4.5);

/** A brocade bag from a temple, tied with a cord. */
const pouch = [
  band('M0 -26 Q-18 -48 0 -46 Q18 -48 0 -26', '#ffffff', 6),
  plump('M-20 -22 H20 L27 -10 V34 H-27 V-10Z', '#ff8a8a', '#d92f50', 8),
  band('M-21 -18 H21', '#ffe27a', 8),
  at(0, 13, star(), 0, 0.5),
].join('');

export const orbs = {
  wind: ['wind', lined(at(49, 51, gust, 0, 0.96))],
  fury: ['fire', lined(at(50, 48, flame() + glare, 0, 0.92))],
  herb: ['leaf', lined(at(29, 56, leaf, -58, 0.68), at(71, 56, leaf, 58, 0.68), at(50, 43, leaf, 0, 0.8))],
  charm: ['gold', lined(at(50, 54, pouch, 8, 0.84))],
  lore: [
    'bolt',
    lined(at(60, 50, sword(), 45, 0.86), at(40, 50, sword(), -45, 0.86)) + lined(at(50, 46, star(), 0, 0.6)),
  ],
} satisfies Record<string, Drawing>;
