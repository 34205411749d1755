import { Constants } from '../../../../app/constants';
import { GetLangStr } from '../../../../app/language';
import { drawFrom } from '../../../../app/utils/random';
import type { SkillConfig } from '../../../../data/config/skills';
import { createView } from '../../../../engine/ui';
import { AdSystem } from '../../../../services/ads/ad-system';
import { AddSkillCmd } from '../../../rules/skill/add-skill-cmd';
import { GetSelectSkillsCmd } from '../../../rules/skill/get-select-skills-cmd';
import { ChoiceMediator } from './choice-mediator';
import { healPlayer } from './heal-player';

const cards = [0, 1, 2] as const;

/** All hit points or one of two skills, each for a video: before the later battles of a series. */
export class AdSelectSkillMediator extends ChoiceMediator {
  readonly view = createView('SelectSkill/AdSelectSkill');
  protected readonly controls = cards.map((card) => this.view[`btn_${card}`]);
  private skills: readonly SkillConfig[] = [];

  protected fill(): void {
    const { view, app, battleData, player } = this;
    const draw = () => new GetSelectSkillsCmd().GetBattleEntitySelectSkills(player, cards.length - 1);
    [this.skills] = drawFrom(battleData.random, draw);
    view.skill_icon_0.skin = app.assetSystem.LoadBattleSpriteAsset('ad_hp');
    view.text_name_0.text = '';
    for (const card of cards) {
      app.touchSystem.Regist(
        this,
        view[`btn_${card}`],
        () => {},
        `ADSelectSkill.${card}`,
        (result) => this.onAdEnd(card, result),
        this.isVideoNeeded,
      );
      if (card > 0) this.fillSkill(card);
    }
  }

  private fillSkill(card: (typeof cards)[number]): void {
    const { view, app } = this;
    const skill = this.skills[card - 1];
    const parts = [
      view[`skill_icon_${card}`],
      view[`text_name_${card}`],
      view[`frame_${card}`],
      view[`btn_${card}`],
    ];
    for (const part of parts) part.visible = skill !== undefined;
    if (!skill) return;
    view[`skill_icon_${card}`].skin = app.assetSystem.LoadSkillIconAsset(skill.Icon);
    view[`text_name_${card}`].text = GetLangStr(skill.Name);
  }

  private isVideoNeeded(): boolean {
    if (this.isClick) return false;
    this.isClick = true;
    return true;
  }

  private onAdEnd(card: number, result: number): void {
    if (this.isStopped()) return;
    if (result <= AdSystem.CLOSED) {
      this.isClick = false;
      return;
    }
    const skill = this.skills[card - 1];
    if (skill) this.learn(skill, result);
    else if (this.player.currentAttribute.IsAlive) healPlayer(this.player);
    this.battle();
  }

  private learn({ ID }: SkillConfig, result: number): void {
    const { app, player } = this;
    if (result === AdSystem.EXEMPT) app.tipsSystem.show(GetLangStr(Constants.ad_dispenseTip));
    app.cpsSystem.EventRequest('100005');
    void new AddSkillCmd().send(player, ID);
  }
}
