/** Finds effects that a battle would pass over in silence. */
import { effects } from '../../../src/battle/rules/skill/effects';
import { EffectType } from '../../../src/data/config/skill-codes';
import { Buff, Effect, Skill } from './tables';

type Name = keyof typeof EffectType;
/**
 * A numeric enum also has its numbers as keys that lead back to names; those are dropped here.
 */
const names = Object.keys(EffectType).filter((name) => Number.isNaN(Number(name))) as Name[];

export function checkEffects(): string[] {
  // A number leads back only to the last name declared with it, so an earlier name with the same
  // number doesn't return to itself.
  const twins = names.filter((name) => EffectType[EffectType[name]] !== name);
  const idle = names.filter((name) => !effects[EffectType[name]]);
  // A row without a Type lands here, too.
  const unknown = Effect.rows.filter(({ Type }) => !EffectType[Type!]);
  const inSkills = Skill.rows.flatMap(({ PreCastEffects = [], Effects = [] }) => [PreCastEffects, Effects]);
  return [
    ...twins.map((name) => `EffectType.${name} and ${EffectType[EffectType[name]]} have one number`),
    ...idle.map(
      (name) => `EffectType.${name} does nothing: add its function in src/battle/rules/skill/effects`,
    ),
    ...unknown.map(({ ID, Type }) => `EffectConfig ${ID} Type: there is no EffectType ${Type}`),
    ...findMisplaced(inSkills.flat(2), 'ExecuteSkill', 'as part of a skill, only in a buff'),
    ...findMisplaced(
      Buff.rows.flatMap((buff) => buff.Effect ?? []),
      'ExecuteBuff',
      'in a buff, only as part of a skill',
    ),
  ];
}

/** Not every effect works everywhere. */
function findMisplaced(ids: readonly string[], way: 'ExecuteSkill' | 'ExecuteBuff', place: string): string[] {
  // An effect shared by several skills or buffs is reported once. A type without an entry in
  // effects yields nothing here, as the idle and unknown lists cover it.
  return [...new Set(ids)].flatMap((id) => {
    const type: EffectType = Effect.get(id)?.Type ?? 0;
    const effect = effects[type];
    const isMisplaced = effect && type !== EffectType.Only_Show && !effect[way];
    return isMisplaced ? [`EffectConfig ${id}: ${EffectType[type]} does nothing ${place}`] : [];
  });
}
