import { beforeEach, describe, expect, test } from 'vitest';
import { GameState } from '../../entity/game-state';
import { BattleType } from '../../entity/kinds';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { BattleData } from '../../match/battle-data';
import { BattleLoop } from '../../match/battle-loop';
import { mindOf, startBattle } from '../fixtures';
import type { GhostKingWorkingData } from './king-data';
import type { GhostMiniWorkingData } from './mini-data';

let battle: BattleData;
let loop: BattleLoop;
let king: BattleEntity;
let minis: BattleEntity[];

beforeEach(async () => {
  battle = await startBattle(BattleType.Ghost, 6);
  loop = new BattleLoop(battle);
  king = battle.bossInfo!;
  king.statusComponent.prepareState = true;
  minis = battle.entityComponent.players.filter(({ aIConfig }) => aIConfig).filter((ghost) => ghost !== king);
  battle.state = GameState.GhostPrepare;
});

const pass = (seconds: number) => {
  for (let i = 0; i < seconds * 60; i++) loop.step();
};

test('when the hunt begins, most minis are furniture, each in a place of its own', () => {
  pass(25);
  const spots = minis.map((mini) => (mindOf(mini) as GhostMiniWorkingData).currentObj);
  expect(new Set(spots).size).toBe(4);
  expect(spots.every((spot) => spot?.currentAttribute.IsDead)).toBe(true);
  expect(minis.filter(({ modelComponent }) => !modelComponent.isRoleModel).length).toBeGreaterThanOrEqual(3);
});

describe('the ghost king', () => {
  /** Only he moves, and only this mini can be seen. */
  function hunt(mini: BattleEntity | null): void {
    for (const ghost of battle.entityComponent.players) {
      if (ghost !== king) ghost.behaviorTree = null;
      if (ghost !== king && ghost !== mini) ghost.currentAttribute.hp = 0;
    }
    king.statusComponent.prepareState = false;
    battle.state = GameState.Fight;
  }

  test('goes through the rooms, and never stays in one', () => {
    hunt(null);
    pass(20);
    expect((mindOf(king) as GhostKingWorkingData).currentRoom).toBeGreaterThan(1);
  });

  test('stands still in a house without rooms', () => {
    hunt(null);
    Object.assign(battle.entityComponent, { rooms: [] });
    const { x, z } = king.moveComponent.pos;
    pass(2);
    expect([king.moveComponent.pos.x, king.moveComponent.pos.z]).toEqual([x, z]);
  });

  test('hunts a mini that shows itself, and loses one that cloaks', () => {
    const [mini] = minis as [BattleEntity];
    mini.moveComponent.pos = { ...king.moveComponent.pos, x: 8 };
    hunt(mini);
    const hunts = [false, true].map((isCloaked) => {
      mini.colorComponent.Cloaking = isCloaked;
      pass(2); // he finishes a blow first
      return mindOf(king).target === mini;
    });
    expect(hunts).toEqual([true, false]);
  });
});

test('a found mini that is held up on its flight becomes furniture at its new place, not before', () => {
  pass(25);
  const [mini] = minis as [BattleEntity];
  battle.state = GameState.Fight;
  mini.modelComponent.resetModel();
  pass(0.5);
  mini.statusComponent.stun = 1;
  pass(2);
  mini.statusComponent.stun = 0;
  for (let second = 0; second < 40 && mini.modelComponent.isRoleModel; second++) pass(1);
  const { currentObj } = mindOf(mini) as GhostMiniWorkingData;
  expect(mini.moveComponent.pos.distanceTo(currentObj!.moveComponent.pos)).toBeLessThan(2);
  expect(mini.modelComponent.isRoleModel).toBe(false);
});

test('a mini whose cast was cut short can cast again', () => {
  const mind = mindOf(minis[0]!);
  Object.assign(mind, { isAttacking: true, attackingTime: 0.3, currentSkill: '40004' });
  mind.updateTime(0.3);
  expect(mind.isAttacking).toBe(true);
  mind.updateTime(0.3);
  expect([mind.isAttacking, mind.currentSkill]).toEqual([false, '']);
});
