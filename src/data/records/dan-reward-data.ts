import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { ConfigData } from '../config/config-data';
import type { DanConfig } from '../config/rewards';

/** The reward of a dan tier. */
@Serializable()
export class DanRewardInfo extends LogicData {
  static readonly STATE_CHANGE = notice('state_change');

  /** The tier. */
  @JsonProperty() id: number;
  @JsonProperty() private _state = false;

  constructor(id = 0) {
    super();
    this.id = id;
  }

  /** Whether it was claimed. */
  get state(): boolean {
    return this._state;
  }

  set state(isClaimed: boolean) {
    if (isClaimed !== this._state) this.changeProperty(DanRewardInfo.STATE_CHANGE);
    this._state = isClaimed;
  }

  get config(): DanConfig {
    return ConfigData.danConfigs.get(this.id)!;
  }
}

/** The reward of tier 1 comes first, and so on. */
@Serializable()
export class DanRewardData extends LogicData {
  @JsonProperty({ type: { category: 'Array', subType: DanRewardInfo } }) list: DanRewardInfo[] = [];

  GetDanRewardInfoById(id: number): DanRewardInfo | undefined {
    return this.list.find((reward) => reward.id === id);
  }
}
