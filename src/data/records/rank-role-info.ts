/*
 * Holds one place of a leaderboard and announces changes of its rank and reward state. Rank and
 * reward state go through setters over private fields, and those fields are what gets saved.
 */
import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { ConfigData } from '../config/config-data';
import type { RankAIConfig } from '../config/lists';

/** A place in a leaderboard. What nobody has set yet is not written. */
@Serializable()
export class RankRoleInfo extends LogicData {
  static readonly RANK_CHANGE = notice('rank-change');
  static readonly REWARD_CHANGE = notice('reward-change');

  /** The last place whose reward can be claimed. */
  @JsonProperty() LastRewardId = 0;
  /**
   * Saved under this name with the underscore, so renaming it would lose the rank in existing
   * records.
   */
  @JsonProperty() private _rank?: number;
  @JsonProperty() KillCount?: number;
  @JsonProperty() WinCount?: number;
  @JsonProperty() InitParam?: number;
  @JsonProperty() Name?: string;
  @JsonProperty() Dan?: number;
  @JsonProperty() private _rewardState?: number;
  @JsonProperty() PreviewReward?: number;
  @JsonProperty() AIConfigID?: number;

  get Rank(): number | undefined {
    return this._rank;
  }

  set Rank(rank: number) {
    // Setting 3 over 3 announces nothing, but the first rank over undefined does.
    if (rank !== this._rank) this.changeProperty(RankRoleInfo.RANK_CHANGE);
    this._rank = rank;
  }

  get rewardState(): number | undefined {
    return this._rewardState;
  }

  set rewardState(state: number) {
    this._rewardState = state;
    // Announced on every assignment, even of the same state, unlike the rank.
    this.changeProperty(RankRoleInfo.REWARD_CHANGE);
  }

  /** The player himself has none. */
  get config(): RankAIConfig | undefined {
    // An unset AIConfigID matches no row that has an ID.
    return ConfigData.rankAIConfigs.find(({ ID }) => ID === this.AIConfigID);
  }
}
