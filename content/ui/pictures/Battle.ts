/** The battle's head-up display. */
import { crown, healing, swords } from '../art/emblems';
import { crowd } from '../art/seeking';
import { chest, chests } from '../art/treasure';
import { drawnIcons } from '../drawn';
import {
  barBack,
  barFill,
  type Colour,
  check,
  circle,
  fade,
  freshId,
  halo,
  icon,
  ink,
  layers,
  on,
  type Picture,
  pictures,
  put,
  rect,
  round,
  sized,
  skins,
  star,
} from '../kit';

/** Points left; the game turns it towards its target. */
function pointer(colour: Colour, size = 56): Picture {
  const body = fade(skins[colour].top, skins[colour].low);
  // Drawn twice from the same path, so that both outlines agree. The ink stroke reaches 9 units
  // beyond the shape and the coloured one 2.5, which leaves 6.5 units of dark edge, about 3.6
  // pixels at size 56.
  const path = 'M12 50 L78 14 Q64 50 78 86Z';
  return sized(
    size,
    `${body.def}<path d="${path}" fill="${ink}" stroke="${ink}" stroke-width="18" stroke-linejoin="round"/><path d="${path}" fill="${body.fill}" stroke="${skins[colour].top}" stroke-width="5" stroke-linejoin="round"/>`,
  );
}

/** Hangs above the player's own name. */
function chevron(): Picture {
  const gold = fade('#fff08a', '#ffc928');
  // With `paint-order` the stroke lies under the fill, so one path is enough: of its 14 units only
  // the outer 7 show, about 3 pixels at size 44.
  const path = 'M14 24 Q50 44 86 24 Q80 56 50 82 Q20 56 14 24Z';
  return sized(
    44,
    `${gold.def}<path d="${path}" fill="${gold.fill}" stroke="${ink}" stroke-width="14" stroke-linejoin="round" paint-order="stroke"/>`,
  );
}

/**
 * Shared by the three signs for chest, boss and enemy, which differ only in colour and in the
 * thing on the disc.
 */
const target = (colour: Colour, thing: Picture): Picture => on(round(colour, 68), thing, 0, -3);

/** A task's row; a finished one carries its tick. */
function task(done: boolean): Picture {
  // The box for the tick spans x 6 to 42 and so lies within the left border of 48. A wider row
  // stretches only the 40 pixels between the borders of 48 and 22, and the box keeps its width.
  const [width, height] = [110, 60];
  return {
    ...layers(
      width,
      height,
      rect(0, 0, width, height, 20, ink, 'opacity=".5"'),
      rect(6, 12, 36, 36, 14, done ? skins.green.low : '#ffffff', `opacity="${done ? 1 : 0.22}"`),
      done ? put(check(40, '#fff'), 4, 9) : '',
    ),
    slice: [22, 22, 22, 48],
  };
}

/**
 * One arrow is drawn at the top and turned about the middle, 115, to give all four. Its tip is 97
 * from the middle, inside the ring of radius 110; a new size needs the middle changed in the
 * rotation too.
 */
const joystick = layers(
  230,
  230,
  circle(115, 115, 110, ink, 'opacity=".28"'),
  circle(115, 115, 110, 'none', 'stroke="#fff" stroke-opacity=".4" stroke-width="5"'),
  ...[0, 90, 180, 270].map(
    (turn) =>
      `<path transform="rotate(${turn} 115 115)" d="M115 18 L131 38 H99Z" fill="#fff" opacity=".5" stroke="#fff" stroke-width="5" stroke-linejoin="round"/>`,
  ),
);
/**
 * The discs are laid from back to front with rising middles. The pale face ends at y 92 and the
 * darker disc under it at 97, so 5 pixels show below as a lip; at the top the face, from y 8,
 * hides the darker one, from y 9.
 */
const knob = layers(
  108,
  108,
  circle(54, 56, 50, ink, 'opacity=".3"'),
  circle(54, 54, 50, ink),
  circle(54, 53, 44, '#d9d2f0'),
  circle(54, 50, 42, '#f6f3ff'),
);

/** Holds a skill like a lens; its hole fits the icon's own dark edge. */
function rim([light, deep]: readonly [string, string], size = 128): Picture {
  // Each stroke is centred on its radius: ink covers 46.5 to 63.5 and metal 51 to 59, so dark
  // edges remain on both sides. The radii don't follow `size`, which moves only the middle; below
  // 127 the outer ink would be cut off.
  const metal = fade(light, deep);
  const middle = size / 2;
  return layers(
    size,
    size,
    metal.def,
    circle(middle, middle, 55, 'none', `stroke="${ink}" stroke-width="17"`),
    circle(middle, middle, 55, 'none', `stroke="${metal.fill}" stroke-width="8"`),
    circle(middle, middle, 57, 'none', 'stroke="#fff" stroke-opacity=".55" stroke-width="2"'),
  );
}

/** Darkens the world behind texts and has no edge; the darkest place is `middle`, in parts of the width. */
function veil(middle: number, width = 240, height = 80): Picture {
  // The transform makes the unit circle an ellipse around `middle`, as wide to each side as
  // `middle` itself and half the height up and down. For 1 the darkest place is on the right edge,
  // and the shade reaches 0 at the left, upper and lower edges; below .5 the right end of the
  // picture would stay empty.
  const dark = halo(
    ink,
    [
      [0, 0.62],
      [0.6, 0.5],
      [0.85, 0.2],
      [1, 0],
    ],
    `cx="0" cy="0" r="1" gradientTransform="translate(${middle} .5) scale(${middle} .5)"`,
  );
  return layers(width, height, dark.def, rect(0, 0, width, height, 0, dark.fill));
}

/** Darkens one line of text towards the right; lines that overlap by `soft` melt into one. */
function shadedLine(width = 120, height = 37, soft = 6): Picture {
  // The mask lets through what is white, so the line fades in over its first `soft` pixels and out
  // over its last: 6 of 37 puts the stops at about .16 and .84. Keep `soft` under half the height,
  // or the two white stops change their order. The mask's own id is built from `down`, so it is as
  // fresh as that one.
  const [across, down, edge] = [freshId(), freshId(), soft / height];
  return layers(
    width,
    height,
    `<linearGradient id="${across}"><stop offset="0" stop-color="${ink}" stop-opacity="0"/><stop offset=".55" stop-color="${ink}" stop-opacity=".6"/><stop offset="1" stop-color="${ink}" stop-opacity=".7"/></linearGradient>`,
    `<linearGradient id="${down}" x2="0" y2="1"><stop offset="0" stop-color="#000"/><stop offset="${edge}" stop-color="#fff"/><stop offset="${1 - edge}" stop-color="#fff"/><stop offset="1" stop-color="#000"/></linearGradient>`,
    `<mask id="${down}mask">${rect(0, 0, width, height, 0, `url(#${down})`)}</mask>`,
    `<g mask="url(#${down}mask)">${rect(0, 0, width, height, 0, `url(#${across})`)}</g>`,
  );
}

/** Closes in on whoever is in danger. Brighter than any night: who can't see red sees a light. */
const dread = halo('#ff5046', [
  [0.55, 0],
  [0.8, 0.25],
  [1, 0.55],
]);
/**
 * Clear up to .55 of the radius, so that the middle of the view stays readable.
 */
const fear = layers(90, 160, `${dread.def}<rect width="90" height="160" fill="${dread.fill}"/>`);

export default pictures((files) => {
  // May be missing among the files; the enemy's sign then takes the plain ghost icon instead.
  const ghost = drawnIcons(files, 'role', 50).GhostMini;
  return {
    xuetiaodi: barBack(32),
    UI_hpBar1: barFill('green', 22),
    UI_hpBar2: barFill('red', 22),
    image_mvp: crown(56),
    image_me: chevron(),
    image_zuocerenwu: task(true),
    image_zuocerenwu1: task(false),
    ad_hp: on(round('green', 104), healing(74)),
    ad_damage: on(round('red', 104), swords(74)),
    Baoxiangzhishi: target('yellow', chest(chests['1001']!, 50)),
    BOSSzhishi: target('violet', icon('skull', 50)),
    Direnzhishi: target('red', ghost ?? icon('ghost', 48)),
    Lvsezhizhen: pointer('green'),
    Hongsezhizhen: pointer('red'),
    joystick,
    knob,
    swords: swords(200),
    crown: crown(200),
    level: on(round('violet', 72), star(78, true), 0, -2),
    skull: icon('skull', 44),
    people: crowd(drawnIcons(files, 'role', 30), 48),
    fear,
    message: veil(1),
    line: shadedLine(),
    frame: rim(['#ffffff', '#b9a8ee']),
    frame_main: rim(['#fff3a8', '#ff9d1f']),
    help: layers(
      88,
      88,
      put(round('violet', 60), 14, 12),
      '<text x="44" y="57" font-family="Ghost Round" font-size="40" text-anchor="middle" fill="#fff">?</text>',
    ),
  };
});
