/** The rooms of the haunted house with their furniture, and the doors between them. */
import { chance } from '../../chance';
import { house, rug } from '../../things/house';
import type { Thing } from '../../things/thing';
import { yard } from '../../things/yard';
import type { Line } from './walls';

export type Area = readonly [left: number, near: number, right: number, far: number];
type Furniture = readonly (readonly [thing: Thing, x: number, z: number, turn?: number, size?: number])[];

export interface Chamber {
  area: Area;
  /** The floor's tint, and whether it is of wood. */
  floor: readonly [number, number, number];
  wooden?: boolean;
  /** Grass grows here. */
  garden?: boolean;
  /** Places are counted from the room's middle. */
  furniture: Furniture;
  props: number;
}

const random = chance(21);

/** Facing into the room from its left and right walls; at 0 a thing looks at the near one. */
export const [fromLeft, fromRight, fromNear] = [-90, 90, 180];

export const chambers: readonly Chamber[] = [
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
    garden: true,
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
    garden: true,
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

export const corridors: readonly Area[] = [
  [-17, -24, -11, 24],
  [11, -24, 17, 24],
  [-11, -24, 11, -18],
  [-11, 18, 11, 24],
];

const gap = 3.6;
const door = (across: boolean, at: number, middle: number, wide = gap): Line => ({
  across,
  at,
  from: middle - wide / 2,
  to: middle + wide / 2,
});
export const doors: readonly Line[] = [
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
export const crossings = [-21, 21].flatMap((z) => [-11, 11].map((x) => door(false, x, z, 5.4)));
