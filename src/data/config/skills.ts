import { ConfigData } from './config-data';
import { numbers, row, texts } from './row';

export class SkillConfig extends row({
  ID: '',
  Name: '',
  Desc: '',
  Icon: '',
  /** The weapon slot that the skill occupies, counted from 1: normal attack, three career skills, assist. 0 is none. */
  Index: 0,
  /** Part of the value that the hero screen puts into the description. */
  SkillValue: 0,
  /** Seconds, as all times of a skill. */
  CD: 0,
  SkillType: 0,
  CastType: 0,
  /** The next skill of a chain of normal attacks, and when after the cast the slot offers it. */
  NextStepId: '',
  NextStarTime: 0,
  NextEndTime: 0,
  Indicate: 0,
  IndicateRange: 0,
  SearchRule: '',
  /** Change of the caster's speed until the cast ends. */
  SpeedRate: 0,
  PreCastTime: 0,
  PreCastMotion: '',
  PreCastInterrupt: 0,
  CastTime: 0,
  CastMotion: '',
  CastInterrupt: 0,
  SpasticityTime: 0,
  /** When in the cast each group of `Effects` strikes. */
  HitTimes: numbers,
  PreCastEffects: texts,
  Effects: [] as readonly (readonly string[])[],
  /** How high the choice at a level-up raises the skill, and how often it offers it. */
  MaxLevel: 0,
  Weight: 0,
  /** Skills to hold before this upgrade is offered, and the skill that it replaces. */
  Unlock: texts,
  Original: '',
}) {
  get IsReplaceableSkill(): boolean {
    return this.Original !== '';
  }

  get IsNotReplaceableSkill(): boolean {
    return !this.IsReplaceableSkill;
  }

  get IsNotSlotSkill(): boolean {
    return this.Index === 0;
  }

  /** All that can be seen and heard of the skill's hits. */
  getFXList(): string[] {
    return fxOfEffects(this.Effects.flat());
  }
}

/** At level L the value is `BaseValue + LvUpValue * (L - 1)`. */
export class EffectConfig extends row({
  ID: '',
  Type: 0,
  /** Bits of whom it reaches. */
  Target: 0,
  BaseValue: 0,
  LvUpValue: 0,
  ValueType: 0,
  Buff: texts,
  Fx: texts,
  TargetSkills: texts,
  Projectile: 0,
  /** What it means depends on the type. */
  Param: '',
  /** Seconds that a dash takes; 0 is as long as the cast. */
  Time: 0,
  Des: '',
}) {
  getFxList(shown: readonly string[] = []): string[] {
    return [...this.Fx, ...this.Buff.flatMap((id) => ConfigData.buffConfigs.get(id)?.getFxList(shown) ?? [])];
  }
}

export class BuffConfig extends row({
  ID: '',
  Type: 0,
  EffectType: 0,
  /** When the effects run. */
  Occasion: 0,
  Effect: texts,
  /** Seconds at level 1, and more for each further level. */
  Time: 0,
  LvTime: 0,
  Interval: 0,
  SearchRule: '',
  Fx: '',
}) {
  /** `shown` are the buffs that led here: one whose effects give it again ends there. */
  getFxList(shown: readonly string[] = []): string[] {
    if (shown.includes(this.ID)) return [];
    const own = this.Fx ? [this.Fx] : [];
    return [...own, ...fxOfEffects(this.Effect, [...shown, this.ID])];
  }
}

function fxOfEffects(ids: readonly string[], shown?: readonly string[]): string[] {
  return ids.flatMap((id) => ConfigData.effectConfigs.get(id)?.getFxList(shown) ?? []);
}

/** The area in which a skill looks for targets. */
export class SearchConfig extends row({
  ID: '',
  Type: 0,
  Range: 0,
  Length: 0,
  LVRange: 0,
  /** Degrees. */
  Angle: 0,
  LVAngle: 0,
}) {
  GetRange(level: number): number {
    return this.Range + this.LVRange * (level - 1);
  }

  GetAngle(level: number): number {
    return this.Angle + this.LVAngle * (level - 1);
  }
}

/** A visual effect or a sound. */
export class FxConfig extends row({
  ID: '',
  Type: 0,
  Path: '',
  Pos: 0,
  MoveType: 0,
  /** Seconds. */
  StartTime: 0,
  Duration: 0,
  /** 0 is the model's own size. */
  Scale: 0,
  /** Views made before the battle begins. */
  Pool: 0,
}) {}

export class ProjectileConfig extends row({
  ID: 0,
  ProjectileType: 0,
  Res: '',
  Pos: 0,
  Speed: 0,
  /** Degrees that a turning one turns in a frame. */
  RotateAngle: 0,
  /** Seconds. */
  Time: 0,
  MoveType: 0,
  MaxLength: 0,
  /** How far it reaches to touch somebody; 0 touches nobody. */
  Radius: 0,
  /** Bits of what ends it; 0 flies through everything. */
  BulletDisappearType: 0,
  /** 0 is the model's own size. */
  Scale: 0,
  /** Views made before the battle begins. */
  Pool: 0,
}) {}
