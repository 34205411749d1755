/*
 * Moves targets about: pushes, dashes, spins and the pull of a hook. The effects fill an action
 * and leave the moving to the target's action queue. Pushes and pulls reuse the target's own
 * action of that kind and go through `start`, while dashes and spins make a new one each time.
 * `direction` and `point` are shared by all calls, so their values hold only until the next one.
 */
import { CompelMoveType, EffectType } from '../../../../data/config/skill-codes';
import { GetFinalValue } from '../../../../data/stats/attribute-modifiers';
import { Vector3 } from '../../../../engine/core/maths';
import type { InterruptAction } from '../../entity/actions/interrupt-action';
import { isBullet } from '../../entity/guards';
import { HitBackMoveAction, PosMoveAction } from '../../entity/moves/pushes';
import type { Actor } from '../actor';
import { HeroModelRotationAction } from '../hero-model-rotation-action';
import { HeroMoveAction } from '../hero-move-action';
import { type Effects, on, onFighter } from './effect';

const pushSeconds = 0.1;
/** Radians a second. */
const spinSpeed = -30;

const direction = new Vector3();
const point = new Vector3();

/** Where a push or dash leads: a unit vector on the ground, or none. */
function directionOf(kind: string, source: Actor, target: Actor): Vector3 {
  const { pos, forward } = source.moveComponent;
  direction.subVectors(target.moveComponent.pos, pos);
  switch (Number(kind)) {
    case CompelMoveType.SourceToTarget:
      break;
    case CompelMoveType.Forward:
      direction.copy(forward);
      break;
    case CompelMoveType.LeftOrRight: {
      // The sign tells on which side of the source's facing the target stands, and the way leads
      // further to that side. Facing (0, 0, 1), a target offset by (2, 0, 5) gives 2 and so (1, 0,
      // 0); one offset by (-2, 0, 5) gives (-1, 0, 0).
      const isLeft = forward.z * direction.x - forward.x * direction.z > 0;
      direction.set(forward.z, 0, -forward.x).multiplyScalar(isLeft ? 1 : -1);
      break;
    }
    default:
      // An unknown kind leads nowhere, whatever the distance.
      direction.set(0, 0, 0);
  }
  return direction.setY(0).normalize();
}

/** An entity has one move of each kind: one that still runs begins anew. */
function start(target: Actor, action: InterruptAction): void {
  // Adding a running action again would put the same object in the list twice.
  if (!target.actionQueue.actionList.includes(action)) target.AddAction(action);
}

export const moveEffects: Effects = {
  [EffectType.Hit_Back_Move]: onFighter((target, source, skill, effect) => {
    if (!target.statusComponent.isCanHited) return;
    const action = target.GetAction(HitBackMoveAction);
    const distance = GetFinalValue(0, effect, skill);
    // The action may still hold its last push, and clearing has to come before the new values.
    action.clear();
    action.skill = skill;
    action.duration = pushSeconds;
    action.distance = distance;
    // A push of 2 goes at 20 a second for a tenth of a second.
    action.speed = distance / pushSeconds;
    action.direction = directionOf(effect.Param, source, target);
    // Reads `direction` as `directionOf` has just left it, so it must stay below that call.
    action.endPos = point.copy(target.moveComponent.pos).addScaledVector(direction, distance);
    start(target, action);
  }),

  [EffectType.Hero_Compel_Move]: onFighter((target, source, skill, effect) => {
    const way = directionOf(effect.Param, source, target);
    const action = new HeroMoveAction(target, skill, way, GetFinalValue(0, effect, skill));
    // A time of 0 in the row means as long as the cast.
    action.duration = effect.Time || skill.skillConfig.CastTime;
    target.AddAction(action);
  }),

  [EffectType.Hero_Rotate]: onFighter((target, _source, skill) => {
    const action = new HeroModelRotationAction(target, spinSpeed);
    action.duration = skill.skillConfig.CastTime;
    target.AddAction(action);
  }),

  /** To the side of whoever threw the hook. */
  [EffectType.Move_TO_Bullt_Source]: on((hook, target, skill, effect) => {
    if (!isBullet(hook)) return;
    const { pos, r } = hook.source.moveComponent;
    direction.subVectors(target.moveComponent.pos, pos).normalize();
    const action = target.GetAction(PosMoveAction);
    // The two radii keep them from overlapping: 0.5 and 0.4 leave the centres 0.9 apart.
    point.copy(pos).addScaledVector(direction, r + target.moveComponent.r);
    action.setData(point, GetFinalValue(0, effect, skill));
    start(target, action);
  }),
};
