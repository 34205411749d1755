/** The third realm: a mushroom wood, an autumn wood, a night market, a temple of jade, a thunderstorm. */
import { house } from '../../things/house';
import { keepsakes, pool, toadstool } from '../../things/keepsakes';
import { realm } from '../../things/realm';
import { tuftOf } from '../../things/tuft';
import { yard } from '../../things/yard';
import { type Home, painted } from './home';
import { signs } from './signs';
import { falling, lightning, rising } from './weather';

/**
 * Holds the data of five terraces whose things are mostly recoloured versions of a few shapes:
 * toadstools, trees, a column and a post. Those versions are made first and then named again and
 * again in the entries, so a change to one of them shows wherever its home uses it. The entries
 * themselves only put together colours, signs, weather and lists of things. In homes they stand
 * between the hunters and the legends.
 */
const violetCap = toadstool('#9a4ae0', '#ffe3ff');
const blueCap = toadstool('#2fb0d8', '#e0ffff');
/**
 * Colours count by position, so the undefined holds the place of the first piece, which keeps its
 * own colour, and the pair goes to the second. Without it the pair would land on the first piece
 * instead.
 */
const autumn = (low: string, high: string) => painted(yard.tree, [undefined, [low, high]]);
/**
 * Traced through painted: piece 0 finds undefined and keeps its colour, piece 1 gets '#d8841f' to
 * '#ffe27a'. yard.tree itself is not touched, and Madam Midnight still plants it as it is.
 */
const goldOak = autumn('#d8841f', '#ffe27a');
const redOak = autumn('#b8341f', '#ff9a5a');
/**
 * Sets three pieces of the column. As a painted copy it is no longer the object that hewn looks
 * for, so Festival Lion's stone, '#2f8070' to '#b8f0d0', is not laid over these reds. With the
 * plain realm.column in its place, hewn would paint the first two pieces in that stone.
 */
const jade = painted(realm.column, [['#8a3a2a', '#d8603a'], ['#b8302a', '#f0604a'], '#ffcb52']);
/**
 * Only the second piece changes. No lamp colour is passed, so if yard.post has a lamp, it shines
 * as before; a new light would need the third argument, as with the crystals of other homes.
 */
const lanterns = painted(yard.post, [undefined, ['#ff3a2a', '#ffb05a']]);

/**
 * Entries 10 to 14 of homes, in the order of the bosses. Red Lantern and Festival Lion replace all
 * eight kinds of ruin; the others leave gaps that the temple's ruins keep, such as long for Lady
 * Deathcap and small for Old Knothole. His fallen trunk is painted inside the entry, and that also
 * keeps it out of hewn's reach: realm.fallen is on the list of stones there, but a painted copy
 * does not match it. Gloomy Beak alone in this realm has pools.
 */
export const masters: readonly Home[] = [
  // Lady Deathcap: the small ones are her children
  {
    ground: {
      grass: ['#1f7a6a', '#34a484', '#8af0b0'],
      paving: { kind: 'stones', count: 7, colours: ['#7ac0a0', '#4f9a84', '#1f6a62'] },
      paved: 0.3,
    },
    stone: ['#2f6a70', '#a0e0c8'],
    night: [0.8, 0.85, 0.95],
    light: { sky: '#d0fff0', floor: '#8a70d0' },
    fog: '#1f6a7a',
    clouds: '#7af0d0',
    sign: signs.cap('#0c3f44', 0.36),
    weather: [
      rising({
        sprite: 'glow',
        colour: ['#f0a8ff00', '#f0a8ff', '#f0a8ff00'],
        size: [0.16, 0.3, 0.16],
        count: 130,
      }),
    ],
    things: {
      landmark: [violetCap],
      rim: [blueCap, violetCap],
      tall: [violetCap, blueCap],
      lamps: [blueCap],
      gems: [violetCap],
      middling: [blueCap, violetCap],
      small: [violetCap, blueCap],
    },
    litter: [yard.mushrooms, yard.mushrooms, yard.tuft, yard.tuft],
  },
  // Old Knothole: he was here before the terrace
  {
    ground: {
      grass: ['#f0a83a', '#ffd878', '#fff4c0'],
      paving: { kind: 'stones', count: 6, colours: ['#fff4dc', '#f4dcb4', '#e0a040'] },
      paved: 0.35,
      light: [1, 0.95, 0.84],
    },
    stone: ['#9a6a48', '#ffe8c0'],
    night: [0.98, 0.86, 0.78],
    light: { sun: '#ffe8b8', sky: '#fff0d8', floor: '#c89060' },
    fog: '#c88a4a',
    clouds: '#ffe0a0',
    sign: signs.leaf('#8a4a1a', 0.34),
    weather: [
      falling({
        sprite: 'leaf',
        colour: ['#ff9a2a', '#e8622a'],
        spin: [-140, 140],
        size: [0, 0.36, 0.36, 0.3],
      }),
    ],
    things: {
      landmark: [goldOak],
      rim: [goldOak, redOak],
      tall: [redOak, goldOak],
      lamps: [yard.stoneLamp],
      gems: [painted(yard.bush, [['#a8481f', '#ffb04a']])],
      long: [
        painted(realm.fallen, [
          ['#5a3a2a', '#a8744a'],
          ['#3f7a3a', '#a8e06a'],
        ]),
      ],
      middling: [goldOak, redOak],
    },
    litter: [tuftOf('#b8741f', '#ffd86a'), tuftOf('#a8481f', '#ff9a4a'), yard.mushrooms],
  },
  // Red Lantern: the market closes when he burns out
  {
    ground: {
      grass: ['#1f4f6a', '#2f7088', '#6ab8b8'],
      paving: { kind: 'slabs', count: 6, colours: ['#5a94a0', '#3f7484', '#1c3f58'] },
      light: [0.9, 1, 0.95],
    },
    stone: ['#24465c', '#8abcc0'],
    night: [0.8, 0.74, 0.86],
    light: { sun: '#ffe4c0', sky: '#c8e4f0', floor: '#c07a6a' },
    fog: '#1f4a68',
    clouds: '#ffb06a',
    sign: signs.sun('#ffcf7a', 0.2),
    weather: [
      rising({
        sprite: 'glow',
        colour: ['#ff9a3a00', '#ffb04a', '#ff5a2a00'],
        size: [0.3, 0.5, 0.3],
        count: 90,
        speed: [0.5, 0.9],
      }),
    ],
    things: {
      landmark: [yard.stall],
      rim: [lanterns],
      tall: [lanterns, yard.banner],
      lamps: [lanterns],
      gems: [yard.jar, lanterns],
      long: [yard.stall],
      middling: [lanterns, yard.stall],
      small: [yard.jar],
    },
    litter: [realm.rubble, yard.tuft],
  },
  // Festival Lion: drums from morning to night
  {
    ground: {
      grass: ['#1f8a7a', '#3fb494', '#9af0c0'],
      paving: { kind: 'slabs', count: 4, colours: ['#7ad0b0', '#4fa890', '#c89a3a'] },
      light: [0.95, 1, 0.85],
    },
    stone: ['#2f8070', '#b8f0d0'],
    night: [0.92, 0.84, 0.84],
    light: { sun: '#fff0c8', sky: '#e0fff0', floor: '#a0a070' },
    fog: '#2f9080',
    clouds: '#ffe08a',
    sign: signs.sun('#e8b84a', 0.5),
    weather: [falling({ sprite: 'star', colour: ['#ff5a4a', '#ffd23f'], spin: 160, count: 130 })],
    things: {
      landmark: [house.drum],
      rim: [yard.banner],
      tall: [jade],
      lamps: [realm.brazier],
      gems: [house.drum],
      long: [yard.bell],
      middling: [house.drum, yard.guardian],
      small: [yard.jar],
    },
    litter: [yard.bloom, yard.tuft],
  },
  // Gloomy Beak: he said that it would rain
  {
    ground: {
      grass: ['#a89a6a', '#c8b880', '#f0e4a8'],
      paving: { kind: 'stones', count: 5, colours: ['#fff0d0', '#dccca8', '#7a7088'] },
      paved: 0.9,
      light: [0.98, 0.96, 0.9],
    },
    stone: ['#6a6078', '#e8dcc0'],
    night: [0.72, 0.74, 0.86],
    light: { sun: '#fff8d8', sky: '#d0d4f0', floor: '#8a80a8' },
    fog: '#4a4868',
    clouds: '#8a88b8',
    sign: signs.bolt('#5a4a1f', 0.36),
    weather: [
      lightning('#ffe96a'),
      falling({
        sprite: 'spark',
        face: 'way',
        stretch: 7,
        speed: [7, 9],
        life: 1,
        over: 1,
        size: 0.07,
        spread: 2,
        colour: '#cfe4ffb0',
        count: 170,
      }),
    ],
    things: {
      landmark: [keepsakes.rod],
      rim: [yard.deadTree],
      tall: [keepsakes.rod, yard.deadTree],
      lamps: [keepsakes.rod],
      gems: [yard.rock],
      middling: [yard.deadTree, keepsakes.rod],
    },
    litter: [tuftOf('#8a7a3a', '#f0e08a'), realm.rubble],
    pools: [pool('#7a7890', '#98a4c8', '#e0ecff')],
  },
];
