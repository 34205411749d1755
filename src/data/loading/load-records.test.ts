import { afterEach, beforeAll, describe, expect, test, vi } from 'vitest';
import { AppLog } from '../../app/app-log';
import type { BaseApp } from '../../app/base-app';
import { LanguageType } from '../../app/config';
import { LogicData } from '../../app/logic-data';
import { fieldsOf, isPrimitive, type RecordClass } from '../../app/serializer';
import { MILLIS_PER_DAY } from '../../app/utils/time-span';
import { engine } from '../../engine';
import { boardText } from '../../lobby/board/fixtures';
import { ConfigData } from '../config/config-data';
import { loadTables, startWith, textsOf } from '../fixtures';
import { AddItemCmd } from '../records/add-item-cmd';
import { AppData } from '../records/app-data';
import { CreateItem } from '../records/create-item';
import { copyOf, type RecordName, recordClass, storageKeys } from '../records/saved-records';
import { damagedSave, plainDamages } from './fixtures';
import { applyStartRules } from './start-rules';

const { userInfo, itemData, roleData } = storageKeys;
const keys = Object.values(storageKeys);

/** Texts by key, of the records that are stored. */
const stored = () =>
  Object.fromEntries(
    keys.flatMap((key) => [[key, engine.storage.get(key) ?? '']]).filter(([, text]) => text),
  );

beforeAll(loadTables);
afterEach(() => vi.useRealTimers());

describe('a new player', () => {
  test('has everything stored that can be lost', async () => {
    const reports: string[] = [];
    await startWith({}, reports);
    expect(keys.filter((key) => !engine.storage.get(key))).toEqual([
      'shop_equips',
      'shop_free',
      'Rebirth_Data',
      'rank',
      'owed_rewards',
    ]);
    expect(engine.storage.get('boss_ticket')).toBe('99');
    expect(engine.storage.get('languageData')).toBe('1');
    expect(reports.join(' ')).toBe(
      '2003 2003 2005 2006 2004 2007 2008 2009 2010 2011 2014 guide_0 2012 2013 2003',
    );
  });

  test('begins with a hero, weapons, a board and a little money', async () => {
    const { appData } = await startWith();
    expect(appData.userInfo).toMatchObject({
      coin: '500',
      diamond: 100,
      level: 1,
      Dan: 1,
      offLineCoin: null,
    });
    expect(appData.itemData.items.map(({ ID, count }) => [ID, count])).toEqual([
      [10001, 1],
      [10002, 1],
      [10003, 1],
      [20006, 0],
    ]);
    expect(appData.roleData.roles.map(({ status }) => status)).toEqual([3, 2, 2, ...Array(15).fill(0)]);
    expect(appData.roleData.roles.map((role) => role.getEquipItems().map(({ ID }) => ID))).toContainEqual([
      10002,
    ]);
    const contents = appData.mergeData.slots.map((slot) => slot.propItemInfo?.PropId ?? 0);
    expect(contents).toEqual([10001, 0, 0, 0, 20007, 20007, 20007, 20007, 20005, 20005, 20005, 20005]);
    expect(appData.dialData.getRewardList().map(({ id }) => id)).toEqual([1, 16, 8, 17, 9, 18]);
    expect(appData.equipSuitData.IsHaveEquip(10003)).toBe(true);
  });
});

test('every record comes back as it was stored', async () => {
  const player = await startWith();
  const texts = textsOf(player);
  const again = await startWith(texts);
  for (const [name, key] of Object.entries(storageKeys)) {
    if (name === 'rankData') continue;
    expect(again.appData[name as keyof typeof storageKeys].toJson()).toBe(texts[key]);
  }
});

/** The fields that a record and its parts write and never read again. */
function findLost(type: RecordClass): string[] {
  const record = new type();
  const written = Object.keys(record instanceof LogicData ? record.toPlain() : record);
  const fields = [...fieldsOf(type)].map(([, field]) => field);
  const read = new Set(fields.map(({ name }) => name));
  const parts = fields.flatMap(({ type: part }) => (part && 'category' in part ? part.subType : part) ?? []);
  return [
    ...written.filter((name) => !read.has(name)).map((name) => `${type.name}.${name}`),
    ...parts.flatMap((part) => (isPrimitive(part) ? [] : findLost(part))),
  ];
}

test('whatever a record writes is read again, but for what a new start begins anew', () => {
  const lost = (Object.keys(storageKeys) as RecordName[]).flatMap((name) => findLost(recordClass(name)));
  expect(lost).toEqual(['MergeData.isInNewWeaponShow', 'IapData.PassDuration']);
});

describe('damaged records', () => {
  test('let the game start, and leave the sound ones alone', async () => {
    vi.spyOn(AppLog, 'error').mockImplementation(() => {});
    await startWith();
    const sound = stored();
    for (let i = 0; i < 400; i++) {
      const { key, text, texts } = damagedSave(sound, i);
      const app = await startWith(texts);
      const { appData } = app;

      const others = { ...stored(), [key]: '' };
      expect(others, `${key}: ${text}`).toEqual({ ...sound, [key]: '' });
      applyStartRules(app);
      for (const role of appData.roleData.roles) role.CalcFight();
      expect(appData.roleData.role.getEquipItems().length, `${key}: ${text}`).toBeGreaterThan(0);
      expect(appData.mergeData.GetTotalIncome()).not.toContain('NaN');
      expect(appData.mergeData.GetFreeCoin()).not.toContain('NaN');
      expect(ConfigData.itemConfig.has(appData.mergeData.VideoWeaponLevel)).toBe(true);
      for (const task of appData.taskData.totalTaskInfos) expect(task.progress).not.toContain(Number.NaN);
      const prizes = appData.dialData.getRewardList().map(({ id }) => ConfigData.lotteryConfigs.get(id));
      expect(appData.dialData.IsUnSet() || prizes.every(Boolean)).toBe(true);
      appData.battleResultBoxData.addExp(1);
      expect(appData.rebirthData.ShowChapterList.length).toBeGreaterThan(0);
    }
  });

  /** What a player would miss. */
  const wealth = ({ appData }: BaseApp) => ({
    money: [appData.userInfo.coin, appData.userInfo.diamond, appData.userInfo.level],
    items: appData.itemData.items.map(({ ID, count }) => [ID, count]),
    heroes: appData.roleData.roles.map(({ roleId, status }) => [roleId, status]),
    board: appData.mergeData.slots.map(({ index, propItemInfo }) => [index, propItemInfo?.PropId]),
    campaign: appData.rebirthData.BeatLevel,
  });

  test('lose nothing that their copies hold', async () => {
    vi.spyOn(AppLog, 'error').mockImplementation(() => {});
    const player = await startWith({
      [userInfo]: '{"_coin":"12000","_diamond":4321,"_level":7,"_Dan":3}',
      merge_info: boardText(20, [20, 19, 18], { 5: 20007, 6: 20005 }),
      Rebirth_Data: '{"BeatLevel":12}',
    });
    for (const id of [630101, 630102, 1006]) void new AddItemCmd(player).send(CreateItem(id, 2));
    const sound = textsOf(player);
    const copies = Object.fromEntries(keys.map((key) => [copyOf(key), sound[key]!]));
    const owned = wealth(player);
    expect(owned.money).toEqual(['12000', 4321, 7]);
    for (let i = 0; i < 400; i++) {
      const { key, text, texts } = damagedSave(sound, i, plainDamages);
      expect(wealth(await startWith({ ...copies, ...texts })), `${key}: ${text}`).toEqual(owned);
    }
  });

  test.each([
    ['missing', undefined],
    ['empty', ''],
    ['without fields', '{}'],
    ["another record's", '{"BeatLevel":3,"MaxRankList":[]}'],
  ])('give way to their copies when they are %s', async (_, text) => {
    vi.spyOn(AppLog, 'error').mockImplementation(() => {});
    const copy = '{"_coin":"12","_diamond":4321,"_level":3}';
    const { appData } = await startWith({
      Guide: '{"_guideIndex":8}',
      user_info_copy: copy,
      ...(text === undefined ? {} : { [userInfo]: text }),
    });
    expect(appData.userInfo).toMatchObject({ coin: '12', diamond: 4321, level: 3 });
    expect(engine.storage.get('user_info_copy')).toBe(copy);
  });

  test('a new game begins when all records are gone', async () => {
    const copies = { user_info_copy: '{"_coin":"12","_level":3}', merge_info_copy: boardText(20, [20]) };
    const { appData } = await startWith(copies);
    expect([appData.userInfo.coin, appData.mergeData.MergeLevel]).toEqual(['500', 1]);
  });

  test('are put aside', async () => {
    vi.spyOn(AppLog, 'error').mockImplementation(() => {});
    const { appData } = await startWith({ [userInfo]: '{"_coin":"5' });
    expect(appData.userInfo.coin).toBe('500');
    expect(engine.storage.get('user_info_damaged')).toBe('{"_coin":"5');
  });

  test('give way to those of the last start', async () => {
    vi.spyOn(AppLog, 'error').mockImplementation(() => {});
    const sound = '{"_coin":"12","_level":3}';
    await startWith({ [userInfo]: sound });
    expect(engine.storage.get('user_info_copy')).toBe(sound);
    const { appData } = await startWith({ [userInfo]: sound.slice(0, 9), user_info_copy: sound });
    expect(appData.userInfo).toMatchObject({ coin: '12', level: 3 });
  });

  test.each([
    ['0', '{', 0],
    ['5', '{', 15],
    ['5', '{"_guideIndex":"many"}', 15],
    ['5', '{"_guideIndex":8}', 8],
  ])(
    'with %s battles finished and %s stored, the tutorial is at step %i',
    async (isFirstBattle, Guide, step) => {
      vi.spyOn(AppLog, 'error').mockImplementation(() => {});
      const { appData } = await startWith({ isFirstBattle, Guide });
      expect(appData.guideData.guideIndex).toBe(step);
    },
  );

  test('are told from lists that have been emptied', async () => {
    const owed = '{"list":[{"rewardList":[{"ItemId":888,"Count":"100"}]}]}';
    const { appData } = await startWith({ owed_rewards: '{"list":[]}', owed_rewards_copy: owed });
    expect(appData.owedRewards.list).toEqual([]);
    expect(engine.storage.get('owed_rewards_copy')).toBe('{"list":[]}');
  });

  test('are not those whose counts the game itself has taken below zero', async () => {
    const text = '{"_level":3,"_freeAllSkillTimes":-1,"onlineTimeToday":-60000}';
    const copy = '{"_level":2,"_freeAllSkillTimes":1,"onlineTimeToday":0}';
    const { appData } = await startWith({ [userInfo]: text, user_info_copy: copy });
    expect(appData.userInfo).toMatchObject({ freeAllSkillTimes: -1, onlineTimeToday: -60000 });
    expect(engine.storage.get('user_info_copy')).toBe(text);
  });

  test('cost no more than the field that is wrong', async () => {
    const damaged = { [userInfo]: '{"_coin":"12","_diamond":"many","_level":3}' };
    const alone = await startWith(damaged);
    expect(alone.appData.userInfo).toMatchObject({ coin: '12', diamond: 0, level: 3 });
    const mended = await startWith({ ...damaged, user_info_copy: '{"_coin":"7","_diamond":9,"_level":2}' });
    expect(mended.appData.userInfo).toMatchObject({ coin: '12', diamond: 9, level: 3 });
  });

  test('of heroes leave what they wore to be worn again', async () => {
    vi.spyOn(AppLog, 'error').mockImplementation(() => {});
    const items =
      '{"items":[{"unique":"a","_ID":10001,"_count":1},{"unique":"b","_ID":630101,"_count":1,"_state":true}]}';
    const { appData } = await startWith({ [itemData]: items, [roleData]: '{' });
    expect(appData.itemData.GetItemUnique('b')?.state).toBe(false);
  });
});

test('what the tables no longer have is replaced', async () => {
  const { taskData, dialData, shopBoxesData, shopFreeData } = (
    await startWith({
      task_info: '{"taskInfos":[{"Id":2,"_state":1,"progress":null},{"Id":99}],"limitTaskInfos":[{"Id":98}]}',
      dialData: '{"_dialFree":1,"rewardList_1":[1],"rewardList_2":[8,99],"rewardList_3":[16]}',
      shop_boxes: '{"list":[{"_id":4}],"_shopBox2AwardCount":2}',
      shop_free: '{"list":[{"id":2}]}',
    })
  ).appData;
  expect(taskData.taskInfos).toHaveLength(11);
  expect(taskData.GetTaskById(2)).toMatchObject({ state: 1, progress: [0] });
  expect(new Set(taskData.limitTaskInfos.map(({ config }) => config.Type))).toEqual(new Set([3]));
  expect(taskData.limitTaskInfos).toHaveLength(3);
  expect(dialData.getRewardList().map(({ id }) => id)).toEqual([1, 16, 8, 17, 9, 18]);
  expect(shopBoxesData.list.map(({ id }) => id)).toEqual([4, 5, 6]);
  expect(shopBoxesData.ShopBox2AwardCount).toBe(2);
  expect(shopFreeData.list.map(({ id }) => id)).toEqual([1, 2, 3, 4]);
});

test('a suit that has got a new piece can still be completed', async () => {
  const { equipSuitData } = (
    await startWith({ EquipSuitData: '{"EquipSuit":[[101,{"ID":101,"_state":1,"CollectedEquips":[]}]]}' })
  ).appData;
  expect(equipSuitData.IsHaveEquip(10001)).toBe(true);
});

test('a clock that ran ahead for a while keeps nobody waiting', async () => {
  const ahead = Date.now() + 400 * MILLIS_PER_DAY;
  const { appData } = await startWith();
  appData.shopEquipData.limitTime = ahead;
  appData.dialData.limitTime = ahead;
  appData.taskData.limitTaskInfos[0]!.limitTime = ahead;
  const again = await startWith({
    shop_equips: appData.shopEquipData.toJson(),
    dialData: appData.dialData.toJson(),
    task_info: appData.taskData.toJson(),
  });
  const { shopEquipData, dialData, taskData } = again.appData;
  for (const { limitTime } of [shopEquipData, dialData, taskData.limitTaskInfos[0]!]) {
    expect(limitTime).toBeLessThan(Date.now() + MILLIS_PER_DAY);
  }
});

test('heroes, skins and levels that are newer than the records join them', async () => {
  await startWith();
  const old = JSON.parse(engine.storage.get(roleData)!);
  old.roles.length = 4;
  const { appData } = await startWith({
    [roleData]: JSON.stringify(old),
    level_reward: '{"list":[{"ID":1,"_state":true}]}',
  });
  expect(appData.roleData.roles).toHaveLength(18);
  expect(appData.levelRewardData.list.map(({ state }) => state).slice(0, 2)).toEqual([true, false]);
  expect(appData.levelRewardData.list).toHaveLength(40);
});

test.each([
  ['3', LanguageType.en, '3'],
  ['9', LanguageType.zh_cn, '1'],
])('with language %s stored, the game speaks language %i', async (languageData, type, kept) => {
  await startWith({ languageData });
  expect(AppData.languageData.languageType).toBe(type);
  expect(engine.storage.get('languageData')).toBe(kept);
});

test('a new day brings the daily packs back', async () => {
  vi.useFakeTimers({ now: new Date(2030, 0, 1, 23, 0) });
  const { appData } = await startWith();
  appData.shopIAPData.packList[0]!.Active = false;
  const texts = { ...stored(), shop_iap: appData.shopIAPData.toJson() };
  const isActive = async () => (await startWith(texts)).appData.shopIAPData.packList[0]!.Active;
  expect(await isActive()).toBe(false);
  vi.setSystemTime(new Date(2030, 0, 2, 1, 0));
  expect(await isActive()).toBe(true);
});

test('a pass that was paid lasts, also when it is no longer sold', async () => {
  const product = { productId: 'a-pass-of-old', latestTime: String(Date.now()) };
  const { iapData } = (await startWith({ shop_iap: JSON.stringify({ purchases: { products: [product] } }) }))
    .appData;
  expect(iapData.products).toMatchObject([product]);
});

test('a clock that begins in 1970 damages nothing', async () => {
  const { userInfo } = (await startWith({ user_info: '{"lastOfflineTime":60000.5,"registTime":50000}' }))
    .appData;
  expect([userInfo.lastOfflineTime, userInfo.registTime]).toEqual([60000.5, 50000]);
});
