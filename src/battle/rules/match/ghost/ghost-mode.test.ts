/*
 * Plays hide-and-seek battles of six ghosts, with the player as a mini, and checks how they are
 * set up, how they end and what casts and sitting still do to him. Each test gets a fresh battle
 * that already stands in the fight. It prepares its case by writing straight to the components,
 * then lets time run by stepping the loop.
 */
import { beforeEach, expect, test } from 'vitest';
import { SkillInfo } from '../../../../data/stats/skill-info';
import { startBattle } from '../../ai/fixtures';
import { GameState } from '../../entity/game-state';
import { BattleType, RoleModelType, RoleType } from '../../entity/kinds';
import { SkillExecutor } from '../../skill/skill-executor';
import { BattleData } from '../battle-data';
import { BattleLoop } from '../battle-loop';

let battle: BattleData;

beforeEach(async () => {
  battle = await startBattle(BattleType.Ghost, 6);
  battle.mode.createFlowData(true);
  // The jump passes over hiding and the king's rise, so time spent in a test counts as fight at
  // once.
  battle.flowData.jumpToState(GameState.Fight);
});

const pass = (seconds: number) => {
  // Sixty steps make a second, so pass(3.1) takes 186 of them.
  const loop = new BattleLoop(battle);
  for (let i = 0; i < seconds * 60; i++) loop.step();
};

test('one king hunts, the others hide; as much furniture is gone as they need', () => {
  const { players, boxes } = battle.entityComponent;
  const kings = players.filter((player) => player.IsSameRoleType(RoleType.GhostKing));
  expect([kings.length, players.length]).toEqual([1, 6]);
  expect(kings[0]).toBe(battle.bossInfo);
  expect(boxes.filter(({ currentAttribute }) => currentAttribute.IsAlive)).toHaveLength(30);
});

test('a mini who lives when the time is over has won', () => {
  battle.entityComponent.pauseEntity();
  battle.entityComponent.isPause = false; // the clock goes on while nobody moves
  battle.ghostData!.battleSurplusTime = 2;
  // The clock goes from 2 to 1 and the fight goes on; the next second brings it to 0, and timeOut
  // inserts GhostKingLose at once.
  pass(1);
  expect(battle.state).toBe(GameState.Fight);
  pass(1);
  expect([battle.state, battle.ghostData!.isWin]).toEqual([GameState.GhostKingLose, true]);
});

test.each([
  ['is offered to come back while others live', true, GameState.Revive],
  ['sees the result 3 seconds after being the last, but has it at once', false, GameState.Settlement],
])('a player who is caught %s', (_, othersLive, state) => {
  const told: GameState[] = [];
  battle.regist(BattleData.DECIDED, told, () => told.push(battle.state));
  const { playerInfo, entityComponent, bossInfo } = battle;
  if (!othersLive)
    for (const { currentAttribute } of entityComponent.getAliveGhostMini()) currentAttribute.hp = 0;
  // He must be dead before IsGameOver is asked, as it counts the minis that are still alive.
  playerInfo.currentAttribute.hp = 0;
  battle.mode.IsGameOver(bossInfo!, playerInfo);
  // Just longer than the farewell of 3 seconds. The decision is announced before the state
  // changes, so told holds Fight and not Settlement.
  pass(3.1);
  expect([battle.state, told]).toEqual([state, othersLive ? [] : [GameState.Fight]]);
});

test.each([
  ['the evil eye does not scare', '41004', true],
  ['chains hold all the same', '41002', false],
])('whoever spies on the king %s', (_, skill, canMove) => {
  const { playerInfo, bossInfo } = battle;
  SkillExecutor.ExecuteSkill(playerInfo, playerInfo, new SkillInfo('40002'));
  SkillExecutor.ExecuteSkill(bossInfo!, playerInfo, new SkillInfo(skill));
  pass(1);
  expect(playerInfo.statusComponent.isCanMove).toBe(canMove);
});

test.each([
  ['from a corner of the library to its middle', { x: -24.5, y: 0.05, z: -17.5 }, 60],
  ['along the corridor', { x: -5.5, y: 0.05, z: -15.5 }, 90],
])('who sits still as furniture turns %s, and sees who comes', (_, pos, degrees) => {
  const { moveComponent, modelComponent, cameraComponent, statusComponent } = battle.playerInfo;
  const way = () => Math.round((cameraComponent.rotationY * 180) / Math.PI);
  for (const ghost of battle.entityComponent.players) ghost.behaviorTree = null;
  statusComponent.isMove = 0;
  moveComponent.pos = pos;
  moveComponent.forward = moveComponent.rotateDirection = { x: 0, y: 0, z: -1 }; // his face to the wall
  cameraComponent.lookBack();
  pass(3);
  // Without camouflage he does not count as seated, so the view stays at the wall. 180 and -180
  // are the same direction.
  expect(Math.abs(way())).toBe(180);
  modelComponent.roleModelType = RoleModelType.Camouflage;
  // The view starts to turn after 0.6 seconds and may go on until 3: 2.4 seconds at 110 degrees
  // each allow 264, more than a half turn.
  pass(3);
  expect(Math.abs(way() - degrees)).toBeLessThan(15);
});
