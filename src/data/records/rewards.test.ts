/*
 * Checks how `ItemUtils` turns reward lines and chests into changes of the player's records, and
 * how `RewardInfo` adds counts. The config tables are loaded once, while every test starts the app
 * anew and finds `reports` empty. Tests that need a special item or chest write its rows into
 * `ConfigData` first and then call the code that reads them.
 */
import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import type { BaseApp } from '../../app/base-app';
import { groupBy } from '../../app/utils/group-by';
import { engine } from '../../engine';
import { ConfigData } from '../config/config-data';
import { BoxConfig, ItemConfig, ItemType } from '../config/items';
import { loadTables, startWith } from '../fixtures';
import { ItemUtils } from './item-utils';
import { RewardInfo } from './reward-data';

const reports: string[] = [];
let app: BaseApp;

beforeAll(loadTables);
beforeEach(async () => {
  app = await startWith({}, reports);
  // Emptied after the start, so that `reports[0]` is the first thing the test itself causes, not
  // something the start reported.
  reports.length = 0;
});

const [coins, diamonds, dialTicket, newWeapon] = [666, 888, 20001, 10004];
const line = (id: number, count: number | string) => new RewardInfo(id, String(count));
const countOf = (id: number) =>
  app.appData.itemData.items.filter(({ ID }) => ID === id).map(({ count }) => count);

describe('a reward', () => {
  test('of currencies is saved once', () => {
    const write = vi.spyOn(engine.storage, 'setAll');
    const steps: string[] = [];
    ItemUtils.GetReward(
      app,
      [line(coins, '500.5'), line(diamonds, 10)],
      2,
      () => steps.push('closed'),
      () => steps.push('flown in'),
    );
    // Twice 500.5 is 1001, which on top of 500 makes 1501; twice 10 on top of 100 makes 120. Coins
    // are kept as text with ten decimals, diamonds as a number.
    expect(app.appData.userInfo).toMatchObject({ coin: '1501.0000000000', diamond: 120 });
    // Both currencies live in one record, so a second write, or a second key in the first, fails
    // here.
    expect(write.mock.calls.map(([texts]) => [...texts.keys()])).toEqual([['user_info']]);
    // The last callback runs before the one that stands ahead of it in the arguments.
    expect(steps).toEqual(['flown in', 'closed']);
  });

  test('of counted items makes one stack', () => {
    ItemUtils.GetReward(app, [line(dialTicket, 2)]);
    ItemUtils.GetReward(app, [line(dialTicket, 3)]);
    expect(countOf(dialTicket)).toEqual([5]);
  });

  test('holds a weapon only when the player lacks it', () => {
    ItemUtils.GetReward(app, [line(10001, 1)]);
    ItemUtils.GetReward(app, [line(newWeapon, 1)], 2);
    // The weapon given at rate 2 makes two entries of 1, not one entry of 2.
    expect([countOf(10001), countOf(newWeapon)]).toEqual([[1], [1, 1]]);
  });

  // Each row holds the item type, the hero, the status expected afterwards and the first report.
  // Heroes 101 and 102 show that a status of 3 or 2 is not lowered by a further reward.
  test.each([
    ['Character_Get', 104, 2, '19104'],
    ['Character_Unlock', 104, 1, undefined],
    ['Character_Get', 101, 3, undefined],
    ['Character_Unlock', 102, 2, undefined],
  ] as const)('of %s for hero %i leaves it at status %i', (type, hero, status, report) => {
    ConfigData.itemConfig.set(1, new ItemConfig({ ID: 1, Type: ItemType[type], Param: [String(hero)] }));
    ItemUtils.GetReward(app, [line(1, 1)]);
    expect(app.appData.roleData.GetRoleById(hero)!.status).toBe(status);
    expect(reports[0]).toBe(report);
  });

  test('that is doubled gives twice of everything', () => {
    // Only the coins are multiplied within their line, 1.5 to 3. Other lines are repeated with
    // their count unchanged, so 3 tickets become two lines of 3.
    const doubled = ItemUtils.RateReward([line(coins, '1.5'), line(dialTicket, 3), line(newWeapon, 1)], 2);
    expect(doubled.map(({ ItemId, Count }) => [ItemId, Count])).toEqual([
      [coins, '3'],
      [dialTicket, '3'],
      [dialTicket, '3'],
      [newWeapon, '1'],
      [newWeapon, '1'],
    ]);
  });

  test('adds counts of any size exactly', () => {
    // 21 nines plus 1 is 10 to the power of 21. A plain number cannot hold the nines exactly and
    // would print the sum with an exponent.
    const many = line(coins, '9'.repeat(21));
    many.AddCount(line(coins, 1));
    expect(many.Count).toBe(`1${'0'.repeat(21)}`);
  });
});

describe('a chest', () => {
  beforeEach(() => {
    // One row for each group leaves nothing to chance. The second counts at dan 3 but not at dan
    // 1, and the third names no item, so it adds nothing to the rewards.
    const rows = [
      { ID: 1, BoxID: 1, ItemId: coins, ItemNum: 1, Weight: 1 },
      { ID: 2, BoxID: 2, ItemId: dialTicket, ItemNum: 2, Weight: 1, LevelRange: [3, 4] },
      { ID: 3, BoxID: 3, Weight: 1 },
    ];
    for (const row of rows) ConfigData.boxByBoxIdConfigs.set(row.BoxID, [new BoxConfig(row)]);
    ConfigData.itemConfig.set(
      2,
      new ItemConfig({ ID: 2, Type: ItemType.Chest, Param: ['1', '2', '3', '4'] }),
    );
  });

  test.each([
    [1, [coins, coins]],
    [3, [coins, dialTicket, coins, dialTicket]],
  ])('at dan %i gives what its groups hold for it, each time anew', (dan, items) => {
    app.appData.userInfo.Dan = dan;
    // The second list holds the counts: the chest is opened twice, then come three units of coins.
    // One unit is worth 221.86 here, so three make 665.58.
    const rewards = ItemUtils.OpenRewardList(app, [2, coins], [2, 3]);
    expect(rewards.map(({ ItemId }) => ItemId)).toEqual([...items, coins]);
    expect([rewards[0]!.Count, rewards.at(-1)!.Count]).toEqual(['221.8600000000', '665.5800000000']);
  });

  test('that is epic gives each of its 15 pieces as often as the others', () => {
    // A fixed seed makes the draws the same in every run, so the limits below cannot fail by
    // chance.
    engine.random.seed(1);
    const finds = ItemUtils.OpenBox2RewardList(app, ConfigData.itemConfig.get(1009)!, 9000);
    const pieces = finds.filter(({ ItemId }) => ConfigData.itemConfig.get(ItemId)!.Type === ItemType.Equip);
    const counts = [...groupBy(pieces, ({ ItemId }) => ItemId).values()].map(({ length }) => length);
    // 9000 shared evenly among 15 is 600, the middle of the allowed range. A piece that is missing
    // or drawn far too often drops out of the filter, and the length is no longer 15.
    expect(counts.filter((count) => count > 450 && count < 750)).toHaveLength(15);
  });

  test('can be opened into items', () => {
    app.appData.userInfo.Dan = 3;
    const items = ItemUtils.OpenItemList(app, [2, newWeapon], [1, 1]);
    // Items carry whole counts: the 221.86 coins of the chest arrive as 221.
    expect(items.map(({ ID, count }) => [ID, count])).toEqual([
      [coins, 221],
      [dialTicket, 2],
      [newWeapon, 1],
    ]);
  });
});
