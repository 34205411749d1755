/** What the sources of the tables call things that the game knows by number. */
import { EffectType } from '../../src/data/config/skill-codes';

/** The attributes, by the effects that raise them. */
export const Attribute = {
  attack: EffectType.Attack_Add,
  attackRate: EffectType.Attack_Rate,
  attackSpeed: EffectType.Attack_Speed,
  attackSpeedRate: EffectType.Attack_Speed_Rate,
  moveSpeed: EffectType.Move_Speed,
  moveSpeedRate: EffectType.Move_Speed_Rate,
  hp: EffectType.Max_Hp_Add,
  hpRate: EffectType.Max_Hp_Add_Rate,
  dodge: EffectType.Dodge_Add,
  critical: EffectType.Critical_Add,
  cure: EffectType.Cure_Add,
  lifeSteal: EffectType.Life_Steal_Add,
  guard: EffectType.Guard_Add,
  skillDamage: EffectType.Skill_Damage_Add,
  coolDown: EffectType.Skill_Cd_Del,
  damageTaken: EffectType.Skill_Damage_Reduce,
  turnSpeed: EffectType.Rotate_Speed,
  turnSpeedRate: EffectType.Rotate_Speed_Add,
} as const;
export type AttributeName = keyof typeof Attribute;

const traits = Object.entries(Attribute).map(([name, effect]) => [name, String(10000 + effect)]);

/** Passive skills that raise one attribute each: "10001" the first, and so on. */
export const Trait = {
  ...(Object.fromEntries(traits) as Record<AttributeName, string>),
  /** Hit points of weapons: a hero's row sets the level of every skill it names, whoever else gives it. */
  weaponHp: '10019',
};

/** Rounds to a few leading digits: prices read better as 1,600 than as 1,598. */
export const neat = (value: number, digits = 2): number => Number(value.toPrecision(digits));
