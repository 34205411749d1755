import { expect, test } from 'vitest';
import { BattleType } from '../../entity/kinds';
import { BattleLoop } from '../../match/battle-loop';
import { startBattle } from '../fixtures';

test('allies who come from one side surround a boss, and leave room around the player', async () => {
  const battle = await startBattle(BattleType.Boss, 9);
  const { entityComponent, playerInfo, bossInfo } = battle;
  const boss = bossInfo!;
  const mates = entityComponent.players.filter((one) => one !== boss && one !== playerInfo);
  boss.behaviorTree = null;
  boss.moveComponent.pos = { x: 0, y: 0, z: 0 };
  playerInfo.moveComponent.pos = { x: 4, y: 0, z: 0 };
  for (const [i, mate] of mates.entries()) mate.moveComponent.pos = { x: 9 + i, y: 0, z: 0 };
  for (const box of entityComponent.boxes) box.currentAttribute.hp = 0;
  const loop = new BattleLoop(battle);
  const close = { mate: 0, player: 0 };
  let standing = 0;
  for (let frame = 0; frame < 20 * 60; frame++) {
    boss.currentAttribute.hp = boss.attributeComponent.maxHpValue;
    loop.step();
    if (frame < 8 * 60) continue; // at first they wait, and have to get there
    const still = mates.filter(({ statusComponent }) => statusComponent.isMove === 0);
    standing += still.length;
    for (const { moveComponent } of still) {
      const { pos } = moveComponent;
      if (
        still.some(
          (other) => other.moveComponent !== moveComponent && other.moveComponent.pos.distanceTo(pos) < 1.6,
        )
      )
        close.mate += 1;
      if (playerInfo.moveComponent.pos.distanceTo(pos) < 2.2) close.player += 1;
    }
  }
  expect(standing).toBeGreaterThan(0);
  expect(close.mate / standing).toBeLessThan(0.1);
  expect(close.player / standing).toBeLessThan(0.05);
});
