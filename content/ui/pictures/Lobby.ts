import { heroIn, signIn } from '../../tables/economy/sign-in';
import { bin, calendar, cog, gift, list, stall, trophy } from '../art/entries';
import { gearIcons } from '../art/gear';
import { ghost } from '../art/scenery';
import { chest, chests } from '../art/treasure';
import { smallWheel } from '../art/wheel';
import { skins } from '../colours';
import { drawnIcons, heroIcons } from '../drawn';
import {
  circle,
  coin,
  fade,
  gem,
  ink,
  layers,
  lock,
  on,
  type Picture,
  picture,
  pictures,
  put,
  rect,
  round,
  star,
} from '../kit';

const size = 104;
/** A way into another screen: a glossy thing over a soft dark disc, without a frame, so that each has its own outline. */
const entry = (thing: Picture): Picture =>
  layers(
    size,
    size,
    circle(size / 2, size / 2 - 2, 45, ink, 'opacity=".34"'),
    put(thing, (size - thing.width) / 2, (size - thing.height) / 2 - 8),
  );

/** A hollow in the board into which a weapon fits. */
const hollow = (colour: string, line: string, width = 168, height = 130): Picture =>
  picture(
    width,
    height,
    [
      rect(3, 3, width - 6, height - 6, 26, ink, 'opacity=".5"'),
      rect(6, 9, width - 12, height - 14, 22, colour),
      rect(6, 9, width - 12, height - 14, 22, 'none', `stroke="${line}" stroke-width="3"`),
      `<ellipse cx="${width / 2}" cy="${height - 28}" rx="50" ry="11" fill="${ink}" opacity=".28"/>`,
    ].join(''),
  );

/** Grounds by which equal weapons find each other: those of one level after the other differ. */
const tints = [
  ['#a9c4f2', '#d3e2ff'],
  ['#9ddcae', '#cbf5d3'],
  ['#f2b8d4', '#ffdcec'],
  ['#f0cf96', '#ffe9c4'],
  ['#c9aef5', '#e6d6ff'],
] as const;

/** The stone on which the hero stands. */
function stand(width = 420, height = 120): Picture {
  const [side, top] = [fade('#6b56bd', '#3c2c80'), fade('#cfc0ff', '#9a83ea')];
  const oval = (cy: number, rx: number, ry: number, fill: string, more = '') =>
    `<ellipse cx="${width / 2}" cy="${cy}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;
  return picture(
    width,
    height,
    [
      side.def,
      top.def,
      oval(72, 206, 46, ink, 'opacity=".35"'),
      oval(64, 200, 44, ink),
      oval(62, 194, 39, side.fill),
      oval(52, 194, 39, ink),
      oval(50, 189, 35, top.fill),
      oval(48, 150, 25, '#e9e0ff', 'opacity=".75"'),
    ].join(''),
  );
}

const locked = (thing: Picture): Picture => {
  const whole = entry(thing);
  return layers(
    size,
    size,
    `<g opacity=".45">${whole.svg}</g>`,
    put(lock(52), (size - 52) / 2, (size - 52) / 2 - 4),
  );
};

const dial = smallWheel(84);
const task = list(84);
const level = on(round('violet', 80), star(84, true), 0, -2);

const gear = gearIcons(84);

/** Both grips below. */
const crossed = (sword: Picture): Picture =>
  layers(76, 76, `<g transform="matrix(-1 0 0 1 76 0)">${put(sword, 0, 0)}</g>`, put(sword, 0, 0));

/** Heroes that come with the sign-in, shown on their day and on the evening before. */
const guests = signIn.flatMap(([item]) => heroIn(item) ?? []);

export default pictures((files) => {
  const heroes = heroIcons(drawnIcons(files, 'role', 92));
  const weapons = drawnIcons(files, 'item', 76);
  return {
    ...Object.fromEntries(guests.map((id) => [`sign_${id}`, entry(heroes[id]!)])),
    btn_sign: entry(calendar(84)),
    lobby_dial: entry(dial),
    btn_task: entry(task),
    entryLocked0: locked(dial),
    entryLocked1: locked(task),
    xstz: entry(gift(84)),
    jiezhi: entry(gear.ring_2_4!),
    btn_suit: entry(layers(84, 84, put(gear.clothe_2_3!, 9, 20, 66), put(gear.head_2_3!, 20, -4, 46))),
    btn_shop: entry(stall(84)),
    btn_charge: entry(gem(84)),
    btn_skin: entry(picture(1, 1, '')),
    btn_hero: entry(heroes['101']!),
    btn_equip: entry(gear.head_1_3!),
    btn_firstPack: entry(chest(chests[1003]!, 84)),
    btn_set: on(round('violet', 80), cog(54)),
    level,
    swords: crossed(weapons[10013]!),
    cup: trophy(76),
    ghost: ghost(76),
    weapons: weapons[10013]!,
    recycle: bin(76),

    slot: hollow('#6a4fc4', '#8f74e0'),
    ...Object.fromEntries(tints.map(([ground, line], i) => [`slot_${i + 1}`, hollow(ground, line)])),
    slot_same: hollow('#fff0a8', skins.yellow.low),
    stand: stand(),

    ws_coin: coin(56),
    zuanshi: gem(56),
  };
});
