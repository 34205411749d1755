import { AppLog } from '../../../app/app-log';
import { GetRandomInList, GetRandomInt } from '../../../app/utils/random';
import { SkillType } from '../../../data/config/skill-codes';
import type { SkillInfo } from '../../../data/stats/skill-info';
import type { WeaponSlot } from '../entity/components/weapon-slot';
import { isFighter } from '../entity/guards';
import { BattleType } from '../entity/kinds';
import type { Target } from '../entity/registry/distances';
import type { BattleEntity } from '../fighter/battle-entity';
import { SkillUtils } from '../skill/skill-utils';
import { isForcedToFight } from './conditions';
import { initTarget } from './nearest';
import type { SkillIndex } from './skill-conditions';
import { BTActionLeaf } from './tree';
import { dropPath } from './walking';
import type { AIEntityWorkingData } from './working-data';

/** Skills that may wait for a cast. A chain that leads back to itself ends there. */
const longestChain = 10;

/** A leaf that goes after somebody, or casts. */
export class ChaseBase extends BTActionLeaf {
  /** Picks whom to chase. In hide-and-seek that is a leaf of its own. */
  protected GetTarget(data: AIEntityWorkingData): void {
    const { battleData, player } = data;
    if (battleData.IsThisBattleType(BattleType.PvP)) data.target = initTarget(data);
    else if (battleData.IsBoss(player))
      data.target = battleData.entityComponent.GetClosestBattleEntity(player, Number.MAX_VALUE);
    else if (battleData.IsThisBattleType(BattleType.Boss)) data.target = this.FindMateTarget(data);
  }

  /** Allies spread over the boxes; the boss comes last. */
  protected FindMateTarget({ battleData }: AIEntityWorkingData): Target | null {
    return GetRandomInList(battleData.entityComponent.getAliveBoxes()) ?? battleData.bossInfo ?? null;
  }

  protected cast(data: AIEntityWorkingData, index: SkillIndex): void {
    const { skillComponent, weaponComponent } = data.player;
    const skill = skillComponent.getSkillByIndex(index)!;
    data.attackingTime = this.UseSkill(data, weaponComponent.slot[index - 1]!, skill);
    data.isAttacking = true;
    data.currentSkill = skill.skillConfig.ID;
  }

  protected isCastOver({ attackingTime, delta }: AIEntityWorkingData): boolean {
    return attackingTime < delta;
  }

  /** After a chase that came to its end. One that something more important ends leaves all as it is. */
  protected forgetChase(data: AIEntityWorkingData): void {
    data.currentSkill = '';
    data.chaseTime = 0;
    data.isAttacking = false;
    data.target = null;
    dropPath(data.player);
  }

  /** Casts with all steps that follow, and answers how many seconds that takes. The skill finds its own aim. */
  protected UseSkill(
    { battleData, player }: AIEntityWorkingData,
    slot: WeaponSlot,
    skill: SkillInfo,
  ): number {
    SkillUtils.SetSkillTarget(skill, player.moveComponent, battleData.entityComponent, player);
    player.Cast(slot, skill);
    return castTime(skill) + this.AddCachSkill(skill, player);
  }

  protected AddCachSkill({ skillConfig }: SkillInfo, player: BattleEntity): number {
    if (skillConfig.SkillType === SkillType.normal || !skillConfig.NextStepId) return 0;
    const next = player.skillComponent.GetSkillByConfigId(skillConfig.NextStepId);
    if (!next) return 0;
    player.AddToCacheOrder(next);
    if (player.cacheOrders.length <= longestChain) return castTime(next) + this.AddCachSkill(next, player);
    AppLog.error(' 无限循环技能 ', next.id);
    return castTime(next);
  }
}

/** From the start of a skill until its caster is free again. */
export function castTime({ skillConfig }: SkillInfo): number {
  return skillConfig.PreCastTime + skillConfig.CastTime + skillConfig.SpasticityTime;
}

/** Makes up its mind whether to attack the target, and forgets it if not. */
export function AIFightRate(data: AIEntityWorkingData): boolean {
  const { player, target } = data;
  if (isForcedToFight(data) || !target || !isFighter(target)) return true;
  const { AIFightRate: rate, FightPlayerRate: playerRate } = player.aIConfig!;
  if (GetRandomInt(0, 100) >= 100 - (target.aIConfig ? rate : playerRate)) return true;
  data.target = null;
  return false;
}
