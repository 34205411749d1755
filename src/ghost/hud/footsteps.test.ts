import { expect, test, vi } from 'vitest';
import { MoveComponent } from '../../battle/rules/entity/components/move-component';
import { RoleType } from '../../battle/rules/entity/kinds';
import { engine } from '../../engine';
import { Vector3 } from '../../engine/core/maths';
import { findView } from '../../engine/ui';
import { startQuietHunt } from '../fixtures';

test('the floor trembles for who hides beside the king, and nowhere else', async () => {
  const { battle, pass } = await startQuietHunt(RoleType.GhostMini);
  const { moveComponent } = battle.playerInfo;
  const shakes: number[] = [];
  moveComponent.regist(MoveComponent.SHAKE, shakes, (distance) => shakes.push(distance));
  const { pos } = moveComponent;
  for (const distance of [20, 3, 14]) {
    battle.bossInfo!.moveComponent.pos = { x: pos.x + distance, y: 0, z: pos.z };
    await pass(0.1);
  }
  expect(shakes).toEqual([expect.closeTo(0.15, 1)]);
});

test('who hides hears the king come nearer from the other end of the house', async () => {
  const { battle, app, pass } = await startQuietHunt(RoleType.GhostMini);
  const { pos } = battle.playerInfo.moveComponent;
  const play = vi.spyOn(app.audioSystem, 'playSound').mockReturnValue(undefined as never);
  const volumes: number[] = [];
  for (const distance of [50, 25, 10]) {
    play.mockClear();
    battle.bossInfo!.moveComponent.pos = { x: pos.x + distance, y: 0, z: pos.z };
    await pass(0.1);
    const step = play.mock.calls.find(([sound]) => /^ghost_king\/(other_)?step$/.test(sound));
    volumes.push(step?.[2] ?? 0);
  }
  const [far, nearer, near] = volumes as [number, number, number];
  expect([far > 0, nearer > 2 * far, near > nearer, near < 1]).toEqual([true, true, true, true]);
});

test('what the king does at the other end of the house is heard through the walls, once', async () => {
  const { battle, app, pass } = await startQuietHunt(RoleType.GhostMini);
  const { pos } = battle.playerInfo.moveComponent;
  const play = vi.spyOn(app.audioSystem, 'playSound').mockReturnValue(undefined as never);
  const volumes: (number | undefined)[] = [];
  const { moveComponent, soundComponent } = battle.bossInfo!;
  for (const distance of [40, 10]) {
    moveComponent.pos = { x: pos.x + distance, y: 0, z: pos.z };
    await pass(0.1);
    soundComponent.soundId = 'ghost_king/strike';
    soundComponent.commit();
  }
  for (const [sound, , volume] of play.mock.calls) if (sound === 'ghost_king/strike') volumes.push(volume);
  expect(volumes).toEqual([expect.closeTo(0.325, 2), expect.closeTo(0.75, 2)]);
});

test('who plays without sound sees on which side the king comes near', async () => {
  const { battle, pass } = await startQuietHunt(RoleType.GhostMini);
  const edges = findView(engine.stage, 'Battle/Fear')!;
  const { pos } = battle.playerInfo.moveComponent;
  const { x, z } = new Vector3().setFromMatrixColumn(battle.camera!.matrixWorld, 0);
  const beyond: boolean[][] = [];
  for (const aside of [-6, 6]) {
    battle.bossInfo!.moveComponent.pos = { x: pos.x + x * aside, y: 0, z: pos.z + z * aside };
    await pass(1.5);
    beyond.push([edges.left < -100, edges.right < -100]);
  }
  // the red has left the picture on the other side
  expect(beyond).toEqual([
    [false, true],
    [true, false],
  ]);
});
