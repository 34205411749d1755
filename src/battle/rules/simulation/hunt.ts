/*
 * Lets the computer steer the player's own fighter in a hunt, and plays the hiding phase before
 * the fight. The mode gives that fighter an AI profile and a behavior tree that fit his side.
 * hideFirst works with either mode and steps the battle itself until the time for hiding is over.
 */
import { drawFrom, GetRandomInList } from '../../../app/utils/random';
import { ConfigData } from '../../../data/config/config-data';
import { BehaviorTreeFactory } from '../ai/behavior-tree-factory';
import { GameState } from '../entity/game-state';
import { RoleType } from '../entity/kinds';
import { BattleEntity } from '../fighter/battle-entity';
import type { BattleData } from '../match/battle-data';
import { BattleLoop } from '../match/battle-loop';
import { GhostData } from '../match/ghost/ghost-data';
import { GhostMode } from '../match/ghost/ghost-mode';

/** Hide-and-seek in which the computer plays the player's ghost, too. */
export class ComputersGhostMode extends GhostMode {
  override CreatePlayer(roleId: number, roleType: RoleType): BattleEntity {
    const { battleData } = this;
    const { KingAI, GhostAI } = battleData.battlePrepareData.GhostMapConfig!;
    // There is one profile for the king, while a mini gets a random one from the map's list.
    const id = roleType === RoleType.GhostKing ? KingAI : GetRandomInList(GhostAI)!;
    const profile = ConfigData.ghostAIConfig.get(id)!;
    const { nick } = battleData.outside.appData.userInfo;
    return new BattleEntity(
      roleId,
      nick,
      battleData.campComponent.GetNewCamp(),
      battleData,
      profile,
      roleType,
    );
  }

  override CreatePlayerData(roleType: RoleType): void {
    // Has to come first: the behavior tree is attached to the playerInfo that exists afterwards.
    super.CreatePlayerData(roleType);
    const { playerInfo } = this.battleData;
    if (roleType === RoleType.GhostKing) BehaviorTreeFactory.InitGhostKingBehaviorTree(playerInfo);
    else BehaviorTreeFactory.InitGhostMiniBehaviorTree(playerInfo);
  }
}

/** The minis hide while the ghost king can't move. */
export function hideFirst(battleData: BattleData, act: () => void): void {
  const { battlePrepareData, bossInfo, flowData } = battleData;
  const { GHOSTMINI_PREPARE_TIME, GHOSTKING_PREPARE_TIME } = GhostData;
  const { isGhostMini } = battlePrepareData;
  // The length of the phase depends on the player's side, not on the map.
  const seconds = isGhostMini ? GHOSTMINI_PREPARE_TIME : GHOSTKING_PREPARE_TIME;
  const loop = new BattleLoop(battleData);
  bossInfo!.statusComponent.prepareState = true;
  flowData.jumpToState(GameState.GhostPrepare);
  // One second is 60 steps, so 10 seconds would take 600.
  for (let frames = seconds * 60; frames > 0; frames--) {
    // A player on the king's side doesn't act here. A mini acts before each step, with his random
    // choices drawn from the battle's source to keep the run repeatable.
    if (isGhostMini) drawFrom(battleData.random, act);
    loop.step();
  }
  // Without this the king would enter the fight still held in his prepare state.
  bossInfo!.statusComponent.prepareState = false;
  flowData.jumpToState(GameState.Fight);
}
