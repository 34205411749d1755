/*
 * Settles a death from start to finish: the target dies, the map's counts change, a message may go
 * out, and then the battle's mode and its entity component hear of it. A death with a killer also
 * raises his kill count, moves the player's tasks on and drops loot; a death without one skips
 * these steps. Both kinds share the private helpers, which work on the battle data of whoever is
 * passed in.
 */
import { GetLangStr } from '../../../app/language';
import { StringUtil } from '../../../app/utils/string-util';
import { TaskConditionType } from '../../../data/config/rewards';
import { Tunable, tunable } from '../../../data/config/tunables';
import type { TransformEntity } from '../entity/transform-entity';
import type { BattleEntity } from '../fighter/battle-entity';
import { SafeAreaEntity } from './arena/safe-area-entity';
import type { BattleData } from './battle-data';
import { DropEnemyItems, DropExp } from './loot/drops';

/** Event code of the kills in a player's first battle. */
const firstKillCode = 300;

/** Somebody has killed somebody. */
export function KillEnemy(source: BattleEntity, target: BattleEntity): void {
  const { battleData } = source;
  const { currentAttribute } = source;
  target.die();
  changeRoleCount(target);
  // The count goes up before countPlayersKill reads it, so the first kill is seen there as 1, not
  // 0.
  currentAttribute.killCount += 1;
  if (battleData.IsPlayer(source)) countPlayersKill(source, target);
  currentAttribute.lastKillTime = battleData.now();
  // One commit covers both the new count and the time of the kill.
  currentAttribute.commit();
  // A boss gains neither experience nor items from his kills.
  if (battleData.IsNotBoss(source)) {
    DropExp(source, target, tunable(Tunable.KillExp));
    DropEnemyItems(source, target);
  }
  tell(battleData, 'BattleKillMsg', source.nick, nameOfFallen(target));
  battleData.mode.IsGameOver(source, target);
  battleData.entityComponent.RoleDie();
  battleData.entityComponent.killRole(source, target);
}

/** Poison or fire has killed somebody. What he carried goes with him. */
export function NobodysKill(source: object, target: BattleEntity): void {
  const { battleData } = target;
  target.die();
  changeRoleCount(target);
  // Only the safe area is announced; other causes change the counts without a message.
  if (source instanceof SafeAreaEntity) tell(battleData, 'areaKill', target.nick);
  // Null tells the mode that there is no killer.
  battleData.mode.IsGameOver(null, target);
  battleData.entityComponent.RoleDie();
  battleData.entityComponent.killRole(source as TransformEntity, target);
}

/** Whoever lost only a double must not be taken for caught. */
export function nameOfFallen({ isBunShin, nick }: BattleEntity): string {
  return isBunShin ? StringUtil.Format(GetLangStr('GhostDouble'), nick) : nick;
}

function tell({ messageComponent }: BattleData, key: string, ...nicks: string[]): void {
  messageComponent.ShowMessage(StringUtil.Format(GetLangStr(key), ...nicks));
  messageComponent.commit();
}

/** Doubles were never counted. */
function changeRoleCount(dead: BattleEntity): void {
  const { battleData } = dead;
  const { mapInfo } = battleData;
  // The player's death goes to rebirthChange and leaves enemyCount alone.
  if (battleData.IsPlayer(dead)) mapInfo.rebirthChange();
  else if (!dead.isBunShin) mapInfo.enemyCount -= 1;
  mapInfo.commit();
}

function countPlayersKill(player: BattleEntity, target: BattleEntity): void {
  const { outside, isFirstBattle, mapInfo } = player.battleData;
  const { killCount } = player.currentAttribute;
  outside.addTaskProgress(TaskConditionType.Daily_Total_Kill, 0, 1);
  outside.addTaskProgress(TaskConditionType.Daily_Combo_Kill, killCount, 1);
  outside.addTaskProgress(TaskConditionType.OneGame_KillSpecify, target.roleConfig.Career, 1);
  outside.addTaskProgress(TaskConditionType.MultiGame_UseSpecifyKill, player.roleConfig.Career, 1);
  // The first kill reports 300, the third 300 + 3 - 1 = 302. Kills beyond totalEnemyCount report
  // nothing.
  if (isFirstBattle === 1 && killCount <= mapInfo.totalEnemyCount)
    outside.report(String(firstKillCode + killCount - 1));
  const { userInfo } = outside.appData;
  // The flag is kept in the user's info, so the milestone goes out once and not in each battle.
  if (userInfo.IsKilled) return;
  userInfo.IsKilled = true;
  outside.saveUserInfo();
  outside.reportMilestone('1stkill');
}
