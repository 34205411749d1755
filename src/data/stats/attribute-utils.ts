import { CastType, EffectType, TargetType } from '../config/skill-codes';
import type { RoleInfo } from '../records/role-info';
import { changeStats, statsByEffect } from './attribute-modifiers';
import { AttributeComponent, criticalStart } from './attributes';
import { BuffHolder } from './buff-holder';
import type { ComponentHolder } from './component-holder';
import { SkillComponent } from './skill-component';
import type { SkillInfo } from './skill-info';

const reachesHolder = TargetType.SELF | TargetType.Any;

const skillsOf = (holder: ComponentHolder): readonly SkillInfo[] =>
  holder.GetComponent(SkillComponent)?.skills ?? [];

function rebuild(holder: ComponentHolder, skills: readonly SkillInfo[]): void {
  const stats = holder.GetComponent(AttributeComponent);
  if (!stats) return;
  for (const stat of stats.attributes) stat.skillValue = stat === stats.criticalDamage ? criticalStart : 0;
  for (const skill of skills) if (skill.skillConfig.CastType === CastType.PASSIVE) run(skill, holder, stats);
}

function run(skill: SkillInfo, holder: ComponentHolder, stats: AttributeComponent): void {
  for (const effect of skill.rows.hits[0] ?? []) {
    if (effect.Type === EffectType.Only_Show) continue;
    if (!statsByEffect[effect.Type as EffectType]) {
      holder.GetComponent(BuffHolder)?.runPassive(holder, skill, effect);
    } else if (effect.Target & reachesHolder) changeStats(stats, 'skillValue', effect, skill);
  }
}

/** Works out stats anew from all passive skills, so that a skill that went leaves no trace. */
export const AttributeUtils = {
  /** From the holder's own skills. */
  RefreshSingleAttribute(holder: ComponentHolder): void {
    rebuild(holder, skillsOf(holder));
  },

  /** From a hero's own skills and those of all that it wears. */
  RefreshAllAttribute(role: RoleInfo): void {
    const holders = [role, ...role.getEquipItems(), ...role.getRuneItems()];
    rebuild(role, holders.flatMap(skillsOf));
  },
};

/** The same for whoever has the application object. */
export class PlayerSystem {
  readonly RefreshSingleAttribute = AttributeUtils.RefreshSingleAttribute;
  readonly RefreshAllAttribute = AttributeUtils.RefreshAllAttribute;
}

declare module '../../app/services' {
  interface Services {
    playerSystem: PlayerSystem;
  }
}
