/*
 * Turns a wish for a visual effect into a property change: each method pairs one of the static
 * notices with its arguments and hands both to `changeProperty`. The tuple type of a notice fixes
 * the order in which a listener gets them, so a method and its notice have to change together.
 */
import { notice } from '../../../app/notice';
import type { SkillInfo } from '../../../data/stats/skill-info';
import type { Point } from '../../../engine/core/maths';
import type { MoveComponent } from './components/move-component';
import type { RoleStatusComponent } from './components/role-status-component';
import { TransformEntity } from './transform-entity';

/** Asks views for visual effects: asset, then where and how long in seconds. They are shown at the next commit. */
export abstract class ShownEntity extends TransformEntity {
  static readonly PLAYER_BULLET_FX =
    notice<[fx: string, direction: Point, pos: Point, duration: number]>('player-fx');
  /**
   * Carries the move component rather than a point, so whoever shows the effect can read the place
   * anew while the entity moves.
   */
  static readonly PLYA_FOLLOW_FX =
    notice<[fx: string, followed: MoveComponent, duration: number]>('play-follow-fx');
  static readonly PLYA_SKILL_FOLLOW_FX =
    notice<
      [fx: string, followed: MoveComponent, duration: number, skill: SkillInfo, status: RoleStatusComponent]
    >('play-skill-follow-fx');
  static readonly LINK_TWO_POS_FX =
    notice<[fx: string, start: Point, end: Point, duration: number]>('link-two-pos-fx');

  /**
   * Left to the subclass, and read only when a skill effect is asked for.
   */
  abstract readonly statusComponent: RoleStatusComponent;

  PlayerPosFx(fx: string, direction: Point, pos: Point, duration: number): void {
    this.changeProperty(ShownEntity.PLAYER_BULLET_FX, fx, direction, pos, duration);
  }

  PlayerFollowFx(fx: string, duration: number): void {
    this.changeProperty(ShownEntity.PLYA_FOLLOW_FX, fx, this.moveComponent, duration);
  }

  /**
   * Besides the skill it passes this entity's own status, so a listener can look at both while the
   * effect lasts.
   */
  PlayerSkillFollowFx(fx: string, duration: number, skill: SkillInfo): void {
    const { moveComponent, statusComponent } = this;
    this.changeProperty(
      ShownEntity.PLYA_SKILL_FOLLOW_FX,
      fx,
      moveComponent,
      duration,
      skill,
      statusComponent,
    );
  }

  /**
   * Both ends come from the caller; the entity's own place plays no part.
   */
  LinkTwoPosFx(fx: string, startPos: Point, targetPos: Point, duration: number): void {
    this.changeProperty(ShownEntity.LINK_TWO_POS_FX, fx, startPos, targetPos, duration);
  }
}
