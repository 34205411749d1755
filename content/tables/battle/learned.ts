/** What heroes learn in a battle, one choice a level: strength for good, or one spell for the fifth button. */
import { EffectType } from '../../../src/data/config/skill-codes';
import { around, flinch, gain, heal, healOverTime, hurt, invincible, push, show, slow, stun } from './parts';
import { oneself, passive, type Spec, skill } from './skill';
import { perLevel } from './traits';

/**
 * The third number counts for each level taken: 51 at its highest level comes to 5 x 15 = 75. IDs
 * must differ from those of all other skills, as `passive` throws on a number in use.
 */
const gifts: readonly [id: string, type: number, aLevel: number, maxLevel: number][] = [
  ['51', EffectType.Attack_Rate, 15, 5],
  ['52', EffectType.Max_Hp_Add_Rate, 25, 5],
  ['53', EffectType.Attack_Speed_Rate, 15, 5],
  ['54', EffectType.Move_Speed_Rate, 10, 3],
  ['55', EffectType.Critical_Add, 14, 5],
  ['56', EffectType.Dodge_Add, 8, 4],
  ['57', EffectType.Life_Steal_Add, 8, 4],
  ['58', EffectType.Guard_Add, 12, 4],
  ['59', EffectType.Skill_Damage_Add, 25, 5],
  ['60', EffectType.Skill_Cd_Del, 15, 4],
  ['61', EffectType.Skill_Damage_Reduce, -10, 4],
];
// With weight 10 against the spells' 6, a single gift counts for more in the choice than a single
// spell.
for (const [id, type, value, maxLevel] of gifts)
  passive(id, [perLevel(type, value)], { choice: { weight: 10, maxLevel } });

/**
 * Slot, choice and times can't be set by a spell, as the type leaves them out; motions and aim are
 * defaults that it may replace.
 */
const spell = (id: string, spec: Omit<Spec, 'slot' | 'choice' | 'times'>) =>
  skill(id, {
    slot: 5,
    times: [0.05, 0.3, 0],
    motions: ['', 'Atk_2'],
    choice: { weight: 6, maxLevel: 3 },
    aim: oneself,
    ...spec,
  });

// The second number is added for each level after the first: 2.5 seconds at level 1, 3.5 at level
// 3.
spell('11', {
  rest: 26,
  hits: [[0.05, invincible(2.5, 0.5), show('Skill/buff')]],
});
spell('12', {
  rest: 14,
  hits: [[0.05, gain({ moveSpeedRate: 60 }, 4, 'jizou', 1), show('Skill/yisu')]],
});
spell('13', {
  rest: 18,
  reach: around(3.5),
  start: [show('nova_wind', 'Skill/stun')],
  hits: [[0.15, hurt(0.4), stun(1)]],
});
spell('14', {
  rest: 18,
  hits: [[0.05, gain({ attackSpeedRate: 45 }, 5, 'gongjibuff', 1), show('Skill/buff')]],
});
spell('15', {
  rest: 15,
  reach: around(3.5),
  start: [show('nova_wind', 'Archer/step')],
  hits: [[0.12, hurt(0.5), flinch(0.2), push(3.5), slow(40, 2)]],
});
spell('16', {
  rest: 24,
  hits: [[0.05, healOverTime(0.4, 5), show('Skill/cure')]],
});
// Heals at once, where 16 spreads its healing over five seconds.
spell('17', {
  rest: 22,
  hits: [[0.05, heal(0.25), show('zhiyu', 'Skill/cure')]],
});
