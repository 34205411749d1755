import { Time } from '../../../../app/utils/time';
import { Matrix4, Vector3, Vector4 } from '../../../../engine/core/maths';
import { GameState } from '../../../rules/entity/game-state';
import { RoleType } from '../../../rules/entity/kinds';
import { BattleData } from '../../../rules/match/battle-data';
import { partOfWay } from '../part-of-way';
import { ShownPlace } from '../shown-place';
import type { CameraFollowBase } from './camera-follow-base';
import { CameraFollowFactory } from './camera-follow-factory';
import { CameraMediatorBase } from './camera-mediator-base';

/** The pace at which the camera goes over to somebody far away. */
const slow = 0.1;
/** Height of the player's middle, and how much around it no other figure may hide. */
const heroHeight = 0.9;
const heroRoom = 0.85;

const matrix = new Matrix4();
const scale = new Vector3();
const place = new Vector3();

/** Moves the camera that follows the player. It is always on its way, so that it never jumps. */
export class CameraFollowMediator extends CameraMediatorBase {
  private cameraFollowRole!: CameraFollowBase;
  private currentCameraFollow!: CameraFollowBase;
  /** Where the camera is when nothing shakes it. */
  private readonly pos = new Vector3();
  private readonly hero = new ShownPlace();

  override doInit(): Promise<void> {
    const battle = this.system.battleData;
    this.cameraFollowRole = CameraFollowFactory.CreateCameraFollowRole(battle);
    this.cameraFollowRole.entity = battle.playerInfo;
    this.follow(this.cameraFollowRole);
    const start = CameraFollowFactory.CreateStartFollow(battle);
    if (start) this.follow(start);
    this.listen(battle, BattleData.STATE_CHANGE, this.onStateChange);
    this.camera.hero = new Vector4();
    return super.doInit();
  }

  private follow(strategy: CameraFollowBase): void {
    this.system.addMediator(strategy);
    strategy.setCamare(this.camera);
    this.currentCameraFollow = strategy;
  }

  override doStart(): Promise<void> {
    this.pos.copy(this.currentCameraFollow.CameraPos);
    return super.doStart();
  }

  private onStateChange(): void {
    if (this.system.battleData.isThisState(GameState.Fight)) this.currentCameraFollow = this.cameraFollowRole;
  }

  override lateUpdate(): void {
    if (!this.isStarted()) return;
    const seconds = Time.TimeDelta;
    const { camera, currentCameraFollow, pos } = this;
    currentCameraFollow.onLateUpdate(seconds);
    currentCameraFollow.getMatrix(matrix).decompose(place, camera.quaternion, scale);
    const { isLerp } = this.system.battleData.playerInfo.cameraComponent;
    pos.lerp(currentCameraFollow.CameraPos, partOfWay(isLerp ? slow : currentCameraFollow.pace, seconds));
    currentCameraFollow.shake.move(camera.position.copy(pos), seconds);
    camera.subjects = currentCameraFollow.findSubjects(seconds);
    this.showHero();
  }

  /**
   * Whatever fights before the player's hero or ghost, he sees it. The king is so large that he looks over all others, and
   * those who have fallen when it is over lie there whole.
   */
  private showHero(): void {
    const { playerInfo, frames, isDecided } = this.system.battleData;
    const { x, y, z } = this.hero.follow(playerInfo.moveComponent.pos, frames);
    const isKing = playerInfo.IsSameRoleType(RoleType.GhostKing);
    this.camera.hero!.set(x, y + heroHeight, z, isKing || isDecided ? 0 : heroRoom);
  }
}
