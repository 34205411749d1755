/**
 * What skills do, as parts that read like a sentence: `strike(1.2), push(2), stun(1)`. The skill that holds
 * them writes the rows of effects, buffs and searches behind them.
 */
import {
  BuffEffectType,
  CompelMoveType,
  EffectType,
  EffectValueType,
  ExecuteTime,
  FindRangeType,
  TargetType,
} from '../../../src/data/config/skill-codes';
import type { Stat } from '../../../src/data/stats/attribute-modifiers';
import { raising } from '../vocabulary';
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
  Time?: number;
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
  looks?: Sight | Sound;
  bad?: boolean;
  kind?: number;
}

const enemyOrBox = TargetType.ENEMY | TargetType.Chest;

const round = (value: number) => Number(value.toFixed(3));

/** Each level adds a fifth of what level 1 does. */
const grows = (value: number) => ({ BaseValue: round(value), LvUpValue: round(value * 0.2) });

// Whom a hit reaches

const search = (row: { Type: number; Range: number; Angle?: number; Length?: number }): string => {
  const ID = `${['', 'aim', 'fan', 'nearest', 'wave', 'band'][row.Type]}_${Object.values(row).slice(1).join('_')}`;
  if (!Search.get(ID)) Search.add({ ID, ...row });
  return ID;
};
export const fan = (Range: number, Angle = 120): string =>
  search({ Type: FindRangeType.FrontSector, Range, Angle });
export const around = (Range: number): string => fan(Range, 360);
export const band = (Length: number, halfWidth: number): string =>
  search({ Type: FindRangeType.Rect, Range: halfWidth, Length });
/**
 * The aimed one alone: what the caster does to himself is lost, unless it stands in `start` or he finds nobody. What
 * falls at random falls within `scatter` of the aim.
 */
export const aimed = (scatter = 0): string => search({ Type: FindRangeType.target, Range: scatter });

// Harm

/** What a full blow takes, as a part of the attack: the one number that makes all fights longer or shorter. */
export const fullBlow = 0.26;
/** Damage, in full blows. */
export const hurt = (times: number): Part => ({
  Type: EffectType.Attribute_Damage,
  Target: enemyOrBox,
  ValueType: EffectValueType.BASE_PERCENT,
  ...grows(times * fullBlow),
});
/** Stops the struck one in its tracks for a moment and makes boxes rattle. */
export const flinch = (seconds: number): Part => ({
  Type: EffectType.Play_Hited,
  Target: enemyOrBox,
  BaseValue: seconds,
  ValueType: EffectValueType.EFFECT_VALUE,
});
export const strike = (times: number): readonly Part[] => [hurt(times), flinch(0.05)];
/** Can be seen and felt, but whoever is struck goes on with what he does. */
export const graze = (times: number): readonly Part[] => [hurt(times), flinch(0)];
export const push = (units: number): Part => ({
  Type: EffectType.Hit_Back_Move,
  Target: TargetType.ENEMY,
  BaseValue: units,
  ValueType: EffectValueType.EFFECT_VALUE,
  Param: String(CompelMoveType.SourceToTarget),
});

// States

const change = (Type: number, points: number): Part => ({
  Type,
  Target: TargetType.SELF,
  BaseValue: points,
  ValueType: EffectValueType.EFFECT_VALUE,
});
type Changes = { readonly [name in Stat]?: number };
/** Percent points, or plain ones, on the caster. */
export const changes = (points: Changes): Part[] =>
  Object.entries(points).map(([name, value]) => change(raising(name as Stat), value));

const give = (target: number, buff: Spell): Part => ({
  Type: EffectType.Add_Buff,
  Target: target,
  buffs: [buff],
});
const curse = (name: string, seconds: number, looks: Sight, does: readonly Part[]): Part =>
  give(TargetType.ENEMY, { name: `${name}_${seconds}`, does, lasts: seconds, looks, bad: true });

export const stun = (seconds: number, looks: Sight = 'xuanyun'): Part =>
  curse(looks === 'xuanyun' ? 'stun' : looks, seconds, looks, [change(EffectType.Stun, 0)]);
export const slow = (percent: number, seconds: number): Part =>
  curse(`slow_${percent}`, seconds, 'slowed', changes({ moveSpeedRate: -percent }));
export const weaken = (percent: number, seconds: number): Part =>
  curse(`weak_${percent}`, seconds, 'weak', changes({ attackRate: -percent }));

/** Percent points on the caster for some seconds. */
export const gain = (points: Changes, seconds: number, looks: Sight, longer = 0): Part =>
  give(TargetType.SELF, { does: changes(points), lasts: seconds, longer, looks });
export const invincible = (seconds: number, longer = 0): Part =>
  give(TargetType.SELF, { does: [change(EffectType.Invincible, 0)], lasts: seconds, longer, looks: 'wudi' });
export const steadfast = (seconds: number): Part =>
  give(TargetType.SELF, {
    does: [EffectType.ImmuneStun, EffectType.ImmuneHitMotion, EffectType.ImmuneIntterrupt].map((type) =>
      change(type, 0),
    ),
    lasts: seconds,
  });

/** Gives back a part of the caster's full hit points. */
export const heal = (part: number): Part => ({
  Type: EffectType.Hp_Recover_Rate,
  Target: TargetType.SELF,
  ValueType: EffectValueType.BASE_PERCENT,
  ...grows(part),
});
export const healOverTime = (part: number, seconds: number): Part =>
  give(TargetType.SELF, {
    does: [heal(part / seconds)],
    lasts: seconds,
    when: ExecuteTime.TIME,
    every: 1,
    looks: 'zhiyu',
  });

/** Takes seconds off the running cool-down of the caster's other skills. */
export const hasten = (seconds: number, ...skills: string[]): Part => ({
  Type: EffectType.Change_Skill_Current_Cd,
  Target: TargetType.SELF,
  BaseValue: -seconds,
  TargetSkills: skills,
});

// Moves of the caster

/** Forward, over the time of the cast if no other is given; a negative way leads back. */
export const dash = (units: number, seconds = 0): Part => ({
  Type: EffectType.Hero_Compel_Move,
  Target: TargetType.SELF,
  BaseValue: units,
  ValueType: EffectValueType.EFFECT_VALUE,
  Param: String(CompelMoveType.Forward),
  ...(seconds && { Time: seconds }),
});

// Things that fly or lie about

const emit = (Type: number, shot: ShotName, ...buffs: Spell[]): Part => ({
  Type,
  Target: TargetType.Any,
  BaseValue: 1,
  ValueType: EffectValueType.BASE_PERCENT,
  Projectile: shotId(shot),
  buffs,
});
/** Longer than anything lives: the buff acts when its bullet touches or ends. */
const always = 30;
export const onTouch = (...does: (Part | readonly Part[])[]): Spell => ({
  does: does.flat(),
  lasts: always,
  when: ExecuteTime.HIT,
  kind: BuffEffectType.Attack,
});
export const atEnd = (where: string, ...does: (Part | readonly Part[])[]): Spell => ({
  does: does.flat(),
  lasts: always,
  when: ExecuteTime.DISAPPEARS,
  where,
  kind: BuffEffectType.Attack,
});
export const after = (seconds: number, where: string, ...does: (Part | readonly Part[])[]): Spell => ({
  ...atEnd(where, ...does),
  lasts: seconds,
});
export const each = (seconds: number, where: string, ...does: (Part | readonly Part[])[]): Spell => ({
  does: does.flat(),
  lasts: always,
  when: ExecuteTime.TIME,
  every: seconds,
  where,
  kind: BuffEffectType.Attack,
});

/** What is seen and heard where a thing ended, struck or not. */
export const bursts = (...looks: (Sight | Sound)[]): Spell => ({
  does: [showThere(...looks)],
  lasts: always,
  when: ExecuteTime.DISAPPEARS,
});

/** Flies at the aimed one. */
export const shoot = (shot: ShotName, ...buffs: Spell[]): Part =>
  emit(EffectType.Direction_Bullet, shot, ...buffs);
/** Flies where the caster looks, past whoever was aimed at. */
export const shootThrough = (shot: ShotName, ...buffs: Spell[]): Part =>
  emit(EffectType.Direct_Bullet, shot, ...buffs);
export const place = (shot: ShotName, ...buffs: Spell[]): Part =>
  emit(EffectType.Pos_Fall_Bullet, shot, ...buffs);
export const rain = (shot: ShotName, ...buffs: Spell[]): Part =>
  emit(EffectType.Random_Pos_Fall_Bullet, shot, ...buffs);
export const haunt = (shot: ShotName, ...buffs: Spell[]): Part =>
  emit(EffectType.Point_Trace_Bullet, shot, ...buffs);
export const ride = (shot: ShotName, ...buffs: Spell[]): Part =>
  emit(EffectType.Pos_Self_Bullet, shot, ...buffs);

// What is seen and heard

/** At the caster, once. */
export const show = (...looks: (Sight | Sound)[]): Part => ({
  Type: EffectType.Fx_Effect,
  Target: TargetType.SELF,
  looks,
});
/** At everyone who is struck. */
export const showStruck = (...looks: (Sight | Sound)[]): Part => ({
  Type: EffectType.Fx_Effect,
  Target: enemyOrBox,
  looks,
});
/** Heard only if somebody is struck: the other sounds of a hit are heard even when it reaches nobody. */
export const soundAtStruck = (sound: Sound): Part =>
  give(enemyOrBox, { does: [], lasts: 0.05, looks: sound });
/** Where it happens, whoever is there. */
export const showThere = (...looks: (Sight | Sound)[]): Part => ({
  Type: EffectType.Fx_Effect,
  Target: TargetType.Any,
  looks,
});
