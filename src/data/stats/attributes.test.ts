/*
 * Checks how stats are put together from their parts, how skill effects change them, and how they
 * are rebuilt from passive skills. The first tests work on bare `AttributeComponent` objects and
 * call `changeStats` directly. The later ones go through `AttributeUtils`, with items, a hero and
 * a hand-made holder, to show that a rebuild neither doubles nor loses anything. The tables are
 * loaded once beforehand, and the last test adds its own rows to them.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import { ConfigData } from '../config/config-data';
import { CastType, EffectType, EffectValueType, TargetType } from '../config/skill-codes';
import { EffectConfig, SkillConfig } from '../config/skills';
import { loadTables, startWith } from '../fixtures';
import { CreateItem } from '../records/create-item';
import type { ItemInfo } from '../records/item-info';
import { changeStats } from './attribute-modifiers';
import { AttributeUtils } from './attribute-utils';
import { AttributeComponent, BaseFloatAttribute } from './attributes';
import { ComponentHolder } from './component-holder';
import { SkillComponent } from './skill-component';
import { SkillInfo } from './skill-info';

beforeAll(loadTables);

const statsOf = (item: ItemInfo) => item.GetComponent(AttributeComponent)!;

// Critical has 10 + 5 = 15 points and reads 0.15, while attack is no rate and reads 3 + 1.5 = 4.5.
// Critical damage reads 2 with nothing assigned, so it doesn't start from zero like the others.
test('a stat is the sum of its parts, a rate a hundredth of it', () => {
  const { critical, attack, criticalDamage } = new AttributeComponent();
  Object.assign(critical, { roleValue: 10, skillValue: 5 });
  Object.assign(attack, { roleValue: 3, buffValue: 1.5 });
  expect([critical.value, attack.value]).toEqual([0.15, 4.5]);
  expect(criticalDamage.value).toBe(2);
});

/** A fighter with 1,000 hit points, 100 attack, an attack a second, 4 units a second and 11 degrees a frame. */
function fighter(): AttributeComponent {
  // A role value of 10 for turning is felt as 11, which the rows below build on: 9 more gives 20,
  // doubling gives 22 and halving gives 5.5.
  const stats = new AttributeComponent();
  const own = { maxHp: 1000, attack: 100, attackSpeed: 1, moveSpeed: 4, rotateSpeed: 10 };
  for (const [name, value] of Object.entries(own)) stats[name as keyof typeof own].roleValue = value;
  return stats;
}

/**
 * Names of the getters that combine a stat with its rate, so a misspelt one in the table fails
 * type checking.
 */
type Felt = Extract<keyof AttributeComponent, `${string}Value`>;

describe('a skill that gives', () => {
  // The amount is first + more × (level − 1). At level 3, 20 + 5 × 2 = 30 raises attack from 100
  // to 130; at level 200, 1 + 199 = 200 raises hit points to 1200. Rates scale the stat instead:
  // −60 leaves 4 × 0.4 = 1.6 units a second.
  test.each<[string, EffectType, perLevel: [first: number, more: number], level: number, Felt, number]>([
    ['20 attack, and 5 more with each level', EffectType.Attack_Add, [20, 5], 3, 'attackValue', 130],
    ['20 % attack', EffectType.Attack_Rate, [20, 0], 1, 'attackValue', 120],
    ['half an attack a second', EffectType.Attack_Speed, [0.5, 0], 1, 'attackSpeedValue', 1.5],
    ['30 % attack speed', EffectType.Attack_Speed_Rate, [30, 0], 1, 'attackSpeedValue', 1.3],
    ['a quicker step', EffectType.Move_Speed, [0.5, 0.5], 2, 'moveSpeedValue', 5],
    ['slow feet', EffectType.Move_Speed_Rate, [-60, 0], 1, 'moveSpeedValue', 1.6],
    ['a hit point with each level', EffectType.Max_Hp_Add, [1, 1], 200, 'maxHpValue', 1200],
    ['a tenth more hit points', EffectType.Max_Hp_Add_Rate, [10, 0], 1, 'maxHpValue', 1100],
    ['quicker turns', EffectType.Rotate_Speed, [9, 0], 1, 'rotateSpeedValue', 20],
    ['turns twice as quick', EffectType.Rotate_Speed_Add, [100, 0], 1, 'rotateSpeedValue', 22],
    ['slower turns', EffectType.Rotate_Speed_Del, [-50, 0], 1, 'rotateSpeedValue', 5.5],
  ])('%s', (_, Type, [BaseValue, LvUpValue], level, felt, expected) => {
    const stats = fighter();
    changeStats(stats, 'skillValue', new EffectConfig({ Type, BaseValue, LvUpValue }), { level });
    // Compared closely rather than exactly, because fractions such as 0.4 and 1.3 have no exact
    // binary form.
    expect(stats[felt]).toBeCloseTo(expected, 9);
  });

  // Expected values are complete: a stat that moves without being listed fails the case. Cure
  // gives 5 rather than 0.05 because it isn't a rate. The last row moves two stats, as
  // `changeStats` adds to each stat listed for the effect.
  test.each<[EffectType, value: number, Partial<Record<keyof AttributeComponent, number>>]>([
    [EffectType.Dodge_Add, 5, { dodge: 0.05 }],
    [EffectType.Critical_Add, 5, { critical: 0.05 }],
    [EffectType.Cure_Add, 5, { cure: 5 }],
    [EffectType.Life_Steal_Add, 5, { lifeSteal: 0.05 }],
    [EffectType.Guard_Add, 5, { guard: 0.05 }],
    [EffectType.Skill_Damage_Add, 5, { skillDamageAdd: 0.05 }],
    [EffectType.Skill_Cd_Del, 5, { cdReduceRate: 0.05 }],
    [EffectType.Skill_Damage_Reduce, -10, { skillDamageReduce: -0.1, damageReduce: -0.1 }],
  ])('effect %i changes nothing else', (Type, BaseValue, expected) => {
    const stats = new AttributeComponent();
    const before = stats.attributes.map(({ value }) => value);
    changeStats(stats, 'buffValue', new EffectConfig({ Type, BaseValue }), { level: 1 });
    // `icon` counts from 1 in the order of `attributes`, so `icon - 1` finds the value from
    // before. A stat added out of that order would be compared with another one's value.
    const changed = Object.entries(stats).filter(
      ([, stat]) => stat instanceof BaseFloatAttribute && stat.value !== before[stat.icon - 1],
    );
    expect(Object.fromEntries(changed.map(([name, stat]) => [name, stat.value]))).toEqual(expected);
  });
});

test.each([
  ['as it is', EffectValueType.NONE, 0.5],
  ['on top of what role and equipment give', EffectValueType.BASE_VALUE, 120.5],
  ['as a part of that', EffectValueType.BASE_PERCENT, 60],
])('a value counts %s, and goes as it came', (_, ValueType, amount) => {
  const stats = new AttributeComponent();
  const { attack } = stats;
  Object.assign(attack, { roleValue: 100, equipValue: 20, skillValue: 30 });
  const effect = new EffectConfig({ Type: EffectType.Attack_Add, BaseValue: 0.5, ValueType });
  changeStats(stats, 'buffValue', effect, { level: 1 });
  expect(attack.buffValue).toBe(amount);
  // Taking back works the amount out again instead of remembering it. It comes to exactly 0
  // because role and equipment values are the same as when it was added.
  changeStats(stats, 'buffValue', effect, { level: 1 }, -1);
  expect(attack.buffValue).toBe(0);
});

// A rate of −130 would turn 10 into −3. The floor of a fifth keeps it at 10 × 0.2 = 2.
test('hindrances leave everyone a fifth of his speed', () => {
  const stats = new AttributeComponent();
  for (const name of ['moveSpeed', 'attackSpeed', 'rotateSpeed'] as const) {
    stats[name].skillValue = 10;
    stats[`${name}Rate`].buffValue = -130;
  }
  expect([stats.moveSpeedValue, stats.attackSpeedValue, stats.rotateSpeedValue]).toEqual([2, 2, 2]);
});

// Whole numbers show no decimals, others are rounded to one, and rates get a percent sign with one
// decimal. The split drops the label before the colon.
test.each([
  ['attack', 150, '150'],
  ['attack', 4.25, '4.3'],
  ['critical', 5, '5.0%'],
] as const)('%s of %d reads %s', (name, value, text) => {
  const stat = new AttributeComponent()[name];
  stat.skillValue = value;
  expect(stat.GetString().split(': ')[1]).toBe(text);
});

// The first 5 differs from the starting 0 and the 6 from the 5; the repeated 5 is committed too,
// yet brings no notice.
test('a value that stays the same is no news', () => {
  const { attack } = new AttributeComponent();
  let news = 0;
  attack.regist(BaseFloatAttribute.PROPERTY_CHANGE, {}, () => {
    news += 1;
  });
  for (const value of [5, 5, 6]) {
    attack.skillValue = value;
    attack.commit();
  }
  expect(news).toBe(2);
});

// The row's stats arrive as passive skills. Each refresh resets the skill part before adding, so
// attack stays 75 instead of growing to 225, and critical damage returns to its start of 2.
test('a weapon has the stats of its row, however often they are worked out', () => {
  const bow = CreateItem(10002, 1);
  for (let i = 0; i < 3; i++) AttributeUtils.RefreshSingleAttribute(bow);
  const { attack, maxHp, moveSpeed, criticalDamage, rotateSpeed } = statsOf(bow);
  expect([attack.value, maxHp.value, criticalDamage.value, rotateSpeed.value]).toEqual([75, 14, 2, 0]);
  expect(moveSpeed.value).toBeCloseTo(4.5, 6);
});

test('a hero has what he wears on top of his own', async () => {
  const { appData } = await startWith();
  const { role } = appData.roleData;
  // Read anew at each call. `own` has to be taken before the first full refresh, which adds the
  // sword to the same skill part.
  const attack = () => role.GetComponent(AttributeComponent)!.attack.value;
  const own = attack();
  const sword = statsOf(role.getEquipItems()[0]!).attack.value;
  AttributeUtils.RefreshAllAttribute(role);
  expect(attack()).toBe(own + sword);
  const rune = CreateItem(10002, 1); // a rune counts by its skills alone
  role.AddRune(0, rune);
  // Starts over from the hero, equipment and runes together, so the sword counts once although
  // this is the second refresh. The 75 is the attack of the same item in the test above.
  AttributeUtils.RefreshAllAttribute(role);
  expect(attack()).toBe(own + sword + 75);
});

// Each case differs from the first in one condition: `rebuild` skips skills that aren't passive,
// and `run` skips stat effects whose target doesn't include the holder.
test.each([
  ['a passive skill', CastType.PASSIVE, TargetType.SELF, 7],
  ['a skill that has to be cast', CastType.ACTIVE, TargetType.SELF, 0],
  ['what is meant for enemies', CastType.PASSIVE, TargetType.ENEMY, 0],
])('%s counts for its holder as it should', (_, castType, Target, attack) => {
  ConfigData.effectConfigs.set(
    'gift',
    new EffectConfig({ Type: EffectType.Attack_Add, BaseValue: 7, Target }),
  );
  // The effect sits in the first inner list because a rebuild reads just the first hit of a skill.
  // Each case overwrites the `gift` rows of the one before.
  ConfigData.skillConfigs.set('gift', new SkillConfig({ CastType: castType, Effects: [['gift']] }));
  const [holder, stats, skills] = [new ComponentHolder(), new AttributeComponent(), new SkillComponent()];
  skills.skills = [new SkillInfo('gift')];
  holder.AddComponent(stats);
  holder.AddComponent(skills);
  AttributeUtils.RefreshSingleAttribute(holder);
  expect(stats.attack.value).toBe(attack);
});
