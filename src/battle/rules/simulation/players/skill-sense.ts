import { ConfigData } from '../../../../data/config/config-data';
import { EffectType, IndicateType, SkillType } from '../../../../data/config/skill-codes';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import type { BattleEntity } from '../../fighter/battle-entity';

/** What helps most in a long fight, the best first. */
const favourites = [
  EffectType.Hp_Recover_Rate,
  EffectType.Max_Hp_Add_Rate,
  EffectType.Skill_Damage_Reduce,
  EffectType.Attack_Rate,
  EffectType.Attack_Speed_Rate,
  EffectType.Life_Steal_Add,
  EffectType.Critical_Add,
];
/** Part of the hit points below which a cure isn't wasted. */
const hurt = 0.6;
/** How near an enemy must be for skills that make their owner stronger. */
const near = 4.5;

const does = ({ rows }: SkillInfo, type: EffectType) => rows.effects.some(({ Type }) => Type === type);

/** The offer that somebody takes who knows them all. */
export function bestOf(offers: readonly SkillInfo[]): SkillInfo | undefined {
  const rank = (offer: SkillInfo) => {
    const at = favourites.findIndex((type) => does(offer, type));
    return at < 0 ? favourites.length : at;
  };
  return [...offers].sort((a, b) => rank(a) - rank(b))[0];
}

/** From how near on it is worth using a skill; 0 if it had better wait. */
export function usefulFrom(player: BattleEntity, skill: SkillInfo): number {
  const { Indicate, IndicateRange, SearchRule } = skill.skillConfig;
  if (Indicate !== IndicateType.Self) return Math.max(IndicateRange, 1);
  const search = ConfigData.searchConfigs.get(SearchRule);
  if (search) return search.Range;
  const { currentAttribute, attributeComponent } = player;
  const isWasted =
    does(skill, EffectType.Hp_Recover_Rate) && currentAttribute.hp > attributeComponent.maxHpValue * hurt;
  return isWasted ? 0 : near;
}

/** Boxes aren't worth more than the usual attack. */
export const attackReach = ({ skillConfig: { SkillType: type, IndicateRange } }: SkillInfo): number =>
  type === SkillType.normal ? IndicateRange : 0;
