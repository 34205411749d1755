import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';
import { type Point, Vector3 } from '../../../engine/core/maths';
import type { SceneCamera } from '../../../engine/scene';

/** One of a battle's cameras. The rules only move its record; views hand the camera itself in. */
export class CameraInfo extends LogicData {
  static readonly POS_CHANGE = notice('pos-change');
  static readonly ROTATION_EULER_CHANGE = notice('rotation-euler-change');

  camera: SceneCamera | null = null;
  private readonly _pos = new Vector3();
  private readonly _rotationEuler = new Vector3();

  constructor(public index = CameraData.NUll_CAMERA) {
    super();
  }

  get pos(): Vector3 {
    return this._pos;
  }

  set pos(pos: Point) {
    this._pos.copy(pos);
    this.changeProperty(CameraInfo.POS_CHANGE);
  }

  /** Degrees. */
  get rotationEuler(): Vector3 {
    return this._rotationEuler;
  }

  set rotationEuler(degrees: Point) {
    this._rotationEuler.copy(degrees);
    this.changeProperty(CameraInfo.ROTATION_EULER_CHANGE);
  }
}

/** The cameras of a battle, of which one shows it. */
export class CameraData extends LogicData {
  static readonly CAMERA_CHANGE = notice('camera-change');
  static readonly NUll_CAMERA = -1;
  static readonly FOLLOW_CAMERA = 0;
  /** Shows the ghost king's scenes. */
  static readonly GHOST_GC = 1;

  /** How far a victory has moved the arena's follow camera, which hands this in. */
  winOffset: Point | undefined;
  readonly cameraMap = new Map<number, CameraInfo>();
  private _index = CameraData.NUll_CAMERA;

  constructor() {
    super();
    this.addCamera(new CameraInfo());
  }

  addCamera(info: CameraInfo): void {
    this.cameraMap.set(info.index, info);
  }

  /** The camera that shows the battle. */
  get index(): number {
    return this._index;
  }

  set index(index: number) {
    if (index !== this._index) this.changeProperty(CameraData.CAMERA_CHANGE);
    this._index = index;
  }

  isThisCamera(index: number): boolean {
    return index === this._index;
  }

  get followCamera(): CameraInfo | undefined {
    return this.cameraMap.get(CameraData.FOLLOW_CAMERA);
  }

  get ghostGc(): CameraInfo | undefined {
    return this.cameraMap.get(CameraData.GHOST_GC);
  }

  get cameraInfo(): CameraInfo | undefined {
    return this.cameraMap.get(this._index);
  }

  get camera(): SceneCamera | null {
    return this.cameraInfo?.camera ?? null;
  }
}
