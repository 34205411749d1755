import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { ConfigData } from '../config/config-data';
import type { PlayerExpConfig } from '../config/rewards';

/** The two rewards of a player level. */
@Serializable()
export class LevelRewardInfo extends LogicData {
  static readonly STATE_CHANGE = notice('state-change');

  /** The level. */
  @JsonProperty() ID: number;
  @JsonProperty() private _state = false;
  @JsonProperty() private _state2 = false;

  constructor(level = 0) {
    super();
    this.ID = level;
  }

  /** Whether the free reward was claimed. */
  get state(): boolean {
    return this._state;
  }

  set state(isClaimed: boolean) {
    if (isClaimed !== this._state) this.changeProperty(LevelRewardInfo.STATE_CHANGE);
    this._state = isClaimed;
  }

  /** Whether the reward for a video was claimed. */
  get state2(): boolean {
    return this._state2;
  }

  set state2(isClaimed: boolean) {
    if (isClaimed !== this._state2) this.changeProperty(LevelRewardInfo.STATE_CHANGE);
    this._state2 = isClaimed;
  }

  get config(): PlayerExpConfig {
    return ConfigData.playerExpConfigs.get(this.ID)!;
  }
}

/** The rewards of level 1 come first, and so on. */
@Serializable()
export class LevelRewardData extends LogicData {
  @JsonProperty({ type: { category: 'Array', subType: LevelRewardInfo } }) list: LevelRewardInfo[] = [];
}
