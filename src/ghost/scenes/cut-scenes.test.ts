import { expect, test } from 'vitest';
import { GameState } from '../../battle/rules/entity/game-state';
import { RoleType } from '../../battle/rules/entity/kinds';
import { type Hunt, startHunt, startQuietHunt } from '../fixtures';

/** The battle's states from now on, and how many seconds each lasts. */
async function follow({ battle, host }: Hunt): Promise<string[]> {
  const course: string[] = [];
  let [state, frames] = [battle.state, 0];
  while (state !== GameState.Settlement) {
    await host.play();
    frames += 1;
    if (battle.state === state) continue;
    course.push(`${GameState[state]} ${Math.round(frames / 30) / 2}`);
    [state, frames] = [battle.state, 0];
  }
  return course;
}

const catchMinis = ({ battle }: Hunt, count: number) => {
  for (const { currentAttribute } of battle.entityComponent.getAliveGhostMini().slice(0, count))
    currentAttribute.hp = 0;
};

test('a mini watches the ghost king rise, hides, and sees him break free', async () => {
  const hunt = await startHunt(RoleType.GhostMini, GameState.GhostKingUp);
  const { bossInfo, mapInfo } = hunt.battle;
  const isHeld = () => bossInfo!.statusComponent.prepareState;
  const seen: unknown[] = [];
  for (const state of [GameState.GhostPrepare, GameState.GhostKingUnLock, GameState.Fight]) {
    seen.push([mapInfo.cameraData.index, isHeld()]);
    await hunt.host.until(() => hunt.battle.state === state, 40_000);
  }
  await hunt.pass(0.1);
  seen.push([mapInfo.cameraData.index, isHeld()]);
  expect(seen).toEqual([
    [1, true],
    [0, true],
    [1, true],
    [0, false],
  ]);
});

test.each([
  ['has caught all', 5, ['GhostKingWin 5'], true],
  ['has left two', 3, ['LookGhostMini 7', 'GhostKingLose 6.5'], false],
])('the ghost king who %s sees how it ends', async (_, caught, course, isWin) => {
  const hunt = await startQuietHunt(RoleType.GhostKing);
  const { battle } = hunt;
  battle.reviveTimes = 1; // he has had his extra time
  catchMinis(hunt, caught);
  battle.ghostData!.battleSurplusTime = 1;
  await hunt.host.until(() => battle.state !== GameState.Fight);
  expect(await follow(hunt)).toEqual(course);
  expect(battle.ghostData!.isWin).toBe(isWin);
});

test('a double that fades after the time is up makes no victory', async () => {
  const hunt = await startHunt(RoleType.GhostKing, GameState.Fight);
  const { battle } = hunt;
  const [mini] = battle.entityComponent.getAliveGhostMini();
  const double = mini!.copyComponent.copy(mini!);
  battle.entityComponent.AddPlayer(double);
  battle.reviveTimes = 1; // he has had his extra time
  catchMinis(hunt, 5);
  battle.ghostData!.battleSurplusTime = 1;
  await hunt.host.until(() => battle.state !== GameState.Fight);
  double.currentAttribute.hp = 0;
  expect([battle.state, battle.ghostData!.isWin]).toEqual([GameState.LookGhostMini, false]);
});
