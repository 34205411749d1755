import { beforeAll, beforeEach, expect, test } from 'vitest';
import type { BaseApp } from '../../app/base-app';
import { EquipType } from '../../data/config/items';
import { loadTables, startWith } from '../../data/fixtures';
import { engine } from '../../engine';
import { give } from '../fixtures';
import { EquipOffCmd, EquipOnCmd } from './equip-cmds';
import { RuneOffCmd, RuneOnCmd } from './rune-cmds';

let app: BaseApp;
const reports: string[] = [];
const hero = (id = 101) => app.appData.roleData.GetRoleById(id)!;

beforeAll(loadTables);
beforeEach(async () => {
  reports.length = 0;
  app = await startWith({}, reports);
});

test('a ring takes the place of another, which is free again', async () => {
  const [old, better] = give(app, EquipType.Ring, 2);
  for (const ring of [old!, better!]) void new EquipOnCmd(app).send(ring, 101);
  expect(hero().equipInfos[2]).toMatchObject({ unique: better!.unique, itemInfo: better });
  expect([old!.state, better!.state]).toEqual([false, true]);
  const [item_info, role_info] = ['item_info', 'role_info'].map((key) => engine.storage.get(key)!);
  const nextDay = await startWith({ item_info: item_info!, role_info: role_info! });
  expect(nextDay.appData.roleData.role.equipInfos[2]!.itemInfo).toMatchObject({
    ID: better!.ID,
    state: true,
  });
});

test('one weapon serves all heroes of its career, and never counts as worn', () => {
  const [weapon] = give(app, EquipType.Weapon, 1, ({ ID }) => ID === 10004);
  void new EquipOnCmd(app).send(weapon!, 101, 104, 107);
  expect([101, 104, 107].map((id) => hero(id).equipInfos[0]!.itemInfo)).toEqual([weapon, weapon, weapon]);
  expect(weapon!.state).toBe(false);
});

test('what is taken off lies in the bag again, whoever wore it', () => {
  const [shoes] = give(app, EquipType.Shoe, 1);
  void new EquipOnCmd(app).send(shoes!, 104);
  expect(app.appData.itemData.GetRuneByType(EquipType.Shoe)).toEqual([]);
  void new EquipOffCmd(app).send(shoes!);
  expect(hero(104).equipInfos[1]).toMatchObject({ unique: null, itemInfo: null });
  expect(app.appData.itemData.GetRuneByType(EquipType.Shoe)).toEqual([shoes]);
});

test('a rune may take the place of one of another kind', () => {
  const [[attack], [critical]] = [give(app, EquipType.ATK, 1), give(app, EquipType.CRIT, 1)];
  for (const rune of [attack!, critical!]) void new RuneOnCmd(app).send(rune, 101, 3);
  expect(hero().runeInfos[3]!.itemInfo).toBe(critical);
  expect([attack!.state, critical!.state]).toEqual([false, true]);
  expect(reports.slice(-2)).toEqual(['972001', '972002']);
  void new RuneOffCmd(app).send(critical!, 102);
  expect(hero().runeInfos[3]!.itemInfo).toBe(critical);
  void new RuneOffCmd(app).send(critical!, 101);
  expect(hero().runeInfos[3]!.itemInfo).toBeNull();
});
