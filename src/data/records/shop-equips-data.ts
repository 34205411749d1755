import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { ConfigData } from '../config/config-data';
import type { ShopConfig } from '../config/shops';

/** A piece of equipment that the treasure shop offers for a while. */
@Serializable()
export class ShopEquipInfo extends LogicData {
  static readonly ITEM_CHANGE = notice('item-change');

  @JsonProperty() private _id = 0;
  @JsonProperty() private receiveStatus = 0;
  @JsonProperty() private itemId = 0;

  /** The id of its row in the shop table. */
  get id(): number {
    return this._id;
  }

  set id(id: number) {
    if (id !== this._id) this.changeProperty(ShopEquipInfo.ITEM_CHANGE);
    this._id = id;
  }

  /** 1 once it was bought. */
  get ReceiveStatus(): number {
    return this.receiveStatus;
  }

  set ReceiveStatus(status: number) {
    if (status !== this.receiveStatus) this.changeProperty(ShopEquipInfo.ITEM_CHANGE);
    this.receiveStatus = status;
  }

  get ItemId(): number {
    return this.itemId;
  }

  set ItemId(id: number) {
    if (id !== this.itemId) this.changeProperty(ShopEquipInfo.ITEM_CHANGE);
    this.itemId = id;
  }

  get config(): ShopConfig {
    return ConfigData.shopConfigs.get(this._id)!;
  }
}

/** The shop's equipment offers, one for each of its first places. */
@Serializable()
export class ShopEquipsData extends LogicData {
  static readonly TIME_CHANGE = notice('time-change');
  static readonly places = 4;

  @JsonProperty({ type: { category: 'Array', subType: ShopEquipInfo } }) shopEquipsList: ShopEquipInfo[] = [];
  @JsonProperty() private _limitTime = 0;

  /** When the offers change, in milliseconds since the epoch. */
  get limitTime(): number {
    return this._limitTime;
  }

  set limitTime(time: number) {
    if (time !== this._limitTime) this.changeProperty(ShopEquipsData.TIME_CHANGE);
    this._limitTime = time;
  }

  get shopEquipConfigs(): ShopConfig[] {
    return ConfigData.shopConfigs.filter(({ Pos }) => Pos < ShopEquipsData.places);
  }
}
