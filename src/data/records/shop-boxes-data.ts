/*
 * Keeps the chests on sale in the treasure shop and a counter for the second of them. A chest
 * saves only its id and reads price and contents from the shop table on demand, so a change of the
 * table shows at once.
 */
import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { ConfigData } from '../config/config-data';
import type { ShopConfig } from '../config/shops';

/** A chest that the treasure shop sells. */
@Serializable()
export class ShopBoxInfo extends LogicData {
  static readonly ITEM_CHANGE = notice('item-change');

  @JsonProperty() private _id = 0;

  get id(): number {
    return this._id;
  }

  set id(id: number) {
    // The same id again tells nothing.
    if (id !== this._id) this.changeProperty(ShopBoxInfo.ITEM_CHANGE);
    this._id = id;
  }

  get config(): ShopConfig {
    // The id must have a row; the initial 0 is only a start value until one is set.
    return ConfigData.shopConfigs.get(this._id)!;
  }
}

@Serializable()
export class ShopBoxesData extends LogicData {
  static readonly COUNT_CHANGE = notice('count-change');

  @JsonProperty({ type: { category: 'Array', subType: ShopBoxInfo } }) list: ShopBoxInfo[] = [];
  @JsonProperty() private _shopBox2AwardCount = 0;

  /** Purchases of the second chest until it is an epic one. */
  get ShopBox2AwardCount(): number {
    return this._shopBox2AwardCount;
  }

  set ShopBox2AwardCount(count: number) {
    this._shopBox2AwardCount = count;
    // Unlike the id above, this is told even when the count stays the same.
    this.changeProperty(ShopBoxesData.COUNT_CHANGE);
  }
}
