/** The hero window: heroes, their equipment and their runes. */
import { power } from '../art/emblems';
import { gift } from '../art/entries';
import { gearIcons } from '../art/gear';
import { runeIcons } from '../art/treasure';
import { drawnIcons } from '../drawn';
import {
  arrow,
  type Colour,
  count,
  icon,
  ink,
  layers,
  lock,
  on,
  type Picture,
  pictures,
  plus,
  put,
  qualities,
  rect,
  round,
  type SignName,
  sign,
  skins,
  slot,
} from '../kit';
import { fade, slab } from '../shapes';

const careers: readonly [SignName, Colour][] = [
  ['crossed-swords', 'red'],
  ['high-shot', 'green'],
  ['wizard-staff', 'violet'],
];
const career = (size: number) =>
  careers.map(([name, colour]) => on(round(colour, size), sign(name, size * 0.66)));
const named = (name: string, all: readonly Picture[]) =>
  Object.fromEntries(all.map((p, i) => [`${name}${i + 1}`, p]));

/** A strip over the foot of a hero's card: still locked, to be had, in use. */
function strip(colour: Colour): Picture {
  const body = fade(skins[colour].top, skins[colour].low);
  return {
    ...layers(96, 44, body.def, rect(0, 0, 96, 44, 16, ink), rect(4, 4, 88, 36, 12, body.fill)),
    slice: [20, 22, 20, 22],
  };
}

/** How fine a hero is, by a letter. */
const grade = (letter: string, level: number): Picture =>
  layers(
    112,
    92,
    slab(112, 92, qualities[level]!, { r: 30, line: 5, lip: 6 }),
    put(count(letter, 66, 'cream', 112), 0, 8),
  );

const runeHole = (above: Picture): Picture => on(slot('night', 112, 112), above);

/** A glowing edge around a place that wants to be pressed. */
const ring = (): Picture => ({
  ...layers(
    124,
    124,
    rect(8, 8, 108, 108, 30, 'none', `stroke="${skins.yellow.top}" stroke-width="16" opacity=".35"`),
    rect(8, 8, 108, 108, 30, 'none', `stroke="${skins.yellow.top}" stroke-width="8"`),
  ),
  slice: [40, 40, 40, 40],
});

/** Where nothing is worn yet: dark glass with the shape of what belongs there. */
const gap = (name: SignName): Picture =>
  layers(
    118,
    118,
    rect(3, 3, 112, 112, 28, ink, 'opacity=".42"'),
    rect(5, 5, 108, 108, 26, 'none', 'stroke="#cfc0ff" stroke-opacity=".5" stroke-width="4"'),
    `<g opacity=".5">${put(sign(name, 74, '#cfc0ff', 0), 22, 22)}</g>`,
  );
const gaps: readonly SignName[] = ['broadsword', 'boots', 'ring', 'pointy-hat', 'robe', 'trousers'];

/** The chosen one of these keys is pressed down: its words lie lower. */
const key = (pressed: boolean): Picture => ({
  ...layers(
    96,
    84,
    pressed
      ? `<g transform="translate(0 9)">${slab(96, 75, skins.yellow, { r: 22, lip: 2 })}</g>`
      : slab(96, 82, skins.cream, { r: 22, lip: 10 }),
  ),
  slice: [40, 32, 32, 32],
});

/** The hero window's own tabs, on its lower edge. */
const way = (chosen: boolean): Picture => ({
  ...layers(
    96,
    100,
    chosen
      ? slab(96, 100, skins.yellow, { r: 26, lip: 9 })
      : `<g transform="translate(0 8)">${slab(96, 92, skins.cream, { r: 26, lip: 9 })}</g>`,
  ),
  slice: [46, 36, 40, 36],
});

export default pictures((files) => ({
  ...named(
    'yingxiongkuang',
    qualities.map((skin) => slot(skin, 200, 230)),
  ),
  zhezhao0: strip('night'),
  zhezhao1: strip('yellow'),
  zhezhao3: strip('green'),
  ...named('career_', career(52)),
  ...named('image_career', career(84)),
  ...named(
    'quality_',
    ['C', 'B', 'A', 'S', 'SS'].map((letter, i) => grade(letter, i)),
  ),
  up: arrow('green', 44),
  down: { ...arrow('red', 44), svg: `<g transform="rotate(180 22 22)">${arrow('red', 44).svg}</g>` },
  btn_di: runeHole(plus(52)),
  btn_suo: runeHole(lock(62)),
  power: power(60),
  suit: gearIcons(72).clothe_1_4!,
  sale: icon('recycling-symbol', 64),
  light: ring(),
  picked: {
    ...layers(120, 120, rect(4, 4, 112, 108, 24, 'none', `stroke="${skins.yellow.top}" stroke-width="8"`)),
    slice: [32, 32, 36, 32],
  },
  shade: {
    ...layers(120, 120, rect(5, 5, 110, 106, 22, ink, 'opacity=".25"')),
    slice: [32, 32, 36, 32],
  },
  ...named('gap_', gaps.map(gap)),
  key_on: key(true),
  key_off: key(false),
  way_on: way(true),
  way_off: way(false),
  heroes: drawnIcons(files, 'role', 72).Wizard_1!,
  gear: gearIcons(64).head_1_3!,
  runes: runeIcons(64).rune_1_3!,
  reward: gift(72),
}));
