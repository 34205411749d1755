import { afterEach, beforeAll, describe, expect, test, vi } from 'vitest';
import { AppLog } from '../../app/app-log';
import { LanguageType } from '../../app/config';
import { MILLIS_PER_DAY } from '../../app/utils/time-span';
import { engine } from '../../engine';
import { ConfigData } from '../config/config-data';
import { loadTables, startWith } from '../fixtures';
import { AppData } from '../records/app-data';
import { storageKeys } from '../records/saved-records';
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
  const { appData } = await startWith();
  const texts = Object.fromEntries(
    Object.entries(storageKeys).map(([name, key]) => [
      key,
      appData[name as keyof typeof storageKeys].toJson(),
    ]),
  );
  const again = await startWith(texts);
  for (const [name, key] of Object.entries(storageKeys)) {
    if (name === 'rankData') continue;
    expect(again.appData[name as keyof typeof storageKeys].toJson()).toBe(texts[key]);
  }
});

describe('damaged records', () => {
  /** Damages a text at a place that chance picks. */
  const damages: ((text: string) => string)[] = [
    (text) => text.slice(0, engine.random.next() * text.length),
    (text) => withOneValue(text, /"[^"]+"(?=:)/g, '"gone"'),
    (text) => withOneValue(text, /(?<=":)[^,}\]]+/g, '9e300'),
    (text) => withOneValue(text, /(?<=":)[^,}\]]+/g, '"text"'),
    (text) => withOneValue(text, /(?<=":)(\[|\{|[^,}\]]+)/g, 'null'),
    (text) => withOneValue(text, /(?<=[[,:])\{[^{}]*\}/g, '-1'),
    () => ['{}', '[]', 'null', '7', '""'][Math.floor(engine.random.next() * 5)]!,
  ];

  function withOneValue(text: string, pattern: RegExp, value: string): string {
    const places = [...text.matchAll(pattern)];
    const place = places[Math.floor(engine.random.next() * places.length)];
    return place ? text.slice(0, place.index) + value + text.slice(place.index + place[0].length) : text;
  }

  test('let the game start, and leave the sound ones alone', async () => {
    vi.spyOn(AppLog, 'error').mockImplementation(() => {});
    await startWith();
    const sound = stored();
    const names = Object.keys(sound);
    for (let i = 0; i < 1000; i++) {
      const key = names[i % names.length]!;
      const damaged = damages[i % damages.length]!(sound[key]!);
      const app = await startWith({ ...sound, [key]: damaged });
      const { appData } = app;

      const others = { ...stored(), [key]: '' };
      expect(others, `${key}: ${damaged}`).toEqual({ ...sound, [key]: '' });
      applyStartRules(app);
      for (const role of appData.roleData.roles) role.CalcFight();
      expect(appData.roleData.role.getEquipItems().length, `${key}: ${damaged}`).toBeGreaterThan(0);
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

  test('cost no more than the field that is wrong', async () => {
    const { appData } = await startWith({ [userInfo]: '{"_coin":"12","_diamond":"many","_level":3}' });
    expect(appData.userInfo).toMatchObject({ coin: '12', diamond: 0, level: 3 });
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
