import { ConfigData } from '../../../../data/config/config-data';
import { EffectType, FXType } from '../../../../data/config/skill-codes';
import { createFxEntity } from '../create-fx';
import { type Effect, type Effects, ValidTarget } from './effect';

/** Sounds are heard whoever was aimed at; the rest is seen at those whom the effect accepts. */
const show: Effect['ExecuteSkill'] = (source, target, skill, effect) => {
  const isValid = ValidTarget(source, target, effect);
  for (const id of effect.Fx) {
    const fx = ConfigData.fxConfigs.get(id);
    if (fx && (isValid || fx.Type === FXType.SFX)) createFxEntity(source, target, skill, fx, fx.Duration);
  }
};

export const visualEffects: Effects = {
  [EffectType.Fx_Effect]: { ExecuteSkill: show, ExecuteBuff: show },
  /** Only a line of a description. */
  [EffectType.Only_Show]: {},
};
