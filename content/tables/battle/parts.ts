/**
 * What skills do, as parts that read like a sentence: `strike(1.2), push(2), stun(1)`. The skill that holds
 * them writes the rows of effects, buffs and searches behind them.
 */
import { BuffKind, EffectType, Occasion, Shape, Target, ValueType } from './codes';
import type { Sight, Sound } from './looks';
import { type ShotName, shotId } from './shots';
import { Search } from './tables';

export interface Part {
  Type: number;
  Target: number;
  BaseValue?: number;
  LvUpValue?: number;
  ValueType?: number;
  Param?: string;
  Projectile?: number;
  TargetSkills?: readonly string[];
  /** Language key of its line in descriptions. */
  Des?: string;
  looks?: readonly (Sight | Sound)[];
  buffs?: readonly Spell[];
}

/** A buff; one with a name is shared by all who give it, so a second one renews the first. */
export interface Spell {
  name?: string;
  does: readonly Part[];
  /** Seconds; more for each level of the skill. */
  lasts: number;
  longer?: number;
  when?: number;
  every?: number;
  where?: string;
  looks?: Sight;
  bad?: boolean;
  kind?: number;
}

const round = (value: number) => Number(value.toFixed(3));

/** Each level adds a fifth of what level 1 does. */
const grows = (value: number) => ({ BaseValue: round(value), LvUpValue: round(value * 0.2) });

// Whom a hit reaches

const search = (row: { Type: number; Range: number; Angle?: number; Length?: number }): string => {
  const ID = `${['', 'aim', 'fan', 'nearest', 'wave', 'band'][row.Type]}_${Object.values(row).slice(1).join('_')}`;
  if (!Search.get(ID)) Search.add({ ID, ...row });
  return ID;
};
export const fan = (Range: number, Angle = 120): string => search({ Type: Shape.sector, Range, Angle });
export const around = (Range: number): string => fan(Range, 360);
/** Each hit reaches one step farther than the one before. */
export const wave = (Range: number, Angle: number): string =>
  search({ Type: Shape.growingSector, Range, Angle });
export const band = (Length: number, halfWidth: number): string =>
  search({ Type: Shape.rectangle, Range: halfWidth, Length });
/** The aimed one alone; what falls at random falls within `scatter` of it. */
export const aimed = (scatter = 0): string => search({ Type: 1, Range: scatter });

// Harm

/** What a full blow takes, as a part of the attack: the one number that makes all fights longer or shorter. */
export const fullBlow = 0.26;
/** Damage, in full blows. */
export const hurt = (times: number): Part => ({
  Type: EffectType.attackDamage,
  Target: Target.enemyOrBox,
  ValueType: ValueType.timesBase,
  ...grows(times * fullBlow),
});
/** Stops the struck one in its tracks for a moment and makes boxes rattle. */
export const flinch = (seconds: number): Part => ({
  Type: EffectType.flinch,
  Target: Target.enemyOrBox,
  BaseValue: seconds,
  ValueType: ValueType.plain,
});
export const strike = (times: number): readonly Part[] => [hurt(times), flinch(0.05)];
export const push = (units: number): Part => ({
  Type: EffectType.push,
  Target: Target.enemy,
  BaseValue: units,
  ValueType: ValueType.plain,
  Param: '1',
});

// States

const change = (Type: number, points: number): Part => ({
  Type,
  Target: Target.self,
  BaseValue: points,
  ValueType: ValueType.plain,
});
type Change =
  | 'attackRate'
  | 'attackSpeedRate'
  | 'moveSpeedRate'
  | 'critical'
  | 'dodge'
  | 'lifeSteal'
  | 'guard'
  | 'damageTaken';
const changes = (points: Partial<Record<Change, number>>): Part[] =>
  Object.entries(points).map(([name, value]) => change(EffectType[name as Change], value));

const give = (target: number, buff: Spell): Part => ({
  Type: EffectType.addBuff,
  Target: target,
  buffs: [buff],
});
const curse = (name: string, seconds: number, looks: Sight, does: readonly Part[]): Part =>
  give(Target.enemy, { name: `${name}_${seconds}`, does, lasts: seconds, looks, bad: true });

export const stun = (seconds: number, looks: Sight = 'xuanyun'): Part =>
  curse(looks === 'xuanyun' ? 'stun' : looks, seconds, looks, [change(EffectType.stun, 0)]);
export const slow = (percent: number, seconds: number): Part =>
  curse(`slow_${percent}`, seconds, 'slowed', changes({ moveSpeedRate: -percent }));
export const weaken = (percent: number, seconds: number): Part =>
  curse(`weak_${percent}`, seconds, 'weak', changes({ attackRate: -percent }));

/** Percent points on the caster for some seconds. */
export const gain = (
  points: Partial<Record<Change, number>>,
  seconds: number,
  looks: Sight,
  longer = 0,
): Part => give(Target.self, { does: changes(points), lasts: seconds, longer, looks });
export const invincible = (seconds: number, longer = 0): Part =>
  give(Target.self, { does: [change(EffectType.invincible, 0)], lasts: seconds, longer, looks: 'wudi' });
export const steadfast = (seconds: number): Part =>
  give(Target.self, {
    does: [EffectType.immuneStun, EffectType.immuneFlinch, EffectType.immuneInterrupt].map((type) =>
      change(type, 0),
    ),
    lasts: seconds,
  });

/** Gives back a part of the caster's full hit points. */
export const heal = (part: number): Part => ({
  Type: EffectType.healRate,
  Target: Target.self,
  ValueType: ValueType.timesBase,
  ...grows(part),
});
export const healOverTime = (part: number, seconds: number): Part =>
  give(Target.self, {
    does: [heal(part / seconds)],
    lasts: seconds,
    when: Occasion.time,
    every: 1,
    looks: 'zhiyu',
  });

/** Takes seconds off the running cool-down of the caster's other skills. */
export const hasten = (seconds: number, ...skills: string[]): Part => ({
  Type: EffectType.runningCoolDown,
  Target: Target.self,
  BaseValue: -seconds,
  TargetSkills: skills,
});

// Moves of the caster

/** Forward over the time of the cast; a negative way leads back. */
export const dash = (units: number): Part => ({
  Type: EffectType.dash,
  Target: Target.self,
  BaseValue: units,
  ValueType: ValueType.plain,
  Param: '2',
});

// Things that fly or lie about

const emit = (Type: number, shot: ShotName, ...buffs: Spell[]): Part => ({
  Type,
  Target: Target.anything,
  BaseValue: 1,
  ValueType: ValueType.timesBase,
  Projectile: shotId(shot),
  buffs,
});
/** Longer than anything lives: the buff acts when its bullet touches or ends. */
const always = 30;
export const onTouch = (...does: (Part | readonly Part[])[]): Spell => ({
  does: does.flat(),
  lasts: always,
  when: Occasion.hit,
  kind: BuffKind.attack,
});
export const atEnd = (where: string, ...does: (Part | readonly Part[])[]): Spell => ({
  does: does.flat(),
  lasts: always,
  when: Occasion.end,
  where,
  kind: BuffKind.attack,
});
export const after = (seconds: number, where: string, ...does: (Part | readonly Part[])[]): Spell => ({
  ...atEnd(where, ...does),
  lasts: seconds,
});
export const each = (seconds: number, where: string, ...does: (Part | readonly Part[])[]): Spell => ({
  does: does.flat(),
  lasts: always,
  when: Occasion.time,
  every: seconds,
  where,
  kind: BuffKind.attack,
});

/** What is seen where a thing ended, struck or not. */
export const bursts = (looks: Sight): Spell => ({
  does: [showThere(looks)],
  lasts: always,
  when: Occasion.end,
});

/** Flies at the aimed one. */
export const shoot = (shot: ShotName, ...buffs: Spell[]): Part => emit(EffectType.shoot, shot, ...buffs);
/** Flies where the caster looks, past whoever was aimed at. */
export const shootThrough = (shot: ShotName, ...buffs: Spell[]): Part =>
  emit(EffectType.shootAhead, shot, ...buffs);
export const place = (shot: ShotName, ...buffs: Spell[]): Part => emit(EffectType.place, shot, ...buffs);
export const rain = (shot: ShotName, ...buffs: Spell[]): Part => emit(EffectType.rain, shot, ...buffs);
export const haunt = (shot: ShotName, ...buffs: Spell[]): Part => emit(EffectType.haunt, shot, ...buffs);
export const ride = (shot: ShotName, ...buffs: Spell[]): Part => emit(EffectType.ride, shot, ...buffs);

// What is seen and heard

/** At the caster, once. */
export const show = (...looks: (Sight | Sound)[]): Part => ({
  Type: EffectType.show,
  Target: Target.self,
  looks,
});
/** At everyone who is struck. */
export const showStruck = (...looks: (Sight | Sound)[]): Part => ({
  Type: EffectType.show,
  Target: Target.enemyOrBox,
  looks,
});
/** Where it happens, whoever is there. */
export const showThere = (...looks: (Sight | Sound)[]): Part => ({
  Type: EffectType.show,
  Target: Target.anything,
  looks,
});
