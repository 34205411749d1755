/** The fourth realm: a canyon, a shrine in spring, a wheat field, a beach, a nightmare. */
import { keepsakes, pool } from '../../things/keepsakes';
import { realm } from '../../things/realm';
import { bloomOf, tuftOf } from '../../things/tuft';
import { yard } from '../../things/yard';
import { type Home, painted } from './home';
import { signs } from './signs';
import { creeping, falling, rising } from './weather';

/**
 * Describes the last five terraces, again as data that is complete once the module has loaded. A
 * small helper turns one dead tree into corals of different colours, and the other recoloured
 * things are made next to it, before the entries that name them. Each entry joins these with ready
 * things, a sign and weather from the helpers. In homes they come after the three other realms, so
 * their places depend on how many entries those hold.
 */
const coral = (low: string, high: string) => painted(yard.deadTree, [[low, high]]);
/**
 * Only the first piece of yard.deadTree is given a pair, from '#d83a6a' to '#ffa8b8'; if the tree
 * has more pieces, they keep their colours. The plain tree stays unchanged for the homes that use
 * it dead.
 */
const pinkCoral = coral('#d83a6a', '#ffa8b8');
/**
 * A second object of the same shape. Old Tide's rim and tall list both corals, while gems takes
 * only the pink one and middling only this one.
 */
const goldCoral = coral('#e8742a', '#ffe08a');
/**
 * The only litter of the Straw Witch, whose growth of 2.3 makes it 2.3 times the usual size.
 * Growth belongs to the whole home and not to the tuft, so anything added to that litter would be
 * enlarged as well.
 */
const wheat = tuftOf('#c8842a', '#fff08a');
/**
 * Recolours the crystal's first piece and the lamp together; with the lamp left out, a pink
 * crystal would keep the light of the plain one. The rest of the lamp's values come from
 * realm.crystal, so a change made there reaches this copy too.
 */
const dream = painted(realm.crystal, [['#c81f8a', '#ffc0f0']], { colour: '#ff5ac0' });

/**
 * With five entries in each realm before them, these are 15 to 19 in homes. The Nightmare King
 * names only lamps, gems and middling, so the landmark, rim, tall, long and small ruins of the
 * temple stay on his terrace. Old Tide leaves out lamps and long, and Rocky only long. Rocky's
 * columns are the plain realm.column, which hewn can recognise and give his stone, '#a0523a' to
 * '#ffcc98'; painting them here would end that, because a painted copy is another object.
 */
export const legends: readonly Home[] = [
  // Rocky: the canyon is his family album
  {
    ground: {
      grass: ['#d89058', '#f0b478', '#ffdca8'],
      paving: { kind: 'stones', count: 4, colours: ['#f8c898', '#d8a074', '#9a5a44'] },
      paved: 0.75,
      light: [1, 0.92, 0.8],
    },
    stone: ['#a0523a', '#ffcc98'],
    night: [1, 0.86, 0.78],
    light: { sun: '#fff0d0', sky: '#ffe8d0', floor: '#c88060' },
    fog: '#d08a5a',
    clouds: '#ffd8a8',
    sign: signs.runes('#7a3a2a', 0.34),
    weather: [rising({ sprite: 'spark', colour: '#7af4ff', count: 80 }), creeping('#ffe8c0', '34')],
    things: {
      landmark: [keepsakes.menhir],
      rim: [realm.column],
      tall: [keepsakes.cactus, realm.column],
      lamps: [keepsakes.menhir],
      gems: [keepsakes.cactus, yard.rock],
      middling: [keepsakes.menhir, keepsakes.cactus],
      small: [yard.rock],
    },
    litter: [tuftOf('#a87a3a', '#f0d88a'), realm.rubble, realm.bones],
  },
  // Madam Midnight: she only comes out for the blossoms, and for fish
  {
    ground: {
      grass: ['#e89ab8', '#f8c0d4', '#fff0f4'],
      paving: { kind: 'slabs', count: 5, colours: ['#ffe8e8', '#e8c4cc', '#c8849c'] },
      paved: 0.6,
      light: [1, 0.94, 0.94],
    },
    stone: ['#b8688a', '#fff0f0'],
    night: [0.95, 0.85, 0.92],
    light: { sun: '#fff0e4', sky: '#ffe8f4', floor: '#d88ab0' },
    fog: '#d87aa0',
    clouds: '#fff0f8',
    sign: signs.paw('#a83a6a', 0.3),
    weather: [
      falling({
        sprite: 'leaf',
        colour: ['#ffffff', '#ff9ac0'],
        spin: [-120, 120],
        size: [0, 0.28, 0.28, 0.22],
      }),
    ],
    things: {
      landmark: [keepsakes.torii],
      rim: [yard.tree],
      tall: [yard.tree, yard.post],
      lamps: [yard.post],
      gems: [yard.guardian],
      long: [keepsakes.torii],
      middling: [yard.tree, yard.guardian],
      small: [yard.guardian],
    },
    litter: [bloomOf('#ffe27a', '#ff7aa8', '#ffffff'), tuftOf('#c8688a', '#ffe0ec')],
  },
  // Straw Witch: the wheat whispers what she wants to hear
  {
    ground: {
      grass: ['#f0b83a', '#ffe27a', '#fffac8'],
      paving: { kind: 'stones', count: 7, colours: ['#f4d88a', '#d8b45a', '#a88a2a'] },
      paved: 0.2,
      light: [1, 0.98, 0.8],
    },
    stone: ['#a08a3a', '#fff0b0'],
    night: [0.96, 0.88, 0.82],
    light: { sun: '#fff0b8', sky: '#f4f0e0', floor: '#b0a070' },
    fog: '#6a9a4a',
    clouds: '#c8ff8a',
    sign: signs.spiral('#7a5a10', 0.32),
    weather: [rising({ sprite: 'spark', colour: '#8cff5a', count: 130 })],
    things: {
      landmark: [yard.scarecrow],
      rim: [yard.scarecrow, keepsakes.hay],
      tall: [yard.scarecrow, keepsakes.hay],
      lamps: [painted(yard.jack, [['#5a2f90', '#a87ae0'], '#b8ff7a'], { colour: '#8cff5a' })],
      gems: [keepsakes.hay],
      long: [yard.cart],
      middling: [keepsakes.hay, yard.scarecrow],
      small: [yard.pumpkin],
    },
    litter: [wheat],
    growth: 2.3,
  },
  // Old Tide: the beach is his bath mat
  {
    ground: {
      grass: ['#f4dca4', '#fff0cc', '#ffffff'],
      paving: { kind: 'stones', count: 4, colours: ['#fffae8', '#f8e8c8', '#9ae8e4'] },
      paved: 0.5,
      light: [1, 0.97, 0.84],
    },
    stone: ['#b89a78', '#fffaec'],
    night: [0.95, 0.95, 0.98],
    light: { sun: '#fff6e0', sky: '#d8f8ff', floor: '#c0b090' },
    fog: '#2fa0c0',
    clouds: '#c8ffff',
    sign: signs.waves('#1f8aa0', 0.36),
    weather: [
      rising({
        sprite: 'ring',
        colour: ['#e0ffff00', '#e0ffffd0', '#ffffff00'],
        size: [0.16, 0.34, 0.4],
        count: 110,
      }),
    ],
    things: {
      landmark: [keepsakes.shell],
      rim: [pinkCoral, goldCoral],
      tall: [goldCoral, pinkCoral],
      gems: [keepsakes.shell, pinkCoral],
      middling: [keepsakes.shell, goldCoral],
      small: [keepsakes.shell],
    },
    litter: [realm.rubble, tuftOf('#2f9a7a', '#a8f0b0')],
    pools: [pool('#6ac8d0', '#8ae4e8', '#ffffff')],
  },
  // Nightmare King: whoever sees the skull should wake up by now
  {
    ground: {
      grass: ['#3a8a88', '#64b8a8', '#c8ffe4'],
      paving: { kind: 'slabs', count: 3, colours: ['#e4fff4', '#a8d8cc', '#8a2f90'] },
      paved: 0.9,
      light: [0.95, 1, 0.92],
    },
    stone: ['#4a4a80', '#d4f0e8'],
    night: [0.78, 0.66, 0.86],
    light: { sun: '#fff4f8', sky: '#e0e8ff', floor: '#c04ab0' },
    fog: '#5a1f7a',
    clouds: '#ff7ad8',
    sign: signs.spiral('#8a1f88', 0.34),
    weather: [
      rising({
        sprite: 'skull',
        colour: ['#ff7ad000', '#ff7ad0a0', '#ff7ad000'],
        size: [0.3, 0.5, 0.6],
        count: 46,
      }),
      creeping('#ff9ae0', '40'),
    ],
    things: { lamps: [dream], gems: [dream], middling: [dream, realm.stump] },
    litter: [realm.bones, realm.bones, realm.rubble],
  },
];
