import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';

/** The motion that a body shows: the name of a `MotionState` or one that a skill brings, such as "Atk_2". */
export class MotionComponent extends LogicData {
  static readonly MOTION_CHANGE = notice('motion-change');
  static readonly MOTION_SPEED_CHANGE = notice('motion-speed-change');

  /** How fast the legs go on to step below a blow. */
  stepSpeed = 0;
  private _motion = 'Stand';
  private _motionSpeed = 1;

  get motion(): string {
    return this._motion;
  }

  set motion(motion: string) {
    if (motion !== this._motion) this.changeProperty(MotionComponent.MOTION_CHANGE);
    this._motion = motion;
  }

  get motionSpeed(): number {
    return this._motionSpeed;
  }

  set motionSpeed(speed: number) {
    if (speed !== this._motionSpeed) this.changeProperty(MotionComponent.MOTION_SPEED_CHANGE);
    this._motionSpeed = speed;
  }

  /** Shows the motion once more from its beginning. */
  PlayAction(): void {
    this.changeProperty(MotionComponent.MOTION_CHANGE);
    this.commit();
  }
}
