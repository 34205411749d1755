import { LogicData } from '../../app/logic-data';
import { JsonProperty, Serializable } from '../../app/serializer';
import type { CareerType } from '../config/career-type';
import { countUp, ItemByInfo } from './item-by-info';

/** Wins of the day by career. Every start begins anew. */
@Serializable()
export class RankData extends LogicData {
  static readonly RANK_NUMBER = 21;

  @JsonProperty({ type: { category: 'Array', subType: ItemByInfo } }) TodayKill: ItemByInfo[] = [];
  @JsonProperty({ type: { category: 'Array', subType: ItemByInfo } }) TodayWin: ItemByInfo[] = [];

  addWin(career: CareerType): void {
    countUp(this.TodayWin, career);
  }
}
