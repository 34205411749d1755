import { Constants } from '../../../../app/constants';
import { GetLangStr } from '../../../../app/language';
import { KnownItem } from '../../../../data/config/known-items';
import { GuideStep } from '../../../../data/guide-step';
import { SaveItemInfoCmd, SaveUserInfoCmd } from '../../../../data/records/save-cmds';
import { engine } from '../../../../engine';
import { createView } from '../../../../engine/ui';
import { AdSystem } from '../../../../services/ads/ad-system';
import { BattleType, RoleType } from '../../../rules/entity/kinds';
import { ChoiceMediator } from './choice-mediator';

const cards = [0, 1, 2] as const;
const careerSlots = [2, 3, 4];
/** Remembers that the first video was spared. */
const spared = 'firstAdAllSkill';
/** Milliseconds. */
const hintDelay = 4000;
const pickDelay = 100;

/** One career skill for nothing, or all three for something. */
export class SelectSkillMediator extends ChoiceMediator {
  readonly view = createView('SelectSkill/SelectSkill');
  protected readonly controls = [
    ...cards.map((card) => this.view[`skill_icon_${card}`]),
    this.view.btn_free,
    this.view.btn_tick,
    this.view.btn_ad,
  ];
  /** The slots, counted from 1, of the skills on the cards. */
  private skillIndexs: readonly number[] = careerSlots;

  protected fill(): void {
    const { view, app, battleData } = this;
    const isGhost = battleData.IsThisBattleType(BattleType.Ghost);
    this.skillIndexs = isGhost ? careerSlots : [3, 2, 4];
    for (const card of cards) {
      const skill = this.player.skillComponent.getSkillByIndex(this.skillIndexs[card]!);
      if (!skill) continue;
      const { Icon, Name, Desc } = skill.skillConfig;
      view[`skill_icon_${card}`].skin = app.assetSystem.LoadSkillIconAsset(Icon);
      view[`text_name_${card}`].text = GetLangStr(Name);
      view[`desc_${card}`].text = isGhost ? GetLangStr(Desc) : '';
    }
    view.recommand.skin = 'SelectSkill/pick.png';
    view.recIcon.visible = true;
    view.hand.visible = false;
    view.tip_txt.text = GetLangStr(this.adviceKey());
    this.showButton();
    this.registControls();
    if (!app.appData.guideData.isInStep(GuideStep.SelectSkill))
      engine.timers.once(hintDelay, this, this.showHint);
  }

  private adviceKey(): string {
    const { battleData, player } = this;
    if (battleData.IsThisBattleType(BattleType.PvP)) return 'IOChallenge_Skillselect';
    if (battleData.IsThisBattleType(BattleType.Boss)) return 'BOSSChallenge_Skillselect';
    return player.IsSameRoleType(RoleType.GhostMini) ? 'GhostMini_Skillselect' : 'GhostKing_Skillselect';
  }

  /** The cheapest way to all skills that the player has. */
  private showButton(): void {
    const { btn_free, btn_tick, btn_ad } = this.view;
    const { guideData, userInfo, itemData } = this.app.appData;
    const isFree = guideData.inGuide || userInfo.freeAllSkillTimes > 0;
    const hasTicket = itemData.countOf(KnownItem.AllSkills) > 0;
    btn_free.visible = isFree;
    btn_tick.visible = !isFree && hasTicket;
    btn_ad.visible = !isFree && !hasTicket;
  }

  private registControls(): void {
    const { view, app } = this;
    const { touchSystem } = app;
    for (const card of cards)
      touchSystem.RegistImage(this, view[`skill_icon_${card}`], () => this.pick(card), `SelectSkill.${card}`);
    touchSystem.Regist(this, view.btn_free, this.onClickFreeAll, 'SelectSkill.free');
    touchSystem.Regist(this, view.btn_tick, this.onClickItemAll, 'SelectSkill.ticket');
    touchSystem.Regist(
      this,
      view.btn_ad,
      this.onClickAdAll,
      'SelectSkill.Ad',
      this.onAdEnd,
      this.isVideoNeeded,
    );
  }

  private showHint(): void {
    if (this.isClick) return;
    this.view.hand.visible = true;
    this.view.tips.play(true);
  }

  private pick(card: number): void {
    if (this.isClick) return;
    this.isClick = true;
    this.app.cpsSystem.EventRequest('100005');
    this.unlock(this.skillIndexs[card]!);
    engine.timers.once(pickDelay, this, this.battle);
  }

  private unlock(index: number): void {
    const { skillComponent } = this.player;
    const skill = skillComponent.getSkillByIndex(index);
    if (skill) skillComponent.activeSkill(skill.skillConfig.ID);
    skillComponent.commit();
  }

  private addAllSkill(): void {
    this.app.cpsSystem.EventRequest('100003');
    for (const index of careerSlots) this.unlock(index);
    this.battle();
  }

  private onClickFreeAll(): void {
    if (this.isClick) return;
    this.isClick = true;
    const { userInfo } = this.app.appData;
    userInfo.freeAllSkillTimes -= 1;
    void new SaveUserInfoCmd(this.app).send();
    userInfo.commit();
    this.addAllSkill();
  }

  private onClickItemAll(): void {
    const ticket = this.app.appData.itemData.GetItemByConfigId(KnownItem.AllSkills);
    if (this.isClick || !ticket) return;
    this.isClick = true;
    ticket.count -= 1;
    void new SaveItemInfoCmd(this.app).send();
    ticket.commit();
    this.app.cpsSystem.EventRequest('100004');
    this.addAllSkill();
  }

  private onClickAdAll(): void {
    const { player, app } = this;
    if (player.IsSameRoleType(RoleType.GhostKing)) app.cpsSystem.EventRequest('961006');
    if (player.IsSameRoleType(RoleType.GhostMini)) app.cpsSystem.EventRequest('962006');
  }

  /** The first video of all is spared. */
  private isVideoNeeded(): boolean {
    if (this.isClick) return false;
    this.isClick = true;
    this.app.cpsSystem.EventRequest('100026');
    if (this.app.localStorageSystem.GetInt(spared) !== 0) return true;
    this.onAdEnd(AdSystem.EXEMPT);
    return false;
  }

  private onAdEnd(result: number): void {
    const { app } = this;
    app.localStorageSystem.SetInt(spared, 1);
    if (this.isStopped()) return;
    if (result <= AdSystem.CLOSED) {
      this.isClick = false;
      return;
    }
    const isExempt = result === AdSystem.EXEMPT;
    if (isExempt) app.tipsSystem.show(GetLangStr(Constants.ad_dispenseTip));
    app.cpsSystem.EventRequest(isExempt ? '100027' : '100009');
    this.addAllSkill();
  }
}
