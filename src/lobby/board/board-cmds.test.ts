/*
 * Checks the commands that buy, merge, move and sell weapons on the board. play starts a game from
 * a stored board and puts it into app, which helpers and tests share; a test then sends a command
 * and reads the board, the money or the stored text. Weapon ids are 10000 plus the level, so two
 * of 10003 merge into 10004.
 */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import type { BaseApp } from '../../app/base-app';
import { TaskConditionType } from '../../data/config/rewards';
import { loadTables, startWith } from '../../data/fixtures';
import { CreateItem } from '../../data/records/create-item';
import { SlotInfo } from '../../data/records/slot-info';
import { ChangeCmd, DelWeaponCmd, MergeCmd, MergeUpCmd } from './board-cmds';
import { BuyWeaponCmd } from './buy-weapon-cmd';
import { boardText } from './fixtures';

beforeAll(loadTables);

let app: BaseApp;

/**
 * weapons fills the slots from 0 on by weapon level; others puts items by their full id into the
 * slots named by its keys.
 */
async function play(level: number, weapons: (number | null)[], others?: Record<number, number>) {
  app = await startWith({ merge_info: boardText(level, weapons, others) });
  // Fixed sums, on which the amounts expected below are based.
  app.appData.userInfo.coin = '1000';
  app.appData.userInfo.diamond = 100;
}

/**
 * An empty slot reads 0, so the position in the list stays the slot's index.
 */
const onBoard = () => app.appData.mergeData.slots.map(({ propItemInfo }) => propItemInfo?.PropId ?? 0);
const stored = (key: string) => app.localStorageSystem.GetString(key);

describe('buying', () => {
  beforeEach(() => play(9, [1]));

  test('costs more each time, keeps fractions, and fills the first empty slot', async () => {
    await new BuyWeaponCmd(app).send(10001);
    // The price grows by 7% from one purchase to the next: 1000 - 107 = 893, then 893 - 114.49 =
    // 778.51.
    expect(Number(app.appData.userInfo.coin)).toBe(893);
    await new BuyWeaponCmd(app).send(10001);
    expect(Number(app.appData.userInfo.coin)).toBe(778.51);
    expect(onBoard().slice(0, 4)).toEqual([10001, 10001, 10001, 0]);
  });

  test('for diamonds counts for the coin price, too', async () => {
    await new BuyWeaponCmd(app).send(10006, true);
    expect(app.appData.userInfo.diamond).toBe(25);
    // Had the purchase for diamonds not counted, the price would stand at a lower power of 1.07.
    expect(Number(app.appData.mergeData.GetCurrentPrice(10006, 1600))).toBeCloseTo(1600 * 1.07 ** 2, 6);
    expect(app.appData.itemData.GetItemByConfigId(10006)?.state).toBe(false);
  });
});

test.each([
  [4, 10001],
  [5, 10002],
  [6, 10003],
])('reaching level %i puts the weapons up to %i on sale', async (level, onSale) => {
  // Two weapons from one level below make the new top level by their merge. The best weapon on
  // sale stays three levels behind it: 4 gives 1, and 6 gives 3.
  await play(level - 1, [level - 1, level - 1]);
  // Not awaited: the checks that follow hold only if the command does this work before it first
  // pauses.
  void new MergeCmd(app).send(0, 1);
  const { mergeData } = app.appData;
  expect(onBoard().slice(0, 2)).toEqual([0, 10000 + level]);
  expect([mergeData.MergeLevel, mergeData.UnlockId]).toEqual([level, onSale]);
});

test('a weapon that was never made before is worn by every hero of its career', async () => {
  // The board's level of 5 does not make 10004 a known weapon; what counts is whether the item
  // itself is on record.
  await play(5, [3, 3]);
  void new MergeCmd(app).send(0, 1);
  const weapons = app.appData.roleData.roles.map(({ config, equipInfos }) => [
    config.IsWarrior,
    equipInfos[0]!.itemInfo!.ID,
  ]);
  expect(weapons.filter(([isWarrior]) => isWarrior).every(([, id]) => id === 10004)).toBe(true);
  // The other half of the rule: heroes of another career must not be given the weapon.
  expect(weapons.filter(([isWarrior]) => !isWarrior).some(([, id]) => id === 10004)).toBe(false);
});

test('selling pays the first price, whatever the weapon cost', async () => {
  await play(5, [2]);
  // Raises the purchase count and with it the price for buying; the sale still adds just 100 to
  // the 1000 coins.
  app.appData.mergeData.ChangeBuyCount(10002);
  void new DelWeaponCmd(app).send(0);
  expect(Number(app.appData.userInfo.coin)).toBe(1100);
  expect(onBoard()[0]).toBe(0);
});

test('a moved weapon waits anew for its payout', async () => {
  await play(5, [2]);
  // Stands for time already spent in the old slot, which must not go along to slot 3.
  app.appData.mergeData.slots[0]!.time = 5;
  void new ChangeCmd(app).send(0, 3);
  expect(onBoard().slice(0, 4)).toEqual([0, 0, 0, 10002]);
  expect(app.appData.mergeData.slots[3]!.time).toBe(0);
});

test.each<[string, (app: BaseApp) => Promise<void>]>([
  ['buying what the coins do not pay', (game) => new BuyWeaponCmd(game).send(10009)],
  ['buying what the diamonds do not pay', (game) => new BuyWeaponCmd(game).send(10020, true)],
  ['buying what is no weapon', (game) => new BuyWeaponCmd(game).send(20003)],
  ['merging a weapon with itself', (game) => new MergeCmd(game).send(0, 0)],
  ['merging different weapons', (game) => new MergeCmd(game).send(0, 1)],
  ['merging the best weapons', (game) => new MergeCmd(game).send(2, 3)],
  ['merging locks', (game) => new MergeCmd(game).send(8, 9)],
  ['merging beyond the board', (game) => new MergeCmd(game).send(0, 12)],
  ['moving onto another weapon', (game) => new ChangeCmd(game).send(0, 1)],
  ['moving a lock', (game) => new ChangeCmd(game).send(8, 4)],
  ['selling a lock', (game) => new DelWeaponCmd(game).send(8)],
  ['selling nothing', (game) => new DelWeaponCmd(game).send(4)],
  ['storing nothing', (game) => new MergeUpCmd(game).send(new SlotInfo(4))],
])('%s changes nothing', async (_, send) => {
  // Slots 0 and 1 hold different weapons, 2 and 3 the best ones, 4 nothing, 8 and 9 locks. The
  // cases above pick their slots from this board, so a change here can make them test something
  // else.
  await play(60, [1, 2, 60, 60], { 8: 20005, 9: 20005 });
  // Board and money are compared together, so a command that leaves the board alone but still
  // takes the price would fail.
  const before = [app.appData.mergeData.toJson(), app.appData.userInfo.coin, app.appData.userInfo.diamond];
  await send(app);
  expect([app.appData.mergeData.toJson(), app.appData.userInfo.coin, app.appData.userInfo.diamond]).toEqual(
    before,
  );
});

test('what a command did is stored when it returns', async () => {
  await play(5, [2, 2]);
  // Sent without waiting, so the comparison with the storage shows that saving is part of what
  // happens before send hands back its promise.
  void new MergeCmd(app).send(0, 1);
  expect(stored('merge_info')).toBe(app.appData.mergeData.toJson());
  expect(stored('item_info')).toContain('10003');
  void new ChangeCmd(app).send(1, 3);
  expect(stored('merge_info')).toBe(app.appData.mergeData.toJson());
});

test.each([
  ['a merge that makes nothing new leaves the task for a new weapon open', 59, 0],
  ['once all weapons are made, any merge counts as a new one', 60, 1],
])('%s', async (_, level, counted) => {
  await play(level, [2, 2]);
  // With 10003 on record, merging two of 10002 makes nothing new: at level 59 the task stays at 0,
  // while at 60 the same merge counts.
  app.appData.itemData.AddItem(CreateItem(10003, 1));
  void new MergeCmd(app).send(0, 1);
  const [task] = app.appData.taskData.GetTaskByCondition(TaskConditionType.Daily_New_Merge);
  expect(task!.progress).toEqual([counted]);
});
