import { beforeAll, expect, test } from 'vitest';
import { loadTables, startWith } from '../fixtures';
import { CreateItem } from '../records/create-item';
import type { ItemInfo } from '../records/item-info';
import { AttributeUtils } from './attribute-utils';
import { AttributeComponent, BaseFloatAttribute } from './attributes';

beforeAll(loadTables);

const statsOf = (item: ItemInfo) => item.GetComponent(AttributeComponent)!;

test('a stat is the sum of its parts, a rate a hundredth of it', () => {
  const { critical, attack, maxHp, maxHpRate, ...stats } = new AttributeComponent();
  Object.assign(critical, { roleValue: 10, skillValue: 5 });
  Object.assign(attack, { roleValue: 3, buffValue: 1.5 });
  expect([critical.value, attack.value]).toEqual([0.15, 4.5]);
  maxHp.skillValue = 1000;
  maxHpRate.buffValue = 20;
  expect(maxHp.value * (1 + maxHpRate.value)).toBe(1200);
  expect(stats.criticalDamage.value).toBe(2);
});

test('nobody can be hindered so much that he walks backwards or never ends a blow', () => {
  const stats = new AttributeComponent();
  for (const name of ['moveSpeed', 'attackSpeed', 'rotateSpeed'] as const) {
    stats[name].skillValue = 10;
    stats[`${name}Rate`].buffValue = -130;
  }
  expect([stats.moveSpeedValue, stats.attackSpeedValue, stats.rotateSpeedValue]).toEqual([0, 1, 0]);
});

test.each([
  ['attack', 150, '150'],
  ['attack', 4.25, '4.3'],
  ['critical', 5, '5.0%'],
] as const)('%s of %d reads %s', (name, value, text) => {
  const stat = new AttributeComponent()[name];
  stat.skillValue = value;
  expect(stat.GetString().split(': ')[1]).toBe(text);
});

test('a value that stays the same is no news', () => {
  const { attack } = new AttributeComponent();
  let news = 0;
  attack.regist(BaseFloatAttribute.PROPERTY_CHANGE, {}, () => {
    news += 1;
  });
  for (const value of [5, 5, 6]) {
    attack.skillValue = value;
    attack.commit();
  }
  expect(news).toBe(2);
});

test('a weapon has the stats of its row, however often they are worked out', () => {
  const bow = CreateItem(10002, 1);
  for (let i = 0; i < 3; i++) AttributeUtils.RefreshSingleAttribute(bow);
  const { attack, maxHp, moveSpeed, criticalDamage, rotateSpeed } = statsOf(bow);
  expect([attack.value, maxHp.value, criticalDamage.value, rotateSpeed.value]).toEqual([75, 14, 2, 0]);
  expect(moveSpeed.value).toBeCloseTo(4.5, 6);
});

test('a hero has what he wears on top of his own', async () => {
  const { appData } = await startWith();
  const { role } = appData.roleData;
  const attack = () => role.GetComponent(AttributeComponent)!.attack.value;
  const own = attack();
  AttributeUtils.RefreshAllAttribute(role);
  expect(attack()).toBe(own + statsOf(role.getEquipItems()[0]!).attack.value);
});
