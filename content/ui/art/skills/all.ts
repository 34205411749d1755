/** What every hero can learn: strikes, helpers that last a moment, and small lasting gains. */
import { ink } from '../../colours';
import { flat, form, shine } from '../paint';
import type { Drawing } from './ground';
import {
  alarm,
  around,
  at,
  ball,
  band,
  boot,
  drop,
  fangs,
  heart,
  impact,
  lined,
  plump,
  plus,
  rush,
  spirit,
  star,
  sweep,
  sword,
  wing,
} from './pieces';

/**
 * Lined on its own and added after the lined picture, so the plus keeps its own outline and lies
 * on top in the lower right corner.
 */
const better = lined(at(78, 76, plus(), 0, 0.9));

/**
 * The string comes first, so the limbs cover its ends. The bow faces right; skill 4 turns it by
 * −45 and its arrow, which points up, by 45, so both aim at the upper right.
 */
const bow = [
  band('M-8 -42 L-28 0 L-8 42', '#ffffff', 4),
  band('M-8 -42 Q22 -26 22 0 Q22 26 -8 42', '#ffb04a', 12),
].join('');
/**
 * The head is drawn over the stick's upper end, so a piece drawn around 0/0 can serve as one.
 */
const wand = (head: string) => band('M0 -4 V40', '#a85f3c', 10) + at(0, -18, head, 12, 0.82);

const fist = [
  plump(
    'M-22 -18 H22 Q28 -18 28 -8 V12 Q28 28 10 28 H-10 Q-28 28 -28 12 V-8 Q-28 -18 -22 -18Z',
    '#ffe2b8',
    '#f5a868',
  ),
  band('M-14 -16 V2 M0 -16 V2 M14 -16 V2', '#b8603c', 4.5),
  band('M-22 10 H2 Q10 10 10 2', '#b8603c', 4.5),
].join('');

/**
 * The heart's tip, 38 below its middle, comes to 19 at half size; lifted by 20 it ends at −1. So
 * the four leaves, a quarter turn apart, meet in the middle.
 */
const clover = [
  band('M0 6 Q4 28 16 40', '#2f8a34', 8),
  around(4, at(0, -20, heart('#d0ff8a', '#4fc03a'), 0, 0.5)),
].join('');

const peel = [
  plump(
    'M-4 -38 H6 L8 -14 Q30 -4 42 24 Q22 26 10 8 Q8 28 0 40 Q-10 28 -10 8 Q-22 26 -42 24 Q-30 -4 -8 -14Z',
    '#fff08a',
    '#ffc02e',
    4,
  ),
  band('M-8 -10 Q-12 0 -10 8 M8 -10 Q12 0 10 8', '#c97a1a', 3.5),
  flat('M-6 -42 H8 V-32 H-6Z', '#7a4a2a'),
].join('');

/**
 * The knob comes first, so the dome hides its lower part.
 */
const lid = [
  ball(0, -28, 10, '#ff9a6a', '#d94a3a'),
  form('M-42 16 Q-40 -22 0 -22 Q40 -22 42 16Z', '#ffffff', '#8fa4d8'),
  plump('M-44 16 H44 V22 H-44Z', '#e4ecff', '#a4b4e0'),
  shine('M-28 6 Q-24 -8 -8 -12', 6),
].join('');

const hat = [
  form('M-28 18 Q-16 -18 -2 -44 Q14 -42 26 -26 L12 -24 Q22 0 28 18Z', '#c8a0ff', '#7038d8'),
  form('M-28 18 Q-26 10 -24 4 Q0 14 24 4 L28 18 Q0 30 -28 18Z', '#ffe27a', '#ffad1f'),
  form('M-46 22 Q0 6 46 22 Q40 38 0 38 Q-40 38 -46 22Z', '#b488ff', '#5a28c0'),
].join('');

/**
 * Head and feet lie under the shell, which covers their inner parts. The turtle looks right; skill
 * 61 flips it to the left.
 */
const turtle = [
  ball(31, 4, 13, '#e4ff9a', '#8fd04a') + ball(-24, 24, 9, '#8fd04a') + ball(16, 24, 9, '#8fd04a'),
  form('M-42 20 Q-42 -30 -6 -30 Q28 -30 28 20Z', '#ffc46a', '#b8622a'),
  band('M-18 -22 L-24 -2 L-8 16 M6 -24 L10 -2 L-8 16 M-24 -2 H10', '#7a3a1a', 4.5),
  `<circle cx="34" cy="1" r="3.6" fill="${ink}"/>`,
].join('');

const mallet = [
  band('M0 -6 V42', '#a85f3c', 11),
  plump('M-32 -36 H32 V-6 H-32Z', '#ffd08a', '#d9863a'),
  plump('M-34 -38 H-26 V-4 H-34Z M26 -38 H34 V-4 H26Z', '#ff8a6a', '#d03a3a', 5),
].join('');

/**
 * The fingers touch each other, so the three lines on their joints are what tells them apart. The
 * stroke is only 2 wide to keep the notches between the fingertips open.
 */
const palm = [
  plump(
    'M-24 -2 V-24 Q-24 -30 -19 -30 Q-14 -30 -14 -24 V-36 Q-14 -42 -8 -42 Q-3 -42 -3 -36 V-40 Q-3 -45 3 -45 Q8 -45 8 -40 V-32 Q8 -38 14 -38 Q19 -38 19 -32 V4 L27 -6 Q33 -10 36 -5 L22 22 Q16 34 0 34 Q-24 34 -24 10Z',
    '#fff0d8',
    '#ffb87a',
    2,
  ),
  band('M-13.5 -26 V-8 M-2.5 -34 V-10 M8.5 -32 V-8', '#c9743c', 3.5),
].join('');

const riceBall = [
  plump(
    'M0 -32 Q10 -32 18 -18 L32 8 Q40 28 22 28 H-22 Q-40 28 -32 8 L-18 -18 Q-10 -32 0 -32Z',
    '#ffffff',
    '#dfe4f8',
  ),
  plump('M-13 8 H13 V29 H-13Z', '#3a5a4a', '#1f3a34', 4),
].join('');

const plaster = [
  plump('M-30 -12 H30 Q42 -12 42 0 Q42 12 30 12 H-30 Q-42 12 -42 0 Q-42 -12 -30 -12Z', '#ffdcae', '#f0a468'),
  plump('M-12 -11 H12 V11 H-12Z', '#fff4e2', '#ffdcb8', 2),
].join('');

/**
 * Laid out in the square of 100, not around 0/0, so skill 11 adds it without at. Only the ring is
 * lined: the faint disc gets no outline and lets the ghost show through.
 */
const bubble = `<circle cx="50" cy="49" r="36" fill="#fff" opacity=".16"/>${lined(`<circle cx="50" cy="49" r="35" fill="none" stroke="#fff6b0" stroke-width="6"/>`)}${shine('M26 40 Q30 26 42 22', 6)}`;

/**
 * Each argument of lined gets its own outline and covers those before it, so the back comes first.
 * In skill 14 the middle sword therefore comes last, and its turn of 0 counts as false and picks
 * the brighter colours. The inner at lifts each sword by 16 before the outer one turns it, so they
 * fan out from near their guards.
 */
export const all: Record<string, Drawing> = {
  1: ['steel', lined(at(52, 50, sweep('#fff', '#ffe27a'), 0, 1.06), at(56, 56, sword(), 45, 0.86))],
  4: [
    'leaf',
    lined(
      at(46, 54, bow, -45, 1.02),
      at(
        50,
        50,
        band('M0 42 V-20', '#c9743c', 8) + plump('M0 -46 L17 -18 L0 -24 L-17 -18Z', '#fff'),
        45,
        1.04,
      ),
    ),
  ],
  7: ['bolt', lined(at(46, 54, wand(star()), 42, 1.05))],

  11: ['gold', lined(at(50, 52, spirit('happy'), 0, 0.62)) + bubble],
  12: ['wind', lined(at(54, 56, boot(['#ff9a6a', '#e0413a'], '#ffd65a')), at(50, 56, wing(), 0, 0.98))],
  13: [
    'gold',
    lined(at(56, 52, mallet, -38, 0.98), at(22, 70, star(), -20, 0.42), at(78, 26, star(), 16, 0.42)),
  ],
  14: [
    'fire',
    lined(
      ...[-46, 46, 0].map((turn) =>
        at(50, 66, at(0, -16, sword(turn ? '#ffd0a0' : '#fff', turn ? '#ff9a5a' : '#ffd08a')), turn, 0.86),
      ),
    ),
  ],
  15: ['wind', lined(at(50, 48, impact('#fff', '#a8fff0'), 0, 1.14), at(49, 53, palm, 0, 0.78))],
  16: ['leaf', lined(at(46, 48, riceBall, 0, 0.98)) + better],
  17: ['rose', lined(at(48, 48, plaster, -38)) + better],

  51: ['fire', lined(at(44, 50, sword(), 30, 0.92)) + better],
  52: ['rose', lined(at(46, 49, heart(), 0, 0.96)) + better],
  53: ['gold', lined(at(30, 48, rush()), at(56, 46, fist, 0, 0.9)) + better],
  54: [
    'wind',
    lined(at(74, 40, rush(), 180), at(46, 52, boot(['#a8e0ff', '#3f86f0'], '#fff'), -8, 0.95, -1)) + better,
  ],
  55: ['leaf', lined(at(46, 46, clover, 12)) + better],
  56: ['ice', lined(at(47, 48, peel, 12, 0.9)) + better],
  57: ['night', lined(at(48, 46, fangs), at(34, 72, drop('#ff8a9a', '#e0203f'), 0, 0.3)) + better],
  58: ['steel', lined(at(48, 50, lid, -14, 0.9)) + better],
  59: ['gold', lined(at(46, 50, hat, 0, 0.92)) + better],
  60: ['bolt', lined(at(47, 46, alarm, 0, 0.9)) + better],
  61: ['ice', lined(at(50, 48, turtle, 0, 0.98, -1)) + better],
};
