/** The second realm: a pond, a moonlit moor, a count's garden, a volcano, a glacier. */
import { house } from '../../things/house';
import { keepsakes, pool } from '../../things/keepsakes';
import { realm } from '../../things/realm';
import { bloomOf, tuftOf } from '../../things/tuft';
import { yard } from '../../things/yard';
import { type Home, painted } from './home';
import { signs } from './signs';
import { creeping, falling, rising } from './weather';

/**
 * Holds the data of five more terraces, built in the same way as the first realm: shared
 * recoloured things come first, then one entry for each boss. Things used by a single home are
 * painted inside its entry, while basalt and roses have names because their home uses them twice.
 * Nothing is computed later, so the entries can be read as finished values once the module has
 * loaded. They follow the beginners in homes.
 */
const basalt = painted(realm.column, [['#2a1a30', '#5a3a50'], ['#3a2438', '#9a6a70'], '#ff8a3a']);
/**
 * Made by one call and listed twice in Count Tomato's litter, so the same object fills two of the
 * three places there, and yard.tuft the third.
 */
const roses = bloomOf('#ffe27a', '#c81f3a', '#ff8a9a');

/**
 * These are entries 5 to 9 of homes, so their order must follow that of the bosses. Only Count
 * Tomato fills all eight kinds of ruin; Lord Fridge, for one, names no gems, long or small, and
 * the temple's own stay there. The crystals of Gray Howl and Hothead are painted copies with a new
 * lamp colour, whereas Lord Fridge takes realm.crystal as it is, and hewn does not recolour it
 * either. Rubble and yard.rock are different: left unpainted, they are among the things that hewn
 * turns into the home's stone.
 */
export const hunters: readonly Home[] = [
  // Puddle Monk: one stone for each frog who listens
  {
    ground: {
      grass: ['#1f6a9a', '#3a94c0', '#8ae0f0'],
      paving: { kind: 'stones', count: 5, colours: ['#a8b4b8', '#7f9298', '#2f84b0'] },
      paved: 0.4,
      light: [0.9, 1, 1],
    },
    stone: ['#3f6a78', '#b8d8d8'],
    night: [0.78, 0.95, 0.92],
    light: { sky: '#d0f4ff', floor: '#70b0b8' },
    fog: '#3f98b0',
    clouds: '#b8f4ff',
    sign: signs.waves('#0f4468', 0.32),
    weather: [rising({ sprite: 'spark', colour: '#d8ff7a', count: 80 }), creeping('#e0ffff', '40')],
    things: {
      landmark: [yard.well],
      rim: [yard.bamboo],
      tall: [yard.bamboo],
      lamps: [yard.stoneLamp],
      gems: [yard.bush, yard.rock],
      middling: [yard.bamboo, yard.rock],
    },
    litter: [tuftOf('#1f7a5a', '#a8f08a'), yard.bloom],
  },
  // Gray Howl: silver grass below a moon that never sets
  {
    ground: {
      grass: ['#8a9cd0', '#b4c4ec', '#f0f6ff'],
      paving: { kind: 'stones', count: 6, colours: ['#d8e0f8', '#b0bce0', '#7484b8'] },
      paved: 0.55,
    },
    stone: ['#5f70b0', '#dce6ff'],
    night: [0.62, 0.68, 0.92],
    light: { sun: '#e8eeff', sky: '#c8d8ff', floor: '#8088c0' },
    fog: '#5a6cb0',
    clouds: '#e0e8ff',
    sign: signs.moon('#3a4a8a', 0.34),
    weather: [creeping('#ffffff', '58'), rising({ sprite: 'spark', colour: '#f0f4ff', count: 60 })],
    things: {
      rim: [yard.pine],
      tall: [yard.pine, yard.deadTree],
      lamps: [painted(realm.crystal, [['#8aa0f0', '#ffffff']], { colour: '#c8d8ff' })],
      gems: [yard.rock],
      middling: [yard.deadTree, yard.rock],
    },
    litter: [tuftOf('#7a8cc8', '#f4f8ff'), tuftOf('#7a8cc8', '#f4f8ff'), realm.bones],
  },
  // Count Tomato: his teeth have only ever met vegetables
  {
    ground: {
      grass: ['#4a8a5a', '#6cb070', '#b8e89a'],
      paving: { kind: 'slabs', count: 4, colours: ['#fff0dc', '#d8c4b4', '#7a9a70'] },
      paved: 0.8,
      light: [1, 0.97, 0.9],
    },
    stone: ['#8a6a70', '#fff0e4'],
    night: [0.86, 0.78, 0.84],
    light: { sun: '#ffe0d0', sky: '#f0e0f4', floor: '#b07088' },
    fog: '#8a3a58',
    clouds: '#ffa0a8',
    sign: signs.flower('#8a1f3a', 0.3),
    weather: [falling({ sprite: 'leaf', colour: ['#ff5a6a', '#d82f4a'], spin: [-120, 120], count: 120 })],
    things: {
      landmark: [keepsakes.tomatoes],
      rim: [keepsakes.tomatoes],
      tall: [realm.column, keepsakes.tomatoes],
      lamps: [yard.post],
      gems: [keepsakes.tomatoes],
      long: [house.coffin],
      middling: [keepsakes.tomatoes, house.tub],
      small: [yard.jar],
    },
    litter: [roses, roses, yard.tuft],
  },
  // Hothead: mind the gaps
  {
    ground: {
      grass: ['#d84a1f', '#ff8a2a', '#ffe27a'],
      paving: { kind: 'stones', count: 5, colours: ['#8e94b4', '#6a6f92', '#a8283c'] },
      paved: 0.93,
      light: [1.15, 0.98, 0.85],
    },
    stone: ['#3a2030', '#9a707a'],
    night: [0.95, 0.72, 0.72],
    light: { sun: '#ffe0b0', sky: '#ffd8c8', floor: '#d86a4a' },
    fog: '#a83a2a',
    clouds: '#ff9a4a',
    sign: signs.flame('#5a1a1f', 0.34),
    weather: [
      rising({ sprite: 'spark', colour: ['#fff0a0', '#ff7a2a', '#ff3a1f'], count: 150, speed: [0.8, 2] }),
    ],
    things: {
      landmark: [keepsakes.vent],
      rim: [basalt],
      tall: [basalt, keepsakes.vent],
      lamps: [keepsakes.vent],
      gems: [painted(realm.crystal, [['#c8281f', '#ffc04a']], { colour: '#ff7a3a' })],
      middling: [keepsakes.vent],
    },
    litter: [realm.rubble],
  },
  // Lord Fridge: please close the door
  {
    ground: {
      grass: ['#3a6ac0', '#5a90dc', '#a8dcff'],
      paving: { kind: 'stones', count: 4, colours: ['#6a9ae0', '#4672c0', '#a8e8ff'] },
      paved: 0.85,
      light: [0.85, 0.95, 1],
    },
    stone: ['#3a62b0', '#c0ecff'],
    night: [0.72, 0.86, 1],
    light: { sun: '#eef6ff', sky: '#c0e4ff', floor: '#6a8ae0' },
    fog: '#2f5ab0',
    clouds: '#a8e0ff',
    sign: signs.flake('#e8faff', 0.3),
    weather: [
      falling({ sprite: 'spark', colour: '#e8faff', spin: 60, count: 160 }),
      creeping('#e8faff', '40'),
    ],
    things: {
      landmark: [keepsakes.fridge],
      rim: [realm.crystal],
      tall: [realm.crystal, keepsakes.fridge],
      lamps: [realm.crystal],
      middling: [keepsakes.snowman, realm.crystal],
    },
    litter: [realm.rubble],
    pools: [pool('#5a9ae0', '#7ab8f0', '#e8faff')],
  },
];
