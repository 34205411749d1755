/** The arena: a moonlit village square. Roads cross it, and in every corner stands something that one remembers. */
import { circleRatio } from '../../../src/battle/view/world/map/circle-ratio';
import { blocksOf, polar, ringSpots, roomAround, spread } from '../blocks';
import { chance } from '../chance';
import { curtain, inlay, inwards, ring } from '../marks';
import type { Plan, Row, Spot } from '../plan';
import type { Thing } from '../things/thing';
import { yard } from '../things/yard';

/**
 * Radius of the circle on which the wall stands. The walkable floor ends on it, the ground gets
 * darker beyond it, and the forest begins at 49, so these have to move together.
 */
const wallAt = 44.5;
/** Things are modelled for people of 1.65 units; heroes here are larger. */
const size = 1.3;
const plaza = 10.5;
/**
 * The graves, the forest and the growth draw from this one source in the order of the code, so an
 * added draw or a moved block can change whatever draws later.
 */
const random = chance(5);

/** On the camera's side a wall would hide whoever stands behind it. */
function rim(): Row[] {
  // Has to be divisible by 4, so that pieces 14 and 42 fall on exactly 90 and 270 degrees;
  // otherwise the comparisons below never match and the gates are missing. Each piece covers about
  // 5 units of the circle.
  const pieces = 56;
  return Array.from({ length: pieces }, (_, i): Row[] => {
    const degrees = (i * 360) / pieces;
    const [x, z] = polar(wallAt, degrees);
    const isNear = z < -18;
    if (degrees === 0) return [[yard.shrine, 0, wallAt + 1.5, 0, 1.5]];
    if (degrees === 90 || degrees === 270) return [[yard.gate, x, z, degrees, 1.25]];
    const wall: Row = [isNear ? yard.rail : yard.wall, x, z, degrees, 1.26];
    // Half a piece further on, where this wall meets the next. Only even pieces away from the
    // camera's side get a pillar there.
    const post = polar(wallAt, degrees + 180 / pieces);
    return isNear || i % 2 ? [wall] : [wall, [yard.pillar, ...post, degrees, 1.2]];
  }).flat();
}

/** Small scenes, seen from their own middle. */
type Scene = readonly (readonly [thing: Thing, x: number, z: number, turn?: number, size?: number])[];

/**
 * Two rows of four, the third of each row a cross. Number 5 stands near x = -1.2, z = 1.4, each
 * plus up to 0.4. The random shifts are drawn once, so the graveyard looks the same wherever it is
 * repeated, apart from mirroring.
 */
const graveyard: Scene = [
  ...[0, 1, 2, 3, 4, 5, 6, 7].map(
    (i) =>
      [
        i % 4 === 2 ? yard.cross : yard.grave,
        -3.4 + (i % 4) * 2.2 + random() * 0.4,
        -1.5 + Math.floor(i / 4) * 2.9 + random() * 0.4,
        12 - random() * 24,
        0.95 + random() * 0.15,
      ] as const,
  ),
  [yard.deadTree, 4.6, 3.2, 20],
  [yard.stoneLamp, -4.6, 2.9],
  [yard.mushrooms, 1, -2.8],
];
const pumpkins: Scene = [
  [yard.scarecrow, 0, 1.2, 10, 1.1],
  [yard.jack, -1.9, -0.4, 20, 1.2],
  [yard.pumpkin, 1.6, -0.6, 0, 1.2],
  [yard.pumpkin, 2.6, 0.7, 60],
  [yard.pumpkin, -0.5, -1.8, 20, 0.8],
  [yard.pumpkin, -2.9, 1.4, 90, 1.1],
  [yard.jack, 1.9, 2.4, -30],
  [yard.fence, -2.6, 3.2, 4],
  [yard.fence, -0.5, 3.4, -3],
  [yard.fence, 3.9, 2.1, 86],
  [yard.cart, -4.4, -1.2, 70],
];
const market: Scene = [
  [yard.stall, -1.8, 1.2, 8, 1.05],
  [yard.stall, 2.2, 1.7, -12, 1.05],
  [yard.jar, 0.3, 0.2],
  [yard.jar, 0.5, 1.2, 0, 0.8],
  [yard.banner, 4.3, 0.6],
  [yard.jar, -3.9, 0.1, 0, 1.1],
  [yard.cart, 0.6, -2.6, 200, 0.9],
];
const blossoms: Scene = [
  [yard.tree, 0, 1.4, 30, 0.95],
  [yard.rock, -1.5, 2.7, 40, 1.3],
  [yard.bush, 1.4, 2.8, 0, 1.5],
  [yard.rock, 0.2, 3.7, 100, 1.4],
  [yard.mushrooms, -1.5, 0.2],
  [yard.stoneLamp, 2.4, -0.6],
  [yard.bush, -2.8, -0.4, 40],
];
const spring: Scene = [
  [yard.well, 0, 0, 15, 1.1],
  [yard.post, -2.6, 0.6, 180],
  [yard.jar, 1.7, -0.9, 0, 0.9],
  [yard.bush, 2.6, 1.4],
  [yard.rock, -2.1, -1.7, 80, 0.8],
  [yard.mushrooms, 1.5, 1.7],
];
const thicket: Scene = [
  [yard.bamboo, -1.4, 1.2, 0],
  [yard.bamboo, 0.2, 2, 80, 1.1],
  [yard.bamboo, 1.9, 1.3, 200],
  [yard.guardian, 0.2, -0.6, -8, 1.15],
  [yard.rock, -2.6, -0.3, 20],
  [yard.stoneLamp, 2.5, -0.7],
  [yard.bush, -3, 2.2, 0, 1.2],
];
const ruins: Scene = [
  [yard.arch, 0, 0.8, 6, 1.1],
  [yard.rock, -3.1, 0.2, 60],
  [yard.rock, 2.9, -0.9, 10, 0.8],
  [yard.deadTree, 3.6, 2.2, 130, 0.9],
  [yard.guardian, -2.8, 2.6, 15],
  [yard.mushrooms, -1, -0.8],
  [yard.bush, 1.2, 2.3, 10],
];
const camp: Scene = [
  [yard.bonfire, 0, 0],
  [yard.rock, -2.3, 0.6, 10, 0.8],
  [yard.rock, 1.9, 1.4, 100, 0.8],
  [yard.jar, 2.4, -0.8],
  [yard.banner, -2.5, 2.2],
  [yard.fence, 0.2, 2.9, 2],
];
const tower: Scene = [
  [yard.bell, 0, 0.8, 0, 1.2],
  [yard.stoneLamp, -2.2, -0.3],
  [yard.stoneLamp, 2.2, -0.3],
  [yard.bush, -3, 1.8, 0, 1.1],
  [yard.bush, 2.9, 2, 50],
];

/** Near the square, then along the wall, each from the far side clockwise. */
const inner = [pumpkins, spring, market, graveyard, thicket, camp, tower, blossoms];
/**
 * Sixteen scenes, 22.5 degrees apart. Each line fills one quarter between two roads, so the order
 * decides which scenes become neighbours.
 */
const outer = [
  [blossoms, graveyard, camp, thicket],
  [ruins, pumpkins, tower, blossoms],
  [graveyard, market, ruins, spring],
  [thicket, tower, graveyard, pumpkins],
].flat();

/**
 * Moves a scene to its place on the map. The offsets are used as they are and only the things grow
 * by `size`, so a scene has to be laid out with the larger things in mind. Mirrored around [10,
 * 0], a stall at -1.8, 1.2 with turn 8 and scale 1.05 ends at 11.8, 1.2 with turn -8 and scale
 * 1.365.
 */
const stand = (scene: Scene, [x, z]: Spot, mirror: boolean): Row[] =>
  scene.map(([thing, dx, dz, turn = 0, scale = 1]) => [
    thing,
    x + (mirror ? -dx : dx),
    z + dz,
    mirror ? -turn : turn,
    scale * size,
  ]);

/**
 * The half steps of 22.5 and 11.25 degrees keep scene middles off the roads at 0, 90, 180 and 270.
 * Radii of 17.6 inside and 33 or 36 outside leave room for the round way at 26.5. Mirroring every
 * second and every third scene makes repeats harder to notice.
 */
const scenes = [
  ...inner.flatMap((scene, i) => stand(scene, polar(17.6, 45 * i + 22.5), i % 2 === 1)),
  ...outer.flatMap((scene, i) => stand(scene, polar(i % 2 ? 33 : 36, 22.5 * i + 11.25), i % 3 === 1)),
];
/**
 * Four posts along each road, on alternating sides, 3.1 from its middle line and so beyond its
 * half width of 1.9. The first stands just outside the square.
 */
const roadside: Row[] = [0, 90, 180, 270].flatMap((degrees) =>
  [12.5, 22, 31, 40].flatMap((distance, i): Row[] => {
    const along = polar(distance, degrees);
    const aside = polar(i % 2 ? 3.1 : -3.1, degrees + 90);
    return [[yard.post, along[0] + aside[0], along[1] + aside[1], i % 2 ? 0 : 180, size]];
  }),
);

/** How much of the ground is paved: the square, the crossroads and the way around. */
function paved(x: number, z: number): number {
  // Shifts the borders by at most 0.45 units, so that they look uneven.
  const wave = Math.sin(x * 0.9 + z * 0.4) * 0.25 + Math.sin(z * 1.3) * 0.2;
  // Takes a distance to a border, negative inside: -0.5 gives 1, the border itself 0.5, and 0.5
  // outside gives 0. Paving thus fades out over one unit.
  const soft = (distance: number) => Math.min(1, Math.max(0, 0.5 - distance));
  const distance = Math.hypot(x, z);
  // The largest value wins, which joins square, roads and round way without a seam where they
  // cross. The round way swings in and out by one unit, five times per turn.
  return Math.max(
    soft(distance - plaza + wave),
    soft(Math.abs(x + Math.sin(z * 0.3) * 0.5) - 1.9 + wave),
    soft(Math.abs(z + Math.sin(x * 0.3) * 0.5) - 1.9 + wave),
    soft(Math.abs(distance - 26.5 + Math.sin(Math.atan2(x, z) * 5)) - 1.5 + wave),
  );
}

const standing = [...rim(), ...scenes, ...roadside];
/**
 * Spawns and boxes below are placed with these blocks. Forest and growth are not among them, so no
 * tuft of grass keeps a box away.
 */
const blocks = blocksOf(standing);

/** Beyond the wall, where nobody goes. */
const forest = Array.from({ length: 46 }, (_, i): Row => {
  // Three staggered circles from 49 to about 58 units, still on the ground, which ends at 62.
  // Steps of 7.83 degrees bring 46 plants once around.
  const [x, z] = polar(49 + (i % 3) * 3.4 + random() * 2, i * 7.83 + random() * 3);
  return z < -22
    ? [yard.bush, x, z, random() * 360, 2]
    : [i % 4 ? yard.pine : yard.deadTree, x, z, random() * 360, 1.5 + random() * 0.6];
});
/** Grass and flowers grow in clumps, on both sides of the wall. */
const growth = ringSpots(plaza + 1, 56)
  .filter((_, i) => i % 4 === 0)
  .flatMap(([x, z], i): Row[] => {
    // Of twenty clumps, sixteen are tufts, three are blooms and one is mushrooms: 6 gives a tuft,
    // 5 a bloom, 20 mushrooms.
    const plant = i % 5 ? yard.tuft : i % 20 ? yard.bloom : yard.mushrooms;
    const count = plant === yard.tuft ? 5 : plant === yard.bloom ? 3 : 1;
    // Plants are scattered one by one and tested for paving afterwards, so a clump beside a road
    // loses only those that fell on it.
    return Array.from({ length: count }, () => {
      const [dx, dz] = [random() * 2.6, random() * 2.6];
      return [plant, x + dx, z + dz, random() * 360, 1 + random() * 0.7];
    });
  })
  .filter(([, x, z]) => paved(x, z) < 0.3);

/** Whoever walks by gets through between them and everything else. */
const boxRoom = 2.7;
const gifts: Spot[] = [polar(24.5, 60), polar(24.5, 180), polar(24.5, 300)];
/**
 * Order matters from here on: gifts are handed to the spawns, and gifts, spawns and first boxes to
 * the remaining boxes, so each step knows what has already been placed.
 */
const spawns = spread(16, ringSpots(12, 38), blocks, 1.6, gifts);
/** Whoever arrives has something to strike in his picture, on the way to the middle. */
const firstBoxes = spawns.map(([x, z]): Spot => {
  const around = Array.from({ length: 24 }, (_, i) => polar(3.8, i * 15));
  const free = around
    .map(([dx, dz]): Spot => [x + dx, z + dz])
    .filter((spot) => roomAround(blocks, ...spot) >= boxRoom);
  // Of the 24 places on a circle of 3.8 around the spawn, the free one nearest to the middle is
  // taken. At least one has to be free, which the `!` takes for granted, so look here again after
  // moving scenery.
  return free.sort((a, b) => Math.hypot(...a) - Math.hypot(...b))[0]!;
});
/**
 * With 16 spawns, 14 boxes are left to spread. The total of 30 has to equal `arenaBoxes` in the
 * battle tables.
 */
const otherBoxes = spread(30 - firstBoxes.length, ringSpots(7, 39), blocks, boxRoom, [
  ...gifts,
  ...spawns,
  ...firstBoxes,
]);

/** A colour that nothing on the ground has. */
const poison = '#ff4a4f';

export const courtyard: Plan = {
  things: [...standing, ...forest, ...growth],
  night: [0.74, 0.7, 0.86],
  ground: {
    reach: 60,
    step: 1.25,
    // The grid reaches 60 to each side, so this circle only cuts off its corners, which lie almost
    // 85 away.
    holds: (x, z) => Math.hypot(x, z) < 62,
    paved,
    // Clouds vary the light between 0.8 and 1, and beyond the wall it falls by up to 55 percent
    // over 16 units. As the light is below 1, a higher exponent darkens: 0.86 becomes about 0.83
    // red, 0.82 green and 0.87 blue, a violet tint that deepens in the dark.
    light(x, z) {
      const cloud = 0.9 + 0.1 * Math.sin(x * 0.35 + Math.sin(z * 0.27) * 2) * Math.cos(z * 0.31);
      const outside = Math.max(0, Math.hypot(x, z) - wallAt) / 16;
      const light = 0.86 * cloud * (1 - Math.min(1, outside) * 0.55);
      return [light ** 1.2, light ** 1.3, light ** 0.9];
    },
    pictures: {
      grass: { kind: 'grass', colours: ['#3a7f8f', '#57b09a', '#a5e8a8'] },
      paving: { kind: 'stones', count: 7, colours: ['#b9aee0', '#978bc8', '#7467a8'] },
    },
  },
  floor: [Array.from({ length: 48 }, (_, i) => polar(wallAt, i * 7.5))],
  fog: { colour: '#6f62c4', start: 32, end: 62 },
  marks: [...inlay([7.9, 8.9]), ...inlay([2.4, 3.3])],
  safeArea: [
    ring('#ffe9d8', [1, 1.006], [0.95, 0.95]),
    ring(poison, [1.006, 1.024], [0.95, 0.6]),
    ring(poison, [1.024, 1.2], [0.42, 0.26]),
    ring('#d0213f', [1.2, 7], [0.34, 0.34]),
    ...curtain(poison, 1, 1.5, 0.5),
  ],
  wayBack: inwards('#ffe9d8', circleRatio, 60, 0.8),
  weather: [
    {
      height: 0.5,
      flat: 0.01,
      layers: [
        {
          sprite: 'glow',
          count: 100,
          life: [14, 22],
          over: 22,
          loop: true,
          warm: true,
          radius: 46,
          speed: 0.25,
          face: 'ground',
          size: [6, 9, 7],
          colour: ['#cfc4ff00', '#cfc4ff70', '#cfc4ff00'],
          turn: [0, 360],
        },
      ],
    },
    {
      height: 1.4,
      flat: 0.02,
      layers: [
        {
          sprite: 'spark',
          count: 110,
          life: [3, 6],
          over: 6,
          loop: true,
          warm: true,
          radius: 42,
          speed: [0.2, 0.6],
          size: [0, 0.32, 0.1, 0.36, 0],
          colour: '#ffe58a',
          shine: true,
        },
      ],
    },
  ],
  spawns,
  gifts,
  boxes: [...firstBoxes, ...otherBoxes],
};
