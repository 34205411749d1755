/*
 * Fills the suit window for the career of the hero being looked at, with one grade to a tab.
 * Starting selects the first tab; a tab choice goes through showGrade to refresh, which hands the
 * suits to the list, and the list has showSuit fill a row, which in turn fills the row's pieces.
 * Changed suit data or another language come in at refresh and so redraw the grade that is open.
 */
import { GetLangStr } from '../../app/language';
import { ScreenAdapter } from '../../app/screen-adapter';
import { listTexts } from '../../app/utils/list-texts';
import { showItem } from '../../battle/mode/item-card';
import { ConfigData } from '../../data/config/config-data';
import type { EquipSuitConfig } from '../../data/config/items';
import { LanguageData } from '../../data/config/language-data';
import { AppData } from '../../data/records/app-data';
import { EquipSuitData, type EquipSuitInfo, SuitState } from '../../data/records/equip-suit-data';
import { createView, type ViewOf } from '../../engine/ui';
import { ScreenMediator } from '../../services/screen-mediator';
import { attributeTexts } from '../attributes-of';
import { sumOfSuits } from './sum-of-suits';
import { UnlockEquipSuitCmd } from './unlock-equip-suit-cmd';

type Row = ViewOf<'EquipSuit/SuitItem'>;

const colours = { unlocked: '#fe8e33', other: '#d1d1d1' };

/** All suits of a career: what is missing, where it can be had, and what the complete ones give. */
export class EquipSuitMediator extends ScreenMediator {
  readonly view = createView('EquipSuit/EquipSuit');
  /**
   * Index of the open tab, from 0. It is kept because refresh also runs on events, which bring no
   * grade.
   */
  private grade = 0;

  override doInit(): Promise<void> {
    const { view, app } = this;
    ScreenAdapter.fit(view.adapter);
    app.touchSystem.Regist(this, view.btn_close, this.close, 'EquipSuit.close');
    // Both handlers have to be in place before doStart picks a tab, as that choice leads to the
    // first filling of the list.
    view.tab.selectHandler = (grade) => this.showGrade(grade);
    view.List.renderHandler = (row) => this.showSuit(row, row.dataSource as EquipSuitConfig);
    this.listen(app.appData.equipSuitData, EquipSuitData.EQUIP_SUIT_CHANGE, this.refresh);
    this.listen(AppData.languageData, LanguageData.LANGUAGE_CHANGE, this.refresh);
    app.cpsSystem.EventRequest('800000');
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { view } = this;
    view.tab.selectedIndex = 0;
    this.fadeIn(0.4);
    return super.doStart();
  }

  private showGrade(grade: number): void {
    this.grade = grade;
    // refresh leaves the scroll position alone, so going back to the top belongs to the tab
    // change.
    this.view.List.scrollValue = 0;
    this.refresh();
  }

  private refresh(): void {
    const { equipSuitData, roleData } = this.app.appData;
    // Tabs count from 0 and grades from 1: the first tab asks for grade 1.
    this.view.List.array = equipSuitData.GetSuitConfigs(roleData.selectRoleConfig.Career, this.grade + 1);
    // the hero who fights, though the player may be looking at another one
    const used = equipSuitData.GetSuitsByCareer(roleData.roleConfig.Career);
    listTexts(this.view.AttributeList, sumOfSuits(used));
  }

  private showSuit(row: Row, config: EquipSuitConfig): void {
    const { app } = this;
    const suit = app.appData.equipSuitData.EquipSuit.get(config.ID);
    // A suit without a record counts as locked with 0 pieces, so its row still gets a name, a
    // count such as (0/6) and the button that leads to the pieces.
    const state = suit?.state ?? SuitState.Lock;
    const isUnlocked = state === SuitState.UnLock;
    const color = isUnlocked ? colours.unlocked : colours.other;
    row.deco_img.skin = app.assetSystem.LoadEquipSuitSpriteAsset(isUnlocked ? 'di2' : 'di1');
    row.text_name.text = `${GetLangStr(config.Name)} (${suit?.count ?? 0}/${config.Equips.length})`;
    row.text_atrrTip.color = color;
    // The three are tied to different states, so no two show together. They are set on every
    // render, so a suit that was just unlocked loses its button.
    row.btn_way.visible = state === SuitState.Lock;
    row.btn_canUnlock.visible = state === SuitState.CanUnLock;
    row.unlock.visible = isUnlocked;
    listTexts(row.list_Atrr, attributeTexts(suit), { color });
    this.showMembers(row, config, suit);
    // Both handlers are built from the config of this render, so the buttons act on the suit that
    // the row shows now.
    const unlock = () => void new UnlockEquipSuitCmd(app).send(config.ID);
    const goThere = () => app.jumpSystem.JumpByJumpType(config.Way, GetLangStr(config.WayDesc));
    app.touchSystem.Regist(this, row.btn_canUnlock, unlock, 'EquipSuit.use');
    app.touchSystem.Regist(this, row.btn_way, goThere, 'EquipSuit.jump2Tip');
  }

  private showMembers(row: Row, { Equips }: EquipSuitConfig, suit: EquipSuitInfo | undefined): void {
    // The handler holds on to the pieces and the record of this row's suit, so it is replaced
    // before the new array is set.
    row.list_equip.renderHandler = (cell, index) => {
      const id = Equips[index]!;
      const { image_bg: quality, image_icon: icon, lv_txt: level, image_mask } = cell;
      showItem(this, { cell, quality, icon, level }, ConfigData.itemConfig.get(id)!);
      // Without a record the optional chain gives undefined, and the negation masks every piece.
      image_mask.visible = !suit?.CollectedEquips.includes(id);
    };
    row.list_equip.array = Equips;
  }
}
