import { asset, groups, idRef, num, nums, ref, refs, str, table, text } from '../table';

export const Skill = table(
  'SkillConfig',
  {
    ID: str(),
    Name: text(),
    Desc: text(),
    Icon: asset('skill icon'),
    Index: num(),
    SkillValue: num(),
    CD: num(),
    SkillType: num(),
    CastType: num(),
    NextStepId: ref('SkillConfig'),
    NextStarTime: num(),
    NextEndTime: num(),
    Indicate: num(),
    IndicateRange: num(),
    SearchRule: ref('SearchConfig'),
    SpeedRate: num(),
    PreCastTime: num(),
    PreCastMotion: asset('motion'),
    PreCastInterrupt: num(),
    CastTime: num(),
    CastMotion: asset('motion'),
    CastInterrupt: num(),
    SpasticityTime: num(),
    HitTimes: nums(),
    PreCastEffects: refs('EffectConfig'),
    Effects: groups('EffectConfig'),
    MaxLevel: num(),
    Weight: num(),
    Unlock: refs('SkillConfig'),
    Original: ref('SkillConfig'),
  },
  [['HitTimes', 'Effects']],
);

export const Effect = table('EffectConfig', {
  ID: str(),
  Type: num(),
  Target: num(),
  BaseValue: num(),
  LvUpValue: num(),
  ValueType: num(),
  Buff: refs('BuffConfig'),
  Fx: refs('FxConfig'),
  TargetSkills: refs('SkillConfig'),
  Projectile: idRef('ProjectileConfig'),
  Param: str(),
  Des: text(),
});

export const Buff = table('BuffConfig', {
  ID: str(),
  Type: num(1),
  EffectType: num(1),
  Occasion: num(1),
  Effect: refs('EffectConfig'),
  Time: num(),
  LvTime: num(),
  Interval: num(),
  SearchRule: ref('SearchConfig'),
  Fx: ref('FxConfig'),
});

export const Search = table('SearchConfig', {
  ID: str(),
  Type: num(),
  Range: num(),
  Length: num(),
  LVRange: num(),
  Angle: num(),
  LVAngle: num(),
});

export const Fx = table('FxConfig', {
  ID: str(),
  Type: num(1),
  Path: str(),
  Pos: num(),
  MoveType: num(),
  StartTime: num(),
  Duration: num(),
  Scale: num(1),
  Pool: num(),
});

export const Projectile = table('ProjectileConfig', {
  ID: num(),
  ProjectileType: num(1),
  Res: asset('effect'),
  Pos: num(),
  Speed: num(),
  RotateAngle: num(),
  Time: num(),
  MoveType: num(1),
  MaxLength: num(),
  Radius: num(),
  BulletDisappearType: num(),
  Scale: num(1),
  Pool: num(),
});
