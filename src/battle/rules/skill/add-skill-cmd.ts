import { ConfigData } from '../../../data/config/config-data';
import { CastType } from '../../../data/config/skill-codes';
import { AttributeUtils } from '../../../data/stats/attribute-utils';
import type { SkillComponent } from '../../../data/stats/skill-component';
import { SkillInfo } from '../../../data/stats/skill-info';
import type { BattleEntity } from '../fighter/battle-entity';

const learnedFx = 'Battle/Prefabs/SpecialEffects/30_FX_QX_shengjijineng';
const learnedFxSeconds = 10;

/** Teaches somebody a skill for this battle, or raises it. */
export class AddSkillCmd {
  /** The work is done when it returns. */
  async send(entity: BattleEntity, id: string): Promise<void> {
    const { skillComponent, weaponComponent } = entity;
    const skill = learn(skillComponent, id);
    const { Index } = skill.skillConfig;
    const slot = Index > 0 && weaponComponent.slot[Index - 1];
    if (slot) {
      slot.orignSkill = skill;
      slot.commit();
    }
    if (skill.skillConfig.CastType === CastType.PASSIVE) RefreshAttribute(entity);
    entity.PlayerFollowFx(learnedFx, learnedFxSeconds);
    entity.commit();
    skillComponent.commit();
  }
}

function learn(skills: SkillComponent, id: string): SkillInfo {
  const held = skills.GetSkillByConfigId(id);
  if (held) {
    skills.AddSkillLevel(id);
    return held;
  }
  const row = ConfigData.skillConfigs.get(id)!;
  let skill: SkillInfo;
  if (row.IsReplaceableSkill) skill = skills.AddReplaceableSkill(row);
  else {
    // only one spell of those that battles teach has a place
    const earlier = row.CastType === CastType.ACTIVE && skills.GetFirstCommonCastSkill();
    if (earlier) skills.removeSkill(earlier);
    skill = new SkillInfo(id);
  }
  skills.AddSkill(skill);
  return skill;
}

/** More hit points at most are more hit points now, but not for the dead. */
function RefreshAttribute(entity: BattleEntity): void {
  const { attributeComponent, currentAttribute } = entity;
  const before = attributeComponent.maxHpValue;
  AttributeUtils.RefreshSingleAttribute(entity);
  const now = attributeComponent.maxHpValue;
  if (currentAttribute.IsAlive) currentAttribute.hp = Math.min(currentAttribute.hp + now - before, now);
  currentAttribute.commit();
}
