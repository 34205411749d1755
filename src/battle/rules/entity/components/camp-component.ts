import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';
import type { ComponentHolder } from '../../../../data/stats/component-holder';
import { isFighter } from '../guards';
import { RoleType } from '../kinds';

/** The side that somebody is on. A projectile shares the element of whoever shot it; boxes are on no side. */
export class CampElementComponent extends LogicData {
  static readonly CAMP_CHANGE = notice('camp-change');

  private _Camp: number | undefined;

  get Camp(): number | undefined {
    return this._Camp;
  }

  set Camp(camp: number | undefined) {
    if (camp !== this._Camp) this.changeProperty(CampElementComponent.CAMP_CHANGE);
    this._Camp = camp;
  }

  IsThisCamp(camp: number): boolean {
    return this._Camp === camp;
  }

  /** Of fighters only: for boxes and projectiles both answers are no. */
  IsSameCamp(entity: object): boolean {
    return isFighter(entity) && entity.campElementComponent._Camp === this._Camp;
  }

  IsNotSameCamp(entity: object): boolean {
    return isFighter(entity) && entity.campElementComponent._Camp !== this._Camp;
  }
}

const campOf = (entity: ComponentHolder) => entity.GetComponent(CampElementComponent)?.Camp;

/** Deals out the sides of a battle. Those with fixed numbers never meet in one. */
export class CampComponent extends LogicData {
  static readonly BossCamp = 1000;
  static readonly GhostMiniCamp = 1000;
  static readonly GhostKingCamp = 1001;
  static readonly SafeAreaCamp = 10001;
  static readonly FireGodCamp = 10001;

  private startCamp = 1;

  GetNewCamp(): number {
    return this.startCamp++;
  }

  reset(): void {
    this.startCamp = 1;
  }

  /** Of any two that have a side, projectiles included. */
  static IsHostile(source: ComponentHolder, target: ComponentHolder): boolean {
    return campOf(source) !== campOf(target);
  }

  static IsTeammate(source: ComponentHolder, target: ComponentHolder): boolean {
    return campOf(source) === campOf(target);
  }

  static getCampByGhostType(roleType: RoleType): number {
    if (roleType === RoleType.GhostMini) return CampComponent.GhostMiniCamp;
    if (roleType === RoleType.GhostKing) return CampComponent.GhostKingCamp;
    throw new Error(`no this type :${roleType}`);
  }
}
