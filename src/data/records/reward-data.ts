import { LogicData } from '../../app/logic-data';
import { BigNumberHelper } from '../../app/utils/big-number-helper';

/** A line of a reward. The count is decimal text, for coins may be too many for a number. */
export class RewardInfo {
  constructor(
    public ItemId: number,
    public Count: string,
    public Level?: number,
    public Quality?: number,
  ) {}

  AddCount(other: RewardInfo): void {
    this.Count = BigNumberHelper.toBigNumber(this.Count).plus(other.Count).toFixed();
  }
}

/** What a reward screen shows. */
export class RewardData extends LogicData {
  /** 1 opens the box first. */
  getType = 0;
  boxIcon = '';
  /** Called when the screen closes. */
  handler: (() => void) | null = null;
  /** Whether the reward can be doubled for a video. */
  canDouble = true;

  constructor(public rewardList: RewardInfo[] = []) {
    super();
  }
}
