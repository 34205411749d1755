import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { isToday } from '../../app/utils/calendar';

/** Days that bring something. */
export const signDays = 7;

/** How far the player is with the sign-in. */
@Serializable()
export class SignInfo extends LogicData {
  static readonly DAY_CHANGE = notice('day-change');

  /** In milliseconds since the epoch. */
  @JsonProperty() lastSignTime = 0;
  @JsonProperty() private _day = 0;
  @JsonProperty() group = 1;

  /** Days signed so far. */
  get day(): number {
    return this._day;
  }

  set day(day: number) {
    if (day !== this._day) this.changeProperty(SignInfo.DAY_CHANGE);
    this._day = day;
  }

  get isSignedToday(): boolean {
    return isToday(this.lastSignTime);
  }

  /** Whether today's gift waits. */
  get isDue(): boolean {
    return this.day < signDays && !this.isSignedToday;
  }
}
