import { AppLog } from '../../app/app-log';
import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { isToday } from '../../app/utils/calendar';
import { MILLIS_PER_MINUTE } from '../../app/utils/time-span';
import { EntryEnum } from '../config/jump-type';

/** Where something flies on the stage when the player earns it. */
export type FlyIn = [startX: number, startY: number, endX: number, endY: number];

export const newbieEquipBoxes = 7;
/** Wins, or losses, in a row after which hide-and-seek becomes harder, or easier. */
const streak = 3;
const winsPerPanel = 2;

/** The player: currencies, level, dan, what the day still allows, and what happened for the first time. */
@Serializable()
export class UserInfo extends LogicData {
  static readonly COIND_CHANGE = notice('coin-change');
  static readonly DIAMOND_CHANGE = notice('diamond-change');
  /** Either currency changed. */
  static readonly PROPERTY_CHANGE = notice('property-change');
  static readonly EXP_CHANGE = notice('exp-change');
  static readonly LEVEL_CHANGE = notice('level-change');
  static readonly RANK_CHANGE = notice('rank-change');
  static readonly STAR_CHANGE = notice('star-change');
  static readonly FREE_BOSS_TICK_CHANGE = notice('free-boss-tick-change');
  static readonly ALL_SKILL_TIMES = notice('all-skill-times');
  static readonly NEWBIT_EQUIP_TIME = notice('newbie-equip-time');
  static readonly SHOW_COIN_EFFECT = notice<FlyIn>('show-coin-effect');
  static readonly SHOW_DIAMOND_EFFECT = notice<FlyIn>('show-diamond-effect');

  /** Minutes of play in a day that are reported. */
  static readonly CpsTimeList = [15, 30, 45, 60, 90, 120, 150];

  @JsonProperty() private _coin = '0';
  @JsonProperty() private _diamond = 0;
  @JsonProperty() private _exp = 0;
  @JsonProperty() private _level = 0;
  @JsonProperty() private _Dan = 0;
  @JsonProperty() private _DanStar = 0;
  @JsonProperty() maxDan = 0;
  @JsonProperty() nick = '';

  // moments, in milliseconds since the epoch
  @JsonProperty() registTime = 0;
  /** The last start on a new day. */
  @JsonProperty() lastLoginTime = 0;
  /** The last save; what is earned offline counts from here. */
  @JsonProperty() lastOfflineTime = 0;
  /** Start of the stretch of play that no save has counted yet. */
  lastOnlineTime = Date.now();

  @JsonProperty() totalLoginDay = 0;
  /** Milliseconds. */
  @JsonProperty() onlineTimeToday = 0;
  /** Reports sent today. */
  @JsonProperty() onlineTimeCpsTimes = 0;
  @JsonProperty() flyBoxCount = 0;
  @JsonProperty() private _freeBossTick = 0;
  @JsonProperty() private _freeAllSkillTimes = 0;
  /** Revivals for a video today, in the arena and against bosses. */
  @JsonProperty() VideoReviveMax = 0;
  @JsonProperty() VideoBossReviveMax = 0;

  /** Earned offline and not collected yet; null when there is nothing. */
  @JsonProperty() offLineCoin: string | null = null;
  @JsonProperty() offLineDiamond = 0;

  @JsonProperty() private _newbieEquipTime = 0;
  @JsonProperty() lastNewbieEquipTime = 0;
  /** 1 for an open rune slot. */
  @JsonProperty() runeSlot_StateArr = [1, 0, 0, 0, 0, 0];

  @JsonProperty() IsLogoned = false;
  @JsonProperty() IsMoved = false;
  @JsonProperty() IsKilled = false;
  @JsonProperty() winTimes = 0;
  /** Above 0 wins in a row, below 0 losses in a row. */
  @JsonProperty() private _ghostWinStreak = 0;

  // part of the stored record, though no feature changes them
  @JsonProperty() videoTimes = 0;
  @JsonProperty() LastBossChallenge = 0;
  @JsonProperty() LastBossChallengeMap = 0;

  /** Place in `winPanleList` of the next panel, and the wins since the last one. */
  @JsonProperty() winIndex = 0;
  winCount = 0;
  readonly winPanleList = [EntryEnum.Shop, EntryEnum.Dial, EntryEnum.Task];

  constructor() {
    super();
    this.unSerializeList.push('lastOnlineTime', 'winCount', 'winPanleList');
  }

  /** Decimal text: it outgrows ordinary numbers. */
  get coin(): string {
    return this._coin;
  }

  set coin(coin: string) {
    if (coin === this._coin) return;
    this._coin = coin;
    this.changeProperty(UserInfo.COIND_CHANGE);
    this.changeProperty(UserInfo.PROPERTY_CHANGE);
  }

  get diamond(): number {
    return this._diamond;
  }

  set diamond(diamond: number) {
    if (Number.isNaN(diamond)) AppLog.error('!!!!DIAMOND NAN');
    if (Number.isNaN(diamond) || diamond === this._diamond) return;
    this._diamond = diamond;
    this.changeProperty(UserInfo.DIAMOND_CHANGE);
    this.changeProperty(UserInfo.PROPERTY_CHANGE);
  }

  get exp(): number {
    return this._exp;
  }

  set exp(exp: number) {
    if (exp !== this._exp) this.changeProperty(UserInfo.EXP_CHANGE);
    this._exp = exp;
  }

  get level(): number {
    return this._level;
  }

  set level(level: number) {
    if (level !== this._level) this.changeProperty(UserInfo.LEVEL_CHANGE);
    this._level = level;
  }

  get Dan(): number {
    return this._Dan;
  }

  set Dan(tier: number) {
    if (tier !== this._Dan) this.changeProperty(UserInfo.RANK_CHANGE);
    this._Dan = tier;
  }

  get DanStar(): number {
    return this._DanStar;
  }

  set DanStar(stars: number) {
    if (stars !== this._DanStar) this.changeProperty(UserInfo.STAR_CHANGE);
    this._DanStar = stars;
  }

  get FreeBossTick(): number {
    return this._freeBossTick;
  }

  set FreeBossTick(count: number) {
    if (count !== this._freeBossTick) this.changeProperty(UserInfo.FREE_BOSS_TICK_CHANGE);
    this._freeBossTick = count;
  }

  get freeAllSkillTimes(): number {
    return this._freeAllSkillTimes;
  }

  set freeAllSkillTimes(times: number) {
    if (times !== this._freeAllSkillTimes) this.changeProperty(UserInfo.ALL_SKILL_TIMES);
    this._freeAllSkillTimes = times;
  }

  /** Boxes of newbie equipment that were claimed. */
  get newbieEquipTime(): number {
    return this._newbieEquipTime;
  }

  set newbieEquipTime(times: number) {
    if (times !== this._newbieEquipTime) this.changeProperty(UserInfo.NEWBIT_EQUIP_TIME);
    this._newbieEquipTime = times;
  }

  /** Goes on by at most one step of `CpsTimeList`, and answers whether it did. */
  passOnlineStep(): boolean {
    const minutes = UserInfo.CpsTimeList[this.onlineTimeCpsTimes];
    const isPassed = minutes !== undefined && this.onlineTimeToday > minutes * MILLIS_PER_MINUTE;
    if (isPassed) this.onlineTimeCpsTimes += 1;
    return isPassed;
  }

  IsShowNewbieEquip(): boolean {
    return this.newbieEquipTime < newbieEquipBoxes && !isToday(this.lastNewbieEquipTime);
  }

  CostDiamond(cost: number, lackHandler?: () => void, doneHandler?: () => void): void {
    if (this.diamond < cost) {
      lackHandler?.();
      return;
    }
    this.diamond -= cost;
    this.commit();
    doneHandler?.();
  }

  ShowCoinEffect(...way: FlyIn): void {
    this.changeProperty(UserInfo.SHOW_COIN_EFFECT, ...way);
  }

  ShowDiamondEffect(...way: FlyIn): void {
    this.changeProperty(UserInfo.SHOW_DIAMOND_EFFECT, ...way);
  }

  get ghostWinStreak(): number {
    return this._ghostWinStreak;
  }

  ghostWin(): void {
    this._ghostWinStreak = Math.max(this._ghostWinStreak, 0) + 1;
  }

  ghostLose(): void {
    this._ghostWinStreak = Math.min(this._ghostWinStreak, 0) - 1;
  }

  resetGhostWinStreak(): void {
    this._ghostWinStreak = 0;
  }

  get isGhostBattleStrong(): boolean {
    return this._ghostWinStreak >= streak;
  }

  get isGhostBattleWeaken(): boolean {
    return this._ghostWinStreak <= -streak;
  }

  addWinCount(): void {
    this.winCount += 1;
  }

  get isShowWinStack(): boolean {
    return this.winCount >= winsPerPanel;
  }

  /** The panel that the lobby offers after wins. A locked one (0 among `entryStates`) holds up the rotation. */
  getNextPanel(entryStates: readonly number[]): EntryEnum | null {
    const panel = this.winPanleList[this.winIndex]!;
    if (entryStates[panel] === 0) return null;
    this.winIndex = (this.winIndex + 1) % this.winPanleList.length;
    this.winCount -= winsPerPanel;
    return panel;
  }
}
