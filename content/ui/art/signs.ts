/** Signs that speak without words: banners with small pictures, ranks, titles of results. */
import { type Colour, ink, skins } from '../colours';
import { ribbon } from '../kit';
import { type Picture, picture, put, sized } from '../picture';
import { circle, fade, freshId, outlined, rect } from '../shapes';
import { flat, form, mirrored, seam, stroke } from './paint';

/** A word on an arch. */
export function archedWord(word: string, width: number, height: number, colour: Colour, size = 92): Picture {
  // The text finds its curve by this id, so each arched word needs its own, or two on one page
  // would follow the same curve.
  const path = freshId();
  const fill = fade(colour === 'grey' ? '#f1f0f8' : '#fffbe0', skins[colour].low);
  const at = (more: string, dy = 0) =>
    `<text transform="translate(0 ${dy})" font-family="Ghost Round" font-size="${size}" text-anchor="middle" letter-spacing="4" ${more}><textPath href="#${path}" startOffset="50%">${word}</textPath></text>`;
  // A stroke lies half inside the letter, so only half its width shows around it: at size 92 the
  // ink is 27.6 wide and stands out 13.8.
  const line = (wide: number, paint: string) =>
    `fill="${paint}" stroke="${paint}" stroke-width="${wide}" stroke-linejoin="round"`;
  // From back to front: ink moved down by 7 as a shadow, ink, the thinner lip, then the faded
  // letters. Another order would bury the narrower layers under the ink.
  return picture(
    width,
    height,
    `${fill.def}<path id="${path}" d="M10 ${height - 26} Q${width / 2} ${height - 74} ${width - 10} ${height - 26}" fill="none"/>${at(line(size * 0.3, ink), 7)}${at(line(size * 0.3, ink))}${at(line(size * 0.12, skins[colour].lip))}${at(`fill="${fill.fill}"`)}`,
  );
}

/**
 * Leaves on a circle of 42 around 50/52, from just left of the bottom (100°) up the right side to
 * −35°. They form half a wreath; placeBadge gets the other half through mirrored.
 */
const twig = Array.from({ length: 6 }, (_, i) => {
  const angle = 100 - i * 27;
  const [x, y] = [50 + Math.cos((angle * Math.PI) / 180) * 42, 52 + Math.sin((angle * Math.PI) / 180) * 42];
  return `<ellipse cx="${x}" cy="${y}" rx="11" ry="5.5" fill="#8fe07a" transform="rotate(${angle + 62} ${x} ${y})"/>`;
}).join('');

const medals = [
  ['#fff3a0', '#ffae1f', '#c46a10'],
  ['#ffffff', '#aebbd8', '#66769c'],
  ['#ffcf9c', '#c97a3c', '#84421c'],
] as const;

/** First, second and third place. */
export function medal(place: 1 | 2 | 3, size: number): Picture {
  const [light, main, dark] = medals[place - 1]!;
  // Inside medal this name hides the imported ribbon, which banner uses.
  const ribbon = form('M30 54 L20 98 L36 88 L50 98 L64 88 L80 98 L70 54Z', '#7ac4ff', '#2f6fe0');
  const number = `<text x="50" y="59" font-family="Ghost Round" font-size="42" text-anchor="middle"`;
  // The disc's arc ends at 49.9 instead of 50, because SVG draws no arc whose two ends are the
  // same point.
  const svg = [
    ribbon,
    seam('M36 60 V88 M64 60 V88', 2.5),
    circle(50, 42, 38, dark),
    form('M50 4 A36 36 0 1 1 49.9 4Z', light, main),
    circle(50, 42, 27, dark, 'opacity=".45"'),
    circle(50, 43, 26, main),
    `${number} fill="${dark}" stroke="${dark}" stroke-width="6" stroke-linejoin="round">${place}</text>${number} fill="#fff">${place}</text>`,
    stroke('M22 30 Q28 16 42 12', '#fff', 4.5, 0.8),
  ].join('');
  return sized(size, outlined(`<g transform="translate(4 3) scale(.92)">${svg}</g>`, 3.6));
}

/** A large place number between laurels, for the head of a result. */
export function placeBadge(place: 1 | 2 | 3, width: number): Picture {
  const body = outlined(`<g transform="translate(12 12) scale(.76)">${mirrored(twig)}</g>`, 3);
  return picture(
    width,
    width,
    put(picture(100, 100, body), 0, 0, width) +
      put(medal(place, 100), width * 0.2, width * 0.16, width * 0.6),
  );
}

/** A row of a ranking or a list: dark glass, or gold for the player's own. */
export function rowPlate(own: boolean, height = 84): Picture {
  const body = own ? fade('#ffd65a', '#f08a1e') : fade('#5a4a9e', '#3d2f80');
  const width = 96;
  // At height 84 the shadow spans 3 to 84, the ink 0 to 81 and the body 4 to 77, so a rim of 4
  // stays dark all round.
  return picture(
    width,
    height,
    [
      body.def,
      rect(0, 3, width, height - 3, 24, ink, 'opacity=".3"'),
      rect(0, 0, width, height - 3, 24, ink),
      rect(4, 4, width - 8, height - 11, 20, body.fill),
      rect(
        5.5,
        5.5,
        width - 11,
        height - 14,
        19,
        'none',
        `stroke="#fff" stroke-opacity="${own ? 0.55 : 0.2}" stroke-width="2.5"`,
      ),
    ].join(''),
    [28, 30, 30, 30],
  );
}

/**
 * Three waves are drawn for any count, those beyond it pale white. nearness picks the colour by
 * count − 1, so 1 is green and 3 red, while 0 leaves all of them pale.
 */
const waves = (count: number, colour: string) =>
  Array.from({ length: 3 }, (_, i) =>
    stroke(
      `M${20 + i * 17} ${30 - i * 8} Q${34 + i * 19} 50 ${20 + i * 17} ${70 + i * 8}`,
      i < count ? colour : '#ffffff',
      9,
      i < count ? 1 : 0.28,
    ),
  ).join('');

/** How near somebody is: more waves, nearer. */
export const nearness = (count: number, size: number): Picture =>
  sized(size, outlined(waves(count, ['#8fe07a', '#ffd65a', '#ff5a5a'][count - 1] ?? '#ffffff'), 3.4));

/** A ribbon across the screen, to hold pictures that tell what happens. */
export function banner(colour: Colour, width: number, height: number, ...things: Picture[]): Picture {
  const space = 22;
  // The sum starts with the gaps, one fewer than the things: three of 100 make 344, and on a width
  // of 600 the first starts at 128.
  const total = things.reduce((sum, thing) => sum + thing.width, space * (things.length - 1));
  let x = (width - total) / 2;
  // Each step moves x on for the next thing, so they must be placed in order. The 20 taken off the
  // height lifts them 10 above the middle.
  const placed = things.map((thing) => {
    const svg = put(thing, x, (height - 20 - thing.height) / 2);
    x += thing.width + space;
    return svg;
  });
  return picture(width, height, ribbon(colour, width, height).svg + placed.join(''));
}

/** An arrow between two things. */
export const towards = (size: number): Picture =>
  sized(size, outlined(flat('M10 38 H52 V18 L92 50 L52 82 V62 H10Z', '#fff'), 4.5));
