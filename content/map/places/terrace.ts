/** Where bosses wait: a terrace high above the clouds. Each of them has made himself at home on the same floor. */
import type { V3 } from '../../model/solid';
import { blocksOf, gap, polar, ringSpots, spread } from '../blocks';
import { type Chance, chance } from '../chance';
import { inlay, ring } from '../marks';
import type { Plan, Row, Spot, Weather } from '../plan';
import { realm } from '../things/realm';
import { type Home, hewn } from './homes/home';
import { furnish, ruins } from './ruins';

const edge = 26.5;

const pieces = 50;
const kerb = Array.from({ length: pieces }, (_, i): Row => {
  const degrees = (i * 360) / pieces;
  return [realm.kerb, ...polar(edge, degrees), degrees + 180, 1.28];
});

const blocks = blocksOf([...kerb, ...Object.values(ruins).flat()]);
const gifts: Spot[] = [polar(12, 40), polar(12, 160), polar(12, 280)];
/** Any of them may be the boss's, who is wide. */
const spawns = spread(16, ringSpots(5, 18), blocks, 3, gifts);
/** They stand where everybody fights; but nobody begins in one, and none lies under the boss. */
const boxSpots = ringSpots(4, 15).filter((spot) => gap([...gifts, ...spawns], spot) >= 4);
const boxes = spread(14, boxSpots, blocks, 1.6);

/** The rocks below the edge. */
const crags = (random: Chance) =>
  Array.from({ length: 22 }, (_, i): Row => {
    const degrees = i * (360 / 22);
    return [realm.crag, ...polar(edge - 1.2, degrees), degrees, 1.7 + random() * 0.7];
  });

/** Small islands that float around. */
const islets = (random: Chance) =>
  Array.from({ length: 13 }, (_, i): Row => {
    const [x, z] = polar(36 + random() * 9, i * 27.7);
    return [realm.islet, x, z, random() * 360, 1 + random() * 1.6, -4 - random() * 7];
  });

/** Plants grow in clumps and cost little; of solid things there are few. */
const scatter = ({ litter, growth = 1 }: Home, random: Chance) =>
  ringSpots(4, 25)
    .filter((_, i) => i % 4 === 0)
    .flatMap(([x, z]): Row[] => {
      const thing = litter[Math.floor(random() * litter.length)]!;
      const count = thing.mesh ? 4 : Number(random() < 0.4);
      return Array.from({ length: count }, (_, i): Row => {
        const [dx, dz] = i ? [random() * 1.6 - 0.8, random() * 1.6 - 0.8] : [0, 0];
        return [thing, x + dx, z + dz, random() * 360, (1.1 + random() * 0.5) * growth];
      });
    });

const puddles = ({ pools = [] }: Home, random: Chance) =>
  pools.length === 0
    ? []
    : ringSpots(6, 24)
        .filter((_, i) => i % 47 === 0)
        .map(([x, z], i): Row => [pools[i % pools.length]!, x, z, i * 70, 1.1 + random() * 0.5]);

function groundOf({ ground }: Home): Plan['ground'] {
  const { grass, paving, paved = 1, light: [red, green, blue] = [1, 1, 1] } = ground;
  return {
    reach: edge + 0.5,
    step: 1,
    holds: (x, z) => Math.hypot(x, z) < edge + 0.3,
    /** What grows has taken the outer parts. */
    paved(x, z) {
      const wild = Math.sin(x * 0.42 + Math.sin(z * 0.33) * 1.6) + Math.cos(z * 0.47 - x * 0.12);
      const middle = Math.hypot(x, z) < 12 ? 1 : 1.05 - wild * 0.55;
      return Math.min(1, Math.max(0.05, middle - 1 + paved));
    },
    /** Bands of paler ground run around the middle. */
    light(x, z): V3 {
      const distance = Math.hypot(x, z);
      const light = 0.9 + 0.1 * Math.cos(distance * 1.05) - 0.14 * (distance / edge) ** 2;
      return [light * red, light * green, light * blue];
    },
    pictures: { grass: { kind: 'grass', colours: grass }, paving },
  };
}

/** Far below. */
const seaOfClouds = (colour: string): Weather => ({
  height: -5,
  flat: 0.03,
  layers: [
    {
      sprite: 'glow',
      count: 130,
      life: [16, 26],
      over: 26,
      loop: true,
      warm: true,
      ring: true,
      radius: 36,
      speed: [-0.6, 0.9],
      face: 'ground',
      size: [10, 15, 11],
      colour: [`${colour}00`, `${colour}90`, `${colour}00`],
      turn: [0, 360],
    },
  ],
});

export function terrace(home: Home): Plan {
  const random = chance(9);
  const all = [
    ...kerb,
    ...crags(random),
    ...furnish(home),
    ...islets(random),
    ...scatter(home, random),
    ...puddles(home, random),
  ];
  const stones = new Map(all.map(([thing]) => [thing, hewn(thing, home.stone)]));
  return {
    things: all.map(([thing, ...place]): Row => [stones.get(thing)!, ...place]),
    night: home.night,
    ground: groundOf(home),
    floor: [Array.from({ length: 48 }, (_, i) => polar(edge, i * 7.5))],
    fog: { colour: home.fog, start: 34, end: 66 },
    light: home.light,
    marks: [...home.sign, ...inlay([9.6, 10.8]), ...inlay([17.6, 18.5])],
    safeArea: [ring('#c07aff', [0.985, 1], [0, 0.55]), ring('#c07aff', [1, 1.008], [0.9, 0])],
    weather: [seaOfClouds(home.clouds), ...home.weather],
    spawns,
    gifts,
    boxes,
  };
}

/** As its builders left it: everybody walks around what stood there then. */
export const ruin = terrace({
  ground: {
    grass: ['#4a3f86', '#6a5fae', '#a08ae0'],
    paving: { kind: 'slabs', count: 5, colours: ['#b0a0e0', '#8a7cc4', '#5a4c94'] },
  },
  stone: ['#6f66b0', '#b0a8dc'],
  night: [0.78, 0.72, 0.86],
  fog: '#7a5cc0',
  clouds: '#d8b8ff',
  sign: [],
  weather: [],
  things: {},
  litter: [realm.rubble],
});
