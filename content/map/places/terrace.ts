/** Where bosses wait: a terrace high above the clouds. Each of them has made himself at home on the same floor. */
import type { V3 } from '../../model/solid';
import { blocksOf, polar, ringSpots, spread } from '../blocks';
import { chance } from '../chance';
import { inlay, ring } from '../marks';
import type { Plan, Row, Spot } from '../plan';
import { realm } from '../things/realm';
import type { Thing } from '../things/thing';
import { yard } from '../things/yard';
import { type Home, hewn, type Ruin } from './homes/home';

const edge = 26.5;

const pieces = 50;
const kerb = Array.from({ length: pieces }, (_, i): Row => {
  const degrees = (i * 360) / pieces;
  return [realm.kerb, ...polar(edge, degrees), degrees + 180, 1.28];
});

/** The ruins of a temple. Who moves in may put something else in their places, and tall things only on the far side. */
const ruins: Record<Ruin, readonly Row[]> = {
  landmark: [[realm.skull, 0, 23.2, 0, 1.9]],
  rim: [-62, -44, -26, 26, 44, 62].map((degrees) => [realm.rib, ...polar(25.2, degrees), degrees, 1.5]),
  tall: [-78, -35, -16, 16, 35, 78].map((degrees, i): Row => {
    const [x, z] = polar(23, degrees);
    return [i % 3 === 1 ? realm.stump : realm.column, x, z, i * 17, 1.15];
  }),
  lamps: [-53, 53, 104, -104, 150, -150].map((degrees) => [
    realm.brazier,
    ...polar(22.6, degrees),
    degrees,
    1.3,
  ]),
  gems: [
    ...[-120, 126, 168, -90].map((degrees): Row => [realm.crystal, ...polar(23.4, degrees), degrees, 1.2]),
    [realm.crystal, -13.4, 13.2, 0, 0.9],
    [realm.crystal, 18.6, -10.4, 60],
  ],
  long: [
    [realm.fallen, -15.5, 10.5, 25, 1.2],
    [realm.fallen, 17, -6.5, 110, 1.2],
  ],
  middling: [
    [realm.stump, 15.2, 11.6, 10, 1.15],
    [realm.stump, -17.2, -5.2, 40, 1.15],
    [realm.stump, -8.6, -19.6, 70, 1.1],
    [realm.stump, 9.6, -19.2, 20, 1.1],
  ],
  small: [
    [yard.rock, 4.5, 20.4, 10, 1.3],
    [yard.rock, -20.6, 2.6, 60, 1.2],
    [yard.rock, 20.4, 3.4, 110, 1.1],
    [yard.rock, -2.2, -22.6, 30, 1.2],
  ],
};

const blocks = blocksOf([...kerb, ...Object.values(ruins).flat()]);
const gifts: Spot[] = [polar(12, 40), polar(12, 160), polar(12, 280)];
/** Any of them may be the boss's, who is wide. */
const spawns = spread(16, ringSpots(5, 18), blocks, 3, gifts);
const boxes = spread(4, ringSpots(13, 22), blocks, 1.6, [...gifts, ...spawns]);

const halves = ({ block = 1 }: Thing): readonly [number, number] =>
  typeof block === 'number' ? [block, block] : block;

const heightOf = ({ pieces: solids }: Thing) => Math.max(...solids.map(({ solid }) => solid.hi[1]));

/** Whoever stands behind a thing must be seen, and only the far rim has nobody behind it. */
const highestAt = (z: number) => (z > 20 ? 8 : z > 5 ? 5 : 3);

/** As large as the ground allows that the ruin took, so that everybody walks as before; nothing if much would stay empty. */
function inPlaceOf([ruin, x, z, turn = 0, size = 1]: Row, thing: Thing, i: number): Row[] {
  const [wide, deep] = halves(ruin);
  const [ownWide, ownDeep] = halves(thing);
  const room = Math.min((wide * size) / ownWide, (deep * size) / ownDeep);
  const fitting = Math.min(room, highestAt(z) / heightOf(thing));
  if (fitting < room * 0.55) return [];
  const facing = wide === deep ? ((i * 53) % 50) - 25 : turn;
  return [[thing, x, z, facing, Number(fitting.toFixed(2))]];
}

const furnish = ({ things }: Home): Row[] =>
  Object.entries(ruins).flatMap(([kind, rows]) => {
    const own = things[kind as Ruin] ?? [];
    return rows.map((row, i) => {
      const choice = own.flatMap((thing) => inPlaceOf(row, thing, i));
      return choice[i % choice.length] ?? row;
    });
  });

export function terrace(home: Home): Plan {
  const random = chance(9);
  const crags = Array.from({ length: 22 }, (_, i): Row => {
    const degrees = i * (360 / 22);
    return [realm.crag, ...polar(edge - 1.2, degrees), degrees, 1.7 + random() * 0.7];
  });
  const sky = Array.from({ length: 13 }, (_, i): Row => {
    const [x, z] = polar(36 + random() * 9, i * 27.7);
    return [realm.islet, x, z, random() * 360, 1 + random() * 1.6, -4 - random() * 7];
  });
  const { pools = [], growth = 1 } = home;
  /** Plants grow in clumps and cost little; of solid things there are few. */
  const litter = ringSpots(4, 25)
    .filter((_, i) => i % 4 === 0)
    .flatMap(([x, z]): Row[] => {
      const thing = home.litter[Math.floor(random() * home.litter.length)]!;
      const count = thing.mesh ? 4 : Number(random() < 0.4);
      return Array.from({ length: count }, (_, i): Row => {
        const [dx, dz] = i ? [random() * 1.6 - 0.8, random() * 1.6 - 0.8] : [0, 0];
        return [thing, x + dx, z + dz, random() * 360, (1.1 + random() * 0.5) * growth];
      });
    });
  const wet = pools.length
    ? ringSpots(6, 24)
        .filter((_, i) => i % 47 === 0)
        .map(([x, z], i): Row => [pools[i % pools.length]!, x, z, i * 70, 1.1 + random() * 0.5])
    : [];
  const [red, green, blue] = home.ground.light ?? [1, 1, 1];
  const all = [...kerb, ...crags, ...furnish(home), ...sky, ...litter, ...wet];
  const stones = new Map(all.map(([thing]) => [thing, hewn(thing, home.stone)]));
  return {
    things: all.map(([thing, ...place]): Row => [stones.get(thing)!, ...place]),
    night: home.night,
    ground: {
      reach: edge + 0.5,
      step: 1,
      holds: (x, z) => Math.hypot(x, z) < edge + 0.3,
      /** What grows has taken the outer parts. */
      paved(x, z) {
        const { paved = 1 } = home.ground;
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
      pictures: { grass: { kind: 'grass', colours: home.ground.grass }, paving: home.ground.paving },
    },
    floor: [Array.from({ length: 48 }, (_, i) => polar(edge, i * 7.5))],
    fog: { colour: home.fog, start: 34, end: 66 },
    light: home.light,
    marks: [...home.sign, ...inlay([9.6, 10.8]), ...inlay([17.6, 18.5])],
    safeArea: [ring('#c07aff', [0.985, 1], [0, 0.55]), ring('#c07aff', [1, 1.008], [0.9, 0])],
    weather: [
      // the sea of clouds below
      {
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
            colour: [`${home.clouds}00`, `${home.clouds}90`, `${home.clouds}00`],
            turn: [0, 360],
          },
        ],
      },
      ...home.weather,
    ],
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
