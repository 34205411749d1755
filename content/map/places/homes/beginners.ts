/** The first realm: a field, a quarry, a crypt, a snowed-in graveyard, a pasture. */
import { house } from '../../things/house';
import { keepsakes, pool } from '../../things/keepsakes';
import { realm } from '../../things/realm';
import { tuftOf } from '../../things/tuft';
import { yard } from '../../things/yard';
import { type Home, painted } from './home';
import { signs } from './signs';
import { creeping, falling, rising } from './weather';

/**
 * Describes five terraces as plain data: the colours of ground, stone, light and fog, a sign for
 * the floor, the weather, and the things that stand or lie about. The recoloured things are made
 * first, because the list puts them straight into its entries. The helpers run once, when the
 * module loads, so a thing named in several places is one shared object and not a copy. The
 * finished list becomes the front part of homes, which joins it with the other realms.
 */
const snowy = painted(yard.pine, ['#6a5a7a', ['#6fa8d8', '#ffffff']]);
/**
 * The last argument is laid over the brazier's lamp, so its colour changes and whatever else the
 * lamp holds stays. painted gives no lamp to a thing that has none, so this matters only as long
 * as realm.brazier carries one. Without it the teal pieces would keep the old lamp colour.
 * Festival Lion uses the plain brazier, which this copy leaves as it was.
 */
const tealFire = painted(
  realm.brazier,
  [
    ['#2a3a5a', '#8ab0c8'],
    ['#1fb8a8', '#c8fff0'],
  ],
  { colour: '#3ff0d0' },
);

/**
 * Position is what ties a home to its boss: these are entries 0 to 4 of homes, and one more in
 * here would shift all later realms by a place. A kind left out of things keeps the temple's ruin,
 * as the landmark and the rim do for King Bones. A thing written twice in litter fills two places:
 * bones hold two of the three in the crypt.
 */
export const beginners: readonly Home[] = [
  // Old Pumpkin: his field after the harvest
  {
    ground: {
      grass: ['#2f6a5a', '#4a9a72', '#9adf8a'],
      paving: { kind: 'stones', count: 6, colours: ['#c8b088', '#a08a68', '#3f7a5c'] },
      paved: 0.45,
    },
    stone: ['#6a6a58', '#d8ceb0'],
    night: [0.8, 0.78, 0.86],
    light: { sun: '#ffe8c0', sky: '#cfe8ff' },
    fog: '#3f7a78',
    clouds: '#9fe0c8',
    sign: signs.face('#123f3a', 0.34),
    weather: [rising({ sprite: 'spark', colour: '#ffc04a' }), creeping('#c8ffe0', '38')],
    things: {
      landmark: [yard.jack],
      rim: [yard.deadTree],
      tall: [yard.scarecrow, keepsakes.hay, yard.deadTree],
      lamps: [yard.jack],
      gems: [yard.pumpkin, yard.jack],
      long: [yard.cart],
      middling: [yard.jack, keepsakes.hay],
      small: [yard.pumpkin],
    },
    litter: [yard.tuft, yard.tuft, yard.bloom, tuftOf('#8a6a2a', '#ffd86a')],
  },
  // Grumpy Red: he breaks stones when he is angry, and he is angry
  {
    ground: {
      grass: ['#4a6a7a', '#6a8a98', '#a8c8d0'],
      paving: { kind: 'stones', count: 5, colours: ['#a8bcc4', '#7d929e', '#3f5260'] },
      light: [0.95, 1, 0.95],
    },
    stone: ['#4f6472', '#c0d4dc'],
    night: [0.78, 0.86, 0.9],
    light: { sky: '#d0ecff', floor: '#8aa0b8' },
    fog: '#4f7488',
    clouds: '#b8dcec',
    sign: signs.horns('#22323f', 0.34),
    weather: [creeping('#e0f4ff', '40')],
    things: {
      landmark: [painted(realm.skull, [['#566a78', '#c4d4da'], '#ffb02e'])],
      rim: [keepsakes.menhir],
      tall: [house.drum, realm.column],
      gems: [yard.rock],
      middling: [house.drum, yard.rock],
    },
    litter: [realm.rubble, realm.rubble, realm.bones],
  },
  // King Bones: a crypt with a red carpet of stone
  {
    ground: {
      grass: ['#5a2440', '#7a3450', '#b85a70'],
      paving: { kind: 'slabs', count: 4, colours: ['#a05a6c', '#7f4058', '#3c1a34'] },
      light: [1, 0.9, 0.9],
    },
    stone: ['#3a3050', '#9a88a8'],
    night: [0.7, 0.74, 0.9],
    light: { sky: '#c8fff4', floor: '#7a5aa0' },
    fog: '#2a5a68',
    clouds: '#5af0d0',
    sign: signs.runes('#2a0c24', 0.4),
    weather: [rising({ sprite: 'flame', colour: ['#5af0d000', '#5af0d0a0', '#2a8a9000'], count: 70 })],
    things: {
      tall: [realm.column],
      lamps: [tealFire],
      gems: [yard.grave, yard.cross],
      long: [house.coffin],
      middling: [yard.grave, yard.guardian],
      small: [yard.grave],
    },
    litter: [realm.bones, realm.bones, realm.rubble],
  },
  // Hopper: nobody has swept the snow from his grave for three hundred years
  {
    ground: {
      grass: ['#a8c4e8', '#d4e6fa', '#ffffff'],
      paving: { kind: 'slabs', count: 5, colours: ['#dce8fa', '#b4c8e8', '#ffffff'] },
      paved: 0.5,
    },
    stone: ['#7f9ccc', '#f0f8ff'],
    night: [0.8, 0.88, 1],
    light: { sun: '#f0f4ff', sky: '#d8ecff', floor: '#a0b0e0' },
    fog: '#8fb0dc',
    clouds: '#f0f8ff',
    sign: signs.flake('#4a70b0', 0.32),
    weather: [falling({ sprite: 'glow', colour: '#ffffff', size: [0, 0.34, 0.34, 0.28] })],
    things: {
      landmark: [yard.bell],
      rim: [snowy],
      tall: [snowy, yard.grave],
      lamps: [yard.stoneLamp],
      gems: [yard.grave, yard.cross],
      long: [house.coffin],
      middling: [keepsakes.snowman, yard.grave],
      small: [yard.grave],
    },
    litter: [tuftOf('#8fb0dc', '#ffffff'), realm.rubble],
    pools: [pool('#a8c8f0', '#c8e0fa', '#ffffff')],
  },
  // Mighty Moo: fresh grass, and nobody else may eat it
  {
    ground: {
      grass: ['#7ac04a', '#a8e070', '#e8ffb0'],
      paving: { kind: 'stones', count: 6, colours: ['#fff0d0', '#f0d4a4', '#8ac45a'] },
      paved: 0.62,
      light: [1, 1, 0.86],
    },
    stone: ['#a89a70', '#fff4d4'],
    night: [0.95, 0.95, 0.85],
    light: { sun: '#fff0c0', sky: '#f0f4e0', floor: '#c0a878' },
    fog: '#c0b878',
    clouds: '#fff4c8',
    sign: signs.horns('#6a5a1f', 0.34),
    weather: [
      rising({
        sprite: 'leaf',
        colour: ['#fff0a000', '#fff0a0', '#fff0a000'],
        size: 0.22,
        spin: 90,
        shine: false,
        count: 70,
      }),
    ],
    things: {
      landmark: [keepsakes.hay],
      rim: [keepsakes.hay, yard.bush],
      tall: [yard.fence, keepsakes.hay],
      lamps: [yard.post],
      gems: [yard.bush, yard.jar],
      long: [yard.cart],
      middling: [keepsakes.hay, yard.well],
      small: [yard.rock],
    },
    litter: [tuftOf('#7a9a2f', '#e0f08a'), tuftOf('#7a9a2f', '#e0f08a'), yard.bloom],
  },
];
