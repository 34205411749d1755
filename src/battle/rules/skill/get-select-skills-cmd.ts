import { GetItemByWeight, GetRandomInList } from '../../../app/utils/random';
import { ConfigData } from '../../../data/config/config-data';
import type { SkillConfig } from '../../../data/config/skills';
import type { SkillComponent } from '../../../data/stats/skill-component';
import { SkillInfo } from '../../../data/stats/skill-info';
import type { BattleEntity } from '../fighter/battle-entity';
import { AddSkillCmd } from './add-skill-cmd';

const usualCount = 3;

/** Offers somebody who has reached a level some skills to choose from. Computer players choose at once. */
export class GetSelectSkillsCmd {
  /** The work is done when it returns. */
  async send(entity: BattleEntity): Promise<void> {
    const { skillComponent } = entity;
    const [offered, others] = this.GetBattleEntitySelectSkills(entity);
    if (offered.length === 0) return;
    if (entity.aIConfig) {
      new AddSkillCmd().send(entity, GetRandomInList(offered)!.ID);
      return;
    }
    skillComponent.setSelectSkills(InitSkills(skillComponent, offered), others);
    skillComponent.commit();
  }

  /** What would be offered, and what else could have been. Players always get an upgrade if there is one. */
  GetBattleEntitySelectSkills(
    { skillComponent, aIConfig }: BattleEntity,
    skillCount = usualCount,
  ): [offered: SkillConfig[], others: SkillConfig[]] {
    const upgrades = aIConfig ? [] : GetReplaceableSkillWeight(skillComponent);
    const offered = GetSelectSkills(upgrades, 1);
    const pool = [...GetNotReplaceableSkillWeight(skillComponent), ...upgrades];
    return [[...offered, ...GetSelectSkills(pool, skillCount - offered.length)], pool];
  }
}

/** Upgrades whose skills somebody holds and can use. */
function GetReplaceableSkillWeight(held: SkillComponent): SkillConfig[] {
  return ConfigData.skillConfigs.filter(
    ({ ID, Weight, Original, Unlock }) =>
      Weight > 0 &&
      Original !== '' &&
      held.IsNotInReplaceableSkill(ID) &&
      held.hasSkill(Original) &&
      Unlock.every((id) => held.GetSkillByConfigId(id)?.active),
  );
}

function GetNotReplaceableSkillWeight(held: SkillComponent): SkillConfig[] {
  return ConfigData.skillConfigs.filter(
    ({ ID, Weight, Original, MaxLevel }) =>
      Weight > 0 && Original === '' && (held.GetSkillByConfigId(ID)?.level ?? 0) < MaxLevel,
  );
}

/** Draws by weight, and takes what was drawn out of the list. */
function GetSelectSkills(rows: SkillConfig[], count: number): SkillConfig[] {
  const drawn: SkillConfig[] = [];
  while (drawn.length < count && rows.length > 0) {
    const row = GetItemByWeight(rows)!;
    rows.splice(rows.indexOf(row), 1);
    drawn.push(row);
  }
  return drawn;
}

/** At the level that they would have. */
function InitSkills(held: SkillComponent, rows: readonly SkillConfig[]): SkillInfo[] {
  return rows.map(({ ID }) => new SkillInfo(ID, (held.GetSkillByConfigId(ID)?.level ?? 0) + 1));
}
