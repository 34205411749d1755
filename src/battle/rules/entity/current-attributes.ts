import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';
import { Tunable, tunable } from '../../../data/config/tunables';

/** What changes on a fighter or box during a battle. */
export class CurrentAttributeComponent extends LogicData {
  static readonly HP_CHANGE = notice('hp-change');
  static readonly LEVEL_CHANGE = notice('level-change');
  static readonly EXP_CHANGE = notice('exp-change');
  static readonly KILL_COUNT_CHANGE = notice<[count: number]>('kill-count-change');

  private _hp = 0;
  private _level = 0;
  private _exp = 0;
  private _killCount = 0;
  DeadCount = 0;
  /** Skills to choose for levels that were reached. */
  SkillCount = 0;
  /** In milliseconds since the epoch. */
  lastKillTime = 0;
  /** Place at the end of the battle. */
  Rank = 100;

  get hp(): number {
    return this._hp;
  }

  set hp(hp: number) {
    if (hp !== this._hp) this.changeProperty(CurrentAttributeComponent.HP_CHANGE);
    this._hp = hp;
  }

  get level(): number {
    return this._level;
  }

  set level(level: number) {
    if (level !== this._level) this.changeProperty(CurrentAttributeComponent.LEVEL_CHANGE);
    this._level = level;
  }

  /** Since the last level. */
  get exp(): number {
    return this._exp;
  }

  set exp(exp: number) {
    if (exp !== this._exp) this.changeProperty(CurrentAttributeComponent.EXP_CHANGE);
    this._exp = exp;
  }

  get killCount(): number {
    return this._killCount;
  }

  set killCount(count: number) {
    if (count !== this._killCount) this.changeProperty(CurrentAttributeComponent.KILL_COUNT_CHANGE, count);
    this._killCount = count;
  }

  /** A fraction of a hit point keeps nobody alive. */
  get IsDead(): boolean {
    return this._hp < 1;
  }

  get IsAlive(): boolean {
    return !this.IsDead;
  }

  copyFrom(other: CurrentAttributeComponent): void {
    this.hp = other.hp;
    this.level = other.level;
    this.exp = other.exp;
    this.killCount = other.killCount;
    this.DeadCount = other.DeadCount;
    this.SkillCount = other.SkillCount;
    this.lastKillTime = other.lastKillTime;
    this.Rank = other.Rank;
  }

  /** What the next level takes. */
  get maxExp(): number {
    return tunable(Tunable.FirstLevelExp) + (this._level - 1) * tunable(Tunable.LevelExp);
  }
}
