/** Hide-and-seek takes place in a house whose roof has gone. Corridors run around its yard; every room has two doors. */

import type { V3 } from '../../model/solid';
import { type Block, blocksOf, gridSpots, spread } from '../blocks';
import { chance } from '../chance';
import { ring, star } from '../marks';
import type { Barrier, Plan, Room, Row, Spot } from '../plan';
import { house, rug, wall, wallHeight } from '../things/house';
import { houseNight, type PropName, props } from '../things/props';
import type { Thing } from '../things/thing';
import { yard } from '../things/yard';

/**
 * The order is lowest x, lowest z, highest x, highest z, so [-10, -46, 10, -24] is 20 wide and 22
 * deep. areaAt and findWalls compare the numbers as low and high ends; a swapped pair would match
 * no point and get no wall.
 */
type Area = readonly [left: number, near: number, right: number, far: number];
/**
 * Turn is in degrees and size is a factor. Either may be left out and then goes into the Row as
 * undefined.
 */
type Furniture = readonly (readonly [thing: Thing, x: number, z: number, turn?: number, size?: number])[];

interface Chamber {
  area: Area;
  /** The floor's tint, and whether it is of wood. */
  floor: readonly [number, number, number];
  /**
   * Left out, the floor counts as not wooden. Corridors are no chambers, and the plan's paved
   * gives them planks without this flag.
   */
  wooden?: boolean;
  /** Places are counted from the room's middle. */
  furniture: Furniture;
  /**
   * How many props spread is asked to place in this room.
   */
  props: number;
}

/**
 * One sequence serves the graves first, then the trees, then the growth, in the order in which the
 * module is evaluated. A further call early on would change what is drawn after it.
 */
const random = chance(21);

/** Facing into the room from its left and right walls; at 0 a thing looks at the near one. */
const [fromLeft, fromRight, fromNear] = [-90, 90, 180];

/**
 * Other code picks rooms by their index: 1 is the yard where ghosts may begin, and 1, 9 and 13 are
 * the gardens where grass grows. A room inserted or moved here means changing those numbers too.
 * The order also decides which kinds of props a room gets.
 */
const chambers: readonly Chamber[] = [
  // the hall in which the king is sealed
  {
    area: [-10, -46, 10, -24],
    floor: [0.72, 0.56, 0.78],
    props: 4,
    furniture: [
      ...[-1, 1].flatMap((side) => [-3.2, 3.4].map((z) => [house.seal, side * 3.9, z, 0] as const)),
      [yard.stoneLamp, -8.2, -6, 0, 1.3],
      [yard.stoneLamp, 8.2, -6, 0, 1.3],
      [house.blueLamp, -9.4, 3, fromLeft],
      [house.blueLamp, 9.4, 3, fromRight],
    ],
  },
  // the yard in the middle, under an old tree
  {
    area: [-11, -18, 11, 3],
    floor: [0.8, 0.86, 0.86],
    props: 6,
    furniture: [
      [yard.well, -5.4, 4.6, 0, 1.1],
      [yard.tree, 6.2, 5.4, 30, 0.95],
      [yard.rock, 7.8, 6.8, 30, 1.2],
      [yard.stoneLamp, -8.8, -8, 0, 1.2],
      [yard.stoneLamp, 8.8, -8, 0, 1.2],
      [yard.bamboo, -9, 8.6, 0],
      [yard.bush, 4.4, 7.6, 0, 1.2],
      [yard.mushrooms, 5, 3.6],
    ],
  },
  // the banquet hall
  {
    area: [-11, 3, 11, 18],
    floor: [0.95, 0.66, 0.6],
    wooden: true,
    props: 7,
    furniture: [
      [rug('#b83a5a', 6, 3.4), 0, 0],
      [house.altar, 0, 0.2, 0, 1.1],
      [house.lamp, -10.4, -5, fromLeft],
      [house.lamp, 10.4, -5, fromRight],
      [house.painting, -5, 7.1],
      [house.scroll, 5, 7.1],
    ],
  },
  // the library
  {
    area: [-33, -24, -17, -8],
    floor: [0.82, 0.66, 0.66],
    wooden: true,
    props: 5,
    furniture: [
      [rug('#3f8f7a', 3.6, 2.4), 2.6, -2.4],
      [house.shelf, -4.6, 7.2],
      [house.shelf, -1.7, 7.2],
      [house.shelf, 4.8, 7.2],
      [house.shelf, -4.4, 0.6, 0],
      [house.shelf, -1.6, 0.6, 0],
      [house.lamp, -7.4, -3, fromLeft],
      [house.scroll, 2, 7.4],
    ],
  },
  // the bedroom
  {
    area: [-33, -8, -17, 8],
    floor: [0.78, 0.6, 0.86],
    wooden: true,
    props: 5,
    furniture: [
      [rug('#6a4fc8', 3, 3), -1, -2],
      [house.bed, -5, 5.6, 0],
      [house.screen, 0.4, 2.6, 12],
      [house.blueLamp, -7.4, -2, fromLeft],
      [house.painting, 2.4, 7.4],
    ],
  },
  // the music room
  {
    area: [-33, 8, -17, 24],
    floor: [0.9, 0.7, 0.62],
    wooden: true,
    props: 5,
    furniture: [
      [rug('#c7643a', 3.4, 2.6), 0, -1],
      [house.drum, -5.8, 4.6, -20, 1.2],
      [house.drum, -3.2, 5.8, 0, 0.9],
      [house.screen, 3.8, 5.4, -10],
      [house.lamp, -7.4, -2.4, fromLeft],
      [yard.banner, -6.8, -6.6, 0, 0.9],
    ],
  },
  // the kitchen
  {
    area: [17, -24, 33, -8],
    floor: [0.78, 0.74, 0.74],
    props: 5,
    furniture: [
      [house.stove, 3, 6.9, 0, 1.1],
      [house.shelf, -1.6, 7.2],
      [yard.jar, 6.8, 6.6, 0, 1.1],
      [yard.pumpkin, 6.9, 5.2],
      [yard.pumpkin, 6.4, 4.2, 40, 0.8],
      [house.lamp, 7.4, -3, fromRight],
    ],
  },
  // the bath
  {
    area: [17, -8, 33, 8],
    floor: [0.62, 0.78, 0.9],
    props: 5,
    furniture: [
      [house.tub, 3.6, 3.8, 0, 1.35],
      [house.screen, -1.4, 5, 10],
      [house.blueLamp, 7.4, -2, fromRight],
      [yard.bamboo, 6.8, 6.6],
    ],
  },
  // where the paper servants are made
  {
    area: [17, 8, 33, 24],
    floor: [0.92, 0.68, 0.7],
    wooden: true,
    props: 5,
    furniture: [
      [rug('#3f6fb8', 3.2, 2.6), 0, 0],
      [house.shelf, 5, 7.2],
      [house.altar, -1, 6.8, 0, 0.95],
      [yard.banner, 6.6, -6.4, 0, 0.9],
      [yard.banner, 6.6, -3.6, 0, 0.9],
      [house.lamp, 7.4, 1, fromRight],
    ],
  },
  // the garden of the dead
  {
    area: [-33, 24, -11, 40],
    floor: [0.66, 0.86, 0.8],
    props: 5,
    furniture: [
      ...[0, 1, 2, 3, 4, 5].map(
        (i) =>
          [
            i === 4 ? yard.cross : yard.grave,
            -8.4 + (i % 3) * 2.6,
            2.2 + Math.floor(i / 3) * 3,
            8 - random() * 16,
            1.15,
          ] as const,
      ),
      [yard.deadTree, 7.4, 4.6, 40, 1.2],
      [yard.guardian, 2.2, 6, 0, 1.2],
      [yard.stoneLamp, -9, -4, 0, 1.2],
      [yard.stoneLamp, 4.4, 2.2, 0, 1.2],
      [yard.bush, 9, 6.4, 0, 1.3],
    ],
  },
  // the hall of the ancestors
  {
    area: [-11, 24, 11, 40],
    floor: [0.84, 0.58, 0.62],
    wooden: true,
    props: 5,
    furniture: [
      [rug('#b83a5a', 2, 6), 0, -1.4],
      ...[-7, 7].flatMap((x) => [-4, 4].map((z) => [house.column, x, z] as const)),
      [house.altar, 0, 6.8, 0, 1.3],
      [house.scroll, -5, 7.5, 0, 1.1],
      [house.scroll, 5, 7.5, 0, 1.1],
      [house.lamp, -10.4, 0, fromLeft],
      [house.lamp, 10.4, 0, fromRight],
    ],
  },
  // the pumpkin cellar
  {
    area: [11, 24, 33, 40],
    floor: [0.8, 0.7, 0.66],
    props: 5,
    furniture: [
      [yard.jack, -6, 6, 10, 1.3],
      [yard.jack, 8.8, 4.8, -20, 1.4],
      [yard.pumpkin, 7.4, 6.4, 0, 1.4],
      [yard.pumpkin, 9.2, 6.6, 60, 1.1],
      [yard.pumpkin, -4.4, 6.6, 60, 1.2],
      [yard.cart, 1.4, 5.6, 10, 1.1],
      [yard.scarecrow, 4.4, 6, 0, 1.2],
      [house.lamp, 10.4, -2, fromRight],
    ],
  },
  // the room of coffins
  {
    area: [-33, -46, -10, -24],
    floor: [0.66, 0.62, 0.82],
    props: 6,
    furniture: [
      [house.blueLamp, -10.9, -2, fromLeft],
      [house.blueLamp, 0, 10.4],
      [house.altar, -5.4, 10, 0, 1.1],
      [yard.deadTree, -9.6, 8.6, 30],
      [yard.bonfire, 0.4, -7.6, 0, 0.9],
    ],
  },
  // the wild garden
  {
    area: [10, -46, 33, -24],
    floor: [0.7, 0.9, 0.82],
    props: 6,
    furniture: [
      [yard.bamboo, 9.8, 9, 0, 1.2],
      [yard.bamboo, 8, 9.4, 90, 1.1],
      [yard.tree, -7.6, 8.2, 80, 0.95],
      [yard.rock, -8.9, 9.8, 20, 1.2],
      [yard.arch, 1.6, 1, 6, 1.2],
      [yard.rock, 6, -5.6, 70, 1.2],
      [yard.bush, -5.6, 9.4, 0, 1.3],
      [yard.bush, 9.8, -2, 0, 1.3],
      [yard.stoneLamp, -3, -4.6, 0, 1.2],
      [yard.stoneLamp, 5.6, 6.8, 0, 1.2],
      [yard.mushrooms, 3.4, 3.8, 0, 1.3],
      [yard.mushrooms, -6, -2.8, 60, 1.3],
    ],
  },
];

/**
 * Four strips around the yard and the banquet hall, touching at their edges without overlapping.
 * Since areaAt knows only chambers, a point in here yields undefined, which the light and the
 * paving take as the sign of a corridor.
 */
const corridors: readonly Area[] = [
  [-17, -24, -11, 24],
  [11, -24, 17, 24],
  [-11, -24, 11, -18],
  [-11, 18, 11, 24],
];

/**
 * A stretch parallel to one of the axes. Sides of rooms, doors and finished walls share this
 * shape, so that they can be compared and cut against one another.
 */
interface Line {
  /** Runs along x; else along z. */
  across: boolean;
  /**
   * The coordinate that stays the same: z for a line across, x for the others.
   */
  at: number;
  /**
   * The lower end on the other axis. It has to be below the upper one, as covers looks for places
   * strictly between them.
   */
  from: number;
  to: number;
}

/**
 * Width of an ordinary door; the crossings pass their own.
 */
const gap = 3.6;
/**
 * Makes an opening from its middle: door(false, 17, 16) lies on x = 17 and runs from z = 14.2 to
 * 17.8.
 */
const door = (across: boolean, at: number, middle: number, wide = gap): Line => ({
  across,
  at,
  from: middle - wide / 2,
  to: middle + wide / 2,
});
/**
 * Side mirrors the doors from left to right, except for those between the king's hall and its
 * neighbours, which lie at z = -43 on the left and -39 on the right. The fixed coordinate must be
 * exactly that of a room's side, because findWalls compares with ===; a door that is slightly off
 * would cut no hole.
 */
const doors: readonly Line[] = [
  ...[-1, 1].flatMap((side) => [
    ...[-16, 0, 16].map((z) => door(false, 17 * side, z)),
    door(false, 11 * side, -8),
    door(false, 11 * side, 11),
    door(true, 24, 14 * side),
    door(true, -24, 14 * side),
    door(false, 11 * side, 32),
    door(true, -24, 26 * side),
    door(true, 24, 27 * side),
    door(true, -8, 21 * side),
    door(false, 10 * side, -41 + side * 2),
  ]),
  ...[-24, -18, 3, 18, 24].map((z) => door(true, z, 0)),
];
/** Where corridors meet. */
const crossings = [-21, 21].flatMap((z) => [-11, 11].map((x) => door(false, x, z, 5.4)));

/**
 * Chambers and corridors together fill the house's rectangle. Walls and the walkable floor are
 * both derived from this list, so they can't drift apart.
 */
const areas = [...chambers.map(({ area }) => area), ...corridors];

/** The sides of all rooms, joined where they lie on one line, without the doors. */
function findWalls(): Line[] {
  // Neighbours both contribute their common border, so the same stretch can turn up twice here;
  // the loop below makes one wall of it.
  const sides = areas.flatMap(([left, near, right, far]): Line[] => [
    { across: true, at: near, from: left, to: right },
    { across: true, at: far, from: left, to: right },
    { across: false, at: left, from: near, to: far },
    { across: false, at: right, from: near, to: far },
  ]);
  // Crossings cut holes just as doors do, but they get no doorposts, as those are made from the
  // doors alone.
  const openings = [...doors, ...crossings];
  // Gathers the places on the line at which something can change: where a side or an opening
  // begins or ends.
  const ends = (line: Line) =>
    [...sides, ...openings]
      .filter((other) => other.across === line.across && other.at === line.at)
      .flatMap(({ from, to }) => [from, to]);
  // Both comparisons are strict. The caller asks about the middle of a stretch, which can't
  // coincide with an end, so touching neighbours don't count as covering it.
  const covers = (lines: readonly Line[], { across, at }: Line, place: number) =>
    lines.some(
      (other) => other.across === across && other.at === at && other.from < place && place < other.to,
    );
  const walls: Line[] = [];
  // Lines already dealt with. The first side on a line brings in the ends of the others there, so
  // a second pass would only build the same walls again.
  const seen = new Set<string>();
  for (const side of sides) {
    const key = `${side.across} ${side.at}`;
    if (seen.has(key)) continue;
    seen.add(key);
    // Doubles are dropped, or they would give stretches without length. The comparison function is
    // needed because sort otherwise orders numbers as text. On z = -18 the cuts are -11, -1.8, 1.8
    // and 11, which leaves a wall on either side of the door.
    const cuts = [...new Set(ends(side))].sort((a, b) => a - b);
    for (let i = 0; i < cuts.length - 1; i++) {
      const [from, to] = [cuts[i]!, cuts[i + 1]!];
      const middle = (from + to) / 2;
      // A stretch becomes wall if it borders on some area and no opening covers it. As cuts
      // include the ends of all sides and openings on this line, its middle speaks for the whole
      // stretch.
      if (!covers(sides, side, middle) || covers(openings, side, middle)) continue;
      // Joins a stretch to the one before if they touch. On x = -17 the rooms meet at z = -8, yet
      // the wall runs in one piece from -14.2 to -1.8, between two doors. Exact equality is
      // enough, since both numbers come from the same cut; across a door they differ.
      const last = walls.at(-1);
      if (last && last.across === side.across && last.at === side.at && last.to === from) last.to = to;
      else walls.push({ across: side.across, at: side.at, from, to });
    }
  }
  return walls;
}

const walls = findWalls();
/**
 * One wall thing for each length, shared by the rows that need it, so that equally long walls
 * don't each build their own.
 */
const kinds = new Map<number, Thing>();
/**
 * Puts a wall at the middle of its line. Those along z are turned by 90 degrees, so the thing
 * itself is expected to extend along x.
 */
const wallRow = ({ across, at, from, to }: Line): Row => {
  const long = to - from;
  if (!kinds.has(long)) kinds.set(long, wall(long));
  const middle = (from + to) / 2;
  return across ? [kinds.get(long)!, middle, at] : [kinds.get(long)!, at, middle, 90];
};
/**
 * The same walls as boxes for the plan's house. Half holds half the length, half the height and
 * half the thickness, measured before the turn; that is why the length comes first in both
 * directions.
 */
const barriers = walls.map(({ across, at, from, to }): Barrier => {
  const middle = (from + to) / 2;
  return {
    at: across ? [middle, at] : [at, middle],
    half: [(to - from) / 2, wallHeight / 2, 0.24],
    turn: across ? 0 : 90,
  };
});
/**
 * One post at either end of a door, turned like the wall it stands in.
 */
const doorposts = doors.flatMap(({ across, at, from, to }) =>
  [from, to].map((end): Row => (across ? [house.doorpost, end, at] : [house.doorpost, at, end, 90])),
);
/**
 * Stands 1.1 in front of the hall's near wall at z = -46 and looks into the hall. The plan's house
 * has a separate barrier at the same place, which has to move along with it.
 */
const moonDoor: Row = [house.moonDoor, 0, -44.9, fromNear, 1.02];

const middleOf = ([left, near, right, far]: Area): Spot => [(left + right) / 2, (near + far) / 2];
/**
 * Turns places counted from a room's middle into places in the house. The yard's middle is (0,
 * -7.5), so its well at (-5.4, 4.6) ends up at (-5.4, -2.9).
 */
const furniture = chambers.flatMap(({ area, furniture: rows }) => {
  const [x, z] = middleOf(area);
  return rows.map(([thing, dx, dz, turn, size]): Row => [thing, x + dx, z + dz, turn, size]);
});

/**
 * Unlike the chambers' furniture, these are given in the house's own coordinates. They are left
 * out of the plan's things and handed over separately, but they still count as blocks, so that
 * props and spawns keep away from them.
 */
const hides: NonNullable<Plan['house']>['hides'] = {
  ZhuZi2: [...[-7.4, 7.4].flatMap((x) => [6.4, 14.6].map((z): Row => [house.column, x, z]))],
  GuanCai: [
    [house.coffin, -27.5, -33, 4],
    [house.coffin, -23, -33, -3],
    [house.coffin, -18.5, -33, 6],
  ],
};

/** On the walls of the corridors, between the doors. */
const wallLamps: Row[] = [
  ...[-1, 1].flatMap((side): Row[] => [
    ...[-8, 8].map((z): Row => [house.lamp, 16.4 * side, z, side < 0 ? fromLeft : fromRight]),
    ...[-15, 2].map((z): Row => [house.lamp, 11.6 * side, z, side < 0 ? fromRight : fromLeft]),
    [house.lamp, 6 * side, 23.4],
    [house.lamp, 6 * side, -23.4, fromNear],
  ]),
];

/**
 * What is both shown and in the way. Trees and growth join the plan's things later and don't block
 * any place.
 */
const fixed = [...wallLamps, ...walls.map(wallRow), ...doorposts, moonDoor, ...furniture];
const blocks: Block[] = blocksOf([...fixed, ...hides.ZhuZi2, ...hides.GuanCai]);

/**
 * Given as x and z. The marks on the floor are shifted to this place, and it is also the first
 * spawn.
 */
const king: Spot = [0, -34.6];
/**
 * The middles of the doors, handed to spread as taken so that no prop ends up in a doorway.
 */
const doorways = doors.map(({ across, at, from, to }): Spot => {
  const middle = (from + to) / 2;
  return across ? [middle, at] : [at, middle];
});

/** All kinds in turn, so that a ghost finds its like in every part of the house. */
const names = Object.keys(props) as PropName[];
/**
 * Counts on from room to room. If the hall gets its four props, the yard goes on with the fifth
 * name; the remainder starts the list again when it is used up.
 */
let next = 0;
/**
 * The marker comes from a square reaching 3 to either side of the room's middle. At least one spot
 * there has to be free, because the first result is used unchecked. Props are chosen afterwards,
 * so that they avoid the marker as well as doorways, the king and the origin. They keep 1.4 from
 * the room's edges and turn towards its middle: one straight to the left of it gets 90 degrees.
 */
const rooms = chambers.map(({ area, props: count }): Room => {
  const [left, near, right, far] = area;
  const [x, z] = middleOf(area);
  const places = gridSpots([left + 1.4, near + 1.4], [right - 1.4, far - 1.4], 0.7);
  const marker = spread(1, gridSpots([x - 3, z - 3], [x + 3, z + 3], 1), blocks, 1.2)[0]!;
  const taken = [...doorways, marker, king, [0, 0] as const];
  const standing = spread(count, places, blocks, 1.05, taken).map((at) => ({
    name: names[next++ % names.length]!,
    at,
    turn: Math.round((Math.atan2(x - at[0], z - at[1]) * 180) / Math.PI),
  }));
  return { at: marker, props: standing };
});

/**
 * Spawns keep away from props, so this has to follow the rooms.
 */
const hidden = rooms.flatMap((room) => room.props.map(({ at }) => at));
const yardArea = chambers[1]!.area;
/**
 * The king's place must stay first. The others come from the corridors and the yard, at least 1.5
 * from their edges; the chambers with a roofless hall or furniture around them offer none.
 */
const spawns: Spot[] = [
  king,
  ...spread(
    15,
    [...corridors, yardArea].flatMap(([left, near, right, far]) =>
      gridSpots([left + 1.5, near + 1.5], [right - 1.5, far - 1.5], 1),
    ),
    blocks,
    1.2,
    hidden,
  ),
];

/**
 * The low edges belong to a room, the high ones don't, so a point on a common border has just one
 * owner: z = 3 is in the banquet hall, not in the yard. Corridors and the world outside give
 * undefined.
 */
const areaAt = (x: number, z: number) =>
  chambers.find(({ area: [left, near, right, far] }) => x >= left && x < right && z >= near && z < far);
/**
 * The outer bounds of all areas, written out by hand; they have to follow when the rooms change.
 * Inside them, a point without a chamber is taken for a corridor.
 */
const isInside = (x: number, z: number) => Math.abs(x) <= 33 && z >= -46 && z <= 40;

/**
 * A chamber's tint, one colour for the corridors and a darker, bluish one outside.
 */
const lightAt = (x: number, z: number): V3 =>
  isInside(x, z) ? (areaAt(x, z)?.floor ?? [0.8, 0.5, 0.5]) : [0.3, 0.3, 0.42];

/** Between the floors of two rooms, so that they change below the wall. */
const around = (x: number, z: number, valuesAt: (x: number, z: number) => readonly number[]): number[] => {
  // Four samples, half a unit away in x and z, so a change is spread over one unit around the
  // border.
  const corners = [-0.5, 0.5].flatMap((dx) => [-0.5, 0.5].map((dz) => valuesAt(x + dx, z + dz)));
  // The mean for each component. On z = 3 in the middle of the house, two samples see the yard's
  // 0.8 and two the banquet hall's 0.95, which makes 0.875 for red.
  return corners[0]!.map((_, i) => corners.reduce((sum, values) => sum + values[i]! / 4, 0));
};

/** Around the house, far enough for the camera to back out of it. */
const trees = Array.from({ length: 48 }, (_, i): Row => {
  // 48 steps of 0.131 radians make about one full turn.
  const [sin, cos] = [Math.sin(i * 0.131), Math.cos(i * 0.131)];
  // The distance to the edge of a rectangle in this direction, plus up to 6.8 to loosen the row.
  // Where the sine is 0, the division gives Infinity and the minimum takes the other side.
  const far = Math.min(41 / Math.abs(sin), 51 / Math.abs(cos)) + (i % 3) * 2.4 + random() * 2;
  // The house reaches from z = -46 to 40, so the ring is centred on -3.
  const [x, z] = [sin * far, cos * far - 3];
  return [i % 5 ? yard.pine : yard.deadTree, x, z, random() * 360, 1.6 + random() * 0.7];
});

/** Only where there is no roof to miss. */
const gardens = [1, 9, 13].map((i) => chambers[i]);
/**
 * Each grid point is shifted before it is tested, so growth can't spill out of a garden. The test
 * works by identity, as areaAt returns the very objects in the list. Random is asked for the 0.42
 * only inside a garden, so a change to a garden's area also changes the draws that follow.
 */
const growth = gridSpots([-32, -45], [32, 39], 1.7)
  .map(([x, z]): Spot => [x + random(), z + random()])
  .filter(([x, z]) => gardens.includes(areaAt(x, z)) && random() < 0.42)
  .map(([x, z]): Row => [random() < 0.85 ? yard.tuft : yard.bloom, x, z, random() * 360, 1 + random() * 0.5]);

const seal = '#c07aff';

export const manor: Plan = {
  things: [...fixed, ...trees, ...growth],
  night: houseNight,
  ground: {
    reach: 62,
    step: 1,
    // Just wide enough for the trees: they reach at most 47.8 to the sides and from z = -60.8 to
    // 54.8. Moving them further out means widening this too.
    holds: (x, z) => Math.abs(x) < 50 && z > -61 && z < 55,
    // 1 stands for planks, 0 for slabs, with values between them near a border. A chamber without
    // the wooden flag falls through to the second test, which is false for it and true for a
    // corridor.
    paved: (x, z) =>
      around(x, z, (a, b) => [isInside(a, b) && (areaAt(a, b)?.wooden ?? !areaAt(a, b)) ? 1 : 0])[0]!,
    // The cast is needed because around returns a plain array; it has three numbers here, as
    // lightAt does.
    light: (x, z) => around(x, z, lightAt) as unknown as V3,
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
  fog: { colour: '#373232', start: 20, end: 80 },
  marks: [
    ...star(seal, 3.4, 6, 2, 0.12, 0.6),
    ring(seal, [3.4, 3.6], [0.7, 0.7]),
    ring(seal, [4.1, 4.2], [0.5, 0.5]),
  ].map((flat) => {
    // The marks are made without a centre, so their corners are shifted to the king in x and z.
    // Height and alpha stay as they are.
    const moved = (corners: typeof flat.from) =>
      corners.map(([x, y, z, alpha]) => [x + king[0], y, z + king[1], alpha] as const);
    // Both sets of corners have to move alike, or the shape would be pulled apart.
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
          radius: 44,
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
    [-14, 21],
    [14, 21],
    [0, -21],
  ],
  house: {
    rooms,
    walls: [...barriers, { at: [0, -44.9], half: [9.2, 4.4, 0.8] }],
    corridors: [
      ...[-14, 14].flatMap((x) =>
        [-19, -6, 6, 19].map((z): Barrier => ({ at: [x, z], half: [2.6, 1.2, 0.5] })),
      ),
      ...[-21, 21].flatMap((z) =>
        [-7, 7].map((x): Barrier => ({ at: [x, z], half: [2.6, 1.2, 0.5], turn: 90 })),
      ),
    ],
    hides,
  },
};
