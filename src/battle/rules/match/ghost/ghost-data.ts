import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';
import { RoleType } from '../../entity/kinds';
import type { BattleData } from '../battle-data';
import { GhostTipData } from './ghost-tip-data';

/** Clock of one hide-and-seek battle, in seconds of fight. */
export class GhostData extends LogicData {
  static readonly BATTLE_TIME_CHANGED = notice('battle-time-changed');
  static readonly ADD_PLAYER_TO_TIP_LIST = notice('add-player-to-tip-list');
  /** A second of fight has passed. */
  static readonly ADD_PLAYER_TIP = notice('add-player-tip');

  /** Time to hide, for each side of the player. */
  static readonly GHOSTKING_PREPARE_TIME = 15;
  static readonly GHOSTMINI_PREPARE_TIME = 25;
  /** Where the ghost king's model floats when it has risen. */
  static readonly GHOST_KING_UP_HIGHT = 0.5;

  private _battleTime = 0;
  private _battleSurplusTime = 0;
  private _addToListTime: number;
  /** Requests left until a tip is shown again. */
  private readonly _tipMap = new Map<string, number>();

  constructor(readonly battleData: BattleData) {
    super();
    this._addToListTime = Math.max(1, battleData.battlePrepareData.addTipListTime);
    this.battleSurplusTime = this.getMaxBattleTime(battleData);
  }

  get battleTime(): number {
    return this._battleTime;
  }

  getMaxBattleTime({ battlePrepareData, playerInfo }: BattleData): number {
    const { KingTime, MiniTime } = battlePrepareData.GhostMapConfig!;
    return playerInfo.IsSameRoleType(RoleType.GhostKing) ? KingTime : MiniTime;
  }

  get battleSurplusTime(): number {
    return this._battleSurplusTime;
  }

  set battleSurplusTime(seconds: number) {
    if (seconds === this._battleSurplusTime) return;
    this._battleSurplusTime = Math.max(0, seconds);
    this.changeProperty(GhostData.BATTLE_TIME_CHANGED);
  }

  /** Seconds until the ghost king can sense the player. */
  get addToListTime(): number {
    return this._addToListTime;
  }

  set addToListTime(seconds: number) {
    if (seconds === this._addToListTime) return;
    this._addToListTime = seconds;
    if (seconds !== 0) return;
    this.changeProperty(GhostData.ADD_PLAYER_TO_TIP_LIST);
    this.commit();
  }

  addTime(seconds: number): void {
    this.battleSurplusTime += seconds;
  }

  subTime(seconds: number): void {
    this.battleSurplusTime -= seconds;
    this.addToListTime -= seconds;
    this._battleTime += seconds;
    this.addTip();
  }

  addTip(): void {
    this.changeProperty(GhostData.ADD_PLAYER_TIP);
    this.commit();
  }

  showTip(image: string): void {
    if (this.blockSameTip(image)) this.battleData.GhostTipData.addTip(image);
  }

  /** Whether a tip may be shown: it may at the first request and then at every fifth. */
  blockSameTip(image: string): boolean {
    const left = this._tipMap.get(image);
    const isShown = left === undefined || left <= 1;
    this._tipMap.set(image, isShown ? GhostTipData.TIP_INTERVAL : left - 1);
    return isShown;
  }

  get TimeOver(): boolean {
    return this._battleSurplusTime === 0;
  }

  /** A mini wins by living, the ghost king by leaving no mini alive in time: doubles that fade later don't help him. */
  get isWin(): boolean {
    const { battlePrepareData, playerInfo, entityComponent } = this.battleData;
    if (battlePrepareData.isGhostMini) return playerInfo.currentAttribute.IsAlive;
    return !this.TimeOver && entityComponent.getAliveGhostMiniCount() <= 0;
  }

  /** Late enough to give the minis away that still hide. */
  get isTipTime(): boolean {
    return this._battleTime >= this.getTipTime();
  }

  getTipTime(): number {
    const { battlePrepareData, playerInfo } = this.battleData;
    const { King_Tip_Time, Mini_Tip_Time } = battlePrepareData.GhostMapConfig!;
    return playerInfo.IsSameRoleType(RoleType.GhostKing) ? King_Tip_Time : Mini_Tip_Time;
  }
}
