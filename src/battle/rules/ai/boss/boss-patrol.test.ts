import { expect, test } from 'vitest';
import { drawFrom } from '../../../../app/utils/random';
import { RandomSource } from '../../../../engine/core/random';
import { BattleType } from '../../entity/kinds';
import { mindOf, startBattle } from '../fixtures';
import { NOD_Boss_Patrol } from './boss-patrol';

test('a boss who strolls about for minutes leaves a player who stands under him, and never covers him again', async () => {
  const { playerInfo, bossInfo } = await startBattle(BattleType.Boss);
  const boss = bossInfo!;
  boss.behaviorTree = null;
  playerInfo.moveComponent.pos = { x: 1, y: 0, z: 0 };
  boss.moveComponent.pos = { x: 0, y: 0, z: 0 };
  const stroll = new NOD_Boss_Patrol('');
  const covered: number[] = [];
  drawFrom(new RandomSource(1), () => {
    for (let frame = 0; frame < 300 * 60; frame++) {
      boss.frameUpdate(1 / 60);
      mindOf(boss).updateTime(1 / 60);
      stroll.Update(mindOf(boss));
      if (boss.moveComponent.pos.distanceTo(playerInfo.moveComponent.pos) < 1.2) covered.push(frame);
    }
  });
  expect(covered.length).toBeGreaterThan(0);
  expect(covered.at(-1)).toBeLessThan(2 * 60);
});

test.each([
  ['below him, under the pads', { x: 0, y: 0, z: -6 }],
  ['beside him, half outside the picture', { x: 6, y: 0, z: 0 }],
])('a boss who stands %s strolls to where a player sees him whole, and stays there', async (_, start) => {
  const { playerInfo, bossInfo } = await startBattle(BattleType.Boss);
  const boss = bossInfo!;
  boss.behaviorTree = null;
  playerInfo.moveComponent.pos = { x: 0, y: 0, z: 0 };
  boss.moveComponent.pos = start;
  const stroll = new NOD_Boss_Patrol('');
  let seen = 0;
  drawFrom(new RandomSource(1), () => {
    for (let frame = 0; frame < 120 * 60; frame++) {
      boss.frameUpdate(1 / 60);
      mindOf(boss).updateTime(1 / 60);
      stroll.Update(mindOf(boss));
      const { x, z } = boss.moveComponent.pos;
      if (Math.abs(x) < 3.5 && z > -1.5) seen += 1;
    }
  });
  expect(seen / (120 * 60)).toBeGreaterThan(0.8);
});
