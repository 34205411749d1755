/*
 * Checks how a slot's cooldown runs down and is changed from outside, and how a chain of attacks
 * swaps the offered skill. Time passes only through the `frameUpdate` calls here, so the expected
 * values can be counted by hand. A slot keeps its timers, so every test gets a new one.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { loadTables } from '../../../../data/fixtures';
import { SkillInfo } from '../../../../data/stats/skill-info';
import type { BattleEntity } from '../../fighter/battle-entity';
import { addFighter, emptyBattle } from '../fixtures';
import { SlotType, WeaponSlot } from './weapon-slot';

beforeAll(loadTables);

let fighter: BattleEntity;
let slot: WeaponSlot;
beforeEach(() => {
  fighter = addFighter(emptyBattle());
  slot = fighter.weaponComponent.slot[SlotType.Attack]!;
});

test('a cooldown tells how far it overshoots before it ends', () => {
  const seen: number[] = [];
  slot.regist(WeaponSlot.CD_CHANGE, seen, () => seen.push(Math.round(slot.cd * 10) / 10));
  // This doesn't commit, so the starting 1 is missing from `seen`.
  slot.resetCd(1);
  slot.frameUpdate(0.3); // held during the cast
  slot.isUpdateCd = true;
  // The fourth frame goes from 0.1 to -0.2, the fifth sets 0 and stops the clock, the last two
  // stay silent.
  for (let i = 0; i < 7; i++) slot.frameUpdate(0.3);
  expect(seen).toEqual([0.7, 0.4, 0.1, -0.2, 0]);
  expect(slot.isUpdateCd).toBe(false);
});

test.each([
  ['is shortened, but not below 0', 3, 4, -5, 0],
  ['is prolonged, but not beyond its full length', 3, 4, 5, 4],
  ['that there is none of stays so', 0, 0, 5, 0],
])('a cooldown %s', (_, cd, maxCd, change, expected) => {
  Object.assign(slot, { cd, maxCd });
  slot.CDAdd(change);
  expect(slot.cd).toBe(expected);
});

test('a chain of attacks offers its next step for a while', () => {
  const first = new SkillInfo('40001');
  const second = new SkillInfo(first.skillConfig.NextStepId);
  fighter.skillComponent.skills.push(first, second);
  fighter.weaponComponent.initSkillSlot();
  expect(slot.skillInfo).toBe(first);
  // With steps of 0.125, 0.2 runs out in the second frame and 0.5 in the fourth.
  Object.assign(slot, { stepSkillChangeTime: 0.2, stepSkillEndTime: 0.5 });
  const offered = Array.from({ length: 5 }, () => {
    slot.frameUpdate(0.125);
    return slot.skillInfo;
  });
  expect(offered).toEqual([first, second, second, first, first]);
  expect(fighter.weaponComponent.getSlotByOrignSkillSkillId('40001')).toBe(slot);
});
