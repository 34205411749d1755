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

const finds = grades.map((grade) => ({
  crumbs: group(20000 + grade, [
    [KnownItem.BattleExp, 20, 50],
    [KnownItem.BattleExp, 35, 35],
    [KnownItem.BattleExp, 60, 15],
  ]),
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

const [crates, treasures] = [110000, 120000];
for (const dan of dans) {
  const grade = gradeAt(dan);
  const { crumbs, crate, treasure } = finds[grade - 1]!;
  const coins = purse(dan);
  const [few, many] = [purses(20100 + dan, coins, 15), purses(20200 + dan, 5 * coins, 30)];
  breakable(crates + dan, 'Box_Crate', 3, grade, [crumbs, crate, few], 'item_1101_Name');
  breakable(treasures + dan, 'Box_Treasure', 6, grade, [crumbs, treasure, many], 'item_1201_Name');
}

/** Two kinds of crates and a treasure, with their weights. */
export const boxesAt = (dan: number, treasure = 15) => ({
  BoxList: [crates + dan, crates + dan, treasures + dan],
  BoxWeightList: [50, 35, treasure],
});
