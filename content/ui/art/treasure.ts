/** Runes, chests, tickets, cards and the other things that a bag can hold. */
import { ink } from '../colours';
import { type SignName, sign } from '../icons';
import { type Picture, put, sized } from '../picture';
import { circle, outlined } from '../shapes';
import { flat, form, jewel, mirrored, seam, shine, stroke } from './paint';
import { at, ball, band, fangs, heart, impact, lined, sword } from './skills/pieces';

/** A drawing inside 100 x 100, with the line around it. */
export const drawn = (size: number, svg: string, scale = 0.94): Picture =>
  sized(
    size,
    outlined(
      `<g transform="translate(50 50) scale(${scale}) translate(-50 -50)">${svg}</g>`,
      3.6,
      ink,
      size > 200 ? 40 : undefined,
    ),
  );

const target =
  ball(0, 0, 40, '#ffffff', '#dfe4f8') + ball(0, 0, 27, '#ff7a6a', '#d92f40') + ball(0, 0, 11, '#ffffff');

/** What each kind of rune shows, and the colour in which it burns. */
const runes: readonly { sign: string; light: string; main: string }[] = [
  { sign: at(0, 0, sword(), 40), light: '#ffc28a', main: '#f2662e' },
  { sign: target, light: '#fff08a', main: '#f0a51a' },
  { sign: impact(), light: '#d9b3ff', main: '#8b46e8' },
  { sign: fangs, light: '#ff9aa0', main: '#d92b4a' },
  {
    sign: heart('#d6ff9a', '#4fc03a') + band('M0 -18 V14 M-16 -2 H16', '#ffffff', 10),
    light: '#b8f59a',
    main: '#2fae4a',
  },
  { sign: at(-12, -8, heart(), -12, 0.7) + at(18, 16, heart(), 14, 0.6), light: '#ffb8dc', main: '#ea4a97' },
];
/** A pebble, a cut stone, a framed crystal, a crowned one. */
const stones = [
  'M50 10 Q82 10 88 46 Q90 88 50 90 Q10 90 12 48 Q18 10 50 10Z',
  'M50 6 L86 24 V74 L50 94 L14 74 V24Z',
  'M50 4 L78 18 L94 50 L78 82 L50 96 L22 82 L6 50 L22 18Z',
  'M50 2 L64 16 L86 14 L84 36 L98 50 L84 64 L86 86 L64 84 L50 98 L36 84 L14 86 L16 64 L2 50 L16 36 L14 14 L36 16Z',
] as const;

function rune(kind: number, grade: number, size: number): Picture {
  const { sign, light, main } = runes[kind - 1]!;
  const stone = stones[grade - 1]!;
  const inner = `<g transform="translate(50 50) scale(.8) translate(-50 -50)">${form(stone, light, main)}</g>`;
  const rim = [
    form(stone, '#d4cde4', '#8d84a8'),
    form(stone, '#eef4ff', '#93a4c8'),
    form(stone, '#fff0a0', '#e79a1e'),
    form(stone, '#fff6c4', '#ffb01f'),
  ][grade - 1]!;
  return drawn(
    size,
    [rim, inner, lined(at(50, 51, sign, 0, 0.56)), shine('M24 34 Q28 24 38 21', 4, 0.7)].join(''),
    0.9,
  );
}
export const runeIcons = (size: number): Record<string, Picture> =>
  Object.fromEntries(
    runes.flatMap((_, kind) =>
      stones.map((_, grade) => [`rune_${kind + 1}_${grade + 1}`, rune(kind + 1, grade + 1, size)] as const),
    ),
  );

export interface ChestLook {
  /** Wood or metal from light to dark, its bands, its lock. */
  body: [string, string];
  band: [string, string];
  gem: string;
  /** Ornaments: none, horns, a crown. */
  top?: 'horns' | 'crown' | 'bow';
}
export const chests: Record<string, ChestLook> = {
  '1001': { body: ['#d99a5c', '#9c5f33'], band: ['#e8dfd0', '#a89a90'], gem: '#8fe07a' },
  '1002': { body: ['#7cc4ff', '#2f76d6'], band: ['#f4f9ff', '#9fb4d8'], gem: '#ffe14d' },
  '1003': { body: ['#b898ff', '#6a43d0'], band: ['#ffe98a', '#e69a1c'], gem: '#5cf0d0', top: 'bow' },
  '1004': { body: ['#ffc06a', '#e0751e'], band: ['#fff4c4', '#f0b43a'], gem: '#ff5d7a' },
  '1009': { body: ['#ff8f7a', '#c92c48'], band: ['#fff0a0', '#f0a21e'], gem: '#7af0ff', top: 'crown' },
  '1010': { body: ['#5d4aa8', '#2f2268'], band: ['#ffe98a', '#e69a1c'], gem: '#ff6ad0', top: 'horns' },
};

const ornaments = {
  horns: mirrored(form('M70 24 Q84 20 84 2 Q98 16 90 34Z', '#fff6dc', '#d9b98a')),
  crown: form('M34 22 L30 2 L42 12 L50 0 L58 12 L70 2 L66 22Z', '#fff6a8', '#ffae1f'),
  bow: mirrored(form('M50 16 Q66 -4 78 6 Q80 20 50 20Z', '#ffb0d4', '#f0478f')),
};

/** The lid alone, so that it can fly off when the chest opens. */
export const chestLid = ({ body, band, gem, top }: ChestLook): string =>
  [
    top ? ornaments[top] : '',
    form('M8 52 Q6 16 34 16 H66 Q94 16 92 52Z', body[0], body[1]),
    shine('M20 38 Q22 26 34 25', 4.5, 0.6),
    mirrored(form('M68 16 Q80 18 84 52 H70 Q70 26 60 16Z', band[0], band[1])),
    seam('M8 52 H92 M70 52 Q70 28 62 17 M30 52 Q30 28 38 17', 2.5),
    form('M4 44 H96 V56 H4Z', band[0], band[1]),
    jewel(50, 34, 5.5, gem),
  ].join('');
/** The lid tipped back, so that one looks into it. */
const raisedLid = ({ body, band, top }: ChestLook): string =>
  [
    top ? `<g transform="translate(0 -10)">${ornaments[top]}</g>` : '',
    form('M4 54 L7 18 Q9 6 22 6 H78 Q91 6 93 18 L96 54Z', band[0], band[1]),
    form('M12 54 L15 22 Q16 14 25 14 H75 Q84 14 85 22 L88 54Z', body[1], body[1]),
    flat('M12 54 L15 22 Q16 14 25 14 H75 Q84 14 85 22 L88 54Z', ink, 0.5),
    mirrored(flat('M70 14 H78 L81 54 H71Z', band[1], 0.45)),
    seam('M12 54 L15 22 Q16 14 25 14 H75 Q84 14 85 22 L88 54', 2.5),
  ].join('');
const coinIn = (x: number, y: number, r: number) =>
  `${circle(x, y, r + 1.6, '#c9700f')}${circle(x, y, r, '#ffd23c')}${circle(x, y, r * 0.58, '#ffb21f')}<path d="M${x - r * 0.6} ${y - r * 0.2} A${r * 0.66} ${r * 0.66} 0 0 1 ${x} ${y - r * 0.66}" fill="none" stroke="#fff" stroke-width="1.6" stroke-linecap="round"/>`;
/** A heap of gold that fills a chest; its lower edge lies behind the chest's front. */
export const gold = [
  form('M11 56 Q14 36 28 36 Q38 22 50 25 Q62 22 72 36 Q86 36 89 56Z', '#ffe27a', '#f09a1a'),
  ...[
    [50, 29, 7],
    [36, 34, 7],
    [64, 34, 7],
    [22, 43, 7],
    [78, 43, 7],
    [43, 42, 7.5],
    [58, 43, 7.5],
    [31, 48, 7.5],
    [70, 49, 7.5],
    [50, 51, 7.5],
  ].map(([x, y, r]) => coinIn(x!, y!, r!)),
  jewel(27, 38, 4.5, '#ff5d7a'),
  jewel(72, 39, 4.5, '#5cf0d0'),
].join('');
export const chestBody = ({ body, band }: ChestLook): string =>
  [
    form('M8 50 H92 L88 92 Q50 98 12 92Z', body[0], body[1]),
    flat('M8 50 H92 L91 62 H9Z', ink, 0.3),
    mirrored(
      form('M70 50 H84 L81 93 L69 94Z', band[0], band[1]) + seam('M70 56 L69.2 91 M84 56 L81.6 89', 2.5),
    ),
    stroke('M34 72 H66 M33 84 H67', ink, 2.5, 0.35),
  ].join('');
const chestLock = ({ band }: ChestLook) =>
  `${form('M40 46 H60 V66 Q50 76 40 66Z', band[0], band[1])}<circle cx="50" cy="57" r="4" fill="${ink}"/><path d="M50 57 V66" stroke="${ink}" stroke-width="4" stroke-linecap="round"/>`;
export const chest = (look: ChestLook, size: number): Picture =>
  drawn(size, chestBody(look) + chestLid(look) + outlined(chestLock(look), 2.4));
/** An open chest, full to the brim. */
export const openChest = (look: ChestLook, size: number): Picture =>
  drawn(
    size,
    `<g transform="translate(0 3)">${raisedLid(look)}${gold}${chestBody(look)}${outlined(chestLock(look), 2.4)}</g>`,
    look.top ? 0.84 : 0.92,
  );

/** A playing card with a sign on it. */
export const card = (name: SignName, from: string, to: string, size: number): Picture =>
  drawn(
    size,
    `<g transform="rotate(8 50 50)">${form('M26 6 H74 Q82 6 82 14 V86 Q82 94 74 94 H26 Q18 94 18 86 V14 Q18 6 26 6Z', '#fffaf0', '#ffe3b8')}${form('M30 13 H70 Q75 13 75 18 V82 Q75 87 70 87 H30 Q25 87 25 82 V18 Q25 13 30 13Z', from, to)}${put(sign(name, 46, '#fff', 2.6), 27, 27)}</g>`,
  );
