/** The rooms of the haunted house with their furniture, and the doors between them. */
import { chance } from '../../chance';
import type { Spot } from '../../plan';
import { house } from '../../things/house';
import { rug } from '../../things/made-to-measure';
import type { Thing } from '../../things/thing';
import { yard } from '../../things/yard';
import type { Line } from './walls';

/**
 * Lowest x, lowest z, highest x, highest z, in the house's coordinates. Rooms that touch must
 * share exactly the same number, as the doors are placed on these borders and a room's low edge
 * counts as its own while the high edge is left to its neighbour.
 */
export type Area = readonly [left: number, near: number, right: number, far: number];
/**
 * Turn in degrees and size as a factor are optional; where they are missing, undefined is passed
 * on with the row.
 */
type Furniture = readonly (readonly [thing: Thing, x: number, z: number, turn?: number, size?: number])[];

/**
 * Two kinds of coordinates meet in here: the area and the king's points are places in the house,
 * whereas furniture is relative to the area's middle. When a room is moved, its furniture follows
 * by itself, but kingsWay, kingsReturn and the doors have to be adjusted by hand.
 */
export interface Chamber {
  area: Area;
  /** Where the king comes through, and where in his next round. */
  kingsWay: Spot;
  /**
   * One or more points, handed on in this order as the room's second path. The room of the paper
   * servants has a single one.
   */
  kingsReturn: readonly Spot[];
  /** The floor's tint, and whether it is of wood. */
  floor: readonly [number, number, number];
  /**
   * Missing means not wooden. It chooses between planks and slabs for the floor; corridors have no
   * chamber and get planks anyway.
   */
  wooden?: boolean;
  /** Grass grows here. */
  garden?: boolean;
  /** Places are counted from the room's middle. */
  furniture: Furniture;
  /**
   * The number asked for, not a list of kinds: those are dealt out in turn over the rooms, so a
   * change here also shifts the kinds in the rooms that follow.
   */
  props: number;
}

/**
 * Used only for the graves, which it tilts by up to 8 degrees either way. They stand in three
 * columns and two rows: the one with i = 4 is the cross, at (-5.8, 5.2) from the middle of its
 * garden, which is (-23.8, 31.2) in the house. It has to be declared above the chambers, as they
 * draw from it while the module loads.
 */
const random = chance(21);

/** Facing into the room from its left and right walls; at 0 a thing looks at the near one. */
export const [fromLeft, fromRight, fromNear] = [-90, 90, 180];

/**
 * In the order in which the king searches them. His first round takes half a minute, the next one twice as long, as it leads
 * into the far corners. His evil eye rests in between: only where he walks for some metres he is likely to open it.
 */
export const chambers: readonly Chamber[] = [
  // the hall in which the king is sealed
  {
    area: [-10, -41, 10, -19],
    kingsWay: [-1.2, -36.2],
    kingsReturn: [
      [8, -21],
      [1, -37],
    ],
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
  // the room of coffins
  {
    area: [-26, -41, -10, -19],
    kingsWay: [-16.6, -33.6],
    kingsReturn: [
      [-24, -36],
      [-22, -22],
    ],
    floor: [0.66, 0.62, 0.82],
    props: 6,
    furniture: [
      [house.blueLamp, -7.4, -2, fromLeft],
      [house.blueLamp, 0, 10.4],
      [house.altar, -3.8, 10, 0, 1.1],
      [yard.deadTree, -6.1, 8.6, 30],
      [yard.bonfire, 0.3, -7.6, 0, 0.9],
    ],
  },
  // the library
  {
    area: [-26, -19, -14, -6],
    kingsWay: [-15, -12.6],
    kingsReturn: [
      [-21, -13],
      [-23, -14],
    ],
    floor: [0.82, 0.66, 0.66],
    wooden: true,
    props: 5,
    furniture: [
      [rug('#3f8f7a', 3.6, 2.4), 2, -1.9],
      [house.shelf, -3.4, 5.7],
      [house.shelf, -1.3, 5.7],
      [house.shelf, 3.6, 5.7],
      [house.shelf, -3.3, 0.5, 0],
      [house.shelf, -1.2, 0.5, 0],
      [house.lamp, -5.4, -2.4, fromLeft],
      [house.scroll, 1.5, 5.9],
    ],
  },
  // the yard in the middle, under an old tree
  {
    area: [-9, -14, 9, 2],
    kingsWay: [-8, -6],
    kingsReturn: [
      [6, -11],
      [3, -4],
    ],
    floor: [0.8, 0.86, 0.86],
    garden: true,
    props: 6,
    furniture: [
      [yard.well, -4.4, 3.5, 0, 1.1],
      [yard.tree, 5.1, 4.1, 30, 0.95],
      [yard.rock, 6.4, 5.2, 30, 1.2],
      [yard.stoneLamp, -6.8, -6.1, 0, 1.2],
      [yard.stoneLamp, 6.8, -6.1, 0, 1.2],
      [yard.bamboo, -7, 6.1, 0],
      [yard.bush, 3.6, 5.8, 0, 1.2],
      [yard.mushrooms, 4.1, 2.7],
    ],
  },
  // the bedroom
  {
    area: [-26, -6, -14, 6],
    kingsWay: [-17.7, 5],
    kingsReturn: [
      [-22, -5],
      [-23, -3],
    ],
    floor: [0.78, 0.6, 0.86],
    wooden: true,
    props: 5,
    furniture: [
      [rug('#6a4fc8', 3, 3), -0.8, -1.5],
      [house.bed, -3.8, 4.2, 0],
      [house.screen, 0.3, 2, 12],
      [house.blueLamp, -5.4, -1.5, fromLeft],
      [house.painting, 1.8, 5.4],
    ],
  },
  // the music room
  {
    area: [-26, 6, -14, 19],
    kingsWay: [-20.7, 17.8],
    kingsReturn: [
      [-21, 10],
      [-21, 16],
    ],
    floor: [0.9, 0.7, 0.62],
    wooden: true,
    props: 5,
    furniture: [
      [rug('#c7643a', 3.4, 2.6), 0, -0.8],
      [house.drum, -3.8, 3.7, -20, 1.2],
      [house.drum, -2.4, 4.3, 0, 0.9],
      [house.screen, 2.8, 4.4, -10],
      [house.lamp, -5.4, -1.9, fromLeft],
      [yard.banner, -4.8, -5.1, 0, 0.9],
    ],
  },
  // the garden of the dead
  {
    area: [-26, 19, -10, 33],
    kingsWay: [-19.5, 20.5],
    kingsReturn: [
      [-12, 29],
      [-23, 30],
    ],
    floor: [0.66, 0.86, 0.8],
    garden: true,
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
      [yard.deadTree, 5.4, 4, 40, 1.2],
      [yard.guardian, 1.6, 5, 0, 1.2],
      [yard.stoneLamp, -6, -3.5, 0, 1.2],
      [yard.stoneLamp, 3.2, 1.9, 0, 1.2],
      [yard.bush, 6, 5.4, 0, 1.3],
    ],
  },
  // the banquet hall
  {
    area: [-9, 2, 9, 14],
    kingsWay: [-0.7, 12.5],
    kingsReturn: [
      [1, 4],
      [7, 6],
    ],
    floor: [0.95, 0.66, 0.6],
    wooden: true,
    props: 7,
    furniture: [
      [rug('#b83a5a', 6, 3.4), 0, 0],
      [house.altar, 0, 0.2, 0, 1.1],
      [house.lamp, -8.4, -4, fromLeft],
      [house.lamp, 8.4, -4, fromRight],
      [house.painting, -4.1, 5.6],
      [house.scroll, 4.1, 5.6],
    ],
  },
  // the hall of the ancestors
  {
    area: [-10, 19, 10, 33],
    kingsWay: [1.6, 23.7],
    kingsReturn: [
      [-5, 28],
      [-5, 31],
    ],
    floor: [0.84, 0.58, 0.62],
    wooden: true,
    props: 5,
    furniture: [
      [rug('#b83a5a', 2, 6), 0, -1.2],
      ...[-7, 7].flatMap((x) => [-4, 4].map((z) => [house.column, x, z] as const)),
      [house.altar, 0, 5.8, 0, 1.3],
      [house.scroll, -4.5, 6.5, 0, 1.1],
      [house.scroll, 4.5, 6.5, 0, 1.1],
      [house.lamp, -9.4, 0, fromLeft],
      [house.lamp, 9.4, 0, fromRight],
    ],
  },
  // the pumpkin cellar
  {
    area: [10, 19, 26, 33],
    kingsWay: [14.2, 23.4],
    kingsReturn: [
      [15, 28],
      [23, 27],
    ],
    floor: [0.8, 0.7, 0.66],
    props: 5,
    furniture: [
      [yard.jack, -4.4, 5, 10, 1.3],
      [yard.jack, 5.8, 4.2, -20, 1.4],
      [yard.pumpkin, 5.4, 5.4, 0, 1.4],
      [yard.pumpkin, 6.2, 5.6, 60, 1.1],
      [yard.pumpkin, -3.2, 5.6, 60, 1.2],
      [yard.cart, 1, 4.9, 10, 1.1],
      [yard.scarecrow, 3.2, 5, 0, 1.2],
      [house.lamp, 7.4, -1.8, fromRight],
    ],
  },
  // where the paper servants are made
  {
    area: [14, 6, 26, 19],
    kingsWay: [15.5, 11.2],
    kingsReturn: [[22, 17]],
    floor: [0.92, 0.68, 0.7],
    wooden: true,
    props: 5,
    furniture: [
      [rug('#3f6fb8', 3.2, 2.6), 0, 0],
      [house.shelf, 3.8, 5.7],
      [house.altar, -0.8, 5.3, 0, 0.95],
      [yard.banner, 4.6, -4.9, 0, 0.9],
      [yard.banner, 4.6, -2.9, 0, 0.9],
      [house.lamp, 5.4, 0.8, fromRight],
    ],
  },
  // the bath
  {
    area: [14, -6, 26, 6],
    kingsWay: [15, 0.5],
    kingsReturn: [
      [23, 0],
      [21, -1],
    ],
    floor: [0.62, 0.78, 0.9],
    props: 5,
    furniture: [
      [house.tub, 2.7, 2.8, 0, 1.35],
      [house.screen, -1, 3.8, 10],
      [house.blueLamp, 5.4, -1.5, fromRight],
      [yard.bamboo, 4.8, 4.6],
    ],
  },
  // the kitchen
  {
    area: [14, -19, 26, -6],
    kingsWay: [17.9, -16.8],
    kingsReturn: [
      [21, -12],
      [23, -13],
    ],
    floor: [0.78, 0.74, 0.74],
    props: 5,
    furniture: [
      [house.stove, 2.2, 5.4, 0, 1.1],
      [house.shelf, -1.2, 5.7],
      [yard.jar, 4.8, 5.1, 0, 1.1],
      [yard.pumpkin, 4.9, 4.2],
      [yard.pumpkin, 4.4, 3.4, 40, 0.8],
      [house.lamp, 5.4, -2.4, fromRight],
    ],
  },
  // the wild garden
  {
    area: [10, -41, 26, -19],
    kingsWay: [17.8, -33],
    kingsReturn: [
      [22, -31],
      [22, -38],
    ],
    floor: [0.7, 0.9, 0.82],
    garden: true,
    props: 6,
    furniture: [
      [yard.bamboo, 6.3, 9, 0, 1.2],
      [yard.bamboo, 5.6, 9.4, 90, 1.1],
      [yard.tree, -5.3, 8.2, 80, 0.95],
      [yard.rock, -6.2, 9.8, 20, 1.2],
      [yard.arch, 1.1, 1, 6, 1.2],
      [yard.rock, 4.2, -5.6, 70, 1.2],
      [yard.bush, -3.9, 9.4, 0, 1.3],
      [yard.bush, 6.3, -2, 0, 1.3],
      [yard.stoneLamp, -2.1, -4.6, 0, 1.2],
      [yard.stoneLamp, 3.9, 6.8, 0, 1.2],
      [yard.mushrooms, 2.4, 3.8, 0, 1.3],
      [yard.mushrooms, -4.2, -2.8, 60, 1.3],
    ],
  },
];

/**
 * Each strip is 5 wide. The two long ones run the whole way from z = -19 to 19 and the short ones
 * fit between them, so nothing overlaps. They are kept apart from the chambers because they have
 * no furniture, props or turn in the king's search; a lookup among the chambers finds nothing
 * here, and light and paving rely on that.
 */
export const corridors: readonly Area[] = [
  [-14, -19, -9, 19],
  [9, -19, 14, 19],
  [-9, -19, 9, -14],
  [-9, 14, 9, 19],
];

/**
 * Ordinary doors are this wide. The crossings ask for 4.4, which in a corridor of 5 leaves 0.3 of
 * wall at either side.
 */
const gap = 3.6;
/**
 * Takes the middle and returns both ends. At is x for a door in a wall along z, and z for one in a
 * wall across: door(false, 14, 12.5) lies on x = 14 between z = 10.7 and 14.3.
 */
const door = (across: boolean, at: number, middle: number, wide = gap): Line => ({
  across,
  at,
  from: middle - wide / 2,
  to: middle + wide / 2,
});
/**
 * Doors are mirrored by side, apart from the last one in the group: the king's hall opens to the
 * room of coffins at z = -38 and to the wild garden at -34. The single row at the end lies on the
 * middle axis and leads from the king's hall through corridor, yard, banquet hall and corridor to
 * the hall of the ancestors. The first number of a door has to be the border of two areas, and the
 * whole width must fit on the stretch they share: at z = -19 the corridor and the wild garden
 * share x = 10 to 14, and the door takes 10.2 to 13.8.
 */
export const doors: readonly Line[] = [
  ...[-1, 1].flatMap((side) => [
    ...[-12.5, 0, 12.5].map((z) => door(false, 14 * side, z)),
    door(false, 9 * side, -6),
    door(false, 9 * side, 8),
    ...[-19, 19].flatMap((z) => [door(true, z, 12 * side), door(true, z, 21 * side)]),
    ...[-6, 6].map((z) => door(true, z, 18 * side)),
    door(false, 10 * side, 26),
    door(false, 10 * side, -36 + side * 2),
  ]),
  ...[-19, -14, 2, 14, 19].map((z) => door(true, z, 0)),
];
/** Where corridors meet. */
export const crossings = [-16.5, 16.5].flatMap((z) => [-9, 9].map((x) => door(false, x, z, 4.4)));
