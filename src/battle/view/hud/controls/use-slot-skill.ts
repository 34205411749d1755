import type { BaseApp } from '../../../../app/base-app';
import { GetLangStr } from '../../../../app/language';
import { StringUtil } from '../../../../app/utils/string-util';
import { TaskConditionType } from '../../../../data/config/rewards';
import { SkillType } from '../../../../data/config/skill-codes';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import type { BattleEntity } from '../../../rules/entity/battle-entity';
import { SlotType, type WeaponSlot } from '../../../rules/entity/components/weapon-slot';
import { BattleType } from '../../../rules/entity/kinds';
import type { BattleData } from '../../../rules/match/battle-data';
import { GameState } from '../../../rules/match/game-state';
import { SkillUtils } from '../../../rules/skill/skill-utils';

/** Only the normal attack works while everyone hides. */
export function isGhostLocked({ state }: BattleData, { index }: WeaponSlot): boolean {
  return state === GameState.GhostPrepare && index > SlotType.Attack;
}

/** What a slot's button or key does for the player: casts, lets the next attack wait, or says why it doesn't work yet. */
export function useSlotSkill(app: BaseApp, battle: BattleData, slot: WeaponSlot): void {
  const { skillInfo: skill } = slot;
  const player = battle.playerInfo;
  if (battle.isNotThisState(GameState.Fight) && battle.isNotThisState(GameState.GhostPrepare)) return;
  if (!skill) return;
  if (!skill.active) {
    app.tipsSystem.show(unlockTip(battle, slot));
    return;
  }
  if (!player.statusComponent.isCanCastSkill) return;
  if (isGhostLocked(battle, slot)) {
    app.tipsSystem.show(GetLangStr('SkillUIItem_FightOpen'));
    return;
  }
  if (slot.cd > 0) {
    if (canFollow(player, skill)) player.AddToCacheOrder(skill);
    return;
  }
  cast(battle, slot, skill);
}

/** Each level opens one career skill, the first slot's before the others. */
function unlockTip(battle: BattleData, { index }: WeaponSlot): string {
  const { currentAttribute, weaponComponent } = battle.playerInfo;
  const locked = weaponComponent.slot
    .slice(SlotType.Skill_1, index + 1)
    .filter(({ skillInfo }) => skillInfo?.active === false).length;
  const isGhost = battle.IsThisBattleType(BattleType.Ghost);
  const text = GetLangStr(isGhost ? 'SkillUIItem_lvUnlock_ghost' : 'SkillUIItem_lvUnlock');
  return StringUtil.Format(text, currentAttribute.level + locked);
}

/** One more attack may be asked for while one goes on. */
function canFollow(
  { statusComponent, cacheOrders, weaponComponent }: BattleEntity,
  skill: SkillInfo,
): boolean {
  const { SkillType: type, ID } = skill.skillConfig;
  return (
    type === SkillType.normal &&
    statusComponent.isNormalAttacking &&
    !cacheOrders.includes(skill) &&
    weaponComponent.CurrentSkillId !== ID
  );
}

function cast(battle: BattleData, slot: WeaponSlot, skill: SkillInfo): void {
  const player = battle.playerInfo;
  const { SkillType: type } = skill.skillConfig;
  if (type !== SkillType.normal)
    battle.outside.addTaskProgress(TaskConditionType.Daily_Use_Skill_Count, 0, 1);
  if (type === SkillType.moment) {
    SkillUtils.CastAtOnce(player, skill);
    return;
  }
  if (type !== SkillType.normal && type !== SkillType.active) return;
  if (type === SkillType.active && player.statusComponent.isNormalAttacking) player.CleanAction();
  SkillUtils.UsePrecast(player, slot, skill);
  SkillUtils.UseCast(player, slot, skill);
  SkillUtils.UseSpasticity(player, slot, skill);
  if (type === SkillType.active) battle.skillUserCount.add(skill.skillConfig);
}
