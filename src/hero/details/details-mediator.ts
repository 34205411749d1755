import { GetLangStr } from '../../app/language';
import { listTexts } from '../../app/utils/list-texts';
import { LanguageData } from '../../data/config/language-data';
import { AppData } from '../../data/records/app-data';
import { ItemInfo } from '../../data/records/item-info';
import type { RoleInfo } from '../../data/records/role-info';
import type { ViewOf } from '../../engine/ui';
import { ScreenMediator } from '../../services/screen-mediator';
import { attributeTexts } from '../attributes-of';
import { drawGear } from '../gear/draw-gear';
import type { EquipDesSystem } from './equip-des-system';

/** What the details of equipment and of runes share. */
export abstract class DetailsMediator extends ScreenMediator<EquipDesSystem> {
  abstract override readonly view: ViewOf<'RoleAndEquip/WinRuneDes'>;
  /** How the keys of its ads begin. */
  protected abstract readonly scene: string;

  protected get item(): ItemInfo {
    return this.system.item;
  }

  protected get role(): RoleInfo {
    return this.app.appData.roleData.role;
  }

  protected get canPutOn(): boolean {
    return !this.item.state && ItemInfo.IsCareerWeapon(this.item, this.role.config.Career);
  }

  protected get canTakeOff(): boolean {
    return this.item.state;
  }

  /** Above 0 when the hero would be stronger with it than he is now, below 0 when weaker. */
  protected abstract readonly gain: number;
  protected abstract putOn(): void;
  protected abstract takeOff(): void;

  override doInit(): Promise<void> {
    const { view, app, scene } = this;
    app.touchSystem.Regist(this, view.btnUse, this.use, `${scene}.use`);
    app.touchSystem.Regist(this, view.btnDown, this.putDown, `${scene}.off`);
    app.touchSystem.Regist(this, view.btnClose, this.close, `${scene}.close`);
    this.listen(AppData.languageData, LanguageData.LANGUAGE_CHANGE, this.show);
    this.show();
    return super.doInit();
  }

  protected override place(): void {
    this.app.layerSystem.addToTopLayer(this.view);
  }

  protected show(): void {
    const { view, app, item, system } = this;
    drawGear(app, { quality: view.ItemBg, icon: view.icon, level: view.lvTxt }, item.config);
    view.equipName.text = GetLangStr(item.config.Name);
    view.zhandouli_num.text = String(Math.round(item.fight));
    view.btnUse.visible = system.showOperate && this.canPutOn;
    view.compare_img.visible = view.btnUse.visible && this.gain !== 0;
    view.compare_img.skin = app.assetSystem.LoadRoleAndEquipSpriteAsset(this.gain > 0 ? 'up' : 'down');
    view.btnDown.visible = system.showOperate && this.canTakeOff;
    listTexts(view.list, attributeTexts(item));
  }

  private use(): void {
    if (this.canPutOn) this.putOn();
    this.close();
  }

  private putDown(): void {
    if (this.canTakeOff) this.takeOff();
    this.close();
  }
}
