/*
 * Plays whole casts, from wind-up to recovery, and checks movement, interruption, cooldowns,
 * reach, arrows and warnings. Each test makes its own skills from small rows and casts them from a
 * slot in a fresh fight. Results are mostly read as wounds, the number of blows somebody has
 * taken.
 */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import {
  BuffType,
  CastInterrupt,
  EffectType,
  ExecuteTime,
  FindRangeType,
  IndicateType,
  TargetType,
} from '../../../data/config/skill-codes';
import type { SearchConfig, SkillConfig } from '../../../data/config/skills';
import { loadTables } from '../../../data/fixtures';
import type { BattleEntity } from '../fighter/battle-entity';
import { addHero, cast, makeSkill, openFight } from './fixtures';

beforeAll(loadTables);

let fight: ReturnType<typeof openFight>;
let hero: BattleEntity;
beforeEach(() => {
  fight = openFight();
  hero = addHero(fight.battle, 30, 30);
});

const frame = 1 / 60;
const self = { Target: TargetType.SELF };
/**
 * With 100 attack this costs 10 of 1000 hit points, so wounds counts one such blow as 1.
 */
const hurt = { Type: EffectType.Effect_Damage, Target: TargetType.ENEMY, BaseValue: 10 };
/**
 * A buff for an arrow to carry: it does its damage when the arrow hits, and its 9 seconds outlast
 * the flight.
 */
const touch = { Occasion: ExecuteTime.HIT, Time: 9, does: [hurt] };
const atNearest = { Indicate: IndicateType.Auto_Near_Point, IndicateRange: 20 };
const halfSeconds = { PreCastTime: 0.5, CastTime: 0.5, SpasticityTime: 0.5 };
const wounds = (people: BattleEntity[]) =>
  people.map(({ currentAttribute }) => (1000 - currentAttribute.hp) / 10);

// The four speeds belong to wind-up, strike, recovery and the time after. Running is 6 units a
// second, and a SpeedRate of -0.5 makes that 3.
test.each<[string, Partial<SkillConfig>, number[]]>([
  ['is slowed until the blow is done, and stands still to recover', { SpeedRate: -0.5 }, [3, 3, 0, 6]],
  ['may have to stand still to wind up', { PreCastInterrupt: CastInterrupt.Spasticity }, [0, 6, 0, 6]],
  ['may have to stand still to strike', { CastInterrupt: CastInterrupt.Spasticity }, [6, 0, 0, 6]],
])('who casts while he runs %s', (_, cells, speeds) => {
  hero.statusComponent.isMove = 1;
  cast(hero, makeSkill({ ...halfSeconds, ...cells }));
  // Each round takes half a second, the length of one phase. Only 13 frames from the middle on are
  // measured, and the last two are left out, so that a change at the border does not blur the
  // speed.
  const seen = speeds.map(() => {
    fight.pass(0.25);
    const { z } = hero.moveComponent.pos;
    fight.pass(0.25 - 2 * frame);
    const way = hero.moveComponent.pos.z - z;
    fight.pass(2 * frame);
    return way / (0.25 - 2 * frame);
  });
  expect(seen).toEqual(speeds.map((speed) => expect.closeTo(speed)));
});

test.each([
  ['a stun', EffectType.Stun, 0, 0],
  ['an interruption', EffectType.Intterrupt, 0, 0],
  ['no interruption, if he is proof against it,', EffectType.Intterrupt, 1, 1],
])('%s saves from the blow that somebody winds up', (_, Type, immune, count) => {
  const other = addHero(fight.battle, 30, 31);
  other.statusComponent.immuneInterrupt = immune;
  cast(other, makeSkill({ ...halfSeconds, ...atNearest, hits: [[hurt]] }));
  // Still inside the wind-up of 0.5 seconds, so the curse comes before the blow.
  fight.pass(0.2);
  // SELF within a buff means whoever bears it, here the one who winds up.
  const curse = { Type: BuffType.Defbuff, Time: 0.1, does: [{ ...self, Type }] };
  cast(hero, makeSkill({ ...atNearest, hits: [[{ Type: EffectType.Add_Buff, buffs: [curse] }]] }));
  fight.pass(1);
  expect(wounds([hero])).toEqual([count]);
});

test('who is a quarter quicker waits a fifth less for his skills, and a turned clock brings them back sooner', () => {
  hero.attributeComponent.cdReduceRate.roleValue = 25;
  const great = makeSkill({ Index: 2, CD: 10, Original: 'great' });
  const slot = hero.weaponComponent.slot[1]!;
  // The effect that turns the clock finds its slot by the original skill, so the slot has to know
  // it.
  slot.orignSkill = great;
  cast(hero, great);
  fight.pass(frame);
  // 10 seconds divided by 1.25.
  expect(slot.cd).toBe(8);
  const back = { Type: EffectType.Change_Skill_Current_Cd, BaseValue: -5, TargetSkills: ['great'] };
  cast(hero, makeSkill({ Index: 3, hits: [[back]] }));
  fight.pass(frame);
  // Only close to 3, since the clock also runs on while the second skill is cast.
  expect(slot.cd).toBeCloseTo(3, 1);
});

test('a skill of level 3 reaches farther and lasts longer', () => {
  // At level 3 the range is 2 + 2 * 1 = 4. The target's own size counts as well, which puts 4.4
  // within reach and 4.6 outside.
  const people = [4.4, 4.6].map((distance) => addHero(fight.battle, 30, 30 + distance));
  const stun = {
    Type: BuffType.Defbuff,
    Time: 0.5,
    LvTime: 0.2,
    does: [{ ...self, Type: EffectType.Stun }],
  };
  const skill = makeSkill({
    search: { Type: FindRangeType.FrontSector, Range: 2, LVRange: 1, Angle: 90 },
    hits: [[{ Type: EffectType.Add_Buff, Target: TargetType.ENEMY, buffs: [stun] }]],
  });
  skill.level = 3;
  cast(hero, skill);
  // The stun lasts 0.5 + 2 * 0.2 = 0.9 seconds: it still holds at 0.85 and is gone at 0.95.
  const stunned = [0.85, 0.1].map((seconds) => {
    fight.pass(seconds);
    return people.map(({ statusComponent }) => statusComponent.stun);
  });
  expect(stunned).toEqual([
    [1, 0],
    [0, 0],
  ]);
});

describe('two hits', () => {
  /** At the caster's back, before him, behind that one, and far ahead. */
  const places = [-0.9, 2, 3, 6];

  // The one at the back, 0.9 away, is struck because he touches the caster, and he is also the
  // nearest. In the multistage case the range is 3 and then 6, so the farthest is struck once.
  test.each<[string, Partial<SearchConfig>, number[]]>([
    ['in a sector, and whoever touches the caster', { Type: FindRangeType.FrontSector }, [2, 2, 2, 0]],
    ['on the nearest alone', { Type: FindRangeType.NearFrontSector }, [2, 0, 0, 0]],
    ['of which the second reaches twice as far', { Type: FindRangeType.MultistageFrontSector }, [2, 2, 2, 1]],
    ['in a band', { Type: FindRangeType.Rect, Range: 1, Length: 2 }, [2, 2, 0, 0]],
  ])('%s', (_, search, counts) => {
    const people = places.map((way) => addHero(fight.battle, 30, 30 + way));
    cast(
      hero,
      makeSkill({
        CastTime: 1,
        HitTimes: [0.1, 0.2],
        search: { Range: 3, Angle: 90, ...search },
        hits: [[hurt], [hurt]],
      }),
    );
    fight.pass(0.5);
    expect(wounds(people)).toEqual(counts);
  });
});

describe('an arrow', () => {
  // The arrow's damage comes from the buff it carries. A RotateAngle of 0 lets it fly straight on.
  const arrow = (Type: EffectType, RotateAngle = 0) =>
    makeSkill({
      ...atNearest,
      hits: [
        [{ Type, buffs: [touch], shot: { Speed: 12, Time: 3, Radius: 0.3, RotateAngle, ProjectileType: 5 } }],
      ],
    });

  test.each([
    ['misses who runs aside', 0, 0],
    ['that turns after him does not', 6, 1],
  ])('%s', (_, RotateAngle, count) => {
    // At speed 12 the arrow needs about 0.8 seconds for the 10 units, in which he runs some 5
    // units aside.
    const runner = addHero(fight.battle, 30, 40);
    runner.moveComponent.forward = { x: 1, y: 0, z: 0 };
    runner.moveComponent.rotateDirection = { x: 1, y: 0, z: 0 };
    runner.statusComponent.isMove = 1;
    fight.pass(0.1);
    cast(hero, arrow(EffectType.Direction_Bullet, RotateAngle));
    fight.pass(2);
    expect(wounds([runner])).toEqual([count]);
  });

  test('is poisoned as long as its archer has poison', () => {
    const other = addHero(fight.battle, 30, 34);
    const poisons = { Type: EffectType.Add_Buff, Target: TargetType.BULLET, buffs: [touch] };
    // A buff on the archer that, before each attack, puts one more touch on the arrow. Such an
    // arrow wounds twice, a plain one once.
    const poison = { Occasion: ExecuteTime.ATTACK_BEFORE, Time: 9, does: [poisons] };
    const drink = makeSkill({ hits: [[{ ...self, Type: EffectType.Add_Buff, buffs: [poison] }]] });
    const [flask] = drink.buffConfigs;
    const wash = makeSkill({ hits: [[{ ...self, Type: EffectType.Remove_Buff }]] });
    // The row must name the very buff that drink gave, whereas a nested buff row would get a new
    // id. So the id is written in afterwards.
    Object.assign(wash.effects[0]!, { Buff: [flask!.ID] });
    const counts = [drink, wash].map((skill) => {
      cast(hero, skill);
      fight.pass(0.1);
      cast(hero, arrow(EffectType.Direct_Bullet));
      fight.pass(1);
      return wounds([other])[0];
    });
    // Wounds add up over both shots: 2 from the poisoned arrow, then 1 from the plain one.
    expect(counts).toEqual([2, 3]);
  });
});

test.each<[string, Partial<SearchConfig>, boolean[]]>([
  ['a sector', { Type: FindRangeType.FrontSector, Range: 4, Angle: 90 }, [true, false, false]],
  ['a band', { Type: FindRangeType.Rect, Range: 1, Length: 8 }, [true, true, false]],
])('%s warns of itself before the blow falls', (_, search, expected) => {
  // Straight ahead at 3 and at 7 units, and one 2 aside and 1.5 ahead. The last is about 53
  // degrees off, outside the 45 on either side of a sector of 90, and too far aside for the band.
  const places = [
    [30, 33],
    [30, 37],
    [32, 31.5],
  ] as const;
  const people = places.map(([x, z]) => addHero(fight.battle, x, z));
  const warning = { Type: EffectType.Pos_Fall_Warn, shot: { Time: 1, ProjectileType: 2 } };
  cast(hero, makeSkill({ PreCastTime: 1, search, start: [warning], hits: [[hurt]] }));
  fight.pass(0.5);
  const { warnComponent } = fight.battle;
  expect(people.map(({ moveComponent }) => warnComponent.isInSkillRange(moveComponent))).toEqual(expected);
  fight.pass(1);
  // Those who were warned, and nobody else, must be struck once.
  expect(wounds(people)).toEqual(expected.map(Number));
  expect(warnComponent.casts).toEqual([]);
});
