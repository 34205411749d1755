import { numbers, row } from './row';

export enum CurrencyType {
  None = 0,
  Coin = 1,
  Diamond = 2,
  Video = 3,
  Free = 4,
}

/** An offer of the treasure shop: equipment at the places 0 to 3, chests at 4 to 6. */
export class ShopConfig extends row({
  ID: 0,
  /** The chest that is sold, or that the equipment comes from. */
  ItemID: 0,
  Currency: CurrencyType.None,
  Price: 0,
  Weight: 0,
  Pos: 0,
}) {}

export class ProductConfig extends row({
  ID: '',
  desc: '',
  Icon: '',
  BtnIcon: '',
  /** Cents. */
  Price: 0,
  /** 2 is sold in the discount box, 3 as a daily pack. */
  type: 0,
  RewardList: numbers,
  RewardCount: numbers,
}) {
  GetPrice(): number {
    return this.Price / 100;
  }
}

/** What a day after the first purchase brings. */
export class FirstPackConfig extends row({ ID: 0, Items: numbers, Nums: numbers }) {}
