import { MathUtils, Matrix4, Vector3, type Vector4 } from '../../../../engine/core/maths';
import { RoleType } from '../../../rules/entity/kinds';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { partOfWay } from '../part-of-way';
import { CameraFollowSelf } from './camera-follow-self';
import { NearestRival } from './nearest-rival';
import type { CameraEntity } from './rig/camera-entity';
import { canSee } from './rig/sight';

/** Parts of the way that the picture goes in a sixtieth of a second: when it turns, and towards and away from the figure. */
const pace = { turn: 0.3, in: 0.16, out: 0.05 };
/** Radians a second, when no finger turns it. */
const turnSpeed = 3;
/** Height of the figure's middle, and how far below the middle of the picture it stands, in radians: above the pads. */
const bodyHeight = 1;
const below = 0.1;
/** The ghost king would hide what he hunts: the camera stands back. */
const kingly = 1.4;
/** How much nearer to the place above the figure the next try is, and the last one. */
const nearer = 0.85;
const nearest = 0.1;
/** How far behind the figure the picture's subject begins. */
const behind = 0.5;
/** Who hides wants to see the floor around him, too, and who comes across it. */
const surroundings = 2.6;

const full = new Matrix4();
const place = new Vector3();

/**
 * Shows what the rig of hide-and-seek sees, without a jerk. Where a wall hides the figure the camera rises over it, as the
 * house has no roof, and looks down on the figure.
 */
export class CameraFollowSelfAuto extends CameraFollowSelf {
  override readonly pace = 1;
  private watched: BattleEntity | undefined;
  /** From the watched figure to the rig: how far on the ground, and where the rig looks, in radians. */
  private distance = 0;
  private yaw = 0;
  /** Part of the way from above the figure to the rig at which the camera stands. */
  private part = 1;
  private prey: NearestRival | null = null;

  override doInit(): Promise<void> {
    const { battleData } = this.system;
    battleData.mapInfo.cameraData.winOffset = this.winOffset;
    if (!battleData.battlePrepareData.isGhostMini) {
      this.prey = new NearestRival(battleData);
      this.subjects.push(this.prey.sight);
    }
    return super.doInit();
  }

  private get rig(): CameraEntity {
    return this.system.battleData.entityComponent.cameraEntity as CameraEntity;
  }

  /** Whoever is watched anew is shown at once; there is no way through the walls to him. */
  override onLateUpdate(seconds: number): void {
    const { rig } = this;
    const { watched } = rig;
    const { pos } = watched.moveComponent;
    const yaw = watched.cameraComponent.rotationY;
    const distance = Math.hypot(rig.moveComponent.pos.x - pos.x, rig.moveComponent.pos.z - pos.z);
    this.looked.follow(pos, this.system.battleData.frames);
    const isNew = watched !== this.watched;
    this.watched = watched;
    const way = MathUtils.euclideanModulo(yaw - this.yaw + Math.PI, Math.PI * 2) - Math.PI;
    const most = watched.cameraComponent.inChange ? Number.POSITIVE_INFINITY : turnSpeed * seconds;
    this.yaw += isNew ? way : MathUtils.clamp(way * partOfWay(pace.turn, seconds), -most, most);
    this.distance += (distance - this.distance) * (isNew ? 1 : partOfWay(pace.turn, seconds));
    const free = this.freePart();
    const speed = free < this.part ? pace.in : pace.out;
    this.part += (free - this.part) * (isNew ? 1 : partOfWay(speed, seconds));
  }

  /** The farthest place from which no wall hides the figure. */
  private freePart(): number {
    let part = 1;
    while (part > nearest && !canSee(this.placeAt(part, place), this.looked)) part *= nearer;
    return part;
  }

  private placeAt(part: number, into: Vector3): Vector3 {
    const { winOffset, looked, yaw } = this;
    const size = this.watched?.IsSameRoleType(RoleType.GhostKing) ? kingly : 1;
    const distance = this.distance * size;
    const height = this.rig.max.y * size + winOffset.y * part;
    into.set(-Math.sin(yaw) * distance, 0, -Math.cos(yaw) * distance).add(winOffset);
    return into
      .multiplyScalar(part)
      .add(looked)
      .setY(looked.y + height);
  }

  override get CameraPos(): Vector3 {
    return this.placeAt(this.part, this.pos);
  }

  /** A little behind the figure, so that the wall at its back opens, too. */
  protected override getSubject(into: Vector3): Vector3 {
    const away = place.copy(this.looked).sub(this.placeAt(this.part, this.pos)).normalize();
    return super.getSubject(into).addScaledVector(away, behind);
  }

  override findSubjects(seconds: number): readonly Vector4[] {
    const subjects = super.findSubjects(seconds);
    this.prey?.update(seconds);
    if (this.watched?.IsSameRoleType(RoleType.GhostMini)) subjects[0]!.w = surroundings;
    return subjects;
  }

  override getMatrix(into: Matrix4): Matrix4 {
    const { x, y, z } = this.placeAt(this.part, place).sub(this.looked);
    const down = Math.atan2(y - bodyHeight, Math.hypot(x, z)) - below;
    return into.makeRotationY(this.yaw + Math.PI).multiply(full.makeRotationX(-down));
  }
}
