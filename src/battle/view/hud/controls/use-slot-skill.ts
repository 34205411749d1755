import type { BaseApp } from '../../../../app/base-app';
import { GetLangStr } from '../../../../app/language';
import { StringUtil } from '../../../../app/utils/string-util';
import { SkillType } from '../../../../data/config/skill-codes';
import { SlotType, type WeaponSlot } from '../../../rules/entity/components/weapon-slot';
import { GameState } from '../../../rules/entity/game-state';
import { BattleType } from '../../../rules/entity/kinds';
import type { BattleData } from '../../../rules/match/battle-data';
import { castSlotSkill } from '../../../rules/match/cast-slot-skill';

/** Only the normal attack works while everyone hides. */
export function isGhostLocked({ state }: BattleData, { index }: WeaponSlot): boolean {
  return state === GameState.GhostPrepare && index > SlotType.Attack;
}

/** Whether the player can't use a slot's skill as he was struck or stunned. Who goes on striking needn't hear of each blow. */
export function isStaggering({ playerInfo, state }: BattleData, { skillInfo }: WeaponSlot): boolean {
  const { currentAttribute, statusComponent } = playerInfo;
  if (state !== GameState.Fight || !skillInfo?.active || currentAttribute.IsDead) return false;
  const isAttack = skillInfo.skillConfig.SkillType === SkillType.normal;
  return statusComponent.isStun || (statusComponent.isHited > 0 && !isAttack);
}

/** What a slot's button or key does for the player: casts, lets the next attack wait, or says why it doesn't work yet. */
export function useSlotSkill(app: BaseApp, battle: BattleData, slot: WeaponSlot): void {
  const { skillInfo: skill } = slot;
  const player = battle.playerInfo;
  if (battle.isNotThisState(GameState.Fight) && battle.isNotThisState(GameState.GhostPrepare)) return;
  if (!skill || player.currentAttribute.IsDead) return;
  if (!skill.active) {
    tell(app, unlockTip(battle, slot));
    return;
  }
  if (!player.statusComponent.isCanCastSkill) return;
  if (isGhostLocked(battle, slot)) {
    tell(app, GetLangStr('SkillUIItem_FightOpen'));
    return;
  }
  castSlotSkill(player, slot);
}

/** Over the hero's head, and beneath whatever is offered to him when he falls. */
function tell({ tipsSystem, layerSystem }: BaseApp, text: string): void {
  tipsSystem.show(text, { from: 316, to: 276, add: (toast) => layerSystem.addToBaseLayer(toast) });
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
