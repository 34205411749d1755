/*
 * Plays whole casts in a small battle and compares hit frames, cooldowns, hit points and aims with
 * expected values. Before each test a fresh fight with two heroes runs for 0.1 seconds, then a
 * listener notes the frame of each damage shown. sword builds the usual skill, with phases of
 * 0.39, 0.6 and 0.2 seconds and two hits, and the tests let time pass in steps that end in a known
 * phase. The last group looks at where a skill is aimed and how its caster turns.
 */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { EffectType, IndicateType, SkillType, TargetType } from '../../../data/config/skill-codes';
import type { SkillConfig } from '../../../data/config/skills';
import { loadTables } from '../../../data/fixtures';
import { SkillInfo } from '../../../data/stats/skill-info';
import type { BattleEntity } from '../fighter/battle-entity';
import { DamageComponent } from '../match/damage-component';
import { addHero, cast, makeSkill, openFight } from './fixtures';
import { SkillUtils } from './skill-utils';

beforeAll(loadTables);

let fight: ReturnType<typeof openFight>;
let hero: BattleEntity;
let other: BattleEntity;
/** Frames in which something hurt, counted from the cast. */
let hits: number[];
beforeEach(() => {
  fight = openFight();
  hero = addHero(fight.battle, 30, 30);
  other = addHero(fight.battle, 30, 32);
  hits = [];
  fight.pass(0.1);
  // Taken after the first 0.1 seconds, so that a hit in the frame right after the cast is noted as
  // 1.
  const begin = fight.battle.frames;
  fight.battle.damageComponent.regist(DamageComponent.SHOW_DAMAGE, hits, () =>
    hits.push(fight.battle.frames - begin),
  );
});

const hurt = { Type: EffectType.Effect_Damage, Target: TargetType.ENEMY, BaseValue: 10 };
/**
 * HitTimes and hits stand behind the given cells, so a test can't replace them through cells.
 */
const sword = (cells: Partial<SkillConfig> = {}) =>
  makeSkill({
    SkillType: SkillType.normal,
    Indicate: IndicateType.Auto_Near_Point,
    IndicateRange: 5,
    PreCastTime: 0.39,
    CastTime: 0.6,
    SpasticityTime: 0.2,
    CD: 1,
    ...cells,
    HitTimes: [0.21, 0.41],
    hits: [[hurt], [hurt]],
  });

describe('a cast', () => {
  // Phases and hits fall on whole frames of 1/60 second. At double speed the wind-up of 0.195
  // seconds takes 12 frames, and the hits at 0.105 and 0.205 need 7 and 13 more: 19 and 25. The
  // active skill isn't sped up: 24 + 13 = 37 and 24 + 25 = 49.
  test.each([
    ['a normal attack', { SkillType: SkillType.normal }, [19, 25], 0.6],
    ['a skill, which has a pace of its own', { SkillType: SkillType.active }, [37, 49], 1.2],
  ])('takes half as long for who attacks twice as fast: %s', (_, cells, frames, seconds) => {
    hero.attributeComponent.attackSpeed.roleValue = 2;
    const skill = sword(cells);
    cast(hero, skill);
    const { statusComponent, weaponComponent } = hero;
    const isBusy = () => statusComponent.isNormalAttacking || statusComponent.isSkillAttacking;
    // Looks shortly before the end and then shortly after it: the phases add up to 1.19 seconds,
    // or 0.595 at double speed.
    fight.pass(seconds - 0.05);
    expect([isBusy(), weaponComponent.CurrentSkillId]).toEqual([true, skill.id]);
    fight.pass(0.1);
    expect([isBusy(), weaponComponent.CurrentSkillId]).toEqual([false, null]);
    expect(hits).toEqual(frames);
  });

  test('without length does everything in the next frame', () => {
    const skill = sword({ PreCastTime: 0, CastTime: 0, SpasticityTime: 0 });
    // Shadows the hit times on a new object, since sword insists on its own. There is one hit
    // only, as a cast strikes at most once a frame, and a time of 0 is due as soon as any time has
    // passed.
    skill.skillConfig = Object.assign(Object.create(skill.skillConfig), { HitTimes: [0] });
    cast(hero, skill);
    fight.pass(1 / 60);
    expect([hits, hero.orderQueue.actionList.length]).toEqual([[1], 0]);
  });

  test('leaves the cooldown waiting until its hits are over', () => {
    cast(hero, sword());
    const { slot } = hero.weaponComponent;
    // Looks at 0.9, 1.1 and 1.6 seconds. The strikes end at 0.39 + 0.6 = 0.99, so the cooldown is
    // still whole at first, then has lost about 0.1 and 0.6, although the recovery lasts until
    // 1.19.
    const left = [0.9, 0.2, 0.5].map((seconds) => {
      fight.pass(seconds);
      return Number(slot[0]!.cd.toFixed(1));
    });
    expect(left).toEqual([1, 0.9, 0.4]);
  });

  test('that replaces another one lets its slot cool down', () => {
    cast(hero, sword());
    // The first cast is past its wind-up by now, so its cooldown of 1 still has to run. If the
    // replacement left it halted, the slot would stand at 1 in the end.
    fight.pass(0.5);
    cast(hero, sword({ SkillType: SkillType.active, Index: 2 }));
    fight.pass(3);
    expect(hero.weaponComponent.slot.slice(0, 2).map(({ cd }) => cd)).toEqual([0, 0]);
  });

  // At 0.2 seconds the wind-up still runs, so the cooldown is dropped and no hit falls. At 0.7 the
  // first hit, due at 0.6, has landed and the second, due at 0.8, is lost; the cooldown stays at 1
  // but may run.
  test.each([
    ['winding up', 0.2, 0, 0],
    ['striking', 0.7, 1, 1],
  ])('that is broken off while %s', (_, seconds, cd, count) => {
    const skill = sword();
    cast(hero, skill);
    fight.pass(seconds);
    const news: string[] = [];
    skill.regist(SkillInfo.SKILL_INTERRUPT, news, () => news.push('interrupted'));
    hero.CleanAction();
    const slot = hero.weaponComponent.slot[0]!;
    const { isNormalAttacking, spasticity } = hero.statusComponent;
    expect([slot.cd, slot.isUpdateCd, isNormalAttacking, spasticity]).toEqual([cd, true, false, 0]);
    // Long enough for a lost hit to show up after all, or for a second notice.
    fight.pass(1);
    expect([news, hits.length]).toEqual([['interrupted'], count]);
  });

  test.each([
    ['counts if he is the player', 2],
    ["doesn't count if he is another", undefined],
  ])('is followed by what was asked for meanwhile, which %s', (_, uses) => {
    fight.battle.playerInfo = uses ? hero : other;
    const next = sword({ Original: 'family' });
    cast(hero, sword());
    hero.AddToCacheOrder(next);
    hero.AddToCacheOrder(next);
    // Three casts of about 1.2 seconds with two hits each make 6 hits. The same skill waits twice,
    // so each follow-up may use up only one entry; the count of 2 is that of the follow-ups.
    fight.pass(3 * 1.25);
    expect(hits).toHaveLength(6);
    expect(fight.battle.skillUserCount.get('family')).toBe(uses);
  });

  test('that reaches nobody is done to the caster, as far as its effects want him', () => {
    const heal = { Type: EffectType.Hp_Recover, Target: TargetType.SELF, BaseValue: 10 };
    hero.currentAttribute.hp = 500;
    // The damage wants an enemy and the healing oneself, so of the two only the healing works on
    // the caster: 500 + 10.
    cast(hero, makeSkill({ CastTime: 0.1, hits: [[hurt, heal]] }));
    fight.pass(0.2);
    expect([hero.currentAttribute.hp, other.currentAttribute.hp]).toEqual([510, 1000]);
  });
});

test('several skills can be cast at once, but only on oneself', () => {
  const heal = { Type: EffectType.Hp_Recover, BaseValue: 10 };
  hero.currentAttribute.hp = 500;
  // The two skills on oneself heal 10 each, from 500 to 520; the one aimed at the front ends
  // without effect.
  for (const Indicate of [IndicateType.Self, IndicateType.Self, IndicateType.Front])
    SkillUtils.CastAtOnce(hero, makeSkill({ Indicate, hits: [[heal]] }));
  fight.pass(0.1);
  expect(hero.currentAttribute.hp).toBe(520);
});

describe('an aim', () => {
  // Gives the aimed point as an offset from the hero, who stands at 30, 30.
  const aim = (Indicate: IndicateType, IndicateRange: number) => {
    const skill = makeSkill({ Indicate, IndicateRange });
    SkillUtils.SetSkillTarget(skill, hero.moveComponent, fight.battle.entityComponent, hero);
    const { x, z } = skill.targetPoint;
    return { found: skill.skillTarget, x: x - 30, z: z - 30, skill };
  };

  // The friend is only 1 away and still passed over. A range of 5 finds an enemy at 5.4 but not at
  // 5.6, so it isn't simply compared with the distance between the two positions.
  test.each([
    ['at the nearest enemy', 5.4, true],
    ['straight ahead, if all are too far', 5.6, false],
  ])('goes past a friend, %s', (_, distance, isFound) => {
    addHero(fight.battle, 30, 31).campElementComponent.Camp = hero.campElementComponent.Camp;
    other.moveComponent.pos = { x: 30 + distance, y: 0, z: 30 };
    fight.pass(0.1);
    const { found, x, z } = aim(IndicateType.Auto_Near_Point, 5);
    expect(found).toEqual(isFound ? [other] : []);
    // With nobody found the point lies the full range ahead of the hero, here 5 along z.
    expect([x, z]).toEqual((isFound ? [distance, 0] : [0, 5]).map((part) => expect.closeTo(part)));
  });

  test('at somebody at random finds neither friends nor who is too far, but some place or other', () => {
    other.campElementComponent.Camp = hero.campElementComponent.Camp;
    // At 5.1 this enemy is already too far, although the aim at the nearest one still reaches 5.4.
    addHero(fight.battle, 30, 35.1);
    const { found, skill } = aim(IndicateType.RandomEnemy, 5);
    expect(found).toEqual([]);
    expect(skill.targetPoint.distanceTo(hero.moveComponent.pos)).toBeCloseTo(5);
  });

  test('turns its caster before he strikes', () => {
    other.moveComponent.pos = { x: 28, y: 0, z: 30 };
    fight.pass(0.1);
    cast(hero, sword());
    // Still within the wind-up of 0.39 seconds, so the turn can't have waited for a hit.
    fight.pass(0.1);
    expect(hero.moveComponent.forward.x).toBeCloseTo(-1);
  });
});
