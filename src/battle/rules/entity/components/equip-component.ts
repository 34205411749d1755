import { LogicData } from '../../../../app/logic-data';
import type { ItemInfo } from '../../../../data/records/item-info';
import type { SkillInfo } from '../../../../data/stats/skill-info';

/** What a hero wears in battle. */
export class EquipComponent extends LogicData {
  readonly equipInfos: ItemInfo[] = [];

  addEquips(items: readonly ItemInfo[]): void {
    this.equipInfos.push(...items);
  }

  /** New skills, as the items' rows have them. */
  getEquipSkills(): SkillInfo[] {
    return this.equipInfos.flatMap(({ config }) => config.getSkillInfos());
  }
}
