/*
 * Plays the first night without a screen, once for each room in which the player may hide, and
 * measures how far from him the king's victims fall. Each night is set up from the first campaign
 * entry of its kind, then run step by step through hiding and hunting, while a listener collects
 * the distances.
 */
import { expect, test } from 'vitest';
import { RebirthGameType } from '../../../../data/config/campaign';
import { ConfigData } from '../../../../data/config/config-data';
import { engine } from '../../../../engine';
import { startBattle } from '../../ai/fixtures';
import { RoomComponent } from '../../ai/ghost/room-component';
import { GameState } from '../../entity/game-state';
import { BattleType, RoleModelType } from '../../entity/kinds';
import { BattleEntityComponent } from '../../entity/registry/battle-entity-component';
import { BattleLoop } from '../battle-loop';
import { createMode } from '../modes';

const rooms = 14;

/** How far from the player the king catches the others, if the player hides in that room; null if the player dies. */
async function nightIn(room: number): Promise<number[] | null> {
  const battle = await startBattle(BattleType.Ghost, 9);
  // Both generators get a seed of their own for each room, so a night goes the same way whenever
  // it is repeated.
  engine.random.seed(room + 1);
  battle.random.seed(room + 1);
  const { GhostMini } = RebirthGameType;
  const first = ConfigData.RebirthChallengeConfigs.valueList.find(({ GameType }) => GameType === GhostMini);
  // The map has to be chosen before the mode prepares the battle.
  battle.battlePrepareData.GhostMapId = first!.MapID;
  createMode(battle).prepare();
  battle.mode.createFlowData(true);
  const { entityComponent, flowData, playerInfo, bossInfo } = battle;
  const { moveComponent, modelComponent, currentAttribute } = playerInfo;
  const caught: number[] = [];
  // Distances are taken at the moment of the kill. The player's own death would add one too, but
  // then the whole night counts as null.
  entityComponent.regist(BattleEntityComponent.KILL, battle, (_, ghost) => {
    caught.push(ghost.moveComponent.pos.distanceTo(moveComponent.pos));
  });
  // The player takes the place of a box that is already dead, so he doesn't sit inside standing
  // furniture. Only dead boxes are asked for their room.
  const isHere = (box: (typeof entityComponent.boxes)[number]) =>
    box.currentAttribute.IsDead && box.GetComponent(RoomComponent)!.index === room;
  moveComponent.pos = entityComponent.boxes.find(isHere)!.moveComponent.pos;
  // FirstNight invites others only while the player is furniture and stands still.
  modelComponent.roleModelType = RoleModelType.Camouflage;
  const loop = new BattleLoop(battle);
  for (const [state, seconds] of [
    [GameState.GhostPrepare, 25],
    [GameState.Fight, 58],
  ] as const) {
    flowData.jumpToState(state);
    // The king is held in his prepare state while the others hide, and let go for the fight.
    bossInfo!.statusComponent.prepareState = state === GameState.GhostPrepare;
    // At 60 steps a second this makes 1500 steps of hiding and 3480 of fight.
    for (let i = 0; i < seconds * 60; i++) loop.step();
  }
  // Sorted from near to far, so that the test can take the first two as nearest and next.
  return currentAttribute.IsAlive ? caught.sort((a, b) => a - b) : null;
}

test('nearly wherever a beginner hides, the king catches one right beside him, and one more in sight', async () => {
  const nights: number[][] = [];
  for (let room = 0; room < rooms; room++) {
    const caught = await nightIn(room);
    if (caught) nights.push(caught);
  }
  // a stray blow may find him, and in twenty nights it once goes another way
  const most = rooms - 3;
  // With 14 rooms, at least 11 nights must pass each check.
  expect(nights.length).toBeGreaterThanOrEqual(most);
  expect(nights.filter(([nearest]) => nearest! < 5).length).toBeGreaterThanOrEqual(most);
  // A night with fewer than two victims has no second distance; undefined < 9 is false, so it
  // doesn't count.
  expect(nights.filter(([, next]) => next! < 9).length).toBeGreaterThanOrEqual(most);
});
