import { BaseMediator } from '../../app/base-mediator';
import { GetLangStr } from '../../app/language';
import { StringUtil } from '../../app/utils/string-util';
import type { RoleInfo } from '../../data/records/role-info';
import { SkillComponent } from '../../data/stats/skill-component';
import type { HtmlLabel, ImageNode, Label } from '../../engine/ui';

/** One of the three skills that make a hero: its sign beside him, and its line in the panel of descriptions. */
export class RoleSkillItemMediator extends BaseMediator {
  constructor(
    private readonly icon: ImageNode,
    private readonly skillName: Label,
    private readonly description: HtmlLabel,
    /** The skill's place among the hero's skills, as the tables count them. */
    private readonly index: number,
  ) {
    super();
  }

  show(role: RoleInfo): void {
    const skill = role.GetComponent(SkillComponent)!.getSkillByIndex(this.index)?.skillConfig;
    if (!skill) return;
    const name = GetLangStr(skill.Name);
    const percent = Number((role.config.getSkillScale(skill) * 100).toFixed(2));
    const text = GetLangStr(skill.Desc);
    this.icon.skin = this.app.assetSystem.LoadSkillIconAsset(skill.Icon);
    this.skillName.text = name;
    this.description.text = `${name}：${skill.SkillValue > 0 ? StringUtil.Format(text, `${percent}%`) : text}`;
  }
}
