import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';
import { EMath } from '../../../../app/utils/e-math';
import { getDiferenceAng } from '../../../../app/utils/numbers';
import { Matrix4 } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../fighter/battle-entity';
import { CameraMoveType } from '../kinds';

const aboutY = new Matrix4();

/** From where the camera looks at its fighter. Angles are radians and never wrapped. */
export class CameraComponent extends LogicData {
  static readonly MATRIX_CHANGED = notice('matrix-changed');

  moveType = CameraMoveType.Moment;
  /** The player is turning the camera. */
  inChange = false;
  private _rotationX = 0;
  private _rotationY = 0;
  private readonly _matrix = new Matrix4();

  constructor(private readonly owner: BattleEntity) {
    super();
    this.lookFace();
  }

  /** Up and down. */
  get rotationX(): number {
    return this._rotationX;
  }

  set rotationX(angle: number) {
    this._rotationX = angle;
    this.updateMatrix();
  }

  /** Around the fighter. */
  get rotationY(): number {
    return this._rotationY;
  }

  set rotationY(angle: number) {
    this._rotationY = angle;
    this.updateMatrix();
  }

  get matrix(): Matrix4 {
    return this._matrix.clone();
  }

  get isLerp(): boolean {
    return this.moveType === CameraMoveType.Lerp;
  }

  get isMoment(): boolean {
    return this.moveType === CameraMoveType.Moment;
  }

  /** Degrees from behind the fighter's back, above -180 up to 180. */
  get differenceAng(): number {
    return getDiferenceAng(this.heading, this._rotationY * EMath.PiToDeg);
  }

  lookFace(): void {
    this.turnTo((180 + this.heading) * EMath.DegToPi);
  }

  lookBack(): void {
    this.turnTo(this.heading * EMath.DegToPi);
  }

  reset(): void {
    this.turnTo(0);
  }

  /** Turns towards the fighter's back, by so many degrees at most. */
  autoLookBack(most: number): void {
    const way = this.differenceAng;
    this.turnTo(this._rotationY + EMath.Sign(way) * Math.min(Math.abs(way), most) * EMath.DegToPi);
  }

  private get heading(): number {
    return EMath.AngleSigned(EMath.forward, this.owner.moveComponent.forward, EMath.up);
  }

  private turnTo(angle: number): void {
    this.rotationY = angle;
    this.commit();
  }

  private updateMatrix(): void {
    this._matrix.makeRotationX(this._rotationX).multiply(aboutY.makeRotationY(this._rotationY));
    this.changeProperty(CameraComponent.MATRIX_CHANGED);
  }
}
