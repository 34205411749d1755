/*
 * Runs one box through breaking, sinking and return in frames of a tenth of a second, and checks
 * its height, its hit points and the order of its notices.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { loadTables } from '../../../data/fixtures';
import { emptyBattle } from '../entity/fixtures';
import { BoxEntity } from './box-entity';

beforeAll(loadTables);

let box: BoxEntity;
let news: string[];
beforeEach(() => {
  news = [];
  box = new BoxEntity(emptyBattle());
  box.attributeComponent.maxHp.roleValue = 50;
  box.placeAt({ x: 3, y: 0, z: 4 });
  for (const name of [BoxEntity.DISAPPEAR, BoxEntity.REBORN, BoxEntity.DROP_COMPLETE])
    box.regist(name, box, () => news.push(name));
});

const wait = (seconds: number) => {
  for (let i = 0; i < seconds * 10; i++) box.frameUpdate(0.1);
  // Rounded to hundredths, since many small steps leave an error behind.
  return Math.round(box.moveComponent.pos.y * 100) / 100;
};

test('a broken box waits, sinks and returns whole to its place', () => {
  box.Disppear();
  // At 1.7 seconds it still waits. At 3.0 it has sunk for 1.2 seconds, 1.2 * 2.5 = 3, and it stops
  // at 5 after two seconds of sinking.
  expect([wait(1.7), wait(1.3), wait(5)]).toEqual([0, -3, -5]);
  box.Reborn();
  box.commit();
  wait(0.1);
  expect(box.currentAttribute.hp).toBe(50);
  expect(box.moveComponent.pos).toMatchObject({ x: 3, y: 0, z: 4 });
  expect(news).toEqual(['disappear', 'reborn', 'drop-complete']);
});

test.each([
  ['waits', 1],
  ['sinks', 2.5],
])('a box that returns while it still %s stays up', (_, seconds) => {
  box.Disppear();
  wait(seconds);
  box.Reborn();
  // Five seconds are enough for a leftover wait or descent to show.
  expect(wait(5)).toBe(0);
  box.Disppear();
  expect(wait(1.7)).toBe(0);
});
