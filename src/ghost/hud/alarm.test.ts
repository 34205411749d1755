import { expect, test, vi } from 'vitest';
import { GameState } from '../../battle/rules/entity/game-state';
import { RoleModelType, RoleType } from '../../battle/rules/entity/kinds';
import { type Hunt, startHunt } from '../fixtures';

/** What the alarm says from now on. */
function alarmsOf({ app }: Hunt): () => number {
  const play = vi.spyOn(app.audioSystem, 'playSound').mockReturnValue(undefined);
  return () => play.mock.calls.filter(([sound]) => sound === 'ghost_king/noticed').length;
}

async function startQuietHunt(side: RoleType): Promise<Hunt> {
  const hunt = await startHunt(side, GameState.Fight);
  for (const ghost of hunt.battle.entityComponent.players) ghost.behaviorTree = null;
  return hunt;
}

test('who hides is told once that the king has seen him, and again only after he had got away', async () => {
  const hunt = await startQuietHunt(RoleType.GhostMini);
  const { playerInfo, bossInfo } = hunt.battle;
  playerInfo.modelComponent.roleModelType = RoleModelType.Camouflage;
  const alarms = alarmsOf(hunt);
  const counts: number[] = [];
  const after = async (seconds: number) => {
    await hunt.pass(seconds);
    counts.push(alarms());
  };
  playerInfo.hateComponent.addHate(bossInfo!, 1);
  await after(0.1); // only suspected: he still sits there as furniture
  playerInfo.modelComponent.resetModel();
  await after(3);
  playerInfo.hateComponent.removeAllEnemyHate();
  await after(4.5);
  playerInfo.hateComponent.addHate(bossInfo!, 1);
  await after(0.1);
  expect(counts).toEqual([0, 1, 1, 2]);
});

test.each([RoleType.GhostMini, RoleType.GhostKing])('side %s learns once who is marked', async (side) => {
  const hunt = await startQuietHunt(side);
  const alarms = alarmsOf(hunt);
  const ghostData = hunt.battle.ghostData!;
  await hunt.pass(1.1);
  const before = alarms();
  ghostData.subTime(ghostData.getTipTime());
  await hunt.pass(2.1);
  expect([before, alarms()]).toEqual([0, 1]);
});
