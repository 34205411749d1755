/*
 * Holds what the boss preview shows, which boss, how he is turned and how he moves, and gives
 * notice of changes. Each setter reports only a value that differs.
 */
import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';
import { Vector3 } from '../../../engine/core/maths';
import { MotionState } from '../../rules/entity/motion-state';

/** How the boss in the 3D preview looks. */
export class UIBossData extends LogicData {
  static readonly BOSS_CHANGE = notice('boss-change');
  static readonly ANGLE_CHANGE = notice('angle-change');
  static readonly MOTION_CHANGE = notice('motion-change');

  /**
   * 0 until a boss is chosen.
   */
  private _BossID = 0;
  private _localEulerAngles = new Vector3();
  private _motion = MotionState.Stand;

  /** His row among the fighters. */
  get BossID(): number {
    return this._BossID;
  }

  set BossID(id: number) {
    if (id !== this._BossID) this.changeProperty(UIBossData.BOSS_CHANGE);
    this._BossID = id;
  }

  /** Degrees. A turn takes a new vector. */
  get localEulerAngles(): Vector3 {
    return this._localEulerAngles;
  }

  /**
   * Compared by reference, not by coordinates, so changing x, y or z of the present vector in
   * place gives no notice.
   */
  set localEulerAngles(angles: Vector3) {
    if (angles !== this._localEulerAngles) this.changeProperty(UIBossData.ANGLE_CHANGE);
    this._localEulerAngles = angles;
  }

  get motion(): MotionState {
    return this._motion;
  }

  set motion(motion: MotionState) {
    if (motion !== this._motion) this.changeProperty(UIBossData.MOTION_CHANGE);
    this._motion = motion;
  }
}
