/** Skills that no hero casts by himself: pick-ups, rescue, the poison circle and the fire in the haunted house. */
import {
  EffectType,
  EffectValueType,
  ExecuteTime,
  IndicateType,
  SkillType,
  TargetType,
} from '../../../src/data/config/skill-codes';
import { gain, heal, invincible, type Part, show } from './parts';
import { type Spec, skill } from './skill';

const atOnce = (id: string, ...hit: Part[]) =>
  skill(id, {
    slot: 0,
    type: SkillType.moment,
    aim: [IndicateType.Self, 0],
    times: [0, 0, 0],
    hits: [[0, ...hit]],
  } satisfies Spec);

atOnce('101', gain({ moveSpeedRate: 50 }, 8, 'jizou'), show('Skill/yisu'));
atOnce('102', gain({ attackRate: 100 }, 10, 'gongjibuff'), show('Skill/buff'));
/** A fifth of all hit points; the video bonus casts it at level 10 and so heals in full. */
atOnce('103', { ...heal(0.2), LvUpValue: 0.1 }, show('zhiyu', 'Skill/cure'));
/** Rescues at level 50, which makes it 2 seconds and a half. */
atOnce('104', invincible(0.05, 0.05), gain({ moveSpeedRate: 30 }, 2.5, 'jizou'), show('Skill/buff'));

const fixed = (value: number, more: number, target: number): Part => ({
  Type: EffectType.Effect_Damage,
  Target: target,
  BaseValue: value,
  LvUpValue: more,
  ValueType: EffectValueType.EFFECT_VALUE,
});

/** The circle hurts more with every beat that somebody stays outside. */
skill('25', { slot: 0, times: [0, 0, 0], hits: [[0, fixed(5, 3, TargetType.ENEMY)]], effect: '125' });

/** A prop burns for a moment, so that whoever hides behind it can see the end coming. */
skill('42000', {
  slot: 0,
  rest: 12,
  times: [0, 0, 0],
  hits: [
    [
      0,
      {
        Type: EffectType.Add_Buff,
        Target: TargetType.Chest,
        buffs: [
          { does: [fixed(1, 0, TargetType.SELF)], lasts: 2.5, when: ExecuteTime.DISAPPEARS, looks: 'ablaze' },
        ],
      },
      { Type: EffectType.Fx_Effect, Target: TargetType.Chest, looks: ['Skill/fire_god'] },
    ],
  ],
});
