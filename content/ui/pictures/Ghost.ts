/** Hide-and-seek. What happens is told in pictures, so that nobody has to read while running. */
import { speech } from '../art/emblems';
import { ghostMoods } from '../art/moods';
import { party, shrug } from '../art/results';
import { hourglass, vase } from '../art/seeking';
import { banner, nearness, towards } from '../art/signs';
import { drawnIcons } from '../drawn';
import {
  type Colour,
  count,
  cross,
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
  skins,
  star,
} from '../kit';

const digits = (prefix: string, size: number, width: number) =>
  Object.fromEntries(
    Array.from({ length: 10 }, (_, i) => [`${prefix}${i}`, count(String(i), size, 'cream', width)]),
  );

/** A ghost's row in the list: still hidden, or caught. Dark glass, as the house behind it matters more. */
const state = (colour: Colour): Picture => ({
  ...layers(
    96,
    56,
    rect(0, 0, 96, 56, 22, ink, 'opacity=".6"'),
    rect(3, 3, 90, 50, 19, 'none', `stroke="${skins[colour].low}" stroke-width="5"`),
  ),
  slice: [26, 28, 26, 28],
});

/** What a ghost in the list says; its tail points at him. */
const bubble: Picture = {
  ...layers(
    110,
    58,
    `<path d="M26 4 H86 Q106 4 106 26 Q106 48 86 48 H36 Q24 48 22 42 L4 44 Q16 36 16 24 Q16 4 36 4Z" fill="${skins.cream.top}" stroke="${ink}" stroke-width="5" stroke-linejoin="round"/>`,
  ),
  slice: [26, 26, 26, 40],
};

const red = halo(skins.red.low, [
  [0, 0.75],
  [0.5, 0.5],
  [1, 0],
]);
const alarm = layers(200, 150, `${red.def}<ellipse cx="100" cy="75" rx="100" ry="75" fill="${red.fill}"/>`);

const [width, height] = [620, 150];

export default pictures((files) => {
  const heads = drawnIcons(files, 'role', 100);
  const king = heads.GhostKing ?? icon('ogre', 100);
  const mini = heads.GhostMini ?? icon('ghost', 100);
  const moods = ghostMoods(drawnIcons(files, 'mood', 300));
  const jar = vase(96);
  const gone = (thing: Picture): Picture =>
    layers(100, 100, `<g opacity=".5">${put(thing, 0, 0, 100)}</g>`, put(cross(80), 10, 10));
  const near = (who: Picture, waves: number, colour: Colour) =>
    banner(colour, width, height, who, nearness(waves, 96));
  return {
    ...digits('', 92, 62),
    ...digits('_', 44, 30),
    image_di_cunhuo: state('green'),
    image_di_beizhua: state('grey'),
    open_victory: party(moods),
    open_defeat: shrug(moods),
    image_duoqilai: banner('green', width, height, mini, towards(64), jar),
    image_tips_gwdc: banner('red', width, height, icon('warning', 84, 4), king, icon('warning', 84, 4)),
    image_tips_jibais: banner('violet', width, height, king, towards(64), mini, mini),
    image_end: banner('violet', width, height, hourglass(96)),
    image_midijiexiao: banner('yellow', width, height, jar, towards(64), mini),
    image_meiyouxiaogui: banner('night', width, height, gone(mini)),
    image_tips_sizhou: near(mini, 1, 'blue'),
    image_tips_xgjiuzai: near(mini, 2, 'blue'),
    image_tips_xgjzyq: near(mini, 3, 'blue'),
    image_guiwangkaojin: near(king, 1, 'violet'),
    image_guiwangzaifujn: near(king, 2, 'violet'),
    image_weixian: near(king, 3, 'red'),
    chat: speech(72),
    look: icon('eyes', 72),
    bubble,
    alarm,
    mini_alive: layers(46, 46, put(mini, 0, 0, 46)),
    mini_die: layers(46, 46, put(gone(mini), 0, 0, 46)),
    caught: layers(66, 66, put(king, 0, 0, 66)),
    level: on(round('violet', 96), star(100, true), 0, -2),
  };
});
