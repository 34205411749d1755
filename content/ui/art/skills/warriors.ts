/** Skills of those who fight with blades, shields and bellies. */
import { ink } from '../../colours';
import { flat, form, shine } from '../paint';
import type { Drawing } from './ground';
import {
  around,
  at,
  ball,
  band,
  boot,
  drop,
  flame,
  impact,
  lined,
  plump,
  rush,
  spikes,
  sword,
  turning,
  wings,
} from './pieces';

const gold = () => sword('#fffbe0', '#ffd65a', '#ff9a3a');

const top = [
  plump('M-5 -40 H5 V-24 H-5Z', '#ffe27a'),
  form('M-38 -10 Q-36 -26 0 -26 Q36 -26 38 -10 Q34 10 0 40 Q-34 10 -38 -10Z', '#ff9a7a', '#d92b4a'),
  flat('M-37 -13 Q0 2 37 -13 Q37 -2 31 6 Q0 20 -31 6 Q-37 -2 -37 -13Z', '#ffe27a'),
].join('');

const katana = [
  form('M-7 12 V-34 Q-7 -44 9 -48 Q7 -20 7 12Z', '#ffffff', '#b4c8f5'),
  plump('M-15 13 H15 V18 H-15Z', '#ffc53a'),
  plump('M-5 20 H5 V44 H-5Z', '#3a3f8c', '#2a2560'),
  band('M-5 26 L5 32 M-5 36 L5 42', '#fff', 3.5),
].join('');

const maple = [
  band('M0 10 V42', '#a8401f', 6),
  plump(
    'M0 -42 L9 -22 L20 -28 L18 -8 L38 -12 L30 4 L36 12 L10 24 H-10 L-36 12 L-30 4 L-38 -12 L-18 -8 L-20 -28 L-9 -22Z',
    '#ffc04a',
    '#f05a1f',
    4,
  ),
  band('M0 20 V-20 M0 14 L20 0 M0 14 L-20 0', '#c9401a', 3.5),
].join('');

const ripples = [30, 44]
  .map(
    (rx) =>
      `<ellipse cx="50" cy="74" rx="${rx}" ry="${rx * 0.32}" fill="none" stroke="#d8f6ff" stroke-width="5"/>`,
  )
  .join('');

/** A panda's face. */
const panda = [
  ball(-25, -25, 13, '#4a4468', '#2a2440') + ball(25, -25, 13, '#4a4468', '#2a2440'),
  form('M0 -36 Q40 -36 40 2 Q40 36 0 36 Q-40 36 -40 2 Q-40 -36 0 -36Z', '#ffffff', '#d4d9f2'),
  `<ellipse cx="-17" cy="-1" rx="10" ry="13" fill="#3a3358" transform="rotate(24 -17 -1)"/><ellipse cx="17" cy="-1" rx="10" ry="13" fill="#3a3358" transform="rotate(-24 17 -1)"/>`,
  ball(-15, -3, 4, '#fff') + ball(15, -3, 4, '#fff'),
  flat('M-7 11 H7 L0 19Z', ink) + band('M-9 24 Q0 30 9 24', ink, 4),
].join('');

const bamboo = [
  plump('M-9 -46 H9 V46 H-9Z', '#d4ff8a', '#5fb83a', 4),
  band('M-11 -18 H11 M-11 14 H11', '#2f7a34', 6),
  form(
    'M10 -16 Q18 -42 46 -38 Q38 -12 10 -16Z M-10 12 Q-18 -12 -44 -8 Q-36 16 -10 12Z',
    '#b8f56a',
    '#3fa03a',
  ),
].join('');

const roundShield = [
  ball(0, 0, 38, '#ffffff', '#9fb2de'),
  ball(0, 0, 28, '#ff9a7a', '#d92b4a'),
  ball(0, 0, 13, '#fff3a0', '#ffb52e'),
].join('');

const wall = [
  form('M-40 -34 H-22 V-20 H-9 V-34 H9 V-20 H22 V-34 H40 V40 H-40Z', '#f4f7ff', '#95a6d4'),
  band(
    'M-40 -4 H40 M-40 16 H40 M-14 -4 V16 M14 -4 V16 M-26 16 V40 M0 16 V40 M26 16 V40 M0 -18 V-4',
    '#5f6ea8',
    4.5,
  ),
].join('');

const sole = [
  form(
    'M-16 -8 Q-14 -22 4 -22 Q22 -20 20 0 Q18 12 12 20 Q14 44 -2 44 Q-16 42 -13 22 Q-18 8 -16 -8Z',
    '#ffe8c4',
    '#ffb07a',
  ),
  ball(-17, -30, 6, '#ffe0b8') +
    ball(-5, -34, 6, '#ffe0b8') +
    ball(7, -34, 6.5, '#ffe0b8') +
    ball(20, -30, 8, '#ffe0b8'),
].join('');

const fireBlade = form(
  'M4 6 Q-34 4 -30 -40 Q-22 -26 -4 -30 Q24 -32 26 -14 Q12 -16 4 6Z',
  '#fff29a',
  '#ff6a1f',
);

const volcano = [
  form(
    'M-16 -10 Q-30 -34 -16 -44 Q-12 -30 -4 -34 Q0 -50 12 -46 Q8 -34 18 -32 Q28 -28 14 -8Z',
    '#fff6a0',
    '#ff8a1f',
  ),
  form('M-16 -12 H16 L44 40 H-44Z', '#a8608a', '#5a2a5a'),
  form(
    'M-17 -12 H17 L24 4 Q20 14 14 6 Q10 0 7 12 Q2 26 -4 12 Q-8 2 -13 10 Q-20 16 -24 4Z',
    '#ffd24a',
    '#ff5a1f',
  ),
].join('');

export const warriors: Record<string, Drawing> = {
  30101: [
    'gold',
    at(50, 50, around(8, flat('M-9 0 L-15 -60 H15 L9 0Z', '#fff0a0', 0.55)), 22) +
      lined(at(50, 50, gold(), 45, 1.08)),
  ],
  30102: [
    'gold',
    lined(at(50, 60, turning('#fff6c0', 40), 180, 0.8), at(50, 50, wings('#ffffff', '#ffe0a8'), 0, 1.02)),
  ],
  30103: [
    'fire',
    lined(at(50, 72, impact(), 0, 0.95), at(46, 40, boot(['#8ad0ff', '#2f6fe0'], '#fff'), 0, 0.98)),
  ],
  30401: [
    'wind',
    lined(
      at(40, 58, `${at(-12, 0, rush('#c8fff4'))}`, -35),
      at(56, 47, form('M-20 -46 Q56 0 -20 46 Q8 0 -20 -46Z', '#ffffff', '#8af0e0'), -35),
    ),
  ],
  30402: ['steel', lined(at(50, 50, top, 10, 0.98)) + lined(band('M12 62 Q50 92 88 58', '#fff', 7))],
  30403: [
    'gold',
    lined(
      `<ellipse cx="50" cy="80" rx="36" ry="12" fill="none" stroke="#fff6c0" stroke-width="7"/>`,
      at(50, 44, gold(), 180, 0.98),
    ),
  ],
  30701: [
    'night',
    lined(at(48, 52, katana, 45, 1.1), at(74, 26, plump(spikes(4, 40, 9), '#fffbd0', '#fffbd0', 2), 0, 0.42)),
  ],
  30702: [
    'night',
    lined(at(50, 50, maple, 16, 1.02), at(50, 50, flat('M-56 0 Q0 -11 56 0 Q0 11 -56 0Z', '#fff'), -38)),
  ],
  30703: [
    'ice',
    lined(ripples, at(50, 42, drop('#ffffff', '#5cc8ff'), 0, 0.8) + shine('M38 52 Q40 60 48 62', 5)),
  ],
  31001: [
    'leaf',
    lined(at(50, 50, panda, 38, 0.78)) +
      lined(at(50, 50, turning('#fff', 42))) +
      lined(at(50, 50, turning('#fff', 42), 180)),
  ],
  31002: ['gold', lined(at(50, 50, bamboo, 40, 0.98))],
  31003: ['rose', lined(at(50, 54, impact(), 0, 1.12), at(50, 48, panda, 0, 0.7))],
  31301: ['steel', lined(at(26, 56, rush('#ffffff'), -20, 1.1), at(58, 46, roundShield, -18, 0.88))],
  31302: [
    'wind',
    lined(
      at(50, 50, turning('#fff', 42), 20),
      at(50, 50, turning('#fff', 42), 200),
      at(50, 50, roundShield, 0, 0.74),
    ),
  ],
  31303: ['gold', lined(at(50, 50, wall, 0, 0.94))],
  31601: ['fire', lined(at(50, 46, flame(), 0, 1.1), at(51, 54, sole, 10, 0.72))],
  31602: [
    'fire',
    lined(
      ...[0, 120, 240].map((turn) => at(50, 50, fireBlade, turn, 1.04)),
      ball(50, 50, 9, '#fff', '#ffe27a'),
    ),
  ],
  31603: ['fire', lined(at(50, 51, volcano, 0, 0.98))],
};
