import { beforeAll, expect, test } from 'vitest';
import { loadTables } from '../../../../data/fixtures';
import { BattleType } from '../../entity/kinds';
import { BattleLoop } from '../battle-loop';
import { fightWith } from '../fixtures';

beforeAll(loadTables);

test('the poison hurts more with each bite, and begins anew after a moment inside', () => {
  const { battleData, fighters } = fightWith();
  const safeArea = battleData.entityComponent.safeAreaEntity!;
  const [player] = fighters;
  player!.attributeComponent.skillDamageReduce.skillValue = 0; // some heroes feel less of everything
  const bite = (distance: number) => {
    const { currentAttribute, moveComponent } = player!;
    moveComponent.pos = { x: distance, y: 0, z: 0 };
    const before = currentAttribute.hp;
    safeArea.hit();
    return Math.round((before - currentAttribute.hp) * 10) / 10;
  };
  const outside = safeArea.radius + player!.moveComponent.r + 0.01;
  expect([outside, outside, outside, outside - 0.02, outside].map(bite)).toEqual([2, 5, 8, 0, 2]);
});

test('the circle of an arena closes in little more than a minute, that of a boss never', () => {
  const radiusAfter = (type: BattleType, seconds: number) => {
    const { battleData, fighters } = fightWith(type);
    // in the middle nobody falls to the poison, which would end the fight
    for (const [n, fighter] of fighters.entries()) {
      fighter.behaviorTree = null;
      fighter.moveComponent.pos = { x: n - 4, y: 0, z: 0 };
    }
    const loop = new BattleLoop(battleData);
    for (let i = 0; i < seconds * 60; i++) loop.step();
    return battleData.entityComponent.safeAreaEntity?.radius;
  };
  expect(radiusAfter(BattleType.PvP, 11)).toBeCloseTo(37, 1);
  expect(radiusAfter(BattleType.PvP, 66)).toBe(10);
  expect(radiusAfter(BattleType.Boss, 66)).toBe(25);
});
