import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { ConfigData } from '../config/config-data';
import type { ItemConfig } from '../config/items';
import { countUp, ItemByInfo } from './item-by-info';
import { SlotInfo } from './slot-info';
import type { WeaponSkinInfo } from './weapon-skin-data';

export const slotCount = 12;

/** The item id of a weapon is this and its level. */
export const weaponIds = 10000;

/** Levels between the best weapon that was made and the best one on sale. */
export const saleLead = 3;

const earns = (id: number) => (ConfigData.itemConfig.get(id)?.ProduceGold ?? 0) > 0;

/** Two of these can't be merged. */
export const isLastWeapon = (id: number): boolean => earns(id) && !earns(id + 1);

/** By how much a purchase raises the coin price of a weapon. */
const priceRise = 1.07;

/** The board where weapons earn coins and merge. */
@Serializable()
export class MergeData extends LogicData {
  static readonly MERGELEVEL_CHANGE = notice('mergelevel-change');
  static readonly UNLOCK_CHANGE = notice('unlock-change');
  static readonly SELECTED_CHANGE = notice<[id: number]>('selected-Changed');
  static readonly BUY_Count_CHANGE = notice('buy-count-change');
  static readonly SHOW_NEW_WEAPON = notice<[weapon: ItemConfig]>('show-new-weapon');
  static readonly SHOW_NEW_SKIN = notice<[skin: WeaponSkinInfo]>('show-new-skin');
  static readonly TOTAL_INCOME_CHANGED = notice('Total-Income-Changed');

  @JsonProperty({ type: SlotInfo }) private readonly _slots: SlotInfo[] = [];
  /** The highest weapon level that was reached. */
  @JsonProperty() private _MergeLevel = 0;
  /** The best weapon that the shop sells. */
  @JsonProperty() UnlockId = 0;
  /** The next slot to open. */
  @JsonProperty() private _unlockIndex = 8;
  @JsonProperty({ type: ItemByInfo }) ItemBuyCount: ItemByInfo[] = [];
  /** No box drops onto the board meanwhile. */
  @JsonProperty() isInBattleSence = false;
  isInNewWeaponShow = false;
  @JsonProperty() isRefreshBox = true;
  /** The video box that dropped last has been opened. */
  @JsonProperty() isRefreshVideoBox = true;
  private _selectId = 0;

  constructor() {
    super();
    this.unSerializeList.push('_selectId');
  }

  get slots(): readonly SlotInfo[] {
    return this._slots;
  }

  addSlot(slot: SlotInfo): void {
    this._slots.push(slot);
  }

  get MergeLevel(): number {
    return this._MergeLevel;
  }

  set MergeLevel(level: number) {
    if (level !== this._MergeLevel) this.changeProperty(MergeData.MERGELEVEL_CHANGE);
    this._MergeLevel = level;
  }

  get unlockIndex(): number {
    return this._unlockIndex;
  }

  set unlockIndex(index: number) {
    if (index !== this._unlockIndex) this.changeProperty(MergeData.UNLOCK_CHANGE);
    this._unlockIndex = index;
  }

  /** The weapon that the player picked, 0 for none. All of its kind are highlighted. */
  get selectId(): number {
    return this._selectId;
  }

  set selectId(id: number) {
    this._selectId = id;
    this.changeProperty(MergeData.SELECTED_CHANGE, id);
  }

  GetEmptySlot(): SlotInfo | null {
    return this._slots.find((slot) => slot.isFree) ?? null;
  }

  /** The price of a weapon's next purchase. */
  GetCurrentPrice(id: number, gold: number): string {
    // by way of percent, which rounds it as prices always were
    const rise = (priceRise ** (this.buyCount(id) + 1) * 100) / 100;
    return BigNumberHelper.cheng(gold, rise);
  }

  GetDiamondPrice(id: number, diamond: number, step = 10): number {
    return diamond + (this.buyCount(id) + 1) * step;
  }

  /** The price of a weapon a little weaker than the player's best, by which gifts of coins are measured. */
  get usualPrice(): string {
    const id = weaponIds + Math.max(this.MergeLevel - 2, 1);
    return this.GetCurrentPrice(id, ConfigData.itemConfig.get(id)?.Gold ?? 0);
  }

  /** What boxes, shops and the dial measure their coins by. */
  GetFreeCoin(): string {
    const share = BigNumberHelper.cheng(this.usualPrice, 100 - this.MergeLevel);
    return BigNumberHelper.chu(BigNumberHelper.jia(BigNumberHelper.cheng(share, 2), 1000), 100);
  }

  /** What all weapons together pay at a time. */
  GetTotalIncome(): string {
    return this._slots.reduce(
      (sum, { propItemInfo }) =>
        propItemInfo ? BigNumberHelper.jia(sum, propItemInfo.config.ProduceGold) : sum,
      '0',
    );
  }

  ChangeBuyCount(id: number): void {
    countUp(this.ItemBuyCount, id);
    this.changeProperty(MergeData.BUY_Count_CHANGE);
  }

  private buyCount(id: number): number {
    return this.ItemBuyCount.find((entry) => entry.id === id)?.count ?? 0;
  }

  /** What a weapon box opens into, and what for a video. */
  get NomalBoxStartWeaponLevel(): number {
    return weaponIds + this.MergeLevel - 3;
  }

  get NomalBoxUpWeaponLevel(): number {
    return weaponIds + this.MergeLevel - 1;
  }

  /** What a video box opens into. */
  get VideoWeaponLevel(): number {
    return weaponIds + this.MergeLevel;
  }

  GetLow4LevelWeapon(): number {
    return weaponIds + Math.max(this.MergeLevel - 4, 1);
  }

  ShowNewWeapon(weapon: ItemConfig): void {
    this.changeProperty(MergeData.SHOW_NEW_WEAPON, weapon);
  }

  ShowNewSkin(skin: WeaponSkinInfo): void {
    this.changeProperty(MergeData.SHOW_NEW_SKIN, skin);
  }

  TotalIncomeChanged(): void {
    this.changeProperty(MergeData.TOTAL_INCOME_CHANGED);
  }
}
