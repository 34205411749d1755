import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import type { LotteryConfig } from '../config/rewards';

/** A prize on the dial: its id in the lottery table, and its tier. */
export interface DialCell {
  id: number;
  quality: number;
}

/** The lottery dial. */
@Serializable()
export class DialData extends LogicData {
  static readonly DIAL_FREE_COUNT = notice('dialFRree-change');
  static readonly TIME_CHANGE = notice('time-change');
  static readonly REWARD_LIST_CHANGED = notice('reward-List-changed');

  /** Prizes of each tier on the dial. */
  static readonly reward_count_1 = 1;
  static readonly reward_count_2 = 2;
  static readonly reward_count_3 = 3;

  @JsonProperty() private _dialFree = 0;
  /** Spins of every kind so far. */
  @JsonProperty() DailCount = 0;
  /** Prizes that were won, and how often: `map` as it is written. */
  @JsonProperty({ type: Number }) RewardDailIdList: number[] = [];
  @JsonProperty({ type: Number }) RewardDailCount: number[] = [];
  /** The prizes on the dial, by tier. */
  @JsonProperty({ type: Number }) rewardList_1: number[] = [];
  @JsonProperty({ type: Number }) rewardList_2: number[] = [];
  @JsonProperty({ type: Number }) rewardList_3: number[] = [];
  @JsonProperty() private _limitTime = 0;
  readonly map = new Map<number, number>();

  constructor() {
    super();
    this.unSerializeList.push('map');
  }

  /** Free spins left today. */
  get dialFree(): number {
    return this._dialFree;
  }

  set dialFree(count: number) {
    if (count !== this._dialFree) this.changeProperty(DialData.DIAL_FREE_COUNT);
    this._dialFree = count;
  }

  /** When the prizes may be drawn again, in milliseconds since the epoch. */
  get limitTime(): number {
    return this._limitTime;
  }

  set limitTime(time: number) {
    if (time !== this._limitTime) this.changeProperty(DialData.TIME_CHANGE);
    this._limitTime = time;
  }

  changeList(): void {
    this.changeProperty(DialData.REWARD_LIST_CHANGED);
  }

  IsUnSet(): boolean {
    return this.rewardList_1.length === 0;
  }

  IsSeted(): boolean {
    return !this.IsUnSet();
  }

  isShowFree(): boolean {
    return this.IsSeted() && this.dialFree > 0;
  }

  isShowticket(ticket: { count: number } | null): boolean {
    return this.IsSeted() && this.dialFree <= 0 && (ticket?.count ?? 0) > 0;
  }

  isShowAd(ticket: { count: number } | null): boolean {
    return this.IsSeted() && this.dialFree <= 0 && (ticket?.count ?? 0) <= 0;
  }

  /** Whether a prize was won as often as it can be. */
  HaveGot({ ID, RewardCount }: LotteryConfig): boolean {
    const count = this.map.get(ID);
    return RewardCount !== -1 && Boolean(count) && RewardCount <= count!;
  }

  /** The cells of the dial, one after another. */
  getRewardList(): DialCell[] {
    const [one, two, three] = [this.rewardList_1, this.rewardList_2, this.rewardList_3];
    return [
      { id: one[0]!, quality: 1 },
      { id: three[0]!, quality: 3 },
      { id: two[0]!, quality: 2 },
      { id: three[1]!, quality: 3 },
      { id: two[1]!, quality: 2 },
      { id: three[2]!, quality: 3 },
    ];
  }

  MapToList(): void {
    const won = [...this.map].sort(([one], [other]) => one - other);
    this.RewardDailIdList = won.map(([id]) => id);
    this.RewardDailCount = won.map(([, count]) => count);
  }

  ListToMap(): void {
    this.map.clear();
    this.RewardDailIdList.forEach((id, i) => {
      this.map.set(id, this.RewardDailCount[i]!);
    });
  }
}
