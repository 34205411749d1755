import { type EffectType, TargetType } from '../../../../data/config/skill-codes';
import type { EffectConfig } from '../../../../data/config/skills';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import { isBox, isBullet, isFighter } from '../../entity/guards';
import type { BattleEntity } from '../../fighter/battle-entity';
import type { Actor } from '../actor';

type Run = (source: Actor, target: Actor, skill: SkillInfo, effect: EffectConfig) => void;

/** What an effect does as part of a skill, from a buff, and when that buff ends. */
export interface Effect {
  readonly ExecuteSkill?: Run;
  readonly ExecuteBuff?: Run;
  readonly RemoveBuff?: Run;
}

export type Effects = Readonly<Partial<Record<EffectType, Effect>>>;

/** Whether an effect accepts somebody. */
export function ValidTarget(source: Actor, target: Actor | null, { Target }: EffectConfig): boolean {
  if (Target & TargetType.Any) return true;
  if (!target) return false;
  if (Target & TargetType.SELF && target === source) return true;
  if (Target & TargetType.BULLET && isBullet(target)) return true;
  if (Target & TargetType.Chest && isBox(target)) return true;
  return (
    (Target & TargetType.ENEMY) !== 0 &&
    isFighter(target) &&
    target.campElementComponent.Camp !== source.campElementComponent?.Camp
  );
}

/** Does the same to whomever it accepts, from skills and buffs alike. */
export function on(run: Run, RemoveBuff?: Run): Effect {
  const execute: Run = (source, target, skill, effect) => {
    if (ValidTarget(source, target, effect)) run(source, target, skill, effect);
  };
  return { ExecuteSkill: execute, ExecuteBuff: execute, RemoveBuff };
}

/** Only for fighters. */
export function onFighter(
  run: (target: BattleEntity, source: Actor, skill: SkillInfo, effect: EffectConfig) => void,
  removeBuff?: (target: BattleEntity) => void,
): Effect {
  return on(
    (source, target, skill, effect) => {
      if (isFighter(target)) run(target, source, skill, effect);
    },
    removeBuff &&
      ((_source, target) => {
        if (isFighter(target)) removeBuff(target);
      }),
  );
}

/** Whoever is behind something: who fired it, if it was fired. */
export function shooterOf(source: Actor): Actor {
  return isBullet(source) ? source.source : source;
}
