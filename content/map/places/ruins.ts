/** What is left of a temple on the bosses' terrace, and how each of them furnishes it. */
import { polar } from '../blocks';
import type { Row } from '../plan';
import { realm } from '../things/realm';
import type { Thing } from '../things/thing';
import { yard } from '../things/yard';
import type { Home, Ruin } from './homes/home';

/** Who moves in may put something else in their places, and tall things only on the far side. */
export const ruins: Record<Ruin, readonly Row[]> = {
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

/** The ruins, as far as the boss has nothing of his own for their places. */
export const furnish = ({ things }: Home): Row[] =>
  Object.entries(ruins).flatMap(([kind, rows]) => {
    const own = things[kind as Ruin] ?? [];
    return rows.map((row, i) => {
      const choice = own.flatMap((thing) => inPlaceOf(row, thing, i));
      return choice[i % choice.length] ?? row;
    });
  });
