/*
 * Checks the filled tables against each other, where a single row can look right and still break a
 * chest, a shop offer or the dial. The bare imports matter: loading those modules is what adds the
 * rows, and `rowsOf` throws for a table that nobody has declared. Most tests collect the offenders
 * and compare them with an empty list, so a failure names them.
 */
import { expect, test } from 'vitest';
import { ItemType } from '../../../src/data/config/items';
import { findAdKeys } from '../ads-in-code';
import '../battle/tables';
import { tables } from '../table';
import { dansOf, isGroup } from './groups';
import './index';
import { Item } from './items';

const rowsOf = (name: string) => tables.get(name)!.rows;
const chests = Item.rows.filter((item) => item.Type === ItemType.Chest);

test('every chest draws from groups that exist', () => {
  const missing = chests.flatMap(({ ID, Param }) =>
    Param!.filter((id) => !isGroup(id)).map((id) => `${ID}: ${id}`),
  );
  expect(missing).toEqual([]);
});

test('every group has something for every dan', () => {
  const dans = dansOf.flat();
  expect(dans).toEqual(rowsOf('DanConfig').map((row) => row.ID));
  const served = new Map<unknown, Set<unknown>>();
  for (const { BoxID, LevelRange } of rowsOf('BoxConfig')) {
    const some = LevelRange as number[];
    // Rows of one group add up: ranges [1, 2] and [3] serve three dans, and an empty range serves
    // all.
    served.set(BoxID, new Set([...(served.get(BoxID) ?? []), ...(some.length > 0 ? some : dans)]));
  }
  expect([...served].filter(([, at]) => at.size < dans.length).map(([id]) => id)).toEqual([]);
});

test('the equipment offers of the shop show equipment only', () => {
  const offers = rowsOf('ShopConfig').filter((row) => (row.Pos as number) < 4);
  // Only the first group of each offer counts here.
  const pools = new Set(offers.map((row) => Number(Item.get(row.ItemID as number)!.Param![0])));
  const shown = rowsOf('BoxConfig').filter((row) => pools.has(row.BoxID as number));
  // Without this, an empty selection would pass the next check unnoticed.
  expect(shown.length).toBeGreaterThan(0);
  expect(shown.filter((row) => Item.get(row.ItemId as number)?.Type !== ItemType.Equip)).toEqual([]);
});

test('new players find one prize of quality 1, two of 2 and three of 3 on the wheel', () => {
  // Row order matters: prizes 1, 8, 9, 16, 17 and 18 are marked.
  const first = rowsOf('LotteryConfig').filter(({ Choose }) => Choose === 1);
  expect(first.map(({ Quality }) => Quality)).toEqual([1, 2, 2, 3, 3, 3]);
});

test.each([
  ['Revive.Ad', true],
  ['SelectSkill.2', true],
  ['EquipDes.close', true],
  ['Revive.Add', false],
  ['Taks.close', false],
])('the code asks for an ad under the key %s: %s', (key, isAsked) => {
  expect(findAdKeys().includes(key)).toBe(isAsked);
});
