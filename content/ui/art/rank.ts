/** Badges of the thirteen ranks: a ghost's face on a shield that grows wings, horns and a crown. */
import { ink } from '../colours';
import { type Picture, sized } from '../picture';
import { flat, form, jewel, mirrored, seam, shine, type Tones } from './paint';
import { drawn } from './treasure';

/**
 * Composes a badge from a row of colours and from thresholds on the tier, which decide the shield,
 * the feathers, the horns, the crown, the jewels and the eyes. `rank` stacks these parts from back
 * to front, `rankIcons` files the whole badges under their names, and `brokenRanks` gives two
 * copies of each badge with a different half cut out. The list of tiers is derived from the rows
 * of `metals`, so a new row also adds a badge to both records.
 */
type Metal = Pick<Tones, 'light' | 'main' | 'dark'> & { ground: [string, string]; gem: string };
const metal = (light: string, main: string, dark: string, ground: [string, string], gem: string): Metal => ({
  light,
  main,
  dark,
  ground,
  gem,
});

/**
 * Row order is rank order: tier n reads row n - 1, so a row put in the middle shifts the colours
 * of all later ranks.
 */
const metals: readonly Metal[] = [
  metal('#c9a27a', '#8d6442', '#5c3d28', ['#a98a6c', '#6f5440'], '#d9c9b0'),
  metal('#e8b184', '#b8703c', '#7a4422', ['#d99060', '#8f4f2a'], '#ffd7a0'),
  metal('#f4f7ff', '#a9b6d0', '#6b7896', ['#8fa6d6', '#51669c'], '#d8f2ff'),
  metal('#ffffff', '#b8c8ea', '#7486b4', ['#6fb4f5', '#2f62c0'], '#8ff0ff'),
  metal('#fff3a8', '#f5b73a', '#b0701a', ['#ffa94d', '#c9541e'], '#fff6c0'),
  metal('#fff6b8', '#ffc02e', '#b86e12', ['#f56a4d', '#a8233a'], '#ffe27a'),
  metal('#d2fff0', '#4fd0a8', '#1f7a70', ['#3fae8f', '#16605f'], '#c8fff0'),
  metal('#d8f6ff', '#58b8f5', '#2363b8', ['#3f8ff0', '#1f47a0'], '#d0f4ff'),
  metal('#efd8ff', '#a86af2', '#5f2fb0', ['#8f4fe8', '#4a1f96'], '#ffd0ff'),
  metal('#ffd8ec', '#f5609f', '#a02560', ['#e8408a', '#861a58'], '#ffe0f4'),
  metal('#ffe0b8', '#ff7a3c', '#b02f1c', ['#f0452e', '#84142c'], '#ffe98a'),
  metal('#fff8d0', '#ffc93a', '#c06a10', ['#6a4fe0', '#2a1c78'], '#7af0ff'),
  metal('#ffffff', '#ffd65a', '#d07a1a', ['#ff5f9a', '#6a2fd0'], '#a8ffff'),
];

/**
 * Mood is an index into the two pairs of eyes, 0 for round and 1 for slanted; another number would
 * write "undefined" into the picture.
 */
const face = (mood: number) => {
  const eyes = [
    `<ellipse cx="43" cy="50" rx="4" ry="6" fill="${ink}"/><ellipse cx="57" cy="50" rx="4" ry="6" fill="${ink}"/>`,
    `<path d="M36 44 L47 49 Q45 56 40 55 Q36 52 36 44Z M64 44 L53 49 Q55 56 60 55 Q64 52 64 44Z" fill="${ink}"/>`,
  ][mood]!;
  return `${form('M50 30 Q70 30 70 52 V72 Q65 76 61 69 Q56 77 50 70 Q44 77 39 69 Q35 76 30 72 V52 Q30 30 50 30Z', '#ffffff', '#c4ccff')}${eyes}<path d="M45 60 Q50 65 55 60Z" fill="${ink}"/>`;
};

const shields = [
  'M50 10 Q84 10 84 46 Q84 82 50 92 Q16 82 16 46 Q16 10 50 10Z',
  'M50 8 L82 18 V52 Q80 80 50 94 Q20 80 18 52 V18Z',
  'M50 6 L66 16 L86 16 L82 56 Q74 80 50 96 Q26 80 18 56 L14 16 L34 16Z',
];

/** From 1, the beginner, to 13, the legend. */
export function rank(tier: number, size: number): Picture {
  // A tier without a row throws here, since there is nothing to take apart.
  const { light, main, dark, ground, gem } = metals[tier - 1]!;
  // Tiers 1 to 3 get the first shield, 4 to 7 the second and from 8 on the third.
  const shield = shields[tier < 4 ? 0 : tier < 8 ? 1 : 2]!;
  // Feathers on one side: none up to tier 3, one for 4 to 6, two for 7 to 9 and three from 10. The
  // cap matches the three paths below.
  const spread = Math.min(3, Math.floor((tier - 1) / 3));
  const feathers = [
    'M74 62 Q96 60 99 40 Q86 46 76 46Z',
    'M76 50 Q98 44 100 22 Q86 30 76 34Z',
    'M74 38 Q94 26 94 4 Q80 14 72 22Z',
  ];
  // Drawn for the right side alone; `mirrored` adds the left wing later.
  const wings = feathers.slice(0, spread).map((path) => form(path, '#ffffff', light) + seam(path, 2));
  const inner = `<g transform="translate(50 50) scale(.8) translate(-50 -50)">${form(shield, ground[0], ground[1])}</g>`;
  // Wings and horns come before the shield, so that it covers their roots. Conditions that fail
  // leave `false` in the list, which the filter removes before it could be joined in as text.
  return drawn(
    size,
    [
      wings.length > 0 && mirrored(wings.join('')),
      tier > 10 && mirrored(form('M70 22 Q90 18 86 -2 Q99 12 88 32Z', '#fff3d0', dark)),
      form(shield, light, main),
      flat('M24 66 Q36 86 50 92 Q64 86 76 66 Q68 90 50 96 Q32 90 24 66Z', dark, 0.7),
      inner,
      face(tier > 6 ? 1 : 0),
      tier > 7 &&
        form('M30 24 L26 4 L40 13 L50 0 L60 13 L74 4 L70 24Z', '#fff6a8', '#ffae1f') + seam('M30 24 H70'),
      tier > 7 && jewel(50, 16, 3.6, gem),
      tier > 3 && jewel(50, 85, 5, gem),
      shine('M25 34 Q26 24 34 20', 4, 0.85),
    ]
      .filter(Boolean)
      .join(''),
    tier > 10 ? 0.84 : 0.9,
  );
}

const ranks = metals.map((_, i) => i + 1);
export const rankIcons = (size: number): Record<string, Picture> =>
  Object.fromEntries(ranks.map((tier) => [`duanwei${tier}`, rank(tier, size)]));

/** A badge that breaks from top to bottom. */
const crack = 'L56 -2 L47 22 L59 40 L43 58 L55 76 L48 102';
/**
 * Both cuts run along the same crack, so the halves fit together: edge -2 closes the shape on the
 * left as piece 0, edge 102 on the right as piece 1. The 2 beyond the square of 100 keeps the
 * badge's outer rim from being trimmed.
 */
const brokenRank = (tier: number, size: number): Picture[] =>
  [-2, 102].map((edge) => ({
    ...rank(tier, size),
    cut: sized(size, `<path d="M${edge} -2 ${crack} L${edge} 102Z"/>`).svg,
  }));

/** The two pieces of each badge as "duanwei1_0" and "duanwei1_1". */
export const brokenRanks = (size: number): Record<string, Picture> =>
  Object.fromEntries(
    ranks.flatMap((tier) => brokenRank(tier, size).map((piece, i) => [`duanwei${tier}_${i}`, piece])),
  );
