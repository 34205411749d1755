import type { RoleInfo } from '../records/role-info';
import { addPassiveSkill } from './attribute-modifiers';
import { AttributeComponent } from './attributes';
import type { ComponentHolder } from './component-holder';
import { SkillComponent, type SkillInfo } from './skill-info';

const passive = 1;
/** Percent: a critical hit counts double. */
const criticalDamage = 200;

const skillsOf = (holder: ComponentHolder): readonly SkillInfo[] =>
  holder.GetComponent(SkillComponent)?.skills ?? [];

function rebuild(holder: ComponentHolder, skills: readonly SkillInfo[]): void {
  const stats = holder.GetComponent(AttributeComponent);
  if (!stats) return;
  for (const stat of stats.attributes) stat.skillValue = stat === stats.criticalDamage ? criticalDamage : 0;
  for (const skill of skills) if (skill.skillConfig.CastType === passive) addPassiveSkill(stats, skill);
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
