/*
 * Turns the press of a slot's button into a cast, a remembered order or nothing, depending on the
 * skill's type, the slot's cooldown and what the player is doing.
 */
import { TaskConditionType } from '../../../data/config/rewards';
import { SkillType } from '../../../data/config/skill-codes';
import type { SkillInfo } from '../../../data/stats/skill-info';
import type { WeaponSlot } from '../entity/components/weapon-slot';
import type { BattleEntity } from '../fighter/battle-entity';
import { SkillUtils } from '../skill/skill-utils';

/** The player presses the button of a slot: its skill is cast if it is ready and he is free. */
export function castSlotSkill(player: BattleEntity, slot: WeaponSlot): void {
  const skill = slot.skillInfo;
  const { statusComponent, battleData } = player;
  if (!skill?.active || !statusComponent.isCanCastSkill) return;
  const type = skill.skillConfig.SkillType;
  if (slot.cd > 0) {
    // Only a normal attack can be ordered ahead; other skills ignore a press during their
    // cooldown.
    if (type === SkillType.normal) waitForNext(player, skill);
    return;
  }
  if (type !== SkillType.normal)
    battleData.outside.addTaskProgress(TaskConditionType.Daily_Use_Skill_Count, 0, 1);
  if (type === SkillType.moment) {
    SkillUtils.CastAtOnce(player, skill);
    return;
  }
  if (type === SkillType.active) {
    // An active skill breaks off a normal attack, which has to end before the cast below begins.
    if (statusComponent.isNormalAttacking) player.CleanAction();
    battleData.skillUserCount.add(skill.skillConfig);
  }
  player.Cast(slot, skill);
}

/** During an attack one more press is remembered. */
function waitForNext(player: BattleEntity, skill: SkillInfo): void {
  const { statusComponent, cacheOrders, weaponComponent } = player;
  // The skill that is running and one that already waits are not added, so hammering the button
  // doesn't pile up orders.
  const isRunning = weaponComponent.CurrentSkillId === skill.skillConfig.ID;
  if (statusComponent.isNormalAttacking && !isRunning && !cacheOrders.includes(skill))
    player.AddToCacheOrder(skill);
}
