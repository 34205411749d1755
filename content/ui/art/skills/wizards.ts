/** Skills of those who cast spells, cook soups and turn back clocks. */
import { ink } from '../../colours';
import { flat, form, shine } from '../paint';
import type { Drawing } from './ground';
import { around, at, ball, band, bolt, cloud, lined, plump, spirit, star, turning } from './pieces';

const fireball = [
  form(
    'M-34 12 Q-36 -14 -12 -20 Q-8 -34 6 -38 Q2 -28 8 -24 Q24 -40 46 -42 Q34 -30 34 -20 Q42 -22 46 -16 Q34 -6 32 8 Q28 40 -2 40 Q-30 40 -34 12Z',
    '#ffb43a',
    '#f03a1f',
  ),
  form(
    'M-26 14 Q-26 -6 -6 -10 Q8 -14 18 -24 Q16 -10 20 2 Q24 32 -2 32 Q-24 32 -26 14Z',
    '#fff08a',
    '#ffb02e',
  ),
  ball(-4, 14, 11, '#ffffff'),
].join('');

const ring = (colour: string, width = 9, r = 38) =>
  `<circle cx="50" cy="50" r="${r}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

const meteor =
  form('M-22 20 L34 -44 L30 -20 L46 -26 L18 14Z', '#fff08a', '#ff5a1f') +
  at(-8, 12, star('#fffbd0', '#ffd24a'), -10, 0.62);

const icicle = [
  form('M0 -48 L20 -12 L12 34 L0 46 L-12 34 L-20 -12Z', '#f4ffff', '#a8e4ff'),
  flat('M0 -48 L20 -12 L12 34 L0 46Z', '#5fbcff'),
  flat('M0 -48 L20 -12 L0 -4Z', '#b4ecff'),
].join('');

const block = [
  plump('M-34 -30 H34 V34 H-34Z', '#d0f6ff', '#5fbcf5', 12),
  at(0, 4, spirit('loud', '#ffffff', '#a8d8ff'), 0, 0.62),
  shine('M-28 -10 V-24 H-14', 6),
].join('');

const flake = around(6, band('M0 0 V-38 M-11 -32 L0 -21 L11 -32', '#ffffff', 9));

const puff = (from: string, to: string) => ball(0, 0, 14, from, to);
const mushroom = [
  plump('M-13 2 H13 Q12 20 17 34 H-17 Q-12 20 -13 2Z', '#fffaf0', '#f0d8c0'),
  form('M-42 8 Q-42 -38 0 -38 Q42 -38 42 8 Q0 20 -42 8Z', '#ff9a8a', '#e02f4a'),
  ball(-18, -12, 8, '#fff') + ball(14, -20, 9, '#fff') + ball(26, 0, 6, '#fff') + ball(0, 3, 6, '#fff'),
].join('');

const trampoline = [
  band('M-28 24 L-34 42 M28 24 L34 42', '#8fa4e8', 8),
  `<ellipse cx="0" cy="20" rx="42" ry="14" fill="#ffd65a"/><ellipse cx="0" cy="18" rx="31" ry="8.5" fill="#5a2a8c"/>`,
].join('');

const bowl = [
  at(12, -10, mushroom, 14, 0.5),
  form('M-42 -4 H42 Q40 38 0 38 Q-40 38 -42 -4Z', '#ffb46a', '#c9502a'),
  plump('M-43 -8 H43 V0 H-43Z', '#ffe2a8', '#ffb04a'),
].join('');

const slip = [
  plump('M-12 -26 H12 V26 H-12Z', '#fff08a', '#ffc02e', 4),
  band('M-5 -16 H5 M0 -16 V14 M-6 0 H6 M-6 14 Q0 20 6 12', '#d92b3a', 4.5),
].join('');

const shield =
  form('M0 -36 L32 -26 V2 Q30 28 0 40 Q-30 28 -32 2 V-26Z', '#ffe98a', '#f0951a') +
  form('M0 -24 L21 -17 V2 Q20 19 0 28 Q-20 19 -21 2 V-17Z', '#8ad8ff', '#2f6fe0');

/** Breathes to the right. */
const dragon = [
  form('M-18 -26 L-38 -50 L-6 -36Z', '#fff6dc', '#e8b87a'),
  form(
    'M-42 4 Q-46 -34 -14 -36 Q4 -37 10 -25 Q30 -25 32 -8 Q20 -3 4 -4 Q-4 4 4 12 Q16 14 20 20 Q14 36 -8 36 Q-38 36 -42 4Z',
    '#b4f56a',
    '#2f9a4a',
  ),
  ball(-6, -17, 8, '#fff') + ball(-3, -16, 4, ink) + ball(23, -16, 3, ink),
].join('');
const breath = [
  form(
    'M-30 2 Q-6 -26 26 -34 Q20 -22 34 -18 Q26 -8 38 2 Q26 8 34 20 Q20 22 24 36 Q-8 28 -30 6Z',
    '#ffc83a',
    '#f0401f',
  ),
  form('M-24 3 Q-4 -14 16 -16 Q12 2 18 18 Q-4 16 -24 3Z', '#ffffff', '#fff08a'),
].join('');

const lick = form('M-14 -26 Q-18 -40 0 -52 Q-1 -42 6 -41 Q15 -38 12 -26Z', '#ffd24a', '#ff7a1f');

const phoenix = [
  form(
    'M0 8 Q-14 -8 -46 -30 Q-46 0 -28 14 Q-34 16 -36 14 Q-24 30 -8 26 L-14 46 L0 36 L14 46 L8 26 Q24 30 36 14 Q34 16 28 14 Q46 0 46 -30 Q14 -8 0 8Z',
    '#ffd24a',
    '#f0401f',
  ),
  form('M0 -40 Q14 -34 13 -16 Q20 10 0 32 Q-20 10 -13 -16 Q-14 -34 0 -40Z', '#fff8b8', '#ffb02e'),
  ball(-5, -20, 3.2, ink) + ball(5, -20, 3.2, ink) + flat('M-5 -14 H5 L0 -5Z', '#e0481f'),
].join('');

const watch = [
  band('M0 -34 V-26', '#ffd65a', 9),
  `<circle cx="0" cy="-38" r="7" fill="none" stroke="#ffd65a" stroke-width="5"/>`,
  ball(0, 6, 32, '#ffe98a', '#f0951a') + ball(0, 6, 22, '#ffffff', '#f0ecff'),
  band('M0 -7 V7 L-10 12', ink, 6),
].join('');

const fullMoon = [
  ball(0, 0, 34, '#fffbe0', '#ffd86a'),
  ball(-12, -8, 7, '#f0c050') + ball(12, 8, 9, '#f0c050') + ball(10, -16, 4.5, '#f0c050'),
].join('');

export const wizards: Record<string, Drawing> = {
  30301: ['night', lined(at(48, 52, fireball, 0, 1.04))],
  30302: ['bolt', lined(ring('#8fe4ff', 9, 40), at(50, 50, bolt(), 0, 0.98))],
  30303: ['night', lined(at(66, 34, meteor, 0, 0.72), at(38, 60, meteor, 0, 0.98))],
  30601: ['ice', lined(at(51, 49, icicle, 45, 1.08))],
  30602: ['ice', lined(at(50, 50, block))],
  30603: [
    'steel',
    lined(
      at(50, 36, cloud()),
      at(50, 72, flake, 0, 0.46),
      at(22, 70, flake, 0, 0.3),
      at(78, 70, flake, 0, 0.3),
    ),
  ],
  30901: [
    'leaf',
    lined(
      ...[
        [20, 38],
        [80, 36],
        [24, 66],
        [77, 66],
      ].map(([x, y]) => at(x!, y!, puff('#f0ffb0', '#a0d83a'))),
      at(50, 50, mushroom, 0, 0.86),
    ),
  ],
  30902: ['rose', lined(at(50, 56, trampoline, 0, 0.96), at(50, 34, spirit('happy'), -10, 0.5))],
  30903: ['leaf', lined(band('M34 26 q-7 -7 0 -14', '#fff', 7), at(50, 54, bowl, 0, 0.98))],
  31201: [
    'bolt',
    lined(
      at(50, 52, spirit('none') + band('M-30 -2 Q-24 6 -18 -2 M18 -2 Q24 6 30 -2', ink, 5.5), 0, 0.9),
      at(50, 38, slip, 0, 0.86),
    ),
  ],
  31202: ['gold', lined(ring('#ffe98a', 8, 38), at(50, 50, star('#fffbe0', '#ffd24a'), 0, 0.84))],
  31203: ['ghost', lined(at(44, 44, spirit('sly'), 0, 0.82), at(62, 66, shield, 0, 0.66))],
  31501: ['night', lined(at(66, 54, breath, 8, 0.98), at(40, 48, dragon, 8, 0.92))],
  31502: [
    'night',
    lined(
      at(
        50,
        50,
        around(8, lick) +
          `<circle r="26" fill="none" stroke="#ff7a1f" stroke-width="13"/><circle r="24" fill="none" stroke="#ffe98a" stroke-width="5"/>`,
        0,
        0.96,
      ),
    ),
  ],
  31503: ['night', lined(at(50, 49, phoenix, 0, 0.98))],
  31801: ['bolt', lined(at(66, 34, star('#fff', '#ffd65a'), 18, 0.6), at(42, 58, star(), -12, 0.98))],
  31802: ['bolt', lined(at(50, 50, turning('#fff', 42), 30, 1, -1), at(50, 52, watch, 0, 0.82))],
  31803: ['night', lined(at(50, 50, fullMoon), at(20, 30, star(), 10, 0.36), at(80, 70, star(), 10, 0.36))],
};
