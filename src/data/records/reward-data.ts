import { LogicData } from '../../app/logic-data';
import { JsonProperty, Serializable } from '../../app/serializer';
import { BigNumberHelper } from '../../app/utils/big-number-helper';

/** A line of a reward. The count is decimal text, for coins may be too many for a number. */
@Serializable()
export class RewardInfo {
  @JsonProperty() ItemId: number;
  @JsonProperty() Count: string;
  @JsonProperty() Level?: number;
  @JsonProperty() Quality?: number;

  constructor(itemId = 0, count = '0', level?: number, quality?: number) {
    this.ItemId = itemId;
    this.Count = count;
    this.Level = level;
    this.Quality = quality;
  }

  AddCount(other: RewardInfo): void {
    this.Count = BigNumberHelper.toBigNumber(this.Count).plus(other.Count).toFixed();
  }
}

/** What the reward screen shows, and gives when the player takes it. */
@Serializable()
export class RewardData extends LogicData {
  @JsonProperty({ type: { category: 'Array', subType: RewardInfo } }) rewardList: RewardInfo[];
  /** 1: the screen shows a box that opens, then what was in it. */
  @JsonProperty() getType = 0;
  /** Picture of the box. */
  @JsonProperty() boxIcon = '';
  /** Whether the reward can be doubled for a video. */
  @JsonProperty() canDouble = true;
  /** Called when the screen closes. */
  handler: (() => void) | null = null;

  constructor(rewardList: RewardInfo[] = []) {
    super();
    this.rewardList = rewardList;
    this.unSerializeList.push('handler');
  }
}

/** The reward screen opens this box first. */
export function showBox(reward: RewardData, picture: string): RewardData {
  reward.getType = 1;
  reward.boxIcon = picture;
  return reward;
}
