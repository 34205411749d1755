/** Finds effects that a battle would pass over in silence. */
import { effects } from '../../../src/battle/rules/skill/effects';
import { EffectType } from '../../../src/data/config/skill-codes';
import { Effect } from './tables';

type Name = keyof typeof EffectType;
const names = Object.keys(EffectType).filter((name) => Number.isNaN(Number(name))) as Name[];

export function checkEffects(): string[] {
  const twins = names.filter((name) => EffectType[EffectType[name]] !== name);
  const idle = names.filter((name) => !effects[EffectType[name]]);
  const unknown = Effect.rows.filter(({ Type }) => !EffectType[Type!]);
  return [
    ...twins.map((name) => `EffectType.${name} and ${EffectType[EffectType[name]]} have one number`),
    ...idle.map(
      (name) => `EffectType.${name} does nothing: add its function in src/battle/rules/skill/effects`,
    ),
    ...unknown.map(({ ID, Type }) => `EffectConfig ${ID} Type: there is no EffectType ${Type}`),
  ];
}
