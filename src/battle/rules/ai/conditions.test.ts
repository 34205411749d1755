import { beforeAll, describe, expect, test } from 'vitest';
import { GameState } from '../entity/game-state';
import { BattleType } from '../entity/kinds';
import type { BattleEntity } from '../fighter/battle-entity';
import type { BattleData } from '../match/battle-data';
import { CON_GameOver, CON_HpEscape, CON_Wait } from './conditions';
import { lineUp, mindOf, startBattle } from './fixtures';
import { initTarget } from './nearest';
import { CON_EnemyNearBy_Skill, CON_Skill_CanUse } from './skill-conditions';
import type { BTPrecondition } from './tree';

let battle: BattleData;
let hero: BattleEntity;
let rival: BattleEntity;

function holds(condition: BTPrecondition): boolean {
  mindOf(hero).updateTime(0);
  return condition.IsTrue(mindOf(hero));
}

describe('somebody in the arena', () => {
  beforeAll(async () => {
    battle = await startBattle(BattleType.PvP);
    [, hero, rival] = battle.entityComponent.players as [BattleEntity, BattleEntity, BattleEntity];
    Object.assign(hero.aIConfig!, { EscapeHp: 25, SkillSearchRange_1: 4, SkillSearchRange_2: 4 });
  });

  test.each([
    [25, true],
    [26, false],
  ])('with %d of 100 hit points wants to flee: %s', (percent, flees) => {
    hero.currentAttribute.hp = Math.floor((hero.attributeComponent.maxHpValue * percent) / 100);
    expect(holds(new CON_HpEscape())).toBe(flees);
  });

  test.each([
    [3.9, true, true],
    [4, false, true],
    [4.1, false, false],
  ])('sees a rival %d metres away as near for blows: %s, for skills: %s', (distance, forBlows, forSkills) => {
    lineUp(
      battle,
      new Map([
        [hero, 0],
        [rival, distance],
      ]),
    );
    expect([1, 2].map((skill) => holds(new CON_EnemyNearBy_Skill(skill as 1 | 2)))).toEqual([
      forBlows,
      forSkills,
    ]);
  });

  test('rests, but not in the poison', () => {
    mindOf(hero).waitTime = 3;
    const rests = [0, 50].map((x) => {
      hero.moveComponent.pos = { x, y: 0, z: 0 };
      return holds(new CON_Wait());
    });
    expect(rests).toEqual([true, false]);
  });

  test('begins no skill during a blow, nor in the pause after a cast', () => {
    const { statusComponent } = hero;
    const canCast = () => holds(new CON_Skill_CanUse(2));
    expect(canCast()).toBe(true);
    statusComponent.isNormalAttacking = true;
    expect(canCast()).toBe(false);
    statusComponent.isNormalAttacking = false;
    mindOf(hero).skillTime = 0.1;
    expect(canCast()).toBe(false);
  });

  test.each([
    [GameState.Revive, false],
    [GameState.GameOver, true],
    [GameState.Settlement, true],
  ])('in state %d knows that the battle is over: %s', (state, isOver) => {
    battle.state = state;
    expect(holds(new CON_GameOver())).toBe(isOver);
  });
});

test('a mate turns to boxes while there are any, however near the boss is', async () => {
  battle = await startBattle(BattleType.Boss);
  const { bossInfo, entityComponent } = battle;
  hero = entityComponent.players.at(-1)!;
  lineUp(
    battle,
    new Map([
      [hero, 0],
      [bossInfo!, 3],
    ]),
  );
  const nearest = () => {
    mindOf(hero).updateTime(0);
    return initTarget(mindOf(hero));
  };
  expect(entityComponent.boxes).toContain(nearest());
  for (const box of entityComponent.boxes) box.currentAttribute.hp = 0;
  expect(nearest()).toBe(bossInfo);
});
