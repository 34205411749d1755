/**
 * Keeps a length of time as one number of milliseconds and derives the rest from it. Single units
 * are scaled, rounded and checked in `interval`, while the `fromTime` forms add up several units
 * and check the sum without rounding it. The getters divide that number again: the totals keep
 * their fraction, and the parts are cut to whole numbers. Sums and differences are new spans, so
 * one span can be shared freely.
 */
export const MILLIS_PER_SECOND = 1000;
export const MILLIS_PER_MINUTE = 60 * MILLIS_PER_SECOND;
export const MILLIS_PER_HOUR = 60 * MILLIS_PER_MINUTE;
export const MILLIS_PER_DAY = 24 * MILLIS_PER_HOUR;

/**
 * Up to here every whole number of milliseconds is exact; it is a little over 104 million days.
 */
const longest = Number.MAX_SAFE_INTEGER;

/** A length of time that never changes. The parts of a negative span are negative or 0. */
export class TimeSpan {
  /**
   * Takes the milliseconds as they come; rounding and the length check belong to the methods that
   * make spans from other units.
   */
  constructor(private readonly _millis: number) {}

  static get zero(): TimeSpan {
    return new TimeSpan(0);
  }

  static get maxValue(): TimeSpan {
    return new TimeSpan(longest);
  }

  static get minValue(): TimeSpan {
    return new TimeSpan(-longest);
  }

  static fromDays(value: number): TimeSpan {
    return TimeSpan.interval(value, MILLIS_PER_DAY);
  }

  static fromHours(value: number): TimeSpan {
    return TimeSpan.interval(value, MILLIS_PER_HOUR);
  }

  static fromMinutes(value: number): TimeSpan {
    return TimeSpan.interval(value, MILLIS_PER_MINUTE);
  }

  static fromSeconds(value: number): TimeSpan {
    return TimeSpan.interval(value, MILLIS_PER_SECOND);
  }

  static fromMilliseconds(value: number): TimeSpan {
    return TimeSpan.interval(value, 1);
  }

  static interval(value: number, scale: number): TimeSpan {
    // Must come before the rounding, which would turn NaN into 0 and so into a valid empty span.
    if (Number.isNaN(value)) throw new Error("value can't be NaN");
    // Cutting the fraction after adding half a millisecond rounds to the nearest one, with halves
    // going away from zero: 2.5 gives 3 and -2.5 gives -3. `Math.round` would give -2 for the
    // latter.
    const half = value >= 0 ? 0.5 : -0.5;
    return new TimeSpan(checkLength(TimeSpan.round(value * scale + half)));
  }

  /** Hours, minutes and seconds; or, with all five, days, hours, minutes, seconds and milliseconds. */
  static fromTime(hours: number, minutes: number, seconds: number): TimeSpan;
  static fromTime(
    days: number,
    hours: number,
    minutes: number,
    seconds: number,
    milliseconds: number,
  ): TimeSpan;
  static fromTime(
    daysOrHours: number,
    hoursOrMinutes: number,
    minutesOrSeconds: number,
    seconds = 0,
    milliseconds?: number,
  ): TimeSpan {
    // The fifth value alone decides how the first three are read, so whole milliseconds of 0 must
    // be passed to start from days: (0, 1, 30, 0, 0) is an hour and a half.
    return milliseconds === undefined
      ? TimeSpan.fromTimeStartingFromHours(daysOrHours, hoursOrMinutes, minutesOrSeconds)
      : TimeSpan.fromTimeStartingFromDays(
          daysOrHours,
          hoursOrMinutes,
          minutesOrSeconds,
          seconds,
          milliseconds,
        );
  }

  static fromTimeStartingFromHours(hours: number, minutes: number, seconds: number): TimeSpan {
    return new TimeSpan(TimeSpan.timeToMilliseconds(hours, minutes, seconds));
  }

  static fromTimeStartingFromDays(
    days: number,
    hours: number,
    minutes: number,
    seconds: number,
    milliseconds: number,
  ): TimeSpan {
    const time = hours * MILLIS_PER_HOUR + minutes * MILLIS_PER_MINUTE + seconds * MILLIS_PER_SECOND;
    // Only the sum is checked, so large parts of opposite sign may cancel out.
    return new TimeSpan(checkLength(days * MILLIS_PER_DAY + time + milliseconds));
  }

  static timeToMilliseconds(hour: number, minute: number, second: number): number {
    return checkLength((hour * 3600 + minute * 60 + second) * MILLIS_PER_SECOND);
  }

  /** Drops the fraction. */
  static round(n: number): number {
    // `Math.trunc(-0.5)` is -0; the `|| 0` makes it a plain 0, so that parts of negative spans
    // compare equal to 0.
    return Math.trunc(n) || 0;
  }

  get days(): number {
    return TimeSpan.round(this.totalDays);
  }

  /**
   * `%` keeps the sign of its left side: 25.5 hours leave 1, and -25.5 leave -1. The other parts
   * work the same way.
   */
  get hours(): number {
    return TimeSpan.round(this.totalHours % 24);
  }

  get minutes(): number {
    return TimeSpan.round(this.totalMinutes % 60);
  }

  get seconds(): number {
    return TimeSpan.round(this.totalSeconds % 60);
  }

  get milliseconds(): number {
    return TimeSpan.round(this._millis % 1000);
  }

  get totalDays(): number {
    return this._millis / MILLIS_PER_DAY;
  }

  get totalHours(): number {
    return this._millis / MILLIS_PER_HOUR;
  }

  get totalMinutes(): number {
    return this._millis / MILLIS_PER_MINUTE;
  }

  get totalSeconds(): number {
    return this._millis / MILLIS_PER_SECOND;
  }

  get totalMilliseconds(): number {
    return this._millis;
  }

  add(ts: TimeSpan): TimeSpan {
    return new TimeSpan(this._millis + ts._millis);
  }

  subtract(ts: TimeSpan): TimeSpan {
    return new TimeSpan(this._millis - ts._millis);
  }
}

/**
 * Limits both directions at once, and stops infinite values too.
 */
function checkLength(millis: number): number {
  if (Math.abs(millis) > longest) throw new Error('TimeSpanTooLong');
  return millis;
}
