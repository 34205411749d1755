/*
 * Turns a configured effect into a sound on its target or a pooled visual in the battle, at once
 * or after its StartTime. A visual is filled step by step: first its lifetime and place, then a
 * facing that may depend on the place, then a movement that lasts as long as the visual. The
 * scratch vectors are reused from call to call. When a buff is renewed, prolongFx lengthens the
 * visual that belongs to it.
 */
import { FXType, MoveType, ProjectilePosType } from '../../../data/config/skill-codes';
import type { FxConfig } from '../../../data/config/skills';
import type { SkillInfo } from '../../../data/stats/skill-info';
import { type ReadonlyVector3, Vector3 } from '../../../engine/core/maths';
import { InterruptDelayAction } from '../entity/actions/interrupt-action';
import { isFighter } from '../entity/guards';
import { DirectionMoveAction } from '../entity/moves/flights';
import { FollowMoveAction } from '../entity/moves/follow-move-action';
import type { MoveAction } from '../entity/moves/move-action';
import { LinkMoveAction, ScaleMoveAction } from '../entity/moves/stretches';
import type { Actor } from './actor';
import type { BuffInfo } from './buff-info';
import type { FxEntity } from './fx-entity';
import { takeMove } from './take-move';

const size = new Vector3();
const way = new Vector3();

/** Shows or plays a row of visual effects, for as long as `time` says. `buff` is the one that it belongs to. */
export function createFxEntity(
  source: Actor,
  target: Actor,
  skill: SkillInfo,
  config: FxConfig,
  time: number,
  buff: BuffInfo | null = null,
): void {
  // Places are read when this runs, so an effect on its target that had to wait starts where the
  // target is by then, not where it was at the call.
  const begin = () => {
    if (config.Type === FXType.SFX) playSoundFx(source, target, config);
    else showFx(source, target, skill, config, time, buff);
  };
  if (config.StartTime <= 0) begin();
  else target.AddAction(new InterruptDelayAction(config.StartTime, begin));
}

function playSoundFx(source: Actor, { soundComponent }: Actor, { Path }: FxConfig): void {
  // A target without a sound component stays silent.
  if (!soundComponent) return;
  soundComponent.play(Path, source);
  soundComponent.commit();
}

function showFx(
  source: Actor,
  target: Actor,
  skill: SkillInfo,
  config: FxConfig,
  time: number,
  buff: BuffInfo | null,
): void {
  const { fxComponent } = source.battleData;
  const fx = fxComponent.pool.take();
  fx.begin(source, target, skill, config, buff);
  // Has to be set before moveActionOf, which reads it as the length of the movement.
  fx.lifeTime = time;
  fx.scaleComponent.scale = size.setScalar(config.Scale || 1);
  fx.moveComponent.pos = GetFxPos(source, target, skill, config);
  // Needs the place from the line before, as aimed effects point from there to the target point.
  fx.moveComponent.forward = getFxForward(fx);
  fx.moveComponent.commit();
  const action = moveActionOf(fx);
  if (action) fx.AddAction(action);
  fxComponent.addFx(fx);
  fxComponent.commit();
}

const isBeam = ({ MoveType: move }: FxConfig) => move === MoveType.Stretch || move === MoveType.Link;
/**
 * Falls back to the actor's own place if there is no model or no gun position.
 */
const gunOf = ({ modelComponent, moveComponent }: Actor) => modelComponent?.leftGunPos ?? moveComponent.pos;

/**
 * A beam starts at its source's gun, whatever Pos says. Foot, Head and body make no difference
 * here: they all give the target's own place.
 */
function GetFxPos(source: Actor, target: Actor, skill: SkillInfo, config: FxConfig): ReadonlyVector3 {
  if (isBeam(config)) return gunOf(source);
  switch (config.Pos) {
    case ProjectilePosType.Foot:
    case ProjectilePosType.Head:
    case ProjectilePosType.body:
      return target.moveComponent.pos;
    case ProjectilePosType.LeftGunPos:
    case ProjectilePosType.RightGunPos:
      return gunOf(target);
    default:
      return skill.targetPoint;
  }
}

/** Flights and beams point to where the skill was aimed, everything else where its target looks. */
function getFxForward({ source, target, skill, config, moveComponent }: FxEntity): ReadonlyVector3 {
  const isAimed = isBeam(config) || (config.MoveType === MoveType.LINE && source !== target);
  if (!isAimed) return target.moveComponent.forward;
  // Levels the way: from (0, 1, 0) to a point at x 3 and z 4 it becomes (0.6, 0, 0.8). The height
  // is written into the skill's own point, and moveActionOf measures the length of a Stretch to
  // that point afterwards.
  skill.targetPoint.y = moveComponent.pos.y;
  return way.subVectors(skill.targetPoint, moveComponent.pos).normalize();
}

function moveActionOf(fx: FxEntity): MoveAction | null {
  const { source, target, skill, config, lifeTime } = fx;
  switch (config.MoveType) {
    case MoveType.LINE:
      return takeMove(fx, DirectionMoveAction, lifeTime);
    case MoveType.Follow: {
      const action = takeMove(fx, FollowMoveAction, lifeTime);
      action.fxConfig = config;
      // What is followed is the target of the effect, although the field is called source.
      action.source = target;
      return action;
    }
    case MoveType.Stretch: {
      const action = takeMove(fx, ScaleMoveAction, lifeTime);
      // Stretched along z alone: a target point 6 away from the source gives (1, 1, 6).
      action.scale.set(1, 1, source.moveComponent.pos.distanceTo(skill.targetPoint));
      return action;
    }
    case MoveType.Link: {
      // Checked before takeMove, so that no action is taken for a source that can't use it.
      if (!isFighter(source)) return null;
      const action = takeMove(fx, LinkMoveAction, lifeTime);
      action.setData(source, skill);
      return action;
    }
    default:
      return null; // it stays where it is
  }
}

/** The visual of a buff that begins anew lasts as long as the buff. */
export function prolongFx(buff: BuffInfo): void {
  const fx = buff.target.battleData.fxComponent.GetFxEntityByBuff(buff);
  if (!fx) return;
  fx.lifeTime = buff.time;
  // The movement keeps a time of its own, so it needs the new one as well as the entity. The cast
  // relies on showFx, which adds only move actions to a visual.
  for (const action of fx.actionQueue.actionList) (action as MoveAction).duration = buff.time;
}
