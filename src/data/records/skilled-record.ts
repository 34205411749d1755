import { battleParts, type SkillInfo } from '../battle-parts';
import { ComponentHolder } from '../component-holder';

/** A saved record with passive skills, and the attributes that they give. Both are built anew at every start. */
export class SkilledRecord extends ComponentHolder {
  constructor() {
    super();
    const battle = battleParts.current;
    if (!battle) return;
    this.AddComponent(new battle.AttributeComponent());
    this.AddComponent(new battle.SkillComponent());
  }

  get skills(): readonly SkillInfo[] {
    return this.skillList;
  }

  protected setSkills(ids: readonly string[], levels: readonly number[]): void {
    const battle = battleParts.current;
    if (!battle) return;
    this.skillList.splice(0, Number.POSITIVE_INFINITY, ...battle.createNewSkillsByIdAndlvs(ids, levels));
    battle.RefreshSingleAttribute(this);
  }

  private get skillList(): SkillInfo[] {
    const battle = battleParts.current;
    return (battle && this.GetComponent(battle.SkillComponent)?.skills) ?? [];
  }
}
