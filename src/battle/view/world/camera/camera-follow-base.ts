import { BaseMediator } from '../../../../app/base-mediator';
import { Matrix4, Vector3, Vector4 } from '../../../../engine/core/maths';
import { type SceneCamera, setEuler } from '../../../../engine/scene';
import { MoveComponent } from '../../../rules/entity/components/move-component';
import { RoleType } from '../../../rules/entity/kinds';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import type { MapSystem } from '../map/map-system';
import { ShownPlace } from '../shown-place';
import { CameraShake } from './camera-shake';

/** Room for a figure, around its middle. */
const figure = 1.5;
const middle = new Vector3();

/** Says where the follow camera should be and how it looks: here from above and behind, as in arenas and at bosses. */
export class CameraFollowBase extends BaseMediator<MapSystem> {
  /** From the one who is looked at. */
  static readonly offset = new Vector3(0, 22.8, -20.1);

  /** Moved when somebody wins. */
  readonly winOffset = new Vector3();
  readonly shake = new CameraShake();
  /** Part of the way to its place that the camera goes in a sixtieth of a second. */
  readonly pace: number = 0.2;
  protected readonly pos = new Vector3();
  protected readonly subjects = [new Vector4()];
  /** The camera's place and look before anybody turns it. */
  protected readonly originalWordMatrix = new Matrix4();
  protected readonly looked = new ShownPlace();
  private _entity: BattleEntity | undefined;

  get entity(): BattleEntity | undefined {
    return this._entity;
  }

  set entity(entity: BattleEntity) {
    this._entity?.moveComponent.unregist(MoveComponent.SHAKE, this);
    this._entity = entity;
    entity.moveComponent.regist(MoveComponent.SHAKE, this, this.onShake);
  }

  override doStop(): Promise<void> {
    this._entity?.moveComponent.unregist(MoveComponent.SHAKE, this);
    return super.doStop();
  }

  setCamare(camera: SceneCamera): void {
    setEuler(camera, -48, 180, 0);
    Object.assign(camera, { orthographicSize: null, near: 0.2, far: 50, fieldOfView: 30 });
    camera.updateWorldMatrix(true, false);
    this.originalWordMatrix.copy(camera.matrixWorld);
  }

  /** Where the camera should be now. Call it once for each picture. */
  get CameraPos(): Vector3 {
    if (!this._entity) return this.pos;
    const { moveComponent } = this._entity.lookCompnent.lookEntity;
    return this.pos
      .copy(this.looked.follow(moveComponent.pos, this.system.battleData.frames))
      .add(CameraFollowBase.offset);
  }

  protected placeOver({ moveComponent }: BattleEntity, into: Vector3): Vector3 {
    return into.copy(moveComponent.pos).add(CameraFollowBase.offset);
  }

  /** The middle of the one who is looked at. */
  protected getSubject(into: Vector3): Vector3 {
    return into.copy(this.looked).setY(this.looked.y + 1);
  }

  /** Whom nothing may hide: their middles, and how much around them. Call it once for each picture. */
  findSubjects(_seconds: number): readonly Vector4[] {
    const { x, y, z } = this.getSubject(middle);
    // a boss, who gives way himself, must not open for his own sake
    const isBoss = this._entity?.lookCompnent.lookEntity.IsSameRoleType(RoleType.Boss);
    this.subjects[0]!.set(x, y, z, isBoss ? 0 : figure);
    return this.subjects;
  }

  /** Once a frame, before the camera is placed. */
  onLateUpdate(_seconds: number): void {}

  /** How the camera should look now. */
  getMatrix(into: Matrix4): Matrix4 {
    if (!this._entity) return into.copy(this.originalWordMatrix);
    return into.multiplyMatrices(this._entity.cameraComponent.matrix, this.originalWordMatrix);
  }

  private onShake(distance: number): void {
    this.shake.start(distance);
  }
}
