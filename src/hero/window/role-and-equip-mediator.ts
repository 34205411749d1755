/*
 * Sets up the hero window and switches its tabs, leaving the contents to the mediators it adds,
 * nearly all of which work on parts of the same view. Starting picks a tab from initIndex, which
 * takes the same way through OnSelect as a press. A locked hero can be looked at without being
 * used, so a tab change and the closing both return the selection to the hero in use.
 */
import { ScreenAdapter } from '../../app/screen-adapter';
import { MotionState } from '../../battle/rules/entity/motion-state';
import { HeroTurning } from '../../battle/view/preview/hero-turning';
import type { UIRoleData } from '../../battle/view/preview/ui-role-data';
import { UIRoleSystem } from '../../battle/view/preview/ui-role-system';
import { createView } from '../../engine/ui';
import { CurrencyViewMediator } from '../../services/money/currency-view-mediator';
import { ScreenMediator } from '../../services/screen-mediator';
import { SetSelectRoleIdCmd } from '../commands/choose-hero-cmds';
import { EquipMediator } from '../gear/equip-mediator';
import { RuneMediator } from '../gear/rune-mediator';
import { RoleInfoMediator } from '../heroes/role-info-mediator';
import { markTab } from '../mark-tab';
import { AttributePanel } from './attribute-panel';
import { PowerTips } from './power-tips';
import type { RoleAndEquipSystem } from './role-and-equip-system';

/** What a chosen tab reports, in their order. */
const tabCodes = ['15003', '15001', '970000'];

/** The frame of the hero window: its three tabs, and the hero who can be turned. */
export class RoleAndEquipMediator extends ScreenMediator<RoleAndEquipSystem> {
  readonly view = createView('RoleAndEquip/RoleAndEquipView');
  /**
   * This one and the next are fields because closePanels calls them later. They take the view when
   * they are made, so it has to be declared above them.
   */
  private readonly attributes = new AttributePanel(this.view);
  private readonly heroes = new RoleInfoMediator(this.view);
  private uiRoledata!: UIRoleData;

  override doInit(): Promise<void> {
    const { view, app, system } = this;
    ScreenAdapter.fit(view.adapter);
    // RoleAndEquipSystem sees to it that the stage has a preview before it adds this mediator;
    // without that order the bean would be missing here.
    this.uiRoledata = this.stage.getBean(UIRoleSystem)!.systemData;
    view.role_roleImg.texture = this.uiRoledata.renderTexture.texture;
    app.touchSystem.Regist(this, view.btnClose, this.onCloseClick, 'RoleAndEquip.close');
    app.touchSystem.RegistImage(this, view.blockMask, this.closePanels);
    // Has to be set before doStart sets selectedIndex, or the opening tab would not be laid out.
    view.tab.selectHandler = (index) => this.OnSelect(index);
    system.addMultiMediator([
      new CurrencyViewMediator(view.CurrencyView),
      new HeroTurning(view.roleUI_touchArea, false),
      this.attributes,
      new PowerTips(view),
      this.heroes,
      new EquipMediator(view),
      new RuneMediator(view),
    ]);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { view, app } = this;
    const isHeroes = this.systemData.initIndex === 0;
    app.cpsSystem.EventRequest(isHeroes ? '14001' : '14003');
    // Any index but 0 opens the equipment; the runes are reached by choosing their tab.
    view.tab.selectedIndex = isHeroes ? 0 : 1;
    this.fadeIn(0.4);
    return super.doStart();
  }

  private OnSelect(index: number): void {
    const { view, app } = this;
    app.audioSystem.playClick();
    app.cpsSystem.EventRequest(tabCodes[index]!);
    [view.RolePanel, view.EquipPanel, view.RunePanel].forEach((panel, i) => {
      panel.visible = i === index;
    });
    // The attribute panel goes with equipment and runes, not with the heroes at index 0.
    view.equipAttributePanel_img.visible = index > 0;
    markTab([view.roleTab_txt, view.equipTab_txt, view.runeTab_txt], index, { chosen: 28, other: 32 });
    this.showUsedHero();
    this.cheer();
  }

  /**
   * With 102 in use and 105 looked at, the selection goes back to 102.
   */
  private showUsedHero(): void {
    void new SetSelectRoleIdCmd(this.app).send(this.app.appData.roleData.roleId);
  }

  private cheer(): void {
    this.uiRoledata.motion = MotionState.Victory;
    this.uiRoledata.commit();
  }

  /**
   * Runs on a press on blockMask, whichever of the two panels is open; closing the other one as
   * well does no harm.
   */
  private closePanels(): void {
    this.attributes.open(false);
    this.heroes.showSkills(false);
  }

  private onCloseClick(): void {
    this.app.cpsSystem.EventRequest('15002');
    this.close();
  }

  override async doStop(): Promise<void> {
    // In the lobby the preview outlives the window, so it must not be left with a hero who was
    // merely looked at.
    this.showUsedHero();
    await super.doStop();
    this.cheer();
  }
}
