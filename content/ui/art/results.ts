/** What stands around the hero when a fight has ended: a party, or a friend who shrugs. */
import { type Colour, ink, skins } from '../colours';
import { icon } from '../icons';
import { confetti } from '../kit';
import { layers, type Picture, picture, put, sized } from '../picture';
import { circle, fade, outlined } from '../shapes';
import { power } from './emblems';
import { stroke } from './paint';
import { ghostBody } from './scenery';

export const [width, height] = [740, 540];

const cheeks =
  '<ellipse cx="25" cy="59" rx="6" ry="4" fill="#ff9fc9" opacity=".85"/><ellipse cx="75" cy="59" rx="6" ry="4" fill="#ff9fc9" opacity=".85"/>';
const line = (path: string, wide = 5) => stroke(path, ink, wide);

/** A ghost with arms, in a box of 140 x 140. */
function guest(arms: string, face: string, hat: string, size: number): Picture {
  const cloth = fade('#ffffff', '#b9c4ff');
  const svg = `${cloth.def}<g transform="translate(20 42)"><path d="${arms}" fill="none" stroke="#e4e8ff" stroke-width="17" stroke-linecap="round"/><path d="${ghostBody}" fill="${cloth.fill}"/>${cheeks}${face}${hat}</g>`;
  return sized(size, outlined(svg, 4.5), 140);
}

const partyHat = (colour: Colour) =>
  `<path d="M28 16 L52 -30 L72 14 Q50 4 28 16Z" fill="${skins[colour].low}"/><path d="M37 0 L62 -8 M32 11 L68 4" stroke="${skins.yellow.top}" stroke-width="5"/>${circle(52, -27, 7, skins.yellow.top)}`;

/** Both arms up, laughing with closed eyes. */
const cheering = (colour: Colour, size: number): Picture =>
  guest(
    'M14 56 L-6 26 M86 56 L106 26',
    `${line('M27 48 Q35 37 43 48 M57 48 Q65 37 73 48')}<path d="M36 58 H64 Q62 78 50 78 Q38 78 36 58Z" fill="${ink}"/><path d="M42 73 Q50 66 58 73 Q50 80 42 73Z" fill="#ff7a9c"/>`,
    partyHat(colour),
    size,
  );

/** Wide eyes, a tear, and open arms: he would rather have lost himself. */
const comforting = (size: number): Picture =>
  guest(
    'M14 62 L-8 50 M86 62 L108 50',
    `<ellipse cx="37" cy="46" rx="6.5" ry="9.5" fill="${ink}"/><ellipse cx="63" cy="46" rx="6.5" ry="9.5" fill="${ink}"/>${circle(39, 41, 3, '#fff')}${circle(65, 41, 3, '#fff')}${line('M25 34 Q33 31 41 24 M59 24 Q67 31 75 34', 4.5)}${line('M40 71 Q50 61 60 71')}<path d="M73 56 q-9 14 0 18 q9 -4 0 -18Z" fill="#6fc8ff" stroke="${ink}" stroke-width="3" stroke-linejoin="round"/>`,
    put(icon('adhesive-bandage', 34), 60, 2),
    size,
  );

function balloon(colour: Colour, size: number): Picture {
  const skin = fade(skins[colour].top, skins[colour].low);
  const svg = `${skin.def}<path d="M50 74 q-10 10 0 18 q8 6 0 16" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round"/><path d="M42 76 H58 L50 66Z" fill="${skins[colour].lip}"/><ellipse cx="50" cy="38" rx="31" ry="35" fill="${skin.fill}"/><path d="M30 32 Q32 16 46 13" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".8"/>`;
  return picture(size, size * 1.15, put(picture(100, 115, outlined(svg, 4.5)), 0, 0, size));
}

/** Little flags on a string that sags between two places. */
function bunting(x: number, y: number, length: number, sag: number, count: number): string {
  const colours = [skins.pink.low, skins.yellow.top, skins.blue.top, skins.green.top, skins.red.top];
  const at = (t: number): [number, number] => [x + length * t, y + sag * 4 * t * (1 - t)];
  const flags = Array.from({ length: count }, (_, i) => {
    const [[ax, ay], [bx, by]] = [at((i + 0.14) / count), at((i + 0.86) / count)];
    const [mx, my] = [(ax + bx) / 2, (ay + by) / 2 + 34];
    return `<path d="M${ax} ${ay} L${bx} ${by} L${mx} ${my}Z" fill="${colours[i % colours.length]}" stroke="${ink}" stroke-width="4" stroke-linejoin="round"/>`;
  });
  const string = `M${x} ${y} Q${x + length / 2} ${y + sag * 2} ${x + length} ${y}`;
  return flags.join('') + line(string, 5);
}

/** Flags, balloons, paper rain and two guests who cheer. */
export const party = (): Picture =>
  layers(
    width,
    height,
    put(confetti(width, 440), 0, 70),
    bunting(-8, 6, 380, 26, 7),
    bunting(368, 6, 380, 26, 7),
    put(balloon('blue', 100), 18, 172),
    put(balloon('pink', 84), 92, 214),
    put(balloon('green', 100), 622, 172),
    put(balloon('yellow', 84), 564, 214),
    put(cheering('pink', 148), 4, 376),
    put(cheering('blue', 148), 588, 376),
  );

const drop = (x: number, y: number) =>
  `<path d="M${x} ${y} q-9 15 0 19 q9 -4 0 -19Z" fill="#8fd4ff" stroke="${ink}" stroke-width="3.5" stroke-linejoin="round"/>`;

/** A small cloud that rains on one side, and on the other somebody who doesn't mind. */
export const shrug = (): Picture =>
  layers(
    width,
    height,
    put(icon('crescent-moon', 92, 4), 596, 168),
    put(icon('sparkles', 46), 548, 238),
    put(icon('cloud', 136, 4), 26, 150),
    [50, 88, 126].map((x, i) => drop(x + 8, 262 + (i % 2) * 26)).join(''),
    put(comforting(168), 4, 356),
    put(icon('red-heart', 50, 4), 630, 404),
    put(power(92), 600, 424),
  );
