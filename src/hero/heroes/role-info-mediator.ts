/*
 * Runs the hero tab: cards for all heroes in two groups, and the details of the one selected. A
 * press on a card changes the selection in the role data, and the event from there redraws the
 * details, so choose never draws them itself. A hero may be selected without being owned; then the
 * tab shows how to get him, by a jump elsewhere or by a video that ends in activateHero.
 */
import { BaseMediator } from '../../app/base-mediator';
import { GetLangStr } from '../../app/language';
import { listTexts } from '../../app/utils/list-texts';
import { MotionState } from '../../battle/rules/entity/motion-state';
import { UIRoleSystem } from '../../battle/view/preview/ui-role-system';
import { JumpType } from '../../data/config/jump-type';
import { LanguageData } from '../../data/config/language-data';
import { AppData } from '../../data/records/app-data';
import { RoleData } from '../../data/records/role-data';
import { RoleInfo, RoleStatus } from '../../data/records/role-info';
import { SaveUserInfoCmd } from '../../data/records/save-cmds';
import { engine } from '../../engine';
import type { UINode, ViewOf } from '../../engine/ui';
import { AdSystem } from '../../services/ads/ad-system';
import { attributeTexts } from '../attributes-of';
import { activateHero, danCondition } from './activate-hero';
import { HeroArrows } from './hero-arrows';
import { RoleInfoItemMediator } from './role-info-item-mediator';
import { RoleSkillItemMediator } from './role-skill-item-mediator';
import { isOwned, useHero, viewHero } from './use-hero';

/**
 * Cards in a row, the space between them, and the space left of the first column.
 */
const perRow = 3;
const gap = { x: 25, y: 20 };
const margin = 34;

/** The tab of the heroes: all of them, and whoever the player looks at. */
export class RoleInfoMediator extends BaseMediator {
  private readonly skills: readonly RoleSkillItemMediator[];
  private isShowDesc = false;

  constructor(private readonly view: ViewOf<'RoleAndEquip/RoleAndEquipView'>) {
    super();
    // The last number is the skill's index among the hero's skills, so the three lines show skills
    // 2, 3 and 4.
    this.skills = [
      new RoleSkillItemMediator(view.skillItem_1, view.SkillName_1, view.skillDesc1_txt, 2),
      new RoleSkillItemMediator(view.skillItem_2, view.SkillName_2, view.skillDesc2_txt, 3),
      new RoleSkillItemMediator(view.skillItem_3, view.SkillName_3, view.skillDesc3_txt, 4),
    ];
  }

  override doInit(): Promise<void> {
    const { view, app, system } = this;
    const { touchSystem } = app;
    system.addMultiMediator(this.skills);
    system.addMediator(new HeroArrows({ left: view.BtnLeft, right: view.BtnRight, scene: 'RoleInfo' }));
    this.updateRoles();
    // Any of the three icons opens or closes the descriptions of all of them together.
    [view.skillItem_1, view.skillItem_2, view.skillItem_3].forEach((icon, i) => {
      touchSystem.RegistImage(this, icon, () => this.showSkills(!this.isShowDesc), `RoleAndEquip.skill${i}`);
    });
    touchSystem.Regist(this, view.BtnWay, this.OnWayClick, 'RoleInfo.jump');
    this.listen(app.appData.roleData, RoleData.SELECT_ROLE_CHANGE, this.OnSelectRoleChange);
    this.listen(AppData.languageData, LanguageData.LANGUAGE_CHANGE, this.OnSelectRoleChange);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.showSkills(false);
    this.OnSelectRoleChange();
    // Not awaited, so that the tab starts without waiting for the models.
    void this.fetchHeroes();
    return super.doStart();
  }

  /** Whomever the player chooses next should be there at once. */
  private async fetchHeroes(): Promise<void> {
    const { assetSystem, appData } = this.app;
    for (const { config, weapon } of appData.roleData.roles.filter(isOwned)) {
      for (const model of [config.Res, weapon!.Res]) {
        // Models are fetched one after another, not all at once. The check stands inside the loop
        // so that closing the tab ends the fetching after the current model.
        if (!this.isStopped()) await engine.assets.get('model', assetSystem.get3DSpriteUrl(model));
      }
    }
  }

  override doStop(): Promise<void> {
    void new SaveUserInfoCmd(this.app).send();
    return super.doStop();
  }

  // ---- the heroes' cards

  /** Who can be had comes first; the others are below. */
  private updateRoles(): void {
    const { view, app } = this;
    const { roleData, userInfo } = app.appData;
    for (const role of roleData.roles) {
      const { UnlockCondition, ConditionValue } = role.config;
      // A hero with the value 3 becomes obtainable once the player's dan is 3 or more.
      const isReached = UnlockCondition[0] === danCondition && ConditionValue <= userInfo.Dan;
      if (role.status !== RoleStatus.Locked || !isReached) continue;
      // This has to happen before the cards are built below, since the status decides which group
      // a hero goes to.
      role.status = RoleStatus.Obtainable;
      role.commit();
    }
    const isLocked = ({ status }: RoleInfo) => status === RoleStatus.Locked;
    this.addCards(
      view.unlocked,
      roleData.roles.filter((role) => !isLocked(role)),
    );
    this.addCards(view.locked, roleData.roles.filter(isLocked));
  }

  private addCards(group: UINode, roles: readonly RoleInfo[]): void {
    // Bound because the card calls it as a plain function, without this object.
    const cards = roles.map((role) => new RoleInfoItemMediator(role, this.choose.bind(this)));
    let pitch = 0;
    cards.forEach(({ view: card }, i) => {
      pitch = card.height + gap.y;
      // Fills rows from the left. The fifth card has i = 4, so it stands in column 1 of row 1: x
      // is one card width + 25 + 34, y is one card height + 20.
      card.pos((i % perRow) * (card.width + gap.x) + margin, Math.floor(i / perRow) * pitch);
      group.addChild(card);
    });
    // Seven cards take three rows. Without cards the pitch is still 0, and so is the height.
    group.height = Math.ceil(cards.length / perRow) * pitch;
    this.system.addMultiMediator(cards);
  }

  private choose(role: RoleInfo): void {
    const { app, stage } = this;
    // A second press on the selected hero does nothing, so the victory motion is not started
    // again.
    if (role.roleId === app.appData.roleData.selectRoleId) return;
    // An owned hero is put to use at once; any other is only looked at.
    if (isOwned(role)) useHero(app, role);
    else viewHero(app, role);
    // The preview of the hero must already be on the stage, as its data is used without a check.
    const hero = stage.getBean(UIRoleSystem)!.systemData;
    hero.motion = MotionState.Victory;
    hero.commit();
  }

  // ---- the hero that the player looks at

  private OnSelectRoleChange(): void {
    const { view, app } = this;
    const role = app.appData.roleData.selectRole;
    const { Name, Desc, Quality, Career, Vedio, UnlockCondition, ConditionValue } = role.config;
    const isLocked = role.status === RoleStatus.Locked;
    // Heroes bought with pieces show no unlock text. Their way button goes once there are enough:
    // with a value of 50 it shows at 49 pieces and is hidden at 50.
    const isOfPieces = UnlockCondition.includes(JumpType.ShopSystem);
    view.Txt_Nick.text = GetLangStr(Name);
    view.Txt_Desc.text = GetLangStr(Desc);
    view.quality.skin = app.assetSystem.LoadRoleAndEquipSpriteAsset(`quality_${Quality}`);
    view.career.skin = app.assetSystem.LoadRoleAndEquipSpriteAsset(`image_career${Career}`);
    view.Text_lockDesc.text = isLocked && !isOfPieces ? role.GetUnlockDesc() : '';
    view.BtnWay.visible = isLocked && (!isOfPieces || role.fragment < ConditionValue);
    view.BtnAd.visible = role.status === RoleStatus.Obtainable && Vedio > 0;
    // when the video is over, the player may look at somebody else
    const onAdEnd = (result: number) => this.onAdEnd(role, result);
    // Registered anew at each change of selection, so that the callback holds the hero whose
    // button was pressed and not whoever is selected later.
    app.touchSystem.Regist(this, view.BtnAd, () => {}, 'RoleInfo.Ad', onAdEnd);
    for (const skill of this.skills) skill.show(role);
    this.updateAttribute(role);
  }

  /** What he has by himself, without anything that he wears. */
  private updateAttribute({ roleId }: RoleInfo): void {
    // A fresh record with the same id has nothing put on, so the hero's own record stays untouched
    // and its gear does not enter the numbers.
    const bare = new RoleInfo();
    bare.roleId = roleId;
    bare.InitSkills();
    listTexts(this.view.AttributePanel, attributeTexts(bare));
  }

  /** Opens or closes what the three skills do. */
  showSkills(isOpen: boolean): void {
    this.isShowDesc = isOpen;
    this.view.blockMask.visible = this.view.skillDesc_bg.visible = isOpen;
  }

  // ---- how he can be had

  private OnWayClick(): void {
    // Read at the press, so the jump follows the hero selected now. The first unlock condition
    // doubles as the type of the jump.
    const { UnlockCondition, WayDesc } = this.app.appData.roleData.selectRoleConfig;
    this.app.jumpSystem.JumpByJumpType(UnlockCondition[0]!, GetLangStr(WayDesc));
  }

  private onAdEnd(role: RoleInfo, result: number): void {
    // The status is checked again because it may have changed while the video ran; activating uses
    // up a gift and must not happen for a hero already owned.
    if (result > AdSystem.CLOSED && role.status === RoleStatus.Obtainable) activateHero(this.app, role);
  }
}
