import { GetRandomNumber } from '../../../../app/utils/random';
import { CareerType } from '../../../../data/config/career-type';
import { DamageType, EffectType, SkillType } from '../../../../data/config/skill-codes';
import type { EffectConfig } from '../../../../data/config/skills';
import { GetFinalValue } from '../../../../data/stats/attribute-modifiers';
import type { AttributeComponent } from '../../../../data/stats/attributes';
import type { SkillInfo } from '../../../../data/stats/skill-info';
import { isBox, isFighter } from '../../entity/guards';
import type { Actor } from '../actor';
import { DamageInfo } from '../damage-info';
import { type Effects, on, shooterOf } from './effect';

/** However well somebody is protected, so much of a blow arrives. */
const leastPart = 0.05;
const guardedPart = 0.3;
const careerAdvantage = 1.1;
/** Whom each career beats. */
const prey: Partial<Record<CareerType, CareerType>> = {
  [CareerType.Warrior]: CareerType.Wizard,
  [CareerType.Wizard]: CareerType.Archer,
  [CareerType.Archer]: CareerType.Warrior,
};

function queue(hit: DamageInfo): void {
  hit.target.battleData.damageComponent.AddDamage(hit);
}

/** One hit by `source`, who is never a projectile. The amount is below 0. */
function DamageToTarget(source: Actor, target: Actor, skill: SkillInfo, amount: number): void {
  const hit = new DamageInfo(source, target, skill);
  const { attributeComponent: defender, statusComponent } = target;
  if (isBox(target) || !defender) hit.value = -1;
  else if (statusComponent && statusComponent.invincible > 0) hit.damageType = DamageType.Invincible;
  else if (GetRandomNumber(0, 1) <= defender.dodge.value) hit.damageType = DamageType.Dodge;
  else strike(hit, amount, source, defender);
  queue(hit);
}

/** Works out what arrives, and what comes back to the attacker. Only normal attacks and active skills hurt. */
function strike(hit: DamageInfo, amount: number, source: Actor, defender: AttributeComponent): void {
  const { skill, target } = hit;
  const attacker = source.attributeComponent;
  const type = skill.skillConfig.SkillType;
  let bonus = 0;
  if (type === SkillType.active)
    bonus = (attacker?.skillDamageAdd.value ?? 0) + defender.skillDamageReduce.value;
  else if (type === SkillType.normal) bonus = (attacker?.damageAdd.value ?? 0) + defender.damageReduce.value;
  else return;
  hit.value = amount * Math.max(1 + bonus, leastPart) * CalcCareerFactor(source, target);
  const critical = attacker?.critical.value ?? 0;
  if (isDrawn(defender.guard.value)) {
    hit.value *= guardedPart;
    hit.damageType = DamageType.GAUARD;
  } else if (isDrawn(critical)) {
    hit.value *= attacker!.criticalDamage.value;
    hit.damageType = DamageType.CRITICAL;
  }
  const thorns = defender.thorns.value;
  if (thorns !== 0) queue(new DamageInfo(target, source, skill, thorns * hit.value, DamageType.Thorns));
  const lifeSteal = attacker?.lifeSteal.value ?? 0;
  if (lifeSteal !== 0)
    queue(new DamageInfo(source, source, skill, -lifeSteal * hit.value, DamageType.LifeSteal));
}

/** Nothing is drawn where there is no chance. */
function isDrawn(chance: number): boolean {
  return chance > 0 && GetRandomNumber(0, 1) < chance;
}

function CalcCareerFactor(source: Actor, target: Actor): number {
  if (!isFighter(source) || !isFighter(target)) return 1;
  return prey[source.roleConfig.Career] === target.roleConfig.Career ? careerAdvantage : 1;
}

/** In parts of the attack, or of whatever else the source has. */
function hurt(base: (source: Actor) => number) {
  return on((source: Actor, target: Actor, skill: SkillInfo, effect: EffectConfig) => {
    DamageToTarget(shooterOf(source), target, skill, -GetFinalValue(base(source), effect, skill));
  });
}

function heal(base: (source: Actor) => number) {
  return on((source: Actor, target: Actor, skill: SkillInfo, effect: EffectConfig) => {
    const value = GetFinalValue(base(source), effect, skill);
    queue(new DamageInfo(source, target, skill, value, DamageType.CURE));
  });
}

/** Effects on hit points. None is taken back when its buff ends. */
export const damageEffects: Effects = {
  // a projectile has the attack that its shooter had when he fired it
  [EffectType.Attribute_Damage]: hurt((source) => source.attributeComponent?.attackValue ?? 0),
  [EffectType.Effect_Damage]: hurt(() => 0),
  [EffectType.Hp_Recover]: heal(() => 0),
  [EffectType.Hp_Recover_Rate]: heal((source) => source.attributeComponent?.maxHpValue ?? 0),
};
