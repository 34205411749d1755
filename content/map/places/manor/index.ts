/** Hide-and-seek takes place in a house whose roof has gone. Corridors run around its yard; every room has two doors. */
import { type V3, v3 } from '../../../model/solid';
import { blocksOf, gridSpots, roomAround, spread } from '../../blocks';
import { chance } from '../../chance';
import { inlay, ring, star } from '../../marks';
import type { Barrier, Plan, Room, Row, Spot } from '../../plan';
import { house } from '../../things/house';
import { houseNight, type PropName, props } from '../../things/props';
import { yard } from '../../things/yard';
import { type Area, chambers, corridors, crossings, doors, fromLeft, fromNear, fromRight } from './rooms';
import { findWalls, middleOf, wallRow } from './walls';

/**
 * Serves the trees and then the growth. The graves draw from a generator of their own next to the
 * chambers, so changes there don't move anything here.
 */
const random = chance(22);
/**
 * Used for the walls as well as for the walkable floor at the end, which keeps the two in step.
 */
const areas = [...chambers.map(({ area }) => area), ...corridors];
/**
 * Crossings are passed as openings too, or walls would close the corridors where they meet.
 */
const walls = findWalls(areas, [...doors, ...crossings]);
const doorposts = doors.flatMap(({ across, at, from, to }) =>
  [from, to].map((end): Row => (across ? [house.doorpost, end, at] : [house.doorpost, at, end, 90])),
);
/**
 * The plan's house has a barrier of its own at this place, so the two have to be moved together.
 * The hall's near wall is at z = -41, right behind it.
 */
const moonDoor: Row = [house.moonDoor, 0, -39.9, fromNear, 1.02];

/**
 * For areas only; the imported middleOf is used for the doors.
 */
const centreOf = ([left, near, right, far]: Area): Spot => [(left + right) / 2, (near + far) / 2];
/**
 * Adds the room's middle to its furniture's places. The library's middle is (-20, -12.5), so its
 * rug at (2, -1.9) comes to lie at (-18, -14.4).
 */
const furniture = chambers.flatMap(({ area, furniture: rows }) => {
  const [x, z] = centreOf(area);
  return rows.map(([thing, dx, dz, turn, size]): Row => [thing, x + dx, z + dz, turn, size]);
});

/**
 * These places are the house's own, not counted from a room's middle. The things are missing from
 * the plan's things and are passed on under house, yet props and spawns still have to avoid them.
 */
const hides: NonNullable<Plan['house']>['hides'] = {
  ZhuZi2: [-5.8, 5.8].flatMap((x) => [5, 11.2].map((z): Row => [house.column, x, z])),
  GuanCai: [
    [house.coffin, -22.4, -28, 4],
    [house.coffin, -18.2, -28, -3],
    [house.coffin, -14, -28, 6],
  ],
};

/** On the walls of the corridors, between the doors. */
const wallLamps = [-1, 1].flatMap((side): Row[] => [
  ...[-6, 6].map((z): Row => [house.lamp, 13.4 * side, z, side < 0 ? fromLeft : fromRight]),
  ...[-11, 1].map((z): Row => [house.lamp, 9.6 * side, z, side < 0 ? fromRight : fromLeft]),
  [house.lamp, 5 * side, 18.4],
  [house.lamp, 5 * side, -18.4, fromNear],
]);

const fixed = [...wallLamps, ...walls.map(wallRow), ...doorposts, moonDoor, ...furniture];
/**
 * Has to exist before props and spawns are spread. Trees and growth aren't part of it.
 */
const blocks = blocksOf([...fixed, ...hides.ZhuZi2, ...hides.GuanCai]);

const king: Spot = [0, -29.6];
/** People walk around these, so what can be broken keeps a passage free. Along walls it doesn't have to. */
const islands = blocksOf([...furniture, ...hides.ZhuZi2, ...hides.GuanCai]);
/**
 * The least room a prop needs around it, both towards furniture or hides and towards doorways.
 */
const passage = 2.25;
const doorways = doors.map(middleOf);
/**
 * Gives doorways the shape of small blocks, so that roomAround can measure the distance to them as
 * it does for furniture.
 */
const openings = doorways.map(([x, z]) => ({ x, z, turn: 0, size: 0.6 }));

/** All kinds in turn, so that a ghost finds its like in every part of the house. */
const names = Object.keys(props) as PropName[];
/**
 * Shared by the rooms, so the next room goes on with the kinds where the last one stopped.
 */
let next = 0;
const rooms = chambers.map(({ area, kingsWay, kingsReturn, props: count }): Room => {
  const [left, near, right, far] = area;
  const [x, z] = centreOf(area);
  // Walls are no islands: near them only the margin of 1.4 and the blocks count, so props may
  // stand close to a wall but not in the middle of a way.
  const places = gridSpots([left + 1.4, near + 1.4], [right - 1.4, far - 1.4], 0.7).filter(
    (place) => roomAround(islands, ...place) > passage && roomAround(openings, ...place) > passage,
  );
  // The king's own path through the room stays free as well, not just the doors.
  const taken = [...doorways, kingsWay, king, [0, 0] as const];
  // The turn is the angle from the prop towards the room's middle: 0 if the middle lies straight
  // ahead at a higher z, 90 if it lies at a higher x.
  const standing = spread(count, places, blocks, 1.05, taken).map((at) => ({
    name: names[next++ % names.length]!,
    at,
    turn: Math.round((Math.atan2(x - at[0], z - at[1]) * 180) / Math.PI),
  }));
  return { at: kingsWay, again: kingsReturn, props: standing };
});

const hidden = rooms.flatMap((room) => room.props.map(({ at }) => at));
/**
 * Low edges count as inside, high ones don't, so rooms that touch never share a point. Corridors
 * give undefined.
 */
const areaAt = (x: number, z: number) =>
  chambers.find(({ area: [left, near, right, far] }) => x >= left && x < right && z >= near && z < far);
/** How many rooms the king has searched when he comes by. */
const turnOf = ([x, z]: Spot) => {
  // Straight distances to the king's point in each room, walls ignored.
  const ways = chambers.map(({ kingsWay }) => Math.hypot(kingsWay[0] - x, kingsWay[1] - z));
  // The index works as a turn because chambers are listed in the order of his search. From (-11.5,
  // -12) the library's point is nearest, which gives 2. In a tie the earlier room wins.
  return ways.indexOf(Math.min(...ways));
};
/**
 * The chamber at the origin is the yard; one has to remain there, as the result is used unchecked.
 * The list is sorted in place below.
 */
const begins = spread(
  15,
  [...corridors, areaAt(0, 0)!.area].flatMap(([left, near, right, far]) =>
    gridSpots([left + 1.5, near + 1.5], [right - 1.5, far - 1.5], 1),
  ),
  blocks,
  1.2,
  hidden,
);
/** Where there are few ghosts, they begin where he searches first: nobody waits long for him. */
const spawns: Spot[] = [king, ...begins.sort((a, b) => turnOf(a) - turnOf(b))];

/**
 * The outer bounds of the areas, kept by hand. They must be changed along with the rooms, or light
 * and paving would end in the wrong place.
 */
const isInside = (x: number, z: number) => Math.abs(x) <= 26 && z >= -41 && z <= 33;

const lightAt = (x: number, z: number): V3 =>
  isInside(x, z) ? (areaAt(x, z)?.floor ?? [0.8, 0.5, 0.5]) : [0.3, 0.3, 0.42];

/** Between the floors of two rooms, so that they change below the wall. */
const around = (x: number, z: number, valuesAt: (x: number, z: number) => readonly number[]): number[] => {
  // Samples half a unit to either side, so that tints and paving blend across one unit.
  const corners = [-0.5, 0.5].flatMap((dx) => [-0.5, 0.5].map((dz) => valuesAt(x + dx, z + dz)));
  // At the outer wall by the bath, two samples give 0.62 and two from outside 0.3, so red becomes
  // 0.46.
  return corners[0]!.map((_, i) => corners.reduce((sum, values) => sum + values[i]! / 4, 0));
};

/** Around the house, far enough for the camera to back out of it. */
const trees = Array.from({ length: 48 }, (_, i): Row => {
  const [sin, cos] = [Math.sin(i * 0.131), Math.cos(i * 0.131)];
  // The way to the edge of a rectangle in this direction; a sine of 0 gives Infinity, which the
  // minimum discards. Every third tree starts a new stagger of 0, 2.4 and 4.8.
  const far = Math.min(34 / Math.abs(sin), 45 / Math.abs(cos)) + (i % 3) * 2.4 + random() * 2;
  // Centred on z = -4, halfway between the house's ends at -41 and 33.
  const [x, z] = [sin * far, cos * far - 4];
  return [i % 5 ? yard.pine : yard.deadTree, x, z, random() * 360, 1.6 + random() * 0.7];
});

/**
 * Shifted first and tested afterwards, so nothing grows outside a garden. The flag is asked before
 * random, so spots elsewhere use up no draw for it.
 */
const growth = gridSpots([-25, -40], [25, 32], 1.7)
  .map(([x, z]): Spot => [x + random(), z + random()])
  .filter(([x, z]) => areaAt(x, z)?.garden && random() < 0.42)
  .map(([x, z]): Row => [random() < 0.85 ? yard.tuft : yard.bloom, x, z, random() * 360, 1 + random() * 0.5]);

const seal = '#c07aff';

export const manor: Plan = {
  things: [...fixed, ...trees, ...growth],
  night: houseNight,
  ground: {
    reach: 56,
    step: 1,
    // Leaves the trees just enough ground: they reach at most 40.8 to the sides and from z = -55.8
    // to 47.8.
    holds: (x, z) => Math.abs(x) < 43 && z > -56 && z < 48,
    // Wooden chambers and corridors count as 1, other chambers and the outside as 0. The second
    // areaAt decides only where the flag is undefined.
    paved: (x, z) =>
      around(x, z, (a, b) => [isInside(a, b) && (areaAt(a, b)?.wooden ?? !areaAt(a, b)) ? 1 : 0])[0]!,
    light(x, z) {
      // Kept in a variable so that the four samples are taken once and not again for each
      // component.
      const light = around(x, z, lightAt);
      return v3((k) => light[k]!);
    },
    pictures: {
      grass: { kind: 'slabs', count: 7, colours: ['#a9a4d8', '#8780ba', '#5c5590'] },
      paving: { kind: 'planks', count: 10, colours: ['#c08a78', '#9a6560', '#5a3548'] },
    },
  },
  floor: areas.map(([left, near, right, far]) => [
    [left, near],
    [left, far],
    [right, far],
    [right, near],
  ]),
  fog: { colour: '#373232', start: 20, end: 100 },
  sky: {
    colours: [
      [-14, '#9a6ad8'],
      [-4, '#6a44b8'],
      [1, '#4a2f9a'],
      [6, '#1d1450'],
      [90, '#1d1450'],
    ],
    moon: { turn: -13, height: 2.6, size: 2.4, colour: '#fff0c8' },
    stars: { count: 300, colour: '#ffffff' },
  },
  marks: [
    ...star(seal, 3.4, 6, 2, 0.12, 0.3),
    ring(seal, [3.4, 3.55], [0.35, 0.35]),
    ...inlay([3.7, 4.5]),
  ].map((flat) => {
    // Moves a mark from the origin to the king's place; height and alpha are kept.
    const moved = (corners: typeof flat.from) =>
      corners.map(([x, y, z, alpha]) => [x + king[0], y, z + king[1], alpha] as const);
    return { ...flat, from: moved(flat.from), to: moved(flat.to) };
  }),
  safeArea: [ring(seal, [1, 1.002], [0.4, 0])],
  weather: [
    {
      height: 0.4,
      flat: 0.01,
      layers: [
        {
          sprite: 'glow',
          count: 60,
          life: [12, 20],
          over: 20,
          loop: true,
          warm: true,
          radius: 36,
          speed: 0.3,
          face: 'ground',
          size: [4, 7, 5],
          colour: ['#b8b0ff00', '#b8b0ff30', '#b8b0ff00'],
          turn: [0, 360],
        },
      ],
    },
  ],
  spawns,
  gifts: [
    [-11.5, 16.5],
    [11.5, 16.5],
    [0, -16.5],
  ],
  house: {
    rooms,
    walls: [{ at: [0, -39.9], half: [9.2, 4.4, 0.8] }],
    corridors: [
      ...[-11.5, 11.5].flatMap((x) =>
        [-15, -5, 5, 15].map((z): Barrier => ({ at: [x, z], half: [2.2, 1.2, 0.5] })),
      ),
      ...[-16.5, 16.5].flatMap((z) =>
        [-5.5, 5.5].map((x): Barrier => ({ at: [x, z], half: [2.2, 1.2, 0.5], turn: 90 })),
      ),
    ],
    hides,
  },
};
