/*
 * Checks which kinds and amounts of damage or healing a skill leads to, before they are applied.
 * Each test opens a new battle and puts a recorder in the place of AddDamage, so the results
 * gather in queued instead of being passed on. A table sends one blow through careers, bonuses,
 * luck and defences; further tests take up invincibility, boxes and healing. The order in the
 * queue counts too.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { DamageType, EffectType, EffectValueType, SkillType } from '../../../data/config/skill-codes';
import { loadTables } from '../../../data/fixtures';
import type { AttributeComponent } from '../../../data/stats/attributes';
import type { BattleEntity } from '../fighter/battle-entity';
import { BoxEntity } from '../fighter/box-entity';
import type { DamageInfo } from './damage-info';
import { addHero, makeSkill, openFight } from './fixtures';
import { SkillExecutor } from './skill-executor';

beforeAll(loadTables);

/** The first heroes of their careers. */
const [warrior, archer, wizard] = [101, 102, 103];

let battle: ReturnType<typeof openFight>['battle'];
let queued: DamageInfo[];
beforeEach(() => {
  ({ battle } = openFight());
  queued = [];
  battle.damageComponent.AddDamage = (damage) => queued.push(damage);
});

type Stats = Partial<Record<keyof AttributeComponent, number>>;
const give = (entity: BattleEntity, stats: Stats) => {
  for (const [name, value] of Object.entries(stats))
    entity.attributeComponent[name as 'attack'].roleValue = value!;
};

/** A blow of 1.25 times the attack of 100. */
const blow = (type = SkillType.active) =>
  makeSkill({
    SkillType: type,
    hits: [[{ Type: EffectType.Attribute_Damage, ValueType: EffectValueType.BASE_PERCENT, BaseValue: 1.25 }]],
  });

const { DAMAGE, CRITICAL, GAUARD, Dodge, Thorns, LifeSteal } = DamageType;

// The plain blow is 100 × 1.25 = 125, and a warrior deals a tenth more to a wizard. Bonuses and
// reductions are summed first: 20 and -10 give 125 × 1.1 = 137.5, where one after the other would
// give 135. A normal attack leaves skillDamageAdd out: 125 × (1 + 0.1 - 0.2) = 112.5. A reduction
// of 150 still lets a twentieth through, 6.25.
test.each<[string, [number, number], Stats, Stats, SkillType, [DamageType, number][]]>([
  ['a plain blow', [archer, archer], {}, {}, 2, [[DAMAGE, -125]]],
  ['a warrior among wizards', [warrior, wizard], {}, {}, 2, [[DAMAGE, -137.5]]],
  ['a wizard among warriors', [wizard, warrior], {}, {}, 2, [[DAMAGE, -125]]],
  [
    'what skills add and armour takes',
    [archer, archer],
    { skillDamageAdd: 20 },
    { skillDamageReduce: -10 },
    2,
    [[DAMAGE, -137.5]],
  ],
  [
    'normal attacks, for which other numbers count',
    [archer, archer],
    { skillDamageAdd: 20, damageAdd: 10 },
    { damageReduce: -20 },
    1,
    [[DAMAGE, -112.5]],
  ],
  [
    'armour that nothing should get through',
    [archer, archer],
    {},
    { damageReduce: -150 },
    1,
    [[DAMAGE, -6.25]],
  ],
  [
    'a lucky blow with all that comes back',
    [archer, archer],
    { critical: 100, lifeSteal: 5 },
    { thorns: 10 },
    2,
    [
      [Thorns, -25],
      [LifeSteal, 12.5],
      [CRITICAL, -250],
    ],
  ],
  [
    'a guard, which no luck gets around',
    [archer, archer],
    { critical: 100 },
    { guard: 100 },
    2,
    [[GAUARD, -37.5]],
  ],
  [
    'somebody who is not there',
    [archer, archer],
    { lifeSteal: 5 },
    { dodge: 100, thorns: 10 },
    2,
    [[Dodge, 0]],
  ],
  ['skills that are cast at once', [archer, archer], { critical: 100 }, {}, 6, [[DAMAGE, 0]]],
])('%s', (_, roles, attack, defence, type, expected) => {
  const [hero, other] = roles.map((role, i) => addHero(battle, 30, 30 + i, role)) as [
    BattleEntity,
    BattleEntity,
  ];
  give(hero, attack);
  give(other, defence);
  // The lucky blow doubles 125 to 250. Thorns of 10 and a life steal of 5 are percentages of that,
  // 25 and 12.5, and are queued before the blow itself. A guard lets 0.3 of 125 through, which is
  // 37.5, and a dodge leaves 0 with nothing coming back.
  SkillExecutor.ExecuteSkill(hero, other, blow(type));
  // Rounded, because products such as 125 × 1.1 aren't exact in floating point.
  const seen = queued.map(({ damageType, value }) => [damageType, Number(value.toFixed(3))]);
  expect(seen).toEqual(expected);
});

test('whoever is invincible takes nothing and gives nothing back', () => {
  const [hero, other] = [addHero(battle, 30, 30), addHero(battle, 30, 31)];
  // Without the invincibility a blow of 125 would send 12.5 back.
  give(other, { thorns: 10 });
  other.statusComponent.invincible = 1;
  SkillExecutor.ExecuteSkill(hero, other, blow());
  expect(queued.map(({ damageType, value }) => [damageType, value])).toEqual([[DamageType.Invincible, 0]]);
});

test('a box loses one point, however hard it is struck', () => {
  SkillExecutor.ExecuteSkill(addHero(battle, 30, 30), new BoxEntity(battle), blow());
  expect(queued.map(({ value }) => value)).toEqual([-1]);
});

test('healing goes by the healer’s own maximum', () => {
  const hero = addHero(battle, 30, 30);
  const effect = {
    Type: EffectType.Hp_Recover_Rate,
    ValueType: EffectValueType.BASE_PERCENT,
    BaseValue: 0.2,
  };
  // A fifth of a maximum of 1000 makes 200. The hero isn't hurt, so the queued value isn't cut
  // down to what he lacks.
  SkillExecutor.ExecuteSkill(hero, hero, makeSkill({ hits: [[effect]] }));
  expect(queued.map(({ damageType, value }) => [damageType, value])).toEqual([[DamageType.CURE, 200]]);
});
