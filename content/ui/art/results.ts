/** What stands around the hero when a fight has ended: a party, or a friend who shrugs. */
import { type Colour, ink, skins } from '../colours';
import { icon } from '../icons';
import { confetti } from '../kit';
import { layers, type Picture, picture, put, sized } from '../picture';
import { circle, fade, outlined } from '../shapes';
import { power } from './emblems';
import type { Moods } from './moods';
import { stroke } from './paint';

/**
 * Apart from the confetti, which takes its width from here, party and shrug place things with
 * plain numbers in this space, so a new size would leave them where they are.
 */
export const [width, height] = [740, 540];

const line = (path: string, wide = 5) => stroke(path, ink, wide);

/**
 * The tip lies at y -30, above the origin, so the hat depends on the transform in guest: scaled by
 * .66, tilted and moved down by 24, the tip ends near y 4, inside the sheet.
 */
const partyHat = (colour: Colour) =>
  `<path d="M28 16 L52 -30 L72 14 Q50 4 28 16Z" fill="${skins[colour].low}"/><path d="M37 0 L62 -8 M32 11 L68 4" stroke="${skins.yellow.top}" stroke-width="5"/>${circle(52, -27, 7, skins.yellow.top)}`;

/** The little ghost in a party hat. */
const guest = (ghost: Picture, colour: Colour, size: number): Picture =>
  sized(
    size,
    `${put(ghost, 0, 30, 120)}<g transform="translate(27 24) rotate(-6 26 20) scale(.66)">${outlined(partyHat(colour), 7)}</g>`,
    150,
  );

/**
 * Drawn once on a sheet of 100 by 115 and then put at the wanted size; the outer height of 1.15
 * times the size keeps that proportion, so 84 gives 84 by 96.6.
 */
function balloon(colour: Colour, size: number): Picture {
  const skin = fade(skins[colour].top, skins[colour].low);
  // Order matters: the knot covers the upper end of the string, and the body covers the point of
  // the knot.
  const svg = `${skin.def}<path d="M50 74 q-10 10 0 18 q8 6 0 16" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round"/><path d="M42 76 H58 L50 66Z" fill="${skins[colour].lip}"/><ellipse cx="50" cy="38" rx="31" ry="35" fill="${skin.fill}"/><path d="M30 32 Q32 16 46 13" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".8"/>`;
  return picture(size, size * 1.15, put(picture(100, 115, outlined(svg, 4.5)), 0, 0, size));
}

/** Little flags on a string that sags between two places. */
function bunting(x: number, y: number, length: number, sag: number, count: number): string {
  const colours = [skins.pink.low, skins.yellow.top, skins.blue.top, skins.green.top, skins.red.top];
  // The factor 4t(1 - t) is 0 at both ends and 1 in the middle, so a string at y 6 with a sag of
  // 26 hangs at 32 halfway.
  const at = (t: number): [number, number] => [x + length * t, y + sag * 4 * t * (1 - t)];
  const flags = Array.from({ length: count }, (_, i) => {
    // A flag fills 0.72 of its share of the string. With 7 flags on 380 a share is about 54, which
    // makes a flag 39 wide with a gap of 15.
    const [[ax, ay], [bx, by]] = [at((i + 0.14) / count), at((i + 0.86) / count)];
    const [mx, my] = [(ax + bx) / 2, (ay + by) / 2 + 34];
    return `<path d="M${ax} ${ay} L${bx} ${by} L${mx} ${my}Z" fill="${colours[i % colours.length]}" stroke="${ink}" stroke-width="4" stroke-linejoin="round"/>`;
  });
  // A quadratic curve goes half as far as its control point, so twice the sag here gives the same
  // curve that the flags follow. Change one and the other must change too.
  const string = `M${x} ${y} Q${x + length / 2} ${y + sag * 2} ${x + length} ${y}`;
  return flags.join('') + line(string, 5);
}

/** Flags, balloons, paper rain and two guests. */
export const party = ({ cheer }: Moods): Picture =>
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
    put(guest(cheer, 'pink', 180), 0, 344),
    put(guest(cheer, 'blue', 180), 584, 344),
  );

/**
 * The given place is the upper tip; the drop reaches 19 below it.
 */
const drop = (x: number, y: number) =>
  `<path d="M${x} ${y} q-9 15 0 19 q9 -4 0 -19Z" fill="#8fd4ff" stroke="${ink}" stroke-width="3.5" stroke-linejoin="round"/>`;

/** A small cloud that rains on a friend who weeps, and on the other side what lifts him up again. */
export const shrug = ({ cry }: Moods): Picture =>
  layers(
    width,
    height,
    put(icon('crescent-moon', 92, 4), 596, 168),
    put(icon('sparkles', 46), 548, 238),
    put(icon('cloud', 136, 4), 26, 150),
    [50, 88, 126].map((x, i) => drop(x + 8, 262 + (i % 2) * 26)).join(''),
    put(cry, 2, 362, 168),
    put(icon('red-heart', 50, 4), 630, 404),
    put(power(92), 600, 424),
  );
