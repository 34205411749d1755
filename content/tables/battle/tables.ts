/*
 * Sets up the six battle tables and says, column by column, what their cells may hold. Skill rows
 * name effects, effects name buffs, and buffs name effects again. References therefore go by table
 * name and not by constant, which lets tables point at each other in a circle.
 */
import {
  BuffConfig,
  EffectConfig,
  FxConfig,
  ProjectileConfig,
  SearchConfig,
  SkillConfig,
} from '../../../src/data/config/skills';
import { asset, number, ref, signed, text } from '../cell';
import { table } from '../table';

export const Skill = table(
  'SkillConfig',
  SkillConfig,
  {
    Name: text,
    Desc: text,
    Icon: asset('skill icon'),
    NextStepId: ref('SkillConfig'),
    SearchRule: ref('SearchConfig'),
    SpeedRate: signed,
    PreCastMotion: asset('motion'),
    CastMotion: asset('motion'),
    // The limit comes from the same row: with a CastTime of 0.4, a hit at 0.1 fits and one at 0.5
    // does not. Passive skills give no CastTime, which leaves them just the moment 0.
    HitTimes: ({ CastTime }) => number('a moment of the cast', 0, CastTime ?? 0),
    PreCastEffects: ref('EffectConfig'),
    Effects: ref('EffectConfig'),
    Unlock: ref('SkillConfig'),
    Original: ref('SkillConfig'),
  },
  [['HitTimes', 'Effects']],
);

export const Effect = table('EffectConfig', EffectConfig, {
  Buff: ref('BuffConfig'),
  Fx: ref('FxConfig'),
  TargetSkills: ref('SkillConfig'),
  Projectile: ref('ProjectileConfig'),
  BaseValue: signed,
  LvUpValue: signed,
  Des: text,
});

export const Buff = table('BuffConfig', BuffConfig, {
  Effect: ref('EffectConfig'),
  SearchRule: ref('SearchConfig'),
  Fx: ref('FxConfig'),
});

export const Search = table('SearchConfig', SearchConfig);

export const Fx = table('FxConfig', FxConfig);

export const Projectile = table('ProjectileConfig', ProjectileConfig, { Res: asset('effect') });
