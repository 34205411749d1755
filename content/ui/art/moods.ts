/** What the little ghost does with his hands while he feels with the player. All draw over his picture of 300 x 300. */
import { ink, skins } from '../colours';
import { layers, type Picture, put } from '../picture';
import { circle, fade, outlined } from '../shapes';
import { form, stroke } from './paint';

const size = 300;
const lined = (svg: string) => outlined(`<path d="M0 0H300V300H0Z" fill="none"/>${svg}`, 4.5);

/** A round hand; it may point with a finger that is turned from "up". */
function hand(x: number, y: number, finger?: number): string {
  const skin = fade('#ffffff', '#d6d8fa');
  const pointing =
    finger === undefined
      ? ''
      : `<rect x="${x - 9}" y="${y - 48}" width="18" height="50" rx="9" fill="#fff" transform="rotate(${finger} ${x} ${y})"/>`;
  return lined(`${skin.def}${pointing}${circle(x, y, 24, skin.fill)}`);
}

const spark = (x: number, y: number, r: number) =>
  form(
    `M${x} ${y - r} Q${x + r * 0.15} ${y - r * 0.15} ${x + r} ${y} Q${x + r * 0.15} ${y + r * 0.15} ${x} ${y + r} Q${x - r * 0.15} ${y + r * 0.15} ${x - r} ${y} Q${x - r * 0.15} ${y - r * 0.15} ${x} ${y - r}Z`,
    '#fffbd0',
    '#ffd23c',
  );

const drop = (x: number, y: number, turn: number, scale = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${form('M0 -20 Q14 0 14 9 A14 14 0 0 1 -14 9 Q-14 0 0 -20Z', '#d8f6ff', '#4fb8ff')}</g>`;

/** Tears that run down in two rivers and shoot out at both sides. */
const river = (x: number, lean: number) =>
  form(
    `M${x - 9} 128 Q${x} 118 ${x + 9} 128 L${x + 15 + lean} 236 Q${x + lean} 250 ${x - 15 + lean} 236Z`,
    '#f0fcff',
    '#5cc0ff',
  ) + stroke(`M${x - 2} 140 L${x - 3 + lean * 0.7} 206`, '#fff', 5);
const tears = lined(
  river(92, -12) +
    river(178, 12) +
    drop(34, 92, 50) +
    drop(22, 138, 80, 0.8) +
    drop(264, 92, -50) +
    drop(277, 138, -80, 0.8),
);

const snore = (x: number, y: number, height: number) =>
  `<path d="M${x} ${y} H${x + height} L${x} ${y + height} H${x + height}" fill="none" stroke="#fff" stroke-width="${height * 0.3}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Behind the ghost, and before him. */
const gestures = {
  cheer: [hand(30, 74) + hand(270, 70), lined(spark(26, 24, 19) + spark(272, 22, 19))],
  cry: [hand(34, 190) + hand(266, 190), tears],
  sleep: [
    '',
    lined(snore(236, 62, 22) + snore(262, 18, 27)) +
      lined(circle(154, 157, 20, '#bfeaff', 'opacity=".92"')) +
      stroke('M143 153 Q145 144 153 143', '#fff', 5),
  ],
  point: [hand(36, 190), hand(266, 132, 164)],
  caught: [
    hand(28, 108) + hand(272, 108),
    lined(
      drop(52, 40, -40) +
        `<path d="M270 14 V44" stroke="${skins.red.low}" stroke-width="15" stroke-linecap="round"/>${circle(270, 67, 8.5, skins.red.low)}`,
    ),
  ],
  wave: [
    hand(36, 190) + hand(270, 78),
    stroke('M246 38 Q264 22 285 32', ink, 11) + stroke('M246 38 Q264 22 285 32', '#fff', 5),
  ],
} as const;

export type Mood = keyof typeof gestures;
export type Moods = Record<Mood, Picture>;

/** The little ghost in every mood, from his pictures of 300. */
export const ghostMoods = (ghosts: Record<string, Picture>): Moods =>
  Object.fromEntries(
    Object.entries(ghosts).map(([mood, ghost]) => [mood, gesture(mood as Mood, ghost)]),
  ) as Moods;

/** The ghost's picture with what his hands do. */
function gesture(mood: Mood, ghost: Picture): Picture {
  const [behind, before] = gestures[mood];
  // The pale line keeps him apart from the night, as his posters have it.
  return layers(size, size, outlined(behind + put(ghost, 0, 0, size) + before, 3.3, '#e4dcff'));
}
