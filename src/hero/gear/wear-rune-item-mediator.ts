import { GetLangStr } from '../../app/language';
import { StringUtil } from '../../app/utils/string-util';
import type { ItemInfo } from '../../data/records/item-info';
import { SaveUserInfoCmd } from '../../data/records/save-cmds';
import type { ViewOf } from '../../engine/ui';
import { AdSystem } from '../../services/ads/ad-system';
import { RuneOnCmd } from '../commands/rune-cmds';
import { WornSlot } from './worn-slot';

/** Player levels from one place to the next. */
const levelsPerSlot = 5;
/** Event code of an opened place; its number is added, from 0. */
const openedCode = 971001;

type SlotState = 'open' | 'openable' | 'locked';

/** A place for a rune. The first is open; the others open for a video from certain levels on, and then for every hero. */
export class WearRuneItemMediator extends WornSlot<ViewOf<'RoleAndEquip/WearRuneItem'>> {
  private state: SlotState | undefined;

  protected get worn(): ItemInfo | null {
    return this.role.runeInfos[this.pos]!.itemInfo;
  }

  protected findBetter(): ItemInfo | null {
    return this.findState() === 'open' ? this.bag.betterRune(this.worn) : null;
  }

  protected wear(rune: ItemInfo): void {
    void new RuneOnCmd(this.app).send(rune, this.role.roleId, this.pos);
  }

  protected override redraw(): void {
    super.redraw();
    const state = this.findState();
    if (state !== this.state) this.setSlotState(state);
    this.view.lock_txt.text = StringUtil.Format(GetLangStr('rune_unlock_tips'), this.level);
  }

  /** The player's level from which on the place can be opened. */
  private get level(): number {
    return this.pos * levelsPerSlot;
  }

  private findState(): SlotState {
    const { runeSlot_StateArr, level } = this.app.appData.userInfo;
    if (runeSlot_StateArr[this.pos] !== 0) return 'open';
    return level < this.level ? 'locked' : 'openable';
  }

  private setSlotState(state: SlotState): void {
    const { view, app } = this;
    const { touchSystem, assetSystem } = app;
    this.state = state;
    view.btn.skin = assetSystem.LoadRoleAndEquipSpriteAsset(state === 'locked' ? 'btn_suo' : 'btn_di');
    view.lock_txt.visible = state === 'locked';
    view.ad_btn.visible = view.light.visible = state === 'openable';
    if (state === 'open') touchSystem.RegistImage(this, view.btn, this.press, 'WearRuneItem.click');
    if (state === 'openable')
      touchSystem.RegistImage(this, view.btn, () => {}, 'WearRuneItem.Ad', this.onAdEnd);
    if (state === 'locked') touchSystem.RegistImage(this, view.btn, this.tellLevel, 'WearRuneItem.lock');
  }

  private tellLevel(): void {
    this.app.tipsSystem.show(this.view.lock_txt.text);
  }

  private onAdEnd(result: number): void {
    const { app, pos } = this;
    if (result <= AdSystem.CLOSED || this.isStopped()) return;
    app.appData.userInfo.runeSlot_StateArr[pos] = 1;
    void new SaveUserInfoCmd(app).send();
    app.cpsSystem.EventRequest(openedCode + pos);
    this.redraw();
  }
}
