/** What stands about in arenas and boss battles: crates and, now and then, a treasure. */
import { KnownItem } from '../../../src/data/config/known-items';
import { gear, gradeAt, grades, group, nothing, runesOf } from '../economy/groups';
import { breakable } from '../economy/tokens';
import { income } from '../economy/weapons';
import { neat } from '../vocabulary';
import { dans, weaponLevel } from './standing';

/** Coins are plain numbers here, while incomes grow by billions: a purse holds some payouts of the best weapon. */
const purse = (dan: number): number => neat(Math.max(300, 8 * income(weaponLevel(dan))));
const purses = (id: number, coins: number, weight: number) =>
  group(id, [
    [KnownItem.Coins, coins, weight],
    [nothing, 0, 100 - weight],
  ]);

const crumbs = group(20001, [
  [KnownItem.BattleExp, 20, 50],
  [KnownItem.BattleExp, 35, 35],
  [KnownItem.BattleExp, 60, 15],
]);
const lesson = group(20002, [
  [KnownItem.BattleExp, 70, 85],
  [KnownItem.BattleExp, 100, 15],
]);
const finds = grades.map((grade) => ({
  crate: group(20010 + grade, [
    [nothing, 0, 1700],
    [KnownItem.Diamonds, 1, 100],
    ...gear(grade, [6, 4, 2]),
    ...runesOf(grade, [6, 4, 2]),
  ]),
  treasure: group(20020 + grade, [
    [nothing, 0, 300],
    [KnownItem.Diamonds, 5, 250],
    ...gear(grade, [0, 12, 10, 4, 1]),
    ...runesOf(grade, [0, 12, 10, 4, 1]),
  ]),
}));

/**
 * Where the numbers of crates and treasures begin, and their experience. Before the boss himself nobody falls to a hero who
 * fights him, so levels come from chests alone there: two bring all skills.
 */
const kinds = {
  arena: { crates: 110000, treasures: 120000, exp: crumbs },
  boss: { crates: 130000, treasures: 140000, exp: lesson },
};
for (const dan of dans) {
  const grade = gradeAt(dan);
  const { crate, treasure } = finds[grade - 1]!;
  const coins = purse(dan);
  const [few, many] = [purses(20100 + dan, coins, 15), purses(20200 + dan, 5 * coins, 30)];
  for (const { crates, treasures, exp } of Object.values(kinds)) {
    breakable(crates + dan, 'Box_Crate', 3, grade, [exp, crate, few], 'item_1101_Name');
    breakable(treasures + dan, 'Box_Treasure', 6, grade, [exp, treasure, many], 'item_1201_Name');
  }
}

/** Two kinds of crates and a treasure, with their weights. */
export function boxesAt(place: keyof typeof kinds, dan: number, treasure = 15) {
  const { crates, treasures } = kinds[place];
  return {
    BoxList: [crates + dan, crates + dan, treasures + dan],
    BoxWeightList: [50, 35, treasure],
  };
}
