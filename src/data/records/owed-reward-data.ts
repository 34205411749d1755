import { LogicData } from '../../app/logic-data';
import { JsonProperty, Serializable } from '../../app/serializer';
import { RewardData } from './reward-data';

/** Rewards that were claimed and not taken yet, the oldest first. */
@Serializable()
export class OwedRewardData extends LogicData {
  @JsonProperty({ type: { category: 'Array', subType: RewardData } }) list: RewardData[] = [];
}
