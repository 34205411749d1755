/** Where bosses wait: a ruined temple high above the clouds, built on the bones of something larger. */
import { blocksOf, polar, ringSpots, spread } from '../blocks';
import { chance } from '../chance';
import { inlay, ring } from '../marks';
import type { Plan, Row, Spot } from '../plan';
import { realm } from '../things/realm';
import { yard } from '../things/yard';

const edge = 26.5;
const random = chance(9);

const pieces = 50;
const kerb = Array.from({ length: pieces }, (_, i): Row => {
  const degrees = (i * 360) / pieces;
  return [realm.kerb, ...polar(edge, degrees), degrees + 180, 1.28];
});
const crags = Array.from({ length: 22 }, (_, i): Row => {
  const degrees = i * (360 / 22);
  return [realm.crag, ...polar(edge - 1.2, degrees), degrees, 1.7 + random() * 0.7];
});

/** Tall things only on the far side, so that nobody is hidden behind them. */
const ruins: Row[] = [
  [realm.skull, 0, 23.2, 0, 1.9],
  ...[-62, -44, -26, 26, 44, 62].map((degrees): Row => [realm.rib, ...polar(25.2, degrees), degrees, 1.5]),
  ...[-78, -35, -16, 16, 35, 78].map((degrees, i): Row => {
    const [x, z] = polar(23, degrees);
    return [i % 3 === 1 ? realm.stump : realm.column, x, z, random() * 90, 1.15];
  }),
  ...[-53, 53, 104, -104, 150, -150].map(
    (degrees): Row => [realm.brazier, ...polar(22.6, degrees), degrees, 1.3],
  ),
  ...[-120, 126, 168, -90].map((degrees): Row => [realm.crystal, ...polar(23.4, degrees), degrees, 1.2]),
  [realm.fallen, -15.5, 10.5, 25, 1.2],
  [realm.fallen, 17, -6.5, 110, 1.2],
  [realm.stump, 15.2, 11.6, 10, 1.15],
  [realm.stump, -17.2, -5.2, 40, 1.15],
  [realm.stump, -8.6, -19.6, 70, 1.1],
  [realm.stump, 9.6, -19.2, 20, 1.1],
  [realm.crystal, -13.4, 13.2, 0, 0.9],
  [realm.crystal, 18.6, -10.4, 60],
  [yard.rock, 4.5, 20.4, 10, 1.3],
  [yard.rock, -20.6, 2.6, 60, 1.2],
  [yard.rock, 20.4, 3.4, 110, 1.1],
  [yard.rock, -2.2, -22.6, 30, 1.2],
];
const sky = Array.from({ length: 13 }, (_, i): Row => {
  const [x, z] = polar(36 + random() * 9, i * 27.7);
  return [realm.islet, x, z, random() * 360, 1 + random() * 1.6, -4 - random() * 7];
});
const blocks = blocksOf([...kerb, ...ruins]);
const litter = ringSpots(12.5, 25)
  .filter((_, i) => i % 6 === 0)
  .map(([x, z]): Row => {
    const luck = random();
    const thing = luck < 0.6 ? yard.tuft : luck < 0.92 ? realm.rubble : realm.bones;
    return [thing, x, z, random() * 360, 1.1 + random() * 0.5];
  });

const gifts: Spot[] = [polar(12, 40), polar(12, 160), polar(12, 280)];
/** Any of them may be the boss's, who is wide. */
const spawns = spread(16, ringSpots(5, 18), blocks, 3, gifts);
const boxes = spread(10, ringSpots(13, 22), blocks, 1.6, [...gifts, ...spawns]);

export const terrace: Plan = {
  things: [...kerb, ...crags, ...ruins, ...sky, ...litter],
  night: [0.78, 0.72, 0.86],
  ground: {
    reach: edge + 0.5,
    step: 1,
    holds: (x, z) => Math.hypot(x, z) < edge + 0.3,
    /** Moss has taken the outer parts. */
    paved(x, z) {
      const moss = Math.sin(x * 0.42 + Math.sin(z * 0.33) * 1.6) + Math.cos(z * 0.47 - x * 0.12);
      return Math.hypot(x, z) < 12 ? 1 : Math.min(1, Math.max(0.1, 1.05 - moss * 0.55));
    },
    /** Bands of paler stone run around the middle. */
    light(x, z) {
      const distance = Math.hypot(x, z);
      const band = 0.13 * Math.cos(distance * 1.05);
      const light = 0.84 + band - 0.16 * (distance / edge) ** 2;
      return [light, light * 0.86, light * 0.98];
    },
    pictures: {
      grass: { kind: 'grass', colours: ['#4a3f86', '#6a5fae', '#a08ae0'] },
      paving: { kind: 'slabs', count: 5, colours: ['#b0a0e0', '#8a7cc4', '#5a4c94'] },
    },
  },
  floor: [Array.from({ length: 48 }, (_, i) => polar(edge, i * 7.5))],
  fog: { colour: '#7a5cc0', start: 34, end: 66 },
  marks: [...inlay([9.6, 10.8]), ...inlay([3.2, 4.4]), ...inlay([17.6, 18.5])],
  safeArea: [ring('#c07aff', [0.985, 1], [0, 0.55]), ring('#c07aff', [1, 1.008], [0.9, 0])],
  weather: [
    // the sea of clouds below
    {
      height: -5,
      flat: 0.03,
      layers: [
        {
          sprite: 'glow',
          count: 150,
          life: [16, 26],
          over: 26,
          loop: true,
          warm: true,
          ring: true,
          radius: 36,
          speed: [-0.6, 0.9],
          face: 'ground',
          size: [10, 15, 11],
          colour: ['#d8b8ff00', '#d8b8ff90', '#d8b8ff00'],
          turn: [0, 360],
        },
      ],
    },
    {
      height: 0.4,
      flat: 0.02,
      layers: [
        {
          sprite: 'spark',
          count: 70,
          life: [3, 6],
          over: 6,
          loop: true,
          warm: true,
          radius: 26,
          fall: -0.2,
          size: [0, 0.34, 0],
          colour: '#ff9ae0',
          shine: true,
        },
      ],
    },
  ],
  spawns,
  gifts,
  boxes,
};
