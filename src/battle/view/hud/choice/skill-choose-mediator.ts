import { GetLangStr } from '../../../../app/language';
import { drawFrom } from '../../../../app/utils/random';
import { StringUtil } from '../../../../app/utils/string-util';
import { GuideStep } from '../../../../data/guide-step';
import { SkillComponent } from '../../../../data/stats/skill-component';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import { GameState } from '../../../rules/entity/game-state';
import { BattleType } from '../../../rules/entity/kinds';
import { BattleData } from '../../../rules/match/battle-data';
import { AddSkillCmd } from '../../../rules/skill/add-skill-cmd';
import { GetSelectSkillsCmd } from '../../../rules/skill/get-select-skills-cmd';
import { FightMediator } from '../fight/fight-mediator';
import { healPlayer } from './heal-player';

const places = [1, 2, 3] as const;

/** What a battle gives at once for a video that follows it. */
interface Bonus {
  skin: string;
  textKey: string;
  code: string;
}

const heal: Bonus = { skin: 'ad_hp', textKey: 'SkillChoose.adHp', code: '911002' };
const damage: Bonus = { skin: 'ad_damage', textKey: 'SkillChoose.adDamage', code: '911001' };

/** The skills that a new level offers, and the bonus beside the fight. */
export class SkillChooseMediator extends FightMediator {
  private offers: readonly SkillInfo[] = [];

  private get bonus(): Bonus {
    return this.battleData.IsThisBattleType(BattleType.Boss) ? damage : heal;
  }

  override doInit(): Promise<void> {
    const { view, app, battleData } = this;
    const hasLevels = battleData.IsNotBattleType(BattleType.Ghost);
    if (hasLevels)
      this.listen(this.player.skillComponent, SkillComponent.SET_SELECT_SKILL, this.OnSetSelectSkill);
    this.listen(battleData, BattleData.STATE_CHANGE, this.OnStateChange);
    for (const [index, place] of places.entries())
      app.touchSystem.RegistImage(
        this,
        view[`SkillIcon_${place}`],
        () => this.pick(index),
        `SkillChoose.${index}`,
      );
    view.BtnAd.on('down', this, (touch) => touch.stop());
    app.touchSystem.Regist(this, view.BtnAd, this.OnAdClick, 'SkillChoose.Ad');
    for (const event of ['down', 'click'] as const) view.BtnHelp.on(event, this, (touch) => touch.stop());
    app.touchSystem.Regist(this, view.BtnHelp, this.ClickHelp, 'SkillChoose.help');
    view.BtnAd.skin = app.assetSystem.LoadBattleSpriteAsset(this.bonus.skin);
    view.BtnAd.visible = hasLevels;
    view.HelpTxt.text = GetLangStr(this.bonus.textKey);
    view.SkillChoose.visible = false;
    return super.doInit();
  }

  private get isOver(): boolean {
    return this.battleData.state >= GameState.GameOver;
  }

  /** Nothing here helps any more, and nobody shall owe a video for it. */
  private OnStateChange(): void {
    if (this.isOver) this.view.BtnAd.visible = this.view.SkillChoose.visible = false;
  }

  /** An offer that comes while one is open waits: the player's count of choices brings it back. */
  private OnSetSelectSkill(offers: readonly SkillInfo[], _others: unknown): void {
    const { view, app } = this;
    if (view.SkillChoose.visible || this.isOver) return;
    this.offers = offers;
    view.SkillChoose.visible = true;
    for (const [index, place] of places.entries()) {
      const icon = view[`SkillIcon_${place}`];
      const name = view[`SkillName_${place}`];
      const offer = offers[index];
      icon.visible = name.visible = offer !== undefined;
      if (!offer) continue;
      icon.skin = app.assetSystem.LoadSkillIconAsset(offer.skillConfig.Icon);
      const level = StringUtil.Format(GetLangStr('SkillChoose_lv'), offer.level);
      name.text = GetLangStr(offer.skillConfig.Name) + level;
    }
    if (app.appData.guideData.isInStep(GuideStep.SkillUp)) app.guideSystem.guideRun();
  }

  private pick(index: number): void {
    const { view, player, battleData } = this;
    const offer = this.offers[index];
    if (!offer || !view.SkillChoose.visible) return;
    void new AddSkillCmd().send(player, offer.skillConfig.ID);
    battleData.skillSelectCount.add(offer.skillConfig);
    view.SkillChoose.visible = false;
    const { currentAttribute } = player;
    currentAttribute.SkillCount -= 1;
    if (currentAttribute.SkillCount > 0)
      drawFrom(battleData.random, () => new GetSelectSkillsCmd().send(player));
  }

  /** The video is owed until the battle is over. */
  private OnAdClick(): void {
    const { view, app, battleData, player, bonus } = this;
    if (player.currentAttribute.IsDead) return; // the offer to revive is on its way
    view.BtnAd.visible = false;
    battleData.advanceConsume = 1;
    app.tipsSystem.show(GetLangStr(bonus.textKey));
    app.cpsSystem.EventRequest(bonus.code);
    if (bonus === damage) battleData.isDoubleDamage = true;
    else healPlayer(player);
  }

  private ClickHelp(): void {
    const { HelpTxt, HelpBack } = this.view;
    HelpTxt.visible = !HelpTxt.visible;
    HelpBack.visible = !HelpBack.visible;
  }
}
