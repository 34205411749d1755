/** Skills of those who shoot: arrows, and what keeps others at a distance. */
import { ink } from '../../colours';
import { outlined } from '../../shapes';
import { flat, form } from '../paint';
import type { Drawing } from './ground';
import { arrow, at, ball, band, cloud, flame, heart, lined, plume, plump, turning, wings } from './pieces';

/**
 * A function, so skills 30201 and 30803 each draw an arrow of their own.
 */
const golden = () => arrow('#fffbe0', '#ffd65a', '#ffb02e');

const cat = [
  plump(
    'M-34 -34 L-12 -24 H12 L34 -34 Q38 -10 36 4 Q32 32 0 32 Q-32 32 -36 4 Q-38 -10 -34 -34Z',
    '#ffffff',
    '#e4d4f8',
  ),
  flat('M-30 -26 L-18 -20 L-30 -8Z M30 -26 L18 -20 L30 -8Z', '#ff9ac4'),
  `<ellipse cx="-15" cy="2" rx="6" ry="9" fill="${ink}"/><ellipse cx="15" cy="2" rx="6" ry="9" fill="${ink}"/>`,
  flat('M-5 12 H5 L0 18Z', '#ff6a9a') + band('M-9 20 Q-4 25 0 20 Q4 25 9 20', ink, 3.5),
].join('');

/**
 * One claw mark; skill 30501 sets three at 24, 50 and 76, the middle one larger because 0 counts
 * as false.
 */
const scratch = form('M-11 -44 Q16 -10 5 44 Q-19 10 -11 -44Z', '#ffffff', '#ffd0e4');

const yarn = [
  ball(0, 0, 36, '#ffb0d8', '#ee3f94'),
  band('M-30 -14 Q0 -34 28 -18 M-34 4 Q0 -16 34 0 M-30 20 Q-2 0 30 18 M-6 34 Q14 20 28 22', '#ffe4f2', 5),
].join('');

const gust = [
  band('M-40 -14 H12 Q28 -14 28 -26 Q28 -38 16 -38 Q6 -38 6 -29', '#ffffff', 10),
  band('M-44 6 H26 Q42 6 42 19 Q42 32 30 32 Q20 32 20 23', '#c8fff4', 10),
  band('M-34 26 H0 Q10 26 10 35', '#ffffff', 10),
].join('');

/**
 * The eyes lie within the light core, which reaches 17 to each side: they span 6.5 to 15.5, so the
 * ink stands on a pale ground.
 */
const foxfire = [
  flame(['#a8f0ff', '#2f7af0'], ['#ffffff', '#b8f4ff']),
  `<ellipse cx="-11" cy="20" rx="4.5" ry="7.5" fill="${ink}"/><ellipse cx="11" cy="20" rx="4.5" ry="7.5" fill="${ink}"/>`,
].join('');

/**
 * The left eye is a closed arc, the right one is open; its glint must follow it or be covered.
 */
const charmed = [
  heart('#ffd0e0', '#ff4f86'),
  band('M-25 -6 Q-16 -16 -8 -6', ink, 6),
  `<ellipse cx="16" cy="-7" rx="6.5" ry="9.5" fill="${ink}"/>`,
  ball(18, -11, 2.8, '#fff') + band('M-9 9 Q0 18 10 9', ink, 5),
].join('');

/**
 * The root is at 34. Skill 31103 lifts the tail by 30, which brings the root close to the turning
 * point, so five tails spread from one place.
 */
const tail = [
  form('M0 34 Q-30 -4 -4 -48 Q30 -10 0 34Z', '#ffffff', '#d0dcff'),
  flat('M-4 -48 Q12 -32 15 -16 Q0 -26 -16 -14 Q-14 -32 -4 -48Z', '#5aa4ff'),
].join('');

const fox = [
  plump('M-34 -36 L-14 -22 H14 L34 -36 Q40 0 22 16 L0 32 L-22 16 Q-40 0 -34 -36Z', '#ffffff', '#e4e8ff'),
  flat('M-29 -26 L-18 -18 L-30 -6Z M29 -26 L18 -18 L30 -6Z', '#ff9ac4'),
  band('M-20 0 Q-14 -8 -7 0 M7 0 Q14 -8 20 0', ink, 6) + ball(0, 22, 6, ink),
].join('');

const stench = form(
  'M-26 26 A17 17 0 0 1 -34 -4 A16 16 0 0 1 -14 -26 A20 20 0 0 1 20 -24 A17 17 0 0 1 34 2 A16 16 0 0 1 24 28 A20 20 0 0 1 -26 26Z',
  '#e4ff6a',
  '#7ab81f',
);

/** A vine that lies across the way, its thorns on both sides. */
const vine = [
  ...[-34, -12, 10, 32].map((x, i) => at(x, 0, flat('M-8 0 L0 -25 L8 0Z', '#fff3b0'), i % 2 ? 180 : 0)),
  band('M-50 0 Q-25 -9 0 0 Q25 9 50 0', '#4fb03f', 15),
  band('M-46 -4 Q-24 -12 0 -4 Q24 4 46 -4', '#b4f06a', 4),
].join('');

/**
 * The handle is a whole ring; the cup, drawn over it, hides the inner part. The tea covers the
 * flat upper edge from −34 to 30.
 */
const cup = [
  `<circle cx="30" cy="10" r="12" fill="none" stroke="#e4f4d8" stroke-width="8"/>`,
  form('M-34 -10 H30 Q30 36 -2 36 Q-34 36 -34 -10Z', '#ffffff', '#c4e0b8'),
  `<ellipse cx="-2" cy="-10" rx="32" ry="9" fill="#8fc83a"/>`,
  form('M-14 22 Q-18 2 8 2 Q10 24 -14 22Z', '#8fe05a', '#2f9a3f'),
].join('');
/**
 * Its places are those of the square of 100, so skill 31403 uses it without at, and before the
 * cup, which then stands in front.
 */
const steam = band('M34 26 q-7 -7 0 -14 M50 24 q-7 -8 0 -16 M66 26 q-7 -7 0 -14', '#fff', 6);

const hood = [
  form('M0 -46 Q40 -34 40 10 Q40 34 30 42 H-30 Q-40 34 -40 10 Q-40 -34 0 -46Z', '#a88cff', '#5230b0'),
  flat('M0 -22 Q26 -14 26 10 Q24 32 0 34 Q-24 32 -26 10 Q-26 -14 0 -22Z', '#180c38'),
  flat('M-20 2 L-3 9 Q-6 17 -13 16 Q-20 13 -20 2Z M20 2 L3 9 Q6 17 13 16 Q20 13 20 2Z', '#ffe95a'),
].join('');

/**
 * The arc of 40 goes the long way round by the left and the arc of 33 comes back inside it, which
 * leaves a crescent open to the upper right.
 */
const moon = (from = '#fff8c8', to = '#ffc93a') =>
  form('M12 -40 A40 40 0 1 0 40 14 A33 33 0 0 1 12 -40Z', from, to);

/**
 * Fans turn pieces around a shared foot: in 30801 the feather's quill ends at 47 and is lifted by
 * 46, so it stands on the point 50/92; the outer two come first and the upright one covers them.
 * Skill 31701 calls outlined itself with a light colour, as its arrow is dark. The 9 of 30503
 * stays outside lined since nine draws its own rim.
 */
export const archers: Record<string, Drawing> = {
  30201: ['ice', lined(at(40, 60, cloud(), 0, 0.98), at(53, 47, golden(), 45, 1.06))],
  30202: [
    'leaf',
    lined(
      ...[
        [26, 38],
        [74, 38],
        [50, 58],
      ].map(([x, y]) =>
        at(x!, y!, band('M0 34 V-20', '#ffd08a', 10) + plump('M0 -42 L21 -8 H-21Z', '#fff'), 180, 0.8),
      ),
    ),
  ],
  30203: [
    'leaf',
    lined(
      at(30, 78, flat('M-22 10 L-12 -20 L-3 10 L8 -24 L18 10 L28 -14 L36 10Z', '#ffe9a0')),
      at(54, 50, turning('#ffffff', 32), 0, 1.05, -1),
    ),
  ],
  30501: ['rose', lined(...[-26, 0, 26].map((x) => at(50 + x, 50, scratch, 16, x ? 0.86 : 1.04)))],
  30502: ['wind', lined(band('M30 78 Q60 96 92 74', '#ff7ab8', 8), at(50, 47, yarn, 0, 0.98))],
  30503: ['night', lined(at(46, 54, cat, 0, 0.98)) + nine()],
  30801: [
    'wind',
    lined(
      ...[-42, 42, 0].map((turn) =>
        at(50, 92, at(0, -46, plume('#ffffff', '#e8ecff', '#b8502f', '#c08a6a')), turn, 0.86),
      ),
    ),
  ],
  30802: ['wind', lined(at(50, 52, gust, 0, 0.94))],
  30803: ['ice', lined(at(50, 56, wings(), 0, 0.95), at(50, 50, golden()))],
  31101: ['night', lined(at(50, 50, foxfire))],
  31102: ['rose', lined(at(50, 51, charmed, 0, 1.02))],
  31103: [
    'night',
    lined(
      ...[-76, 76, -39, 39, 0].map((turn) => at(50, 70, at(0, -30, tail), turn, 0.86)),
      at(50, 68, fox, 0, 0.6),
    ),
  ],
  31401: [
    'night',
    lined(at(58, 42, stench, 0, 0.94), at(46, 54, arrow('#d8ff5a', '#8a6a3a', '#7ac83a'), 45, 0.96)),
  ],
  31402: ['night', lined(at(50, 50, vine, -45), at(50, 50, vine, 45))],
  31403: ['leaf', lined(steam, at(52, 58, cup, 0, 0.96))],
  31701: [
    'bolt',
    outlined(
      flat('M0 0H100V100H0Z', 'none') + at(50, 50, arrow('#3a1f7a', '#2a1458', '#5a34b0'), 45, 1.0),
      4.5,
      '#f0e0ff',
    ),
  ],
  31702: ['night', lined(at(50, 52, hood, 0, 0.94))],
  31703: [
    'night',
    lined(
      at(28, 28, band('M-8 8 L10 26 M6 -8 L20 6 M28 -12 L42 2', '#c8b8ff', 7.5)),
      at(59, 60, moon(), 8, 0.8),
    ),
  ],
};

/**
 * The table above calls this while the module loads. A function declaration is ready by then; a
 * const placed here would not be, and the call would throw.
 */
function nine() {
  const text = (more: string) =>
    `<text x="76" y="46" font-family="Ghost Round" font-size="42" text-anchor="middle" ${more}>9</text>`;
  // The dark copy must come first: its stroke of 10 leaves a rim of 5 around the yellow one.
  return (
    text(`fill="${ink}" stroke="${ink}" stroke-width="10" stroke-linejoin="round"`) + text('fill="#ffe27a"')
  );
}
