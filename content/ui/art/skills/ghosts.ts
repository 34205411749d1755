/** Hide-and-seek: how little ghosts hide, and how their king finds them. */
import { ink } from '../../colours';
import { flat, form } from '../paint';
import type { Drawing } from './ground';
import { at, ball, band, impact, lined, plump, spirit } from './pieces';

/** Whoever looks closely sees that it looks back. */
const chair = [
  plump('M-25 10 H-15 V40 H-25Z M15 10 H25 V40 H15Z', '#b8683a', '#8a4426', 4),
  plump('M-22 -40 H22 V6 H-22Z', '#ffc47a', '#e08a3f', 10),
  `<ellipse cx="-9" cy="-18" rx="5.5" ry="8.5" fill="${ink}"/><ellipse cx="9" cy="-18" rx="5.5" ry="8.5" fill="${ink}"/>`,
  plump('M-30 4 H30 V15 H-30Z', '#ff8a7a', '#d93a4a', 7),
].join('');

/**
 * Eye and pupil share the middle of the hole's round part, 0/−9, so the eye seems to look out from
 * behind the plate.
 */
const keyhole = [
  plump('M-26 -40 H26 V40 H-26Z', '#ffe98a', '#f0951a', 12),
  flat('M0 -28 A19 19 0 0 1 11 6 L17 32 H-17 L-11 6 A19 19 0 0 1 0 -28Z', '#2a1650'),
  flat('M-16 -9 Q0 -25 16 -9 Q0 7 -16 -9Z', '#fff') + ball(0, -9, 6, ink),
].join('');

/**
 * A corner radius of 14 is half the width, so both ends are full half circles; with no fill, what
 * lies behind shows through.
 */
const link = (colour: string) =>
  `<rect x="-14" y="-22" width="28" height="44" rx="14" fill="none" stroke="${colour}" stroke-width="9"/>`;
/**
 * The shackle's legs end at the body's upper edge and are drawn first, so the body covers their
 * round ends.
 */
const padlock = [
  band('M-14 0 V-14 Q-14 -28 0 -28 Q14 -28 14 -14 V0', '#e4e0f8', 9),
  plump('M-24 0 H24 V32 H-24Z', '#ffe27a', '#f0991a'),
  ball(0, 12, 5.5, ink) + band('M0 13 V23', ink, 6),
].join('');

const hook = [
  ball(0, -32, 10, '#f0f2ff'),
  form(
    'M-6 -30 H6 V14 Q6 42 -20 42 Q-46 42 -46 8 L-50 10 L-40 -14 L-26 6 L-33 6 Q-33 29 -20 29 Q-6 29 -6 12Z',
    '#ffffff',
    '#a8b4e0',
  ),
].join('');

const slash = form('M-9 -46 Q14 -10 4 46 Q-16 10 -9 -46Z', '#ffe0a0', '#ff6a3a');

/**
 * The iris, its slit and the glint must keep this order, as each lies within the one before.
 */
const evilEye = [
  form('M-46 4 Q-20 -32 46 -22 Q40 34 2 34 Q-30 34 -46 4Z', '#fff8d8', '#ffd86a'),
  ball(4, 4, 21, '#ff8a5a', '#d01f3f') +
    flat('M4 -16 Q13 4 4 24 Q-5 4 4 -16Z', ink) +
    ball(11, -5, 4, '#fff'),
  band('M-46 -10 Q-14 -42 44 -34', '#7a1f5a', 10),
].join('');

const outline =
  'M50 12 Q84 12 84 50 V86 Q76 92 68 82 Q60 92 50 83 Q40 92 32 82 Q24 92 16 86 V50 Q16 12 50 12Z';
/**
 * Round caps add 3 to both ends of a dash, so dashes of 13 with gaps of 9 show as 19 and 3. Skill
 * 40004 keeps this outside lined, so no further outline is added to it; only the sleeping eyes are
 * lined.
 */
const faded = `<path d="${outline}" fill="#fff" opacity=".2"/><path d="${outline}" fill="none" stroke="#fff" stroke-width="6" stroke-dasharray="13 9" stroke-linecap="round"/>${at(50, 50, spirit('none', '#fff', '#fff'), 0, 0.001)}`;

/**
 * In 41003 the hook's ring, after its scale of 0.88 and turn of 22, comes to about 73/29, near the
 * second link at 70/27, so the chain seems to hold it; moving one means moving the other. In 41002
 * the links point from the corners to the middle, and the padlock comes last to lie on top.
 */
export const ghosts: Record<string, Drawing> = {
  40001: ['ghost', lined(at(50, 50, chair, 0, 0.98))],
  40002: ['night', lined(at(50, 50, keyhole, 0, 0.9))],
  40003: [
    'bolt',
    lined(
      at(26, 44, spirit('happy', '#d8e0ff', '#8fa0f0'), -12, 0.56),
      at(74, 44, spirit('happy', '#d8e0ff', '#8fa0f0'), 12, 0.56),
      at(50, 58, spirit(), 0, 0.72),
    ),
  ],
  40004: ['ghost', faded + lined(band('M36 46 Q42 52 47 46 M54 46 Q60 52 65 46', '#fff', 6))],
  40005: [
    'ghost',
    lined(
      at(50, 50, impact('#fff3a8', '#ffc93a'), 0, 1.1),
      at(50, 52, band('M-34 14 L-48 -14 M34 14 L48 -14', '#e4e8ff', 13) + spirit('loud'), 0, 0.72),
    ),
  ],
  41001: ['night', lined(...[-26, 0, 26].map((x) => at(50 + x, 50, slash, 16, x ? 0.86 : 1.04)))],
  41002: [
    'night',
    lined(
      ...[
        [18, 22, -45],
        [82, 22, 45],
        [18, 78, 45],
        [82, 78, -45],
      ].map(([x, y, turn]) => at(x!, y!, link('#cfd6f5'), turn, 0.8)),
      at(50, 50, padlock, 0, 0.9),
    ),
  ],
  41003: [
    'fire',
    lined(
      at(84, 10, link('#ffd65a'), 40, 0.62),
      at(70, 27, link('#ffe9a0'), 40, 0.62),
      at(62, 55, hook, 22, 0.88),
    ),
  ],
  41004: ['fire', lined(at(50, 52, evilEye, 0, 0.92))],
};
