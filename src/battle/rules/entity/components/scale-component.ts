import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';
import { type ReadonlyVector3, Vector3 } from '../../../../engine/core/maths';

/** A size, and the two ends of what is stretched, such as a beam. Write the start first: only the end is news. */
export class ScaleCompent extends LogicData {
  static readonly SCALE_CHANGE = notice('scale-change');
  static readonly END_CHANGE = notice('end-change');

  private readonly _scale = new Vector3(1, 1, 1);
  private readonly _StartPoint = new Vector3(1, 1, 1);
  private readonly _EndPoint = new Vector3(1, 1, 1);

  get scale(): Vector3 {
    return this._scale;
  }

  set scale(scale: ReadonlyVector3) {
    if (scale === this._scale) return;
    this._scale.copy(scale);
    this.changeProperty(ScaleCompent.SCALE_CHANGE);
  }

  get StartPoint(): Vector3 {
    return this._StartPoint;
  }

  set StartPoint(point: ReadonlyVector3) {
    this._StartPoint.copy(point);
  }

  get EndPoint(): Vector3 {
    return this._EndPoint;
  }

  set EndPoint(point: ReadonlyVector3) {
    if (point.equals(this._EndPoint)) return;
    this._EndPoint.copy(point);
    this.changeProperty(ScaleCompent.END_CHANGE);
  }
}
