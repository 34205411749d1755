import { beforeAll, expect, test, vi } from 'vitest';
import type { BaseApp } from '../../app/base-app';
import { boardText } from '../../lobby/board/fixtures';
import { loadTables, startWith, textsOf } from '../fixtures';
import { AddItemCmd } from '../records/add-item-cmd';
import { CreateItem } from '../records/create-item';
import { RewardData, RewardInfo } from '../records/reward-data';
import { RoleStatus } from '../records/role-info';
import { SkinState } from '../records/weapon-skin-data';

// biome-ignore lint/suspicious/noExplicitAny: stored texts, as another version may have written them
type Json = any;
type Records = Record<string, Json>;

const read = (texts: Record<string, string>): Records =>
  Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, JSON.parse(text)]));
const write = (records: Records) =>
  Object.fromEntries(Object.entries(records).map(([key, record]) => [key, JSON.stringify(record)]));

/** The next start of this version, with what another one has stored. */
const start = (records: Records) => startWith(write(records));
const saved = (app: BaseApp) => read(textsOf(app));

let records: Records;

beforeAll(async () => {
  vi.useFakeTimers({ toFake: ['Date'] }); // no day begins between two starts
  await loadTables();
  const app = await startWith({ merge_info: boardText(20, [20, 19]) });
  for (const id of [630101, 630102]) void new AddItemCmd(app).send(CreateItem(id, 1));
  app.appData.owedRewards.list.push(new RewardData([new RewardInfo(888, '100')]));
  records = saved(app);
});

test('fields that this version does not know are written back, at any depth', async () => {
  const enrich = (value: Json): Json => {
    if (Array.isArray(value)) return value.map(enrich);
    if (typeof value !== 'object' || value === null) return value;
    const fields = Object.entries(value).map(([name, field]) => [name, enrich(field)]);
    if (fields.length === 0) return value;
    return { ...Object.fromEntries(fields), later: { list: [{ ID: 1 }, 'text'] } };
  };
  const { later, rank, ...richer } = enrich(records); // leaderboards begin anew at each start
  const again = await start(saved(await start(richer)));
  expect(saved(again)).toMatchObject(richer);
});

/** One more entry like the first, with an id that only another version has. */
function addLike(list: Json[], name: string, id: number | string, more = {}): void {
  const isPair = Array.isArray(list[0]);
  const entry = { ...(isPair ? list[0][1] : list[0]), [name]: id, unique: `of ${id}`, ...more };
  list.unshift(isPair ? [id, entry] : entry);
}

test('what only another version has is out of the game, and comes back', async () => {
  const next = structuredClone(records);
  addLike(next.item_info.items, '_ID', 639999, { _count: 1, _state: true });
  addLike(next.role_info.roles, 'roleId', 199, { _status: RoleStatus.InUse });
  addLike(next.WeaponSkin.weaponSkins, 'ID', 30099, { _state: SkinState.InUse });
  addLike(next.EquipSuitData.EquipSuit, 'ID', 199);
  addLike(next.level_reward.list, 'ID', 41, { _state: true });
  addLike(next.dan_info.list, 'id', 99, { _state: true });
  addLike(next.task_info.taskInfos, 'Id', 99);
  addLike(next.shop_iap.packList, 'id', 'next_pack');
  next.shop_iap.purchases.products.push({ productId: 'next_pack', latestTime: '1798788590792' });
  next.owed_rewards.list.push({
    rewardList: [
      { ItemId: 888, Count: '7' },
      { ItemId: 639999, Count: '1' },
    ],
  });

  const app = await start(next);
  const { itemData, roleData, owedRewards } = app.appData;
  expect(itemData.items).toHaveLength(records.item_info.items.length);
  expect(roleData.roles).toHaveLength(18);
  expect(owedRewards.list).toHaveLength(1);
  void new AddItemCmd(app).send(CreateItem(630103, 1));
  owedRewards.list.length = 0;

  const later = saved(await start(saved(app)));
  const find = (list: Json[], name: string, id: unknown) =>
    list.map((each) => (Array.isArray(each) ? each[1] : each)).filter((each) => each[name] === id);
  const kept = (records: Records) => [
    find(records.item_info.items, '_ID', 639999),
    find(records.role_info.roles, 'roleId', 199),
    find(records.WeaponSkin.weaponSkins, 'ID', 30099),
    find(records.EquipSuitData.EquipSuit, 'ID', 199),
    find(records.level_reward.list, 'ID', 41),
    find(records.dan_info.list, 'id', 99),
    find(records.task_info.taskInfos, 'Id', 99),
    find(records.shop_iap.packList, 'id', 'next_pack'),
    records.shop_iap.purchases.products.map(({ productId }: Json) => productId),
    records.owed_rewards.list.at(-1).rewardList,
  ];
  expect(kept(next).every((found) => found.length > 0)).toBe(true);
  expect(kept(later)).toEqual(kept(next));
  expect(find(later.item_info.items, '_ID', 630103)).toHaveLength(1);
});

test('a hero who is in use, or what one wears, may be of another version', async () => {
  const next = structuredClone(records);
  const ring = next.item_info.items.find(({ _ID }: Json) => _ID === 630101);
  addLike(next.role_info.roles, 'roleId', 199, { _status: RoleStatus.InUse });
  next.role_info.roles[0].equipInfos[2].unique = ring.unique;
  next.role_info.roleId = 199;
  next.role_info.roles[1].equipInfos[0].unique = 'a sword of tomorrow';

  const app = await start(next);
  const { roleData, itemData } = app.appData;
  expect([roleData.roleId, roleData.role.getEquipItems()[0]!.ID]).toEqual([101, 10001]);
  expect(itemData.GetItemUnique(ring.unique)!.state).toBe(true); // nobody else can take or sell it
  const { role_info } = saved(app);
  expect(role_info.roleId).toBe(199);
  expect(role_info.roles[0].equipInfos[0].unique).toBe('a sword of tomorrow');
});

test('a ladder that has grown longer is stood on its last step, until the player moves', async () => {
  const next = structuredClone(records);
  Object.assign(next.user_info, { _level: 45, _Dan: 60 });
  next.merge_info._MergeLevel = 62;
  next.merge_info._slots[0]._propItemInfo._PropId = 10062;

  const app = await start(next);
  const { userInfo, mergeData } = app.appData;
  const { slots, MergeLevel } = mergeData;
  expect([userInfo.level, userInfo.Dan, MergeLevel, slots[0]!.propItemInfo!.PropId]).toEqual([
    40, 54, 60, 10060,
  ]);
  userInfo.Dan = 53;
  const { user_info, merge_info } = saved(app);
  expect([user_info._level, user_info._Dan, merge_info._MergeLevel]).toEqual([45, 53, 62]);
  expect(merge_info._slots[0]._propItemInfo._PropId).toBe(10062);
});

test('a field that means nothing here costs no other one', async () => {
  const { appData } = await startWith({
    user_info: '{"_coin":"12","_diamond":"many","_level":7.5}',
    merge_info: boardText(20, [20]).replace(/"UnlockId":\d+,/, ''),
    Rebirth_Data: '{"BeatLevel":"all","MaxRankList":[[101,3]]}',
  });
  const { userInfo, mergeData, rebirthData } = appData;
  expect(userInfo).toMatchObject({ coin: '12', diamond: 0, level: 7 });
  expect([mergeData.UnlockId, mergeData.MergeLevel]).toEqual([10017, 20]);
  expect([rebirthData.BeatLevel, rebirthData.getMaxRank(101)]).toEqual([0, 3]);
});
