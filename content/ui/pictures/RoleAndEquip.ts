/** The hero window: heroes, their equipment and their runes. */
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

export default pictures({
  ...named(
    'yingxiongkuang',
    qualities.map((skin) => slot(skin, 200, 230)),
  ),
  zhezhao0: strip('grey'),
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
  power: icon('flexed-biceps', 60),
  suit: icon('kimono', 72),
  sale: icon('recycling-symbol', 64),
  light: slot('yellow', 124, 124),
});
