/*
 * Draws one hero's card and passes presses on to its owner through a callback. Picture, background
 * and career are set once; the strip follows the hero's status and the language, and the frame of
 * the picked card follows the selection.
 */
import { GetLangStr } from '../../app/language';
import { LanguageData } from '../../data/config/language-data';
import { AppData } from '../../data/records/app-data';
import { RoleData } from '../../data/records/role-data';
import { RoleInfo, RoleStatus } from '../../data/records/role-info';
import { createView } from '../../engine/ui';
import { ScreenMediator } from '../../services/screen-mediator';

/** What the strip over a hero's card says. One who is owned has none. */
const strips: Partial<Record<RoleStatus, { key: string; color: string }>> = {
  [RoleStatus.Locked]: { key: 'roleInfo_locked', color: '#999999' },
  [RoleStatus.Obtainable]: { key: 'roleInfoItem_get', color: '#ffffff' },
  [RoleStatus.InUse]: { key: 'roleInfoItem_used', color: '#ffffff' },
};

/** A hero's card on the hero tab. */
export class RoleInfoItemMediator extends ScreenMediator {
  /**
   * Made with the object and not in doInit, because the owner measures and places the card before
   * the mediator is added.
   */
  readonly view = createView('RoleAndEquip/RoleItem');

  constructor(
    readonly role: RoleInfo,
    private readonly choose: (role: RoleInfo) => void,
  ) {
    super();
  }

  override doInit(): Promise<void> {
    const { view, app, role } = this;
    const { Icon, Quality, Career } = role.config;
    view.Icon.skin = app.assetSystem.LoadRoleIconAsset(Icon);
    view.RoleBg.skin = app.assetSystem.LoadRoleBgAsset(Quality);
    view.career.skin = app.assetSystem.LoadRoleAndEquipSpriteAsset(`career_${Career}`);
    app.touchSystem.RegistImage(this, view.RoleBg, () => this.choose(role), 'RoleInfoItem.click');
    // Listens to this one hero, so a change of status redraws his card and not the others.
    this.listen(role, RoleInfo.STATUS_CHANGE, this.showStatus);
    this.listen(AppData.languageData, LanguageData.LANGUAGE_CHANGE, this.showStatus);
    this.listen(app.appData.roleData, RoleData.SELECT_ROLE_CHANGE, this.mark);
    // The listeners tell of later changes; these two calls draw the first state.
    this.showStatus();
    this.mark();
    return super.doInit();
  }

  /** Shows whom the player looks at. */
  private mark(): void {
    // Compares the objects themselves, so the card must be given the same record that the role
    // data holds.
    this.view.picked.visible = this.app.appData.roleData.selectRole === this.role;
  }

  private showStatus(): void {
    const { view, app, role } = this;
    const { status } = role;
    // A status without an entry gives undefined, which hides the strip and ends the method below.
    const strip = strips[status];
    view.Lock.visible = view.ImgMask.visible = status === RoleStatus.Locked;
    view.state_bg.visible = !!strip;
    if (!strip) return;
    view.state_bg.skin = app.assetSystem.LoadRoleStateBgAsset(status);
    view.State.text = GetLangStr(strip.key);
    view.State.color = strip.color;
  }
}
