import { LogicData } from '../../app/logic-data';
import { JsonProperty, Serializable } from '../../app/serializer';
import type { CareerType } from '../config/career-type';
import { countUp, ItemByInfo } from './item-by-info';
import { RankRoleInfo } from './rank-role-info';

/** The leaderboard of a career. */
@Serializable()
export class RankByCareerInfo extends LogicData {
  @JsonProperty() career = 0;
  @JsonProperty({ type: { category: 'Array', subType: RankRoleInfo } }) roles: RankRoleInfo[] = [];
}

/** All leaderboards of a type. */
@Serializable()
export class RankByTypeInfo extends LogicData {
  @JsonProperty() type = 0;
  @JsonProperty({ type: { category: 'Array', subType: RankByCareerInfo } })
  rankByCareers: RankByCareerInfo[] = [];
}

/** Wins of the day by career, and leaderboards. Every start begins anew. */
@Serializable()
export class RankData extends LogicData {
  /** Places of a leaderboard. */
  static readonly RANK_NUMBER = 21;

  @JsonProperty({ type: { category: 'Array', subType: ItemByInfo } }) TodayKill: ItemByInfo[] = [];
  @JsonProperty({ type: { category: 'Array', subType: ItemByInfo } }) TodayWin: ItemByInfo[] = [];
  @JsonProperty({ type: { category: 'Array', subType: RankByTypeInfo } }) rankByType: RankByTypeInfo[] = [];
  @JsonProperty() RankTime?: number;
  @JsonProperty() RewardTime?: number;
  /** The leaderboards that are shown now, counted from 1. */
  @JsonProperty() RankType?: number;
  @JsonProperty() LastUpdateTime?: number;

  addWin(career: CareerType): void {
    countUp(this.TodayWin, career);
  }
}
