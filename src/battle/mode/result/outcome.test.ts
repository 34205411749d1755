/*
 * Runs `settle` on battles made by hand and checks what it returns, what it changes in the records
 * and what it stores, then tries `gainExp` alone. `end` builds such a battle with the place, kills
 * and drops set directly, so no fight has to be played. Each test starts its own app with
 * `startWith`, because `settle` changes the records in place.
 */
import { beforeAll, expect, test } from 'vitest';
import type { BaseApp } from '../../../app/base-app';
import { ConfigData } from '../../../data/config/config-data';
import { loadTables, startWith } from '../../../data/fixtures';
import { CreateItem } from '../../../data/records/create-item';
import { BattleType } from '../../rules/entity/kinds';
import { BattleData } from '../../rules/match/battle-data';
import { BattlePrepareData } from '../../rules/match/battle-prepare-data';
import { createMode } from '../../rules/match/modes';
import { Silence } from '../../rules/match/outside';
import { gainExp } from './experience';
import { type Outcome, settle } from './outcome';

// `settle` and `gainExp` read the tables in `ConfigData`, so these must be there first.
beforeAll(loadTables);

interface End {
  place: number;
  kills?: number;
  level?: number;
  drops?: [id: number, count: number][];
}

/** Lets a battle of ten end at a place, on a level of the campaign if one is named. */
function end(app: BaseApp, { place, kills = 0, level, drops = [] }: End): Outcome {
  const battle = new BattleData(new Silence(app.appData));
  // Without a level `RebirthConfig` stays undefined, which is how `settle` tells an arena fight
  // from a campaign one.
  battle.battlePrepareData = Object.assign(new BattlePrepareData(), {
    battleType: BattleType.PvP,
    roleCount: 10,
    RebirthConfig: level && ConfigData.RebirthChallengeConfigs.get(level),
  });
  createMode(battle).prepare();
  // Any known number would do: `settle` stores it plus one, and the storage test looks for 6.
  battle.isFirstBattle = 5;
  battle.Ranking = place;
  battle.playerInfo.currentAttribute.killCount = kills;
  battle.playerInfo.drops.push(...drops.map(([id, count]) => CreateItem(id, count)));
  battle.entityComponent.RoleDie();
  return settle(app, battle);
}

// The numbers are experience, diamonds and coins. Five kills change only the first, 77 against 70,
// since `expOf` alone is told who is the MVP.
test.each([
  ['the winner', { place: 1 }, 70, 4, 321],
  ['the best winner', { place: 1, kills: 5 }, 77, 4, 321],
  ['the second', { place: 2 }, 22, 2, 107],
  ['the fourth', { place: 4 }, 12, 12, 107],
  ['the last', { place: 10 }, 0, 0, 107],
])('%s of ten is paid by his place', async (_, result, exp, diamonds, coins) => {
  const app = await startWith();
  const { userInfo } = app.appData;
  const before = userInfo.diamond;
  const outcome = end(app, result);
  expect([outcome.exp, outcome.diamonds, Number(outcome.coins)]).toEqual([exp, diamonds, coins]);
  expect(userInfo.diamond).toBe(before + diamonds);
});

// Each pair is dan and stars. A third star on dan 1, which holds two, gives dan 2 with one star
// and the codes 28000 + 2 and 18000 + 2. The last dan sends its first code again, but not the
// second, as `maxDan` is not passed.
test.each([
  ['lights the next star', [1, 0], [1, 1], 'star', []],
  ['lights the last star', [1, 1], [1, 2], 'star', []],
  ['lifts a full dan to the next', [1, 2], [2, 1], 'dan', ['28002', '18002']],
  ['leaves the last dan full', [54, 5], [54, 5], null, ['28054']],
] as const)('a win %s', async (_, [Dan, DanStar], after, rise, told) => {
  const reports: string[] = [];
  const app = await startWith({}, reports);
  const { userInfo } = app.appData;
  Object.assign(userInfo, { Dan, DanStar, maxDan: Dan });
  expect(end(app, { place: 1 }).rise).toBe(rise);
  expect([userInfo.Dan, userInfo.DanStar]).toEqual(after);
  // Leaves out other events, such as 402 for reaching level 2.
  expect(reports.filter((code) => /^[12]8/.test(code))).toEqual(told);
});

test('a win lets the campaign go on from its current level only, and brings no star', async () => {
  const app = await startWith({ Rebirth_Data: '{"BeatLevel":1}' });
  const { rebirthData, userInfo } = app.appData;
  expect(end(app, { place: 2, level: 2 }).rise).toBeNull();
  expect(rebirthData.BeatLevel).toBe(1);
  end(app, { place: 1, level: 2 });
  // The same level won again must not move `BeatLevel` past 2.
  end(app, { place: 1, level: 2 });
  expect([rebirthData.BeatLevel, userInfo.DanStar]).toEqual([2, 0]);
});

test('all of it is stored before anything is shown', async () => {
  const app = await startWith();
  const outcome = end(app, {
    place: 1,
    drops: [
      [666, 10],
      [666, 5],
      [620101, 1],
      [620101, 1],
      [999, 50],
    ],
  });
  // Counted things are heaped, 10 + 5 = 15, equipment stays apart, and 999 is neither, so it is
  // dropped.
  expect(outcome.loot.map(({ ID, count }) => [ID, count])).toEqual([
    [666, 15],
    [620101, 1],
    [620101, 1],
  ]);
  const stored = Object.fromEntries(
    ['user_info', 'item_info', 'BattleResultBox', 'isFirstBattle'].map((key) => [
      key,
      app.localStorageSystem.GetString(key)!,
    ]),
  );
  // A second app starts from the stored strings alone, so whatever was not saved would be missing
  // here.
  const { appData } = await startWith(stored);
  expect(appData.userInfo.coin).toBe(app.appData.userInfo.coin);
  // The win brings 70 points and level 1 takes 60, which leaves 10 on level 2.
  expect([appData.userInfo.level, appData.userInfo.exp]).toEqual([2, 10]);
  expect(appData.itemData.items.filter(({ ID }) => ID === 620101)).toHaveLength(2);
  expect(appData.battleResultBoxData.GetValue()).toBe(1);
  expect(stored.isFirstBattle).toBe('6');
});

// For the third row, 150 - 60 leaves 90, and level 2 takes 80 of it, so level 3 begins with 10. In
// the last row no level follows, so 3200 is cut to 2780.
test.each([
  ['is full', { level: 1, exp: 0 }, 60, { level: 1, exp: 60 }],
  ['is left with the next point', { level: 1, exp: 60 }, 1, { level: 2, exp: 1 }],
  ['may be passed at once', { level: 1, exp: 0 }, 150, { level: 3, exp: 10 }],
  ['is the last, and stays full', { level: 40, exp: 2700 }, 500, { level: 40, exp: 2780 }],
])('a level that %s', (_, before, gain, after) => {
  expect(gainExp(before, gain)).toEqual(after);
});
