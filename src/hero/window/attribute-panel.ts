/*
 * Recalculates and shows power and attributes of the hero in use. A change of the selected hero or
 * of the items goes through refresh, which recalculates before it draws; the toggle buttons and a
 * new language need the drawing alone. Both ways end in RefreshShowAttribute, which goes by
 * isShowAttribute to decide how much to list and sizes the panel to fit.
 */
import { BaseMediator } from '../../app/base-mediator';
import { listTexts } from '../../app/utils/list-texts';
import { LanguageData } from '../../data/config/language-data';
import { AppData } from '../../data/records/app-data';
import { ItemData } from '../../data/records/item-data';
import { RoleData } from '../../data/records/role-data';
import { AttributeUtils } from '../../data/stats/attribute-utils';
import type { ViewOf } from '../../engine/ui';
import { attributesOf } from '../attributes-of';

/** Attributes that show while the panel is small. */
const fewest = 4;
/** Its number; the speed itself says enough. */
const attackSpeedRate = 6;
const perRow = 2;
const rowHeight = { list: 50, panel: 60 };
/**
 * Lower limits, which the small panel meets. Four attributes make 2 rows: the list needs 2 * 50 =
 * 100, while the panel's 2 * 60 = 120 is raised to 140.
 */
const smallest = { list: 100, panel: 140 };

/** Keeps power and attributes of the hero in use up to date with what he wears, and shows them. */
export class AttributePanel extends BaseMediator {
  private isShowAttribute = false;

  constructor(private readonly view: ViewOf<'RoleAndEquip/RoleAndEquipView'>) {
    super();
  }

  override doInit(): Promise<void> {
    const { view, app } = this;
    const toggle = () => this.open(!this.isShowAttribute);
    for (const button of [view.BtnAttribute1, view.BtnAttribute2])
      app.touchSystem.Regist(this, button, toggle, 'Equip.showAttr');
    this.listen(app.appData.roleData, RoleData.SELECT_ROLE_CHANGE, this.refresh);
    this.listen(app.appData.itemData, ItemData.ITEM_CHANGE, this.refresh);
    this.listen(AppData.languageData, LanguageData.LANGUAGE_CHANGE, this.RefreshShowAttribute);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    // Brings buttons and mask in line with the small panel, and draws it without recalculating.
    this.open(false);
    return super.doStart();
  }

  open(isOpen: boolean): void {
    const { view } = this;
    this.isShowAttribute = isOpen;
    view.BtnAttribute1.visible = !isOpen;
    view.BtnAttribute2.visible = view.blockMask.visible = isOpen;
    this.RefreshShowAttribute();
  }

  private refresh(): void {
    const { role } = this.app.appData.roleData;
    // The drawing reads power and attributes from the role, so both are brought up to date first.
    role.CalcFight();
    role.commit();
    AttributeUtils.RefreshAllAttribute(role);
    this.RefreshShowAttribute();
  }

  private RefreshShowAttribute(): void {
    const { view } = this;
    const { role } = this.app.appData.roleData;
    // Filtered before the cut to four, so the rate does not take up one of the few places.
    const stats = attributesOf(role).filter(({ icon }) => icon !== attackSpeedRate);
    const shown = this.isShowAttribute ? stats : stats.slice(0, fewest);
    // Rounded up, so an odd attribute gets a row of its own: 7 make 4 rows, a list of 200 and a
    // panel of 240.
    const rows = Math.ceil(shown.length / perRow);
    view.AttackCount.text = String(role.fight);
    view.AttributeList.height = Math.max(smallest.list, rowHeight.list * rows);
    view.equipAttributePanel_img.height = Math.max(smallest.panel, rowHeight.panel * rows);
    listTexts(
      view.AttributeList,
      shown.map((stat) => stat.GetString()),
    );
  }
}
