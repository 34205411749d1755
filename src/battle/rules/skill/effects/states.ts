/*
 * Turns lasting states into counters on the target's status component, raised when a buff starts
 * and lowered when it ends. Stun also breaks off what the target is doing, and an interruption
 * does that alone, without a count.
 */
import { EffectType } from '../../../../data/config/skill-codes';
import type { RoleStatusComponent } from '../../entity/components/role-status-component';
import { type Effect, type Effects, on, onFighter } from './effect';

type Counter = 'invincible' | 'stun' | 'immuneInterrupt' | 'immuneHitMotion' | 'immuneStun' | 'immuneDeBuff';

/** Counts up while it lasts: a state is over when all that gave it are. */
function counts(name: Counter): Effect {
  const count = (status: RoleStatusComponent | undefined, step: number) => {
    if (!status) return;
    // Two stuns that overlap count 1, 2, 1, 0, so the end of the first does not free the target.
    status[name] += step;
    status.commit();
  };
  return on(
    (_source, target) => count(target.statusComponent, 1),
    (_source, target) => count(target.statusComponent, -1),
  );
}

const stun = counts('stun');

export const stateEffects: Effects = {
  [EffectType.Invincible]: counts('invincible'),
  [EffectType.Stun]: {
    ...stun,
    ...on((source, target, skill, effect) => {
      // The count goes up first, so whatever CleanAction sets off already finds the target
      // stunned.
      stun.ExecuteBuff!(source, target, skill, effect);
      target.CleanAction();
    }),
    RemoveBuff: stun.RemoveBuff,
  },
  [EffectType.ImmuneIntterrupt]: counts('immuneInterrupt'),
  [EffectType.Intterrupt]: onFighter((target) => {
    if (target.statusComponent.isCanInterrupt) target.CleanAction();
  }),
  [EffectType.ImmuneHitMotion]: counts('immuneHitMotion'),
  [EffectType.ImmuneStun]: counts('immuneStun'),
  [EffectType.ImmuneDeBuff]: counts('immuneDeBuff'),
};
