/** What stands beside the campaign's way. Trees are pale: each chapter gives them its own colours. */
import { type IconName, icon } from '../icons';
import { ink, type Picture, picture } from '../kit';
import { form, stroke } from './paint';

const line = `stroke="${ink}" stroke-width="5" stroke-linejoin="round"`;
const shadow = (x: number, y: number, rx: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${rx / 4}" fill="${ink}" opacity=".3"/>`;
const pale = ['#ffffff', '#a9a4d4'] as const;
const trunk = `<path d="M41 130 L44 92 H52 L55 130Z" fill="#7a6a90" stroke="${ink}" stroke-width="4"/>`;

/** A line with an outline, as thick as a branch. */
const branches = (path: string, width: number, colour: string) =>
  stroke(path, ink, width + 9) + stroke(path, colour, width);

const trees: Record<string, string> = {
  fir: `${trunk}${form('M48 4 L78 56 H66 L88 96 H8 L30 56 H18Z', ...pale, line)}<path d="M48 12 L71 54 H57 L78 91 H48Z" fill="#3a2b86" opacity=".2"/>`,
  round: `${trunk}${form('M48 10 Q70 6 75 28 Q94 38 86 60 Q84 84 60 82 Q48 94 36 82 Q12 84 10 60 Q2 38 21 28 Q26 6 48 10Z', ...pale, line)}${stroke('M26 48 Q28 34 40 30', '#fff', 6, 0.8)}<path d="M84 58 Q82 80 59 79 Q48 90 37 80 Q66 78 72 40 Q84 44 84 58Z" fill="#3a2b86" opacity=".2"/>`,
  bare: branches(
    'M48 128 Q42 100 49 78 Q56 54 42 20 M49 82 Q70 66 76 34 M71 58 Q84 54 88 42 M50 66 Q28 56 20 32 M29 51 Q16 52 9 62',
    9,
    '#d8d2f0',
  ),
  cap: `${form('M36 130 Q42 96 38 66 H58 Q54 96 60 130Z', '#fff8ec', '#cdb9b4', line)}${form('M4 70 Q6 12 48 10 Q90 12 92 70 Q48 84 4 70Z', ...pale, line)}<g fill="#fff6dc"><circle cx="30" cy="40" r="9"/><circle cx="60" cy="30" r="7"/><circle cx="72" cy="54" r="8"/><circle cx="46" cy="60" r="5"/></g>`,
  crystal: `${form('M22 126 L8 88 L20 62 L38 88 L42 126Z', '#dcd8f4', '#8f8ac0', line)}${form('M60 126 L62 84 L76 58 L90 86 L78 126Z', '#dcd8f4', '#8f8ac0', line)}${form('M32 128 L26 46 L48 8 L70 46 L66 128Z', ...pale, line)}<path d="M48 14 L67 47 L63 125 H49Z" fill="#3a2b86" opacity=".2"/>${stroke('M36 50 L39 96', '#fff', 5, 0.8)}`,
  bamboo: `${branches('M30 128 V34 M50 128 V12 M70 128 V46', 9, '#e4e0f4')}${stroke('M26 96 H34 M26 64 H34 M46 104 H54 M46 72 H54 M46 40 H54 M66 92 H74 M66 66 H74', ink, 4)}${['M50 20 Q74 8 90 24 Q70 34 50 20Z', 'M30 42 Q8 30 4 50 Q20 58 30 42Z', 'M70 56 Q90 50 94 68 Q78 72 70 56Z', 'M50 48 Q32 40 20 20 Q46 20 50 48Z'].map((leaf) => form(leaf, ...pale, line)).join('')}`,
};

const small = {
  pumpkin: `${form('M6 44 Q6 18 36 20 Q66 18 66 44 Q64 64 36 64 Q8 64 6 44Z', '#ffb04a', '#e0602a', line)}${stroke('M36 20 Q40 8 48 8', '#3f9c5a', 7)}<path d="M20 38 L28 32 L32 42Z M52 38 L44 32 L40 42Z M22 48 Q36 60 50 48 Q50 54 36 58 Q22 54 22 48Z" fill="#5a2438"/>`,
  grave: `${form('M14 64 V28 Q14 6 36 6 Q58 6 58 28 V64Z', '#cfd4f0', '#7f84b8', line)}${stroke('M27 28 H45 M27 40 H45', '#5a5c90', 4)}`,
  toadstool: `${form('M28 64 L30 40 H42 L44 64Z', '#fff3dc', '#d9b8a0', line)}${form('M8 44 Q10 12 36 12 Q62 12 64 44Z', '#ff9ac8', '#d93a7a', line)}<g fill="#fff"><circle cx="26" cy="30" r="5"/><circle cx="46" cy="32" r="6"/></g>`,
};

const icons: readonly IconName[] = [
  'candle',
  'folding-hand-fan',
  'cherry-blossom',
  'snail',
  'maple-leaf',
  'chestnut',
  'snowman',
  'red-paper-lantern',
  'teapot',
  'bone',
  'amphora',
  'frog',
  'crystal-ball',
  'spiral-shell',
  'crab',
  'lollipop',
  'cupcake',
  'books',
  'owl',
  'fire',
  'skull',
  'ringed-planet',
  'glowing-star',
];

const onGround = ([name, svg]: [string, string], width: number, height: number): [string, Picture] => [
  name,
  picture(width, height, shadow(width / 2, height - 10, width * 0.4) + svg),
];

export const wayside: Record<string, Picture> = Object.fromEntries([
  ...Object.entries(trees).map((row) => onGround(row, 96, 140)),
  ...Object.entries(small).map((row) => onGround(row, 72, 72)),
  ...(['cactus', 'palm-tree'] as const).map((name) => [name, icon(name, 84)] as const),
  ...icons.map((name) => [name, icon(name, 46)] as const),
]);
