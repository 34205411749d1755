/**
 * The shapes of every screen. To give a screen its own pictures, add rows to `pictures/<Folder>.ts`:
 *
 *   import { button, icon, on, pictures, round, sign } from '../kit';
 *   export default pictures({
 *     btn_start: button('green', 96, 84),           // → skin "Lobby/btn_start.png"
 *     fire: icon('fire', 80),                       // a coloured icon; all names: icons/fluent-emoji.json
 *     fight: sign('crossed-swords', 64),            // a one-colour sign; all names: icons/game-icons.json
 *     fly: on(round('blue', 96), icon('wing', 60)), // one picture in the middle of another
 *   });
 *
 * - Sizes are stage pixels (750 wide); the atlas is drawn finer by itself.
 * - Buttons, panels, bars, ribbons, slots and badges stretch (nine-slice): draw them once, small, and set width
 *   and height in the screen. Before you draw one, see whether `pictures/Texture.ts` has it: its pictures are
 *   loaded at all times, as "Texture/btn_green.png".
 * - Colours: green = go on, get; yellow = the one best thing; blue = other ways; pink = delete, fight;
 *   violet = windows, tabs; night = dark glass; cream = paper to read on; grey = not possible.
 * - Write words with labels, not into pictures: the game speaks three languages.
 * - Look at the result: `npx tsx content/ui/sheets.ts Lobby` draws all pictures of a folder on one page.
 */
import { type Colour, ink, qualities, type Skin, skins } from './colours';
import { layers, type Picture, picture, put, sized } from './picture';
import { circle, corners, fade, freshId, halo, rect, slab } from './shapes';

export { lock } from './art/emblems';
export { pictures } from './atlas';
export { type Colour, ink, qualities, skins } from './colours';
export { type IconName, icon, type SignName, sign } from './icons';
export { layers, type Picture, picture, pixels, put, sized } from './picture';
export { circle, fade, freshId, halo, outlined, rect } from './shapes';

/** Puts one picture into the middle of another, moved by `dx`, `dy`. */
export const on = (below: Picture, above: Picture, dx = 0, dy = -4): Picture => ({
  ...below,
  svg: below.svg + put(above, (below.width - above.width) / 2 + dx, (below.height - above.height) / 2 + dy),
});

export const button = (colour: Colour, width = 96, height = 84): Picture =>
  picture(width, height, slab(width, height, skins[colour], { r: 28 }), [34, 36, 40, 36]);

/** A sheet with a light inner line: `cream` to read on, `violet` and `night` for windows. */
export function panel(colour: Colour = 'cream', width = 120, height = 120): Picture {
  const s = skins[colour];
  const body = fade(s.top, s.low);
  const high = height - 8;
  const light = colour === 'cream' ? 0.8 : 0.22;
  return picture(
    width,
    height,
    [
      body.def,
      rect(0, 8, width, high, 38, ink, 'opacity=".3"'),
      rect(0, 0, width, high, 38, ink),
      rect(6, 6, width - 12, high - 12, 32, s.lip),
      rect(6, 6, width - 12, high - 20, 32, body.fill),
      rect(
        13,
        13,
        width - 26,
        high - 34,
        25,
        'none',
        `stroke="#fff" stroke-opacity="${light}" stroke-width="4"`,
      ),
    ].join(''),
    [44, 44, 56, 44],
  );
}

/** A hollow in a panel: for lists, fields and rows of values. */
export const well = (colour = '#d9bfa0', floor = '#e4d0ba', width = 60, height = 60): Picture =>
  picture(
    width,
    height,
    rect(0, 0, width, height, 20, colour) + rect(0, 5, width, height - 5, 20, floor),
    [24, 24, 24, 24],
  );

/** Dark glass behind white text: counters, names, hints. */
export const badge = (colour = ink, opacity = 0.55, height = 48, rim = colour): Picture =>
  picture(
    height + 8,
    height,
    `<g opacity="${opacity}">${rect(0, 0, height + 8, height, height / 2, rim)}${rect(3, 3, height + 2, height - 6, height / 2, colour)}</g>`,
    [height / 2 - 1, height / 2, height / 2 - 1, height / 2],
  );

/** A title's ribbon; stretches sideways only, its arch with it. */
export function ribbon(colour: Colour = 'violet', width = 320, height = 112): Picture {
  const s = skins[colour];
  const body = fade(s.top, s.low);
  const [left, right, mid, low] = [44, width - 44, width / 2, height - 20];
  const tail = (edge: number, out: number) =>
    `<path d="M${edge - out * 22} 34 H${edge + out * 40} L${edge + out * 22} ${(low + 42) / 2 + 4} L${edge + out * 40} ${low + 10} H${edge - out * 22}Z" fill="${s.lip}" stroke="${ink}" stroke-width="6" stroke-linejoin="round"/>`;
  const arch = (top: number, foot: number, edge: number) =>
    `M${left + edge} ${top + 16} Q${mid} ${top - 8} ${right - edge} ${top + 16} V${foot} Q${mid} ${foot - 24} ${left + edge} ${foot}Z`;
  return picture(
    width,
    height,
    [
      body.def,
      tail(left, -1),
      tail(right, 1),
      `<path d="${arch(6, low, 0)}" fill="${body.fill}" stroke="${ink}" stroke-width="6" stroke-linejoin="round"/>`,
      `<path d="${arch(17, 48, 11)}" fill="#fff" opacity=".3"/>`,
    ].join(''),
    [0, 74, 0, 74],
  );
}

/** The frame of an item; an item's icon of 96 fits into one of 120. */
export const slot = (look: Colour | Skin, width = 120, height = 120): Picture =>
  picture(
    width,
    height,
    slab(width, height, typeof look === 'string' ? skins[look] : look, { r: 26, lip: 7 }),
    [32, 32, 36, 32],
  );

/** The back of a bar and its fill are of one size: hide part of the fill with a mask, or set its width. */
export const barBack = (height = 34): Picture =>
  picture(
    height + 12,
    height,
    rect(0, 0, height + 12, height, height / 2, ink) +
      rect(5, 5, height + 2, height - 10, height / 2, '#54448a') +
      rect(5, 5, height + 2, 5, 3, ink, 'opacity=".25"'),
    [height / 2 - 1, height / 2 + 4, height / 2 - 1, height / 2 + 4],
  );

export function barFill(colour: Colour, height = 24): Picture {
  const body = fade(skins[colour].top, skins[colour].low);
  const width = height + 12;
  return picture(
    width,
    height,
    body.def +
      rect(0, 0, width, height, height / 2, body.fill) +
      rect(
        height * 0.3,
        height * 0.14,
        width - height * 0.6,
        height * 0.28,
        height / 4,
        '#fff',
        'opacity=".55"',
      ),
    [height / 2 - 1, height / 2 + 4, height / 2 - 1, height / 2 + 4],
  );
}

/** A round button, for actions in battle and small tools. */
export function round(colour: Colour, size = 96): Picture {
  const s = skins[colour];
  const body = fade(s.top, s.low);
  const r = size / 2 - 2;
  return picture(
    size,
    size,
    [
      body.def,
      circle(size / 2, r + 4, r, ink, 'opacity=".28"'),
      circle(size / 2, r, r, ink),
      circle(size / 2, r, r - 5, s.lip),
      circle(size / 2, r - 3, r - 8, body.fill),
      circle(size / 2, r - 3, r - 10, 'none', 'stroke="#fff" stroke-opacity=".45" stroke-width="2.5"'),
      `<ellipse cx="${size / 2}" cy="${size * 0.27}" rx="${size * 0.3}" ry="${size * 0.14}" fill="#fff" opacity=".34"/>`,
    ].join(''),
  );
}

/** Thick rounded signs: drawn lines with the dark outline. */
const mark = (size: number, path: string, colour = '#fff'): Picture => {
  const line = (width: number, c: string, dy = 0) =>
    `<path d="${path}" transform="translate(0 ${dy})" fill="none" stroke="${c}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
  return sized(size, line(23, ink, 1.5) + line(23, ink) + line(15, colour));
};
export const cross = (size = 48) => mark(size, 'M24 24 L76 76 M76 24 L24 76');
export const plus = (size = 48) => mark(size, 'M50 18 V82 M18 50 H82');
export const check = (size = 48, colour = '#9cf25e') => mark(size, 'M18 54 L41 76 L82 26', colour);
export const chevron = (size = 48, turn: 'left' | 'right' | 'up' | 'down' = 'left') => {
  const paths = {
    left: 'M62 18 L30 50 L62 82',
    right: 'M38 18 L70 50 L38 82',
    up: 'M18 62 L50 30 L82 62',
    down: 'M18 38 L50 70 L82 38',
  };
  return mark(size, paths[turn]);
};

/** A filled arrow that points up; colours say better (green) or worse (red). */
export function arrow(colour: Colour, size = 48): Picture {
  const body = fade(skins[colour].top, skins[colour].low);
  const path = 'M50 12 L86 50 H66 V86 H34 V50 H14Z';
  const svg = `${body.def}<path d="${path}" fill="${ink}" stroke="${ink}" stroke-width="20" stroke-linejoin="round"/><path d="${path}" fill="${body.fill}" stroke="${skins[colour].low}" stroke-width="4" stroke-linejoin="round"/>`;
  return sized(size, svg);
}

export const closeButton = (size = 76): Picture =>
  on(
    picture(size, size, slab(size, size, skins.red, { r: 24, lip: 7 })),
    cross(size * 0.56),
    0,
    -size * 0.07,
  );

export const plusButton = (size = 46): Picture =>
  on(
    picture(size, size, slab(size, size, skins.green, { r: 16, line: 4, lip: 4, gloss: false })),
    plus(size * 0.66),
    0,
    -size * 0.06,
  );

export function star(size = 48, lit = true): Picture {
  const r = size / 2.62;
  const points = Array.from({ length: 10 }, (_, i): [number, number] => {
    const angle = (i * Math.PI) / 5;
    const reach = i % 2 ? r * 0.54 : r;
    return [size / 2 + Math.sin(angle) * reach, size * 0.52 - Math.cos(angle) * reach];
  });
  const body = lit ? fade('#fff08a', '#ffab1f') : fade('#8a80b8', '#62589a');
  const shape = (fill: string, line: string, width: number) =>
    `<polygon points="${corners(points)}" fill="${fill}" stroke="${line}" stroke-width="${width}" stroke-linejoin="round"/>`;
  return picture(
    size,
    size,
    body.def + shape(ink, ink, r * 0.56) + shape(body.fill, lit ? '#ffc53f' : '#746aa8', r * 0.2),
  );
}

/** A red dot that calls for attention. */
export const redPoint = (size = 32): Picture => {
  const r = size / 2;
  return picture(
    size,
    size,
    circle(r, r, r, ink) +
      circle(r, r, r * 0.76, '#ff3b4d') +
      `<ellipse cx="${r * 0.78}" cy="${r * 0.68}" rx="${r * 0.34}" ry="${r * 0.2}" fill="#fff" opacity=".75"/>`,
  );
};

/** A tab stands on a panel's upper edge; the chosen one is lighter. */
export function tab(colour: Colour, chosen: boolean, width = 96, height = 76): Picture {
  const s = chosen ? skins[colour] : skins.night;
  const body = fade(s.top, s.low);
  const shape = (edge: number, fill: string, more = '') =>
    `<path d="M${edge} ${height} V${30} Q${edge} ${edge} ${30} ${edge} H${width - 30} Q${width - edge} ${edge} ${width - edge} 30 V${height}Z" fill="${fill}" ${more}/>`;
  return picture(
    width,
    height,
    body.def +
      shape(0, ink) +
      shape(5, body.fill) +
      shape(8, 'none', 'stroke="#fff" stroke-opacity=".35" stroke-width="2.5"'),
    [32, 34, 8, 34],
  );
}

export function toggle(lit: boolean, width = 108, height = 56): Picture {
  const s = lit ? skins.green : skins.grey;
  const knob = height - 16;
  return picture(
    width,
    height,
    [
      rect(0, 0, width, height, height / 2, ink),
      rect(5, 5, width - 10, height - 10, height / 2, s.low),
      rect(5, 5, width - 10, 10, 5, ink, 'opacity=".18"'),
      put(round('cream', 60), lit ? width - knob - 10 : 10, 8, knob),
    ].join(''),
  );
}

/** A soft round light. */
export function glow(size = 160, colour = '#fff6c9'): Picture {
  const light = halo(colour, [
    [0, 1],
    [0.25, 0.72],
    [0.6, 0.22],
    [1, 0],
  ]);
  return picture(size, size, light.def + circle(size / 2, size / 2, size / 2, light.fill));
}

/** Rays behind a prize, which stand still or turn slowly. */
export function rays(size = 360, colour = '#fff3b0', count = 12, more = ''): Picture {
  const r = size / 2;
  // The fill spans the whole picture so that all beams fade alike.
  const light = halo(
    colour,
    [
      [0, 0.95],
      [0.5, 0.5],
      [1, 0],
    ],
    `gradientUnits="userSpaceOnUse" cx="${r}" cy="${r}" r="${r}"`,
  );
  const beams = Array.from({ length: count }, (_, i) => {
    const [a, b] = [-0.24, 0.24].map((k) => ((i + k) * 2 * Math.PI) / count) as [number, number];
    return `M${r} ${r} L${r + Math.cos(a) * r} ${r + Math.sin(a) * r} L${r + Math.cos(b) * r} ${r + Math.sin(b) * r}Z`;
  });
  return picture(size, size, `${light.def}<path d="${beams.join(' ')}" fill="${light.fill}" ${more}/>`);
}

/** For lights that turn once in two seconds: so few and soft that none flickers, which more than three times a second does. */
export function beams(size = 360, colour = '#fff3b0'): Picture {
  const soft = freshId();
  const { svg } = rays(size, colour, 5, `filter="url(#${soft})"`);
  return picture(
    size,
    size,
    `<filter id="${soft}"><feGaussianBlur stdDeviation="${size / 72}"/></filter>${svg}`,
  );
}

/** Paper snippets that rain on a winner. */
export function confetti(width = 640, height = 300): Picture {
  const colours = [skins.yellow.top, skins.pink.low, skins.blue.top, skins.green.top, '#fff'];
  const snippets = Array.from({ length: 46 }, (_, i) => {
    const x = (i * 211 + 30) % (width - 30);
    // fewer of them the lower they are
    const y = 12 + (((i * 137) % 100) / 100) ** 1.6 * (height - 40);
    const [w, h] = i % 3 ? [14, 8] : [9, 9];
    return `<g transform="translate(${x} ${y.toFixed(1)}) rotate(${(i * 47) % 180})">${rect(-w / 2, -h / 2, w, h, i % 3 ? 2.5 : 5, colours[i % 5]!)}</g>`;
  });
  return picture(width, height, snippets.join(''));
}

export const square = (size = 8, colour = '#fff', opacity = 1): Picture =>
  picture(size, size, rect(0, 0, size, size, 0, colour, `opacity="${opacity}"`), [1, 1, 1, 1]);

/** The game's money: a gold coin with a ghost on it. */
export function coin(size = 64): Picture {
  const [edge, face] = [fade('#ffe27a', '#f09a1a'), fade('#fff19a', '#ffc02e')];
  const ghost =
    'M50 26 C66 26 71 38 71 50 V70 L64 64 L57 71 L50 64 L43 71 L36 64 L29 70 V50 C29 38 34 26 50 26Z';
  const svg = [
    edge.def,
    face.def,
    circle(50, 52, 46, ink, 'opacity=".25"'),
    circle(50, 49, 46, ink),
    circle(50, 49, 40, '#c9700f'),
    circle(50, 47, 40, edge.fill),
    circle(50, 48, 30, '#e08a16'),
    circle(50, 49, 30, face.fill),
    `<path d="${ghost}" transform="translate(0 2)" fill="#fff6bd"/><path d="${ghost}" fill="#d97c12"/>`,
    `<ellipse cx="43" cy="46" rx="4.5" ry="6.5" fill="#fff1a8"/><ellipse cx="57" cy="46" rx="4.5" ry="6.5" fill="#fff1a8"/>`,
    `<path d="M18 40 A34 34 0 0 1 46 14" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".85"/>`,
  ].join('');
  return sized(size, svg);
}

/** The game's gem. */
export function gem(size = 64): Picture {
  const facets: [string, string][] = [
    ['22,20 40,20 32,40 6,40', '#8be9ff'],
    ['40,20 60,20 68,40 32,40', '#d5f8ff'],
    ['60,20 78,20 94,40 68,40', '#5cc7ff'],
    ['6,40 32,40 50,86', '#39b1fa'],
    ['32,40 68,40 50,86', '#6fd6ff'],
    ['68,40 94,40 50,86', '#1b7fe0'],
  ];
  const outline = 'M22 20 H78 L94 40 L50 86 L6 40Z';
  const svg = [
    `<path d="${outline}" transform="translate(0 3)" fill="${ink}" stroke="${ink}" stroke-width="12" stroke-linejoin="round" opacity=".25"/>`,
    `<path d="${outline}" fill="${ink}" stroke="${ink}" stroke-width="12" stroke-linejoin="round"/>`,
    ...facets.map(
      ([points, fill]) => `<polygon points="${points}" fill="${fill}" stroke="${fill}" stroke-width=".6"/>`,
    ),
    `<path d="M24 27 L36 27 L32 35 L17 35Z" fill="#fff" opacity=".85"/>`,
  ].join('');
  return sized(size, svg);
}

/** The sign of a video that pays for something. */
export function video(size = 48): Picture {
  const body = fade(skins.violet.top, skins.violet.low);
  const svg = [
    body.def,
    rect(4, 16, 92, 70, 18, ink),
    rect(11, 23, 78, 56, 12, body.fill),
    ...[20, 40, 60, 80].flatMap((x) => [
      rect(x - 5, 27, 10, 7, 2, '#fff', 'opacity=".8"'),
      rect(x - 5, 68, 10, 7, 2, '#fff', 'opacity=".8"'),
    ]),
    `<path d="M42 39 L62 51 L42 63Z" fill="#fff" stroke="#fff" stroke-width="7" stroke-linejoin="round"/>`,
  ].join('');
  return sized(size, svg);
}

/** A number or a short Latin word, for pictures that count ("x3", "1"). Everything else is a label's work. */
export function count(text: string, size: number, colour: Colour = 'yellow', width = size): Picture {
  const body = fade(skins[colour].top, skins[colour].low);
  const at = (dy: number, more: string) =>
    `<text x="${width / 2}" y="${size * 0.8 + dy}" font-family="Ghost Round" font-size="${size * 0.84}" text-anchor="middle" ${more}>${text}</text>`;
  const line = `fill="${ink}" stroke="${ink}" stroke-width="${size * 0.19}" stroke-linejoin="round"`;
  return picture(width, size, body.def + at(size * 0.05, line) + at(0, line) + at(0, `fill="${body.fill}"`));
}

/** A seal that says "done" over something already taken. */
export const doneSeal = (size = 72): Picture =>
  on(round('green', size), check(size * 0.6, '#fff'), 0, -size * 0.05);

export const frames = qualities.map((s) => slot(s));

/** A frame of light around the one thing that waits to be taken. */
export const lightFrame = (): Picture => ({
  ...layers(
    100,
    100,
    rect(5, 5, 90, 90, 30, 'none', `stroke="${skins.yellow.top}" stroke-width="10" opacity=".45"`),
    rect(8, 8, 84, 84, 28, 'none', `stroke="${skins.yellow.top}" stroke-width="7"`),
    rect(9, 9, 82, 82, 27, 'none', 'stroke="#fff" stroke-width="2.5"'),
  ),
  slice: [40, 40, 40, 40],
});

/** Lies over a card that is taken, or not yet open: night falls on it, where ink would turn cream into mud. */
export const shade = (): Picture => ({
  ...layers(80, 80, rect(0, 0, 80, 80, 26, '#46309c', 'opacity=".72"')),
  slice: [30, 30, 30, 30],
});
