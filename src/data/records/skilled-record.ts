import { JsonProperty } from '../../app/serializer';
import { guid } from '../../app/utils/random';
import { AttributeUtils } from '../stats/attribute-utils';
import { AttributeComponent } from '../stats/attributes';
import { ComponentHolder } from '../stats/component-holder';
import { SkillComponent } from '../stats/skill-component';
import { createSkills, type SkillInfo } from '../stats/skill-info';

/** A saved record with passive skills, and the attributes that they give. Both are built anew at every start. */
export class SkilledRecord extends ComponentHolder {
  /** By which other records refer to it. */
  @JsonProperty() unique = guid();

  constructor() {
    super();
    this.AddComponent(new AttributeComponent());
    this.AddComponent(new SkillComponent());
  }

  get skills(): readonly SkillInfo[] {
    return this.skillList;
  }

  protected setSkills(ids: readonly string[], levels: readonly number[]): void {
    this.skillList.splice(0, Number.POSITIVE_INFINITY, ...createSkills(ids, levels));
    AttributeUtils.RefreshSingleAttribute(this);
  }

  private get skillList(): SkillInfo[] {
    return this.GetComponent(SkillComponent)!.skills;
  }
}
