import { BaseMediator } from '../../app/base-mediator';
import { GetLangStr } from '../../app/language';
import { getEffPos } from '../../app/utils/buttons';
import { StringUtil } from '../../app/utils/string-util';
import { ItemType } from '../../data/config/items';
import { GuideStep } from '../../data/guide-step';
import { MergeData } from '../../data/records/merge-data';
import { SaveMergeCmd } from '../../data/records/save-cmds';
import { PropItemInfo, SlotInfo } from '../../data/records/slot-info';
import { engine } from '../../engine';
import { Easing } from '../../engine/core/tweens';
import type { Touch, ViewOf } from '../../engine/ui';
import { AdSystem } from '../../services/ads/ad-system';
import { SoundDefine } from '../../services/audio/sound-define';
import { CompoundUpSystem } from '../rewards/compound-up';
import { VideoBoxRewardSystem } from '../rewards/video-box-reward';
import { ChangeCmd, DelWeaponCmd, holdsWeapon, nextWeapon, put } from './board-cmds';
import type { MergeEffectMediator } from './merge-effect-mediator';
import { mayOpen, neededLevel, openSlot } from './slot-lock';

/** While the tutorial shows how to merge, weapons stay in the first two slots. */
const lastGuidedSlot = 1;
/** The middle of what lies in a slot, and its size; a lock has its text below it. */
const weaponPlace = { y: 60, size: 112 };
const lockPlace = { y: 48, size: 88 };
/** Grounds that take turns from level to level, so that equal weapons find each other. */
const grounds = 5;
/** How far a weapon grows when its double hovers over it. */
const welcome = 1.18;

/** A slot of the merge board: shows what lies there, and lets the player drag weapons and open locks and boxes. */
export class SlotMediator extends BaseMediator {
  private shownId = 0;

  constructor(
    readonly view: ViewOf<'Lobby/SlotItem'>,
    readonly slotInfo: SlotInfo,
    private readonly mergeEffect: MergeEffectMediator,
    private readonly lobby: ViewOf<'Lobby/LobbyView'>,
  ) {
    super();
    // a drop finds the slot by it
    view.dataSource = this;
  }

  override doInit(): Promise<void> {
    const { view, slotInfo, app } = this;
    const { mergeData } = app.appData;
    app.touchSystem.RegistImage(this, view, () => {}, 'Slot.unlock', this.onAdEnd, this.onClick);
    view.on('down', this, this.onPress).on('move', this, this.onHover).on('out', this, this.onLeave);
    this.listen(slotInfo, SlotInfo.WEAP_CHANGE, this.refresh);
    this.listen(slotInfo, SlotInfo.ADD_MONEY, this.showIncome);
    this.listen(slotInfo, SlotInfo.SHOW, this.showIcon);
    this.listen(mergeData, MergeData.MERGELEVEL_CHANGE, this.refresh);
    this.listen(mergeData, MergeData.SELECTED_CHANGE, this.showSame);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.shownId = this.slotInfo.propItemInfo?.PropId ?? 0;
    this.refresh();
    return super.doStart();
  }

  override doStop(): Promise<void> {
    engine.tweens.clear(this.view.Icon);
    return super.doStop();
  }

  // ---- what lies here

  private refresh(): void {
    const { view, slotInfo, app } = this;
    const content = slotInfo.propItemInfo;
    const isWeapon = content?.propType === ItemType.Equip;
    view.bg.visible = false;
    view.itemLv_txt.visible = isWeapon;
    view.Icon.visible = content !== null;
    if (content) view.Icon.skin = app.assetSystem.LoadItemIconAsset(content.config.Icon);
    const ground = isWeapon ? `slot_${((content.config.Level - 1) % grounds) + 1}` : 'slot';
    view.ground.skin = app.assetSystem.LoadLobbySpriteAsset(ground);
    if (isWeapon) view.itemLv_txt.text = String(content.config.Level);
    this.refreshLock(content);
    const isBox = content?.propType === ItemType.Weapon_Box || content?.propType === ItemType.Solid_Box;
    if (!isBox) view.ani2.reset();
    else if (!view.ani2.isPlaying) view.ani2.play(true);
    this.welcomeContent(content?.PropId ?? 0);
  }

  private refreshLock(content: PropItemInfo | null): void {
    const { view, slotInfo, app } = this;
    const isLock = content?.isLock === true;
    const level = isLock ? neededLevel(slotInfo) : 0;
    const isOpenable = isLock && app.appData.mergeData.MergeLevel >= level;
    view.text.text = isLock && !isOpenable ? StringUtil.Format(GetLangStr('comp_lockedTip'), level) : '';
    view.plus_bg.visible = isOpenable;
    view.image_ad.visible = isLock && content.isAdLock;
    if (isOpenable) view.Icon.visible = false;
    const { y, size } = isLock ? lockPlace : weaponPlace;
    view.Icon.resize(size, size).y = y;
  }

  /** What is new in the slot jumps into it. */
  private welcomeContent(id: number): void {
    const isNew = id !== 0 && id !== this.shownId;
    this.shownId = id;
    if (isNew) this.grow(0.3, 1, 320);
  }

  private grow(from: number, to: number, ms: number): void {
    const { Icon } = this.view;
    engine.tweens.clear(Icon);
    Icon.scale(from);
    engine.tweens.to(Icon, { scaleX: to, scaleY: to }, ms, { ease: Easing.Back.Out });
  }

  private showIcon(isShown: boolean): void {
    this.view.Icon.visible = isShown && this.slotInfo.propItemInfo !== null;
    if (!isShown) this.view.itemLv_txt.visible = false;
    else this.refresh();
  }

  private showIncome(income: string): void {
    this.view.moneyText.text = `+${income}`;
    this.view.ani1.play();
  }

  /** Marks all weapons of the kind that the player holds. */
  private showSame(id: number): void {
    this.view.bg.visible = id !== 0 && this.slotInfo.propItemInfo?.PropId === id;
    if (id === 0) this.onLeave();
  }

  // ---- dragging

  private onPress(touch: Touch): void {
    const { view, app } = this;
    // whoever merges quickly takes the new weapon before he sees it
    if (this.mergeEffect.isOver(this)) this.mergeEffect.finish();
    const { weapon } = this;
    // a hidden one is being merged
    if (!weapon || !view.Icon.visible || app.dragSystem.isDragging) return;
    app.audioSystem.playClick();
    app.dragSystem.startDrag(view.Icon, touch, (end) => this.onDragEnd(end));
    this.select(weapon.PropId);
    view.Icon.alpha = 0.5;
  }

  private get weapon(): PropItemInfo | null {
    return holdsWeapon(this.slotInfo) ? this.slotInfo.propItemInfo : null;
  }

  private select(id: number): void {
    const { mergeData } = this.app.appData;
    mergeData.selectId = id;
    mergeData.commit();
  }

  private onHover(): void {
    const { selectId } = this.app.appData.mergeData;
    const isMatch = selectId !== 0 && this.slotInfo.propItemInfo?.PropId === selectId;
    if (isMatch && this.view.Icon.alpha === 1 && this.view.Icon.scaleX === 1) this.grow(1.01, welcome, 160);
  }

  private onLeave(): void {
    if (this.view.Icon.scaleX > 1) this.grow(this.view.Icon.scaleX, 1, 160);
  }

  private onDragEnd({ target }: Touch): void {
    const { app } = this;
    app.dragSystem.stopDrag();
    this.view.Icon.alpha = 1;
    this.select(0);
    // what is still being merged may be the drop's target
    this.mergeEffect.finish();
    const slot = target.dataSource;
    if (slot instanceof SlotMediator) this.dropOn(slot);
    else if (this.lobby.deleteBtn.contains(target)) this.sell();
    app.appData.mergeData.TotalIncomeChanged();
    app.appData.mergeData.commit();
  }

  private dropOn(target: SlotMediator): void {
    const { guideData } = this.app.appData;
    const { weapon } = this;
    const isGuided = guideData.isInStep(GuideStep.MergeWeapon);
    if (target === this || !weapon || (isGuided && target.slotInfo.index > lastGuidedSlot)) return;
    const content = target.slotInfo.propItemInfo;
    if (!content) {
      void new ChangeCmd(this.app).send(this.slotInfo.index, target.slotInfo.index);
    } else if (weapon.IsSameProp(content)) {
      if (nextWeapon(weapon)) {
        this.app.audioSystem.playSound(SoundDefine.SFX_Merge);
        this.mergeEffect.SetData(this, target);
      } else this.app.tipsSystem.show(GetLangStr('comp_lastWeapon'));
    }
  }

  private sell(): void {
    const { userInfo } = this.app.appData;
    const { deleteBtn, addCoin } = this.lobby;
    if (!this.weapon) return;
    void new DelWeaponCmd(this.app).send(this.slotInfo.index);
    userInfo.ShowCoinEffect(...getEffPos(deleteBtn, addCoin));
    userInfo.commit();
  }

  // ---- locks and boxes

  /** Answers whether the slot opens after an ad. */
  private onClick(): boolean {
    const { slotInfo, app } = this;
    const content = slotInfo.before ? null : slotInfo.propItemInfo;
    switch (content?.propType) {
      case ItemType.Merge_Lock:
        return mayOpen(app, slotInfo);
      case ItemType.Merge_NoAdLock:
        if (mayOpen(app, slotInfo)) openSlot(app, slotInfo);
        return false;
      case ItemType.Solid_Box:
        app.cpsSystem.EventRequest('100014');
        slotInfo.before = content!;
        this.stage.addSystem(new VideoBoxRewardSystem(), slotInfo);
        return false;
      case ItemType.Weapon_Box:
        this.openWeaponBox(content!);
        return false;
      default:
        return false;
    }
  }

  private onAdEnd(result: number): void {
    if (result > AdSystem.CLOSED && this.slotInfo.propItemInfo?.isAdLock) openSlot(this.app, this.slotInfo);
  }

  /** With room on the board the player may get a better weapon than the one in the box. */
  private openWeaponBox(box: PropItemInfo): void {
    const { slotInfo, app } = this;
    const { mergeData } = app.appData;
    const hasRoom = mergeData.GetEmptySlot() !== null;
    if (hasRoom) slotInfo.before = box;
    put(slotInfo, new PropItemInfo(ItemType.Equip, mergeData.NomalBoxStartWeaponLevel));
    if (hasRoom) this.stage.addSystem(new CompoundUpSystem(), slotInfo);
    else void new SaveMergeCmd(app).send();
    mergeData.TotalIncomeChanged();
    mergeData.commit();
  }
}
