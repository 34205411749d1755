import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';

/** Something that the shop gives away once a day; those with an even id for a video. */
@Serializable()
export class ShopFreeInfo extends LogicData {
  static readonly TIME_CHANGE = notice('time-change');

  @JsonProperty() private _lastRewardTime: number;
  @JsonProperty() id: number;

  constructor(id = 0, lastRewardTime = 0) {
    super();
    this._lastRewardTime = lastRewardTime;
    this.id = id;
  }

  /** In milliseconds since the epoch. */
  get lastRewardTime(): number {
    return this._lastRewardTime;
  }

  set lastRewardTime(time: number) {
    if (time !== this._lastRewardTime) this.changeProperty(ShopFreeInfo.TIME_CHANGE);
    this._lastRewardTime = time;
  }
}

@Serializable()
export class ShopFreeData extends LogicData {
  static readonly GET_FREE = notice('get-free');

  @JsonProperty({ type: { category: 'Array', subType: ShopFreeInfo } }) list: ShopFreeInfo[] = [];

  changeFreeStatus(): void {
    this.changeProperty(ShopFreeData.GET_FREE);
  }
}
