import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { AppLog } from '../../app/app-log';
import { LanguageType } from '../../app/config';
import { LogicData } from '../../app/logic-data';
import { fieldsOf, isPrimitive, type RecordClass } from '../../app/serializer';
import { MILLIS_PER_DAY } from '../../app/utils/time-span';
import { engine } from '../../engine';
import { boardText } from '../../lobby/board/fixtures';
import { ConfigData } from '../config/config-data';
import { TaskType } from '../config/rewards';
import { loadTables, startWith, textsOf } from '../fixtures';
import { AddItemCmd } from '../records/add-item-cmd';
import { AppData } from '../records/app-data';
import { CreateItem } from '../records/create-item';
import { copyOf, type RecordName, recordClass, storageKeys } from '../records/saved-records';

const { userInfo, itemData, roleData } = storageKeys;
const keys = Object.values(storageKeys);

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

describe('a record that is lost', () => {
  beforeEach(() => vi.spyOn(AppLog, 'error').mockImplementation(() => {}));
  afterEach(() => vi.restoreAllMocks());

  test.each([
    ['missing', () => ''],
    ['cut off', (text: string) => text.slice(0, text.length / 2)],
    ["another page's", () => '{"theme":"dark"}'],
  ])('comes back from its copy, and costs no other one: %s', async (_, lose) => {
    const player = await startWith({
      [userInfo]: '{"_coin":"12000","_diamond":4321,"_level":7,"_Dan":3}',
      merge_info: boardText(20, [20, 19, 18], { 5: 20007, 6: 20005 }),
      Rebirth_Data: '{"BeatLevel":12}',
    });
    for (const id of [630101, 630102, 1006]) void new AddItemCmd(player).send(CreateItem(id, 2));
    const sound = textsOf(await startWith(textsOf(player)));
    const copies = Object.fromEntries(Object.entries(sound).map(([key, text]) => [copyOf(key), text]));
    for (const key of keys) {
      const found = textsOf(await startWith({ ...copies, ...sound, [key]: lose(sound[key]!) }));
      expect({ ...found, rank: '' }, key).toEqual({ ...sound, rank: '' });
    }
  });

  test('has its copy from the last start', async () => {
    const text = '{"_coin":"12","_level":3}';
    await startWith({ [userInfo]: text });
    expect(engine.storage.get('user_info_copy')).toBe(text);
    const { appData } = await startWith({ [userInfo]: '{"_coin":"1', user_info_copy: text });
    expect(appData.userInfo).toMatchObject({ coin: '12', level: 3 });
    expect(engine.storage.get('user_info_copy')).toBe(text);
  });

  test('is told from a list that has been emptied', async () => {
    const owed = '{"list":[{"rewardList":[{"ItemId":888,"Count":"100"}]}]}';
    const { appData } = await startWith({ owed_rewards: '{"list":[]}', owed_rewards_copy: owed });
    expect(appData.owedRewards.list).toEqual([]);
  });

  test('brings nothing back when all are gone: a new game begins', async () => {
    const copies = { user_info_copy: '{"_coin":"12","_level":3}', merge_info_copy: boardText(20, [20]) };
    const { appData } = await startWith({ ...copies, isFirstBattle: '5' });
    const { userInfo, mergeData, guideData } = appData;
    expect([userInfo.coin, mergeData.MergeLevel, guideData.guideIndex]).toEqual(['500', 1, 0]);
  });

  test.each([
    ['0', '', 0],
    ['5', '', 15],
    ['5', '{', 15],
    ['5', '{"_guideIndex":8}', 8],
  ])(
    'with %s battles finished and "%s" stored, the tutorial is at step %i',
    async (isFirstBattle, Guide, step) => {
      const { appData } = await startWith({ [userInfo]: '{"IsLogoned":true}', isFirstBattle, Guide });
      expect(appData.guideData.guideIndex).toBe(step);
    },
  );

  test('leaves what lost heroes wore to be worn again', async () => {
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
  const ofTheDay = ConfigData.taskConfigs.valueList.filter(({ Type }) => Type !== TaskType.Limited);
  expect(taskData.taskInfos.map(({ Id }) => Id).sort()).toEqual(ofTheDay.map(({ ID }) => ID).sort());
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

test.each([
  ['小鬼头', '3', 'Boo'],
  ['Boo', '2', '小鬼頭'],
  ['Mina', '3', 'Mina'],
])('a player named %s, who reads language %s now, is called %s', async (nick, languageData, name) => {
  const { appData } = await startWith({ languageData, user_info: JSON.stringify({ nick }) });
  expect(appData.userInfo.nick).toBe(name);
});

test('a new day brings the daily packs back', async () => {
  vi.useFakeTimers({ now: new Date(2030, 0, 1, 23, 0) });
  const app = await startWith();
  app.appData.shopIAPData.packList[0]!.Active = false;
  const texts = textsOf(app);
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
