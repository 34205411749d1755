/*
 * Measures the frame update of a battle in which twenty fighters keep finding paths and walking
 * them. The setup runs once, so each round goes on from where the last one left the fighters.
 */
import { bench, describe } from 'vitest';
import { loadTables } from '../../../data/fixtures';
import type { BattleEntity } from '../fighter/battle-entity';
import { addFighter, anyAI, emptyBattle, layFloor } from './fixtures';
import { PathUtils } from './path-utils';

/**
 * In world units: 20 squares of 2 each. Goals lie between 1 and 38, so they stay on the floor.
 */
const side = 40;
const frames = 600;
await loadTables();
layFloor(
  Array.from({ length: side / 2 }, () => '#'.repeat(side / 2)),
  2,
);
const battle = emptyBattle();

/** Walks to and fro: wherever it arrives, it sets out for the next corner. */
function sendAround(fighter: BattleEntity, i: number): void {
  let next = i;
  fighter.workingData = { updateTime() {} };
  fighter.behaviorTree = {
    // A new path is due only once the last walk has ended.
    Evaluate: () => fighter.statusComponent.isMove === 0,
    Update() {
      const { moveComponent, statusComponent } = fighter;
      next += 7;
      const path = PathUtils.findPath(moveComponent.pos, {
        x: 1 + ((next * 3) % 38),
        y: 0,
        z: 1 + ((next * 5) % 38),
      });
      // `isMove` stays 0, so the next attempt tries another corner.
      if (!path) return;
      moveComponent.path = path;
      moveComponent.nextPathIndex = 0;
      moveComponent.rotateDirection = {
        x: path[0]!.x - moveComponent.pos.x,
        y: 0,
        z: path[0]!.z - moveComponent.pos.z,
      };
      statusComponent.isMove = 1;
    },
    Transition() {},
  };
}

for (let i = 0; i < 20; i++)
  sendAround(addFighter(battle, { ai: anyAI(), at: [1 + ((i * 11) % 38), 1 + ((i * 17) % 38)] }), i);

describe('twenty fighters who walk about, without skills', () => {
  bench(`${frames} frames`, () => {
    for (let i = 0; i < frames; i++) battle.entityComponent.frameUpdate(1 / 60);
  });
});
