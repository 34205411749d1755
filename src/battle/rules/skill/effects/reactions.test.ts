/*
 * Runs one effect at a time on a fresh pair of heroes and checks what it does to position, state,
 * looks or slots as time passes. The helper effect wraps the effect in a skill with a single hit,
 * and run hands that skill straight to SkillExecutor, so there is no slot and no wind-up. Time
 * moves only through fight.pass, so each test first acts, then lets seconds pass, then looks.
 */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { EffectType, ExecuteTime } from '../../../../data/config/skill-codes';
import { loadTables } from '../../../../data/fixtures';
import { SkillInfo } from '../../../../data/stats/skill-info';
import { ColorComponent } from '../../entity/components/color-component';
import { HeroModelComponent } from '../../entity/components/hero-model-component';
import { MoveComponent } from '../../entity/components/move-component';
import { BattleEntity } from '../../fighter/battle-entity';
import { addHero, makeSkill, openFight } from '../fixtures';
import { SkillExecutor } from '../skill-executor';

beforeAll(loadTables);

let fight: ReturnType<typeof openFight>;
let hero: BattleEntity;
let other: BattleEntity;
beforeEach(() => {
  fight = openFight();
  hero = addHero(fight.battle, 30, 30);
  other = addHero(fight.battle, 30, 32);
});

/**
 * One decimal is enough to compare places with toEqual despite the small errors of moving frame by
 * frame.
 */
const round = (value: number) => Number(value.toFixed(1));
const effect = (Type: EffectType, Param = '', BaseValue = 0) =>
  makeSkill({ CastTime: 0.5, hits: [[{ Type, Param, BaseValue }]] });
const run = (skill: SkillInfo, target: BattleEntity) => SkillExecutor.ExecuteSkill(hero, target, skill);

describe('a push', () => {
  test.each([
    ['away from who pushes', '1', [36, 38]],
    ['to where he looks', '2', [38, 34]],
    ['aside', '3', [33, 39]],
    ['nowhere, if the table names no way', '7', [33, 34]],
  ])('leads %s', (_, way, place) => {
    // The hero stands at (30, 30) and the other at (33, 34), an offset of (3, 4) with length 5.
    // Pushed 5 units straight away he lands on (36, 38); along the hero's view, here x, on (38,
    // 34); aside on (33, 39).
    hero.moveComponent.forward = { x: 1, y: 0, z: 0 };
    other.moveComponent.pos = { x: 33, y: 0, z: 34 };
    run(effect(EffectType.Hit_Back_Move, way, 5), other);
    fight.pass(0.3);
    const { x, z } = other.moveComponent.pos;
    expect([x, z].map(round)).toEqual(place);
  });

  test('ends where the floor does', () => {
    other.moveComponent.pos = { x: 30, y: 0, z: 59 };
    // Five units from z 59 would lead to 64, but the floor is 60 wide.
    run(effect(EffectType.Hit_Back_Move, '1', 5), other);
    fight.pass(0.3);
    expect(other.moveComponent.pos.z).toBeGreaterThanOrEqual(59);
    expect(other.moveComponent.pos.z).toBeLessThan(60);
  });
});

test('who is proof against blows is seen to be hit, but not held', () => {
  const seen: string[] = [];
  // The listener sits on the hero who strikes, not on the one who is struck. Only the last part of
  // the path is kept.
  hero.regist(BattleEntity.PLAYER_BULLET_FX, seen, (...[fx]) => {
    seen.push(fx.split('/').pop()!);
  });
  // Both rounds use the same target, one after the other, so the first hold has to be over before
  // the second begins. The hold of 0.2 seconds is looked at after 0.18 and again 0.3 later.
  const held = [0, 1].map((immune) => {
    other.statusComponent.immuneHitMotion = immune;
    run(effect(EffectType.Play_Hited, '', 0.2), other);
    fight.pass(0.18);
    const { isHited } = other.statusComponent;
    fight.pass(0.3);
    return [isHited, other.statusComponent.isHited];
  });
  expect([held, seen]).toEqual([
    [
      [1, 0],
      [0, 0],
    ],
    ['21_shouji', '21_shouji'],
  ]);
});

test.each([
  ['covers its way during the cast', 10, 40, 0],
  ['stops at the edge of the floor, and so does the skill', 40, 60, 1],
])('a dash %s', (_, way, end, breaks) => {
  const skill = effect(EffectType.Hero_Compel_Move, '2', way);
  let news = 0;
  skill.regist(SkillInfo.SKILL_INTERRUPT, skill, () => (news += 1));
  // The dash leads along z from 30 and would run into the other hero at 32, so he is put in a
  // corner.
  other.moveComponent.pos = { x: 5, y: 0, z: 5 };
  run(skill, hero);
  fight.pass(0.7);
  // A way of 10 ends at 40. A way of 40 would end at 70 and is cut off at 60, where the floor
  // stops.
  expect(hero.moveComponent.pos.z).toBeGreaterThan(end - 1.5);
  expect(hero.moveComponent.pos.z).toBeLessThan(end + 0.01);
  // Tells only whether the interruption was announced, as it may be announced more than once.
  expect(Math.min(news, 1)).toBe(breaks);
});

test('a spin turns the model step by step and then back to where its owner looks', () => {
  let steps = 0;
  hero.modelComponent.regist(HeroModelComponent.QUATERNION_CHANGE, hero, () => (steps += 1));
  const turns: boolean[] = [];
  hero.moveComponent.regist(MoveComponent.DIRECTION_CHANGE, hero, () =>
    turns.push(hero.moveComponent.IsChangDirection),
  );
  run(effect(EffectType.Hero_Rotate), hero);
  fight.pass(1);
  // The cast time of 0.5 seconds is 30 frames, so the model has to turn in about every one of
  // them.
  expect(steps).toBeGreaterThan(29);
  // IsChangDirection is off while the spin lasts and on again afterwards.
  expect(turns).toEqual([false, true]);
  expect(hero.modelComponent.quaternion.y).toBe(0);
});

describe('looks that a buff changes come back', () => {
  // The effect runs when the buff is added and is taken back when the buff ends, after 0.2 seconds
  // unless told otherwise. A pass of 0.3 therefore outlasts it.
  const during = (Type: EffectType, Param: string, Time = 0.2) => {
    const buff = { Occasion: ExecuteTime.ADD, Time, does: [{ Type, Param }] };
    run(makeSkill({ hits: [[{ Type: EffectType.Add_Buff, buffs: [buff] }]] }), other);
  };

  test.each([
    ['1,0,0', [1, 0, 0, 1]],
    ['red,0.5', [1, 0.5, 1, 1]],
  ])('a tint of %s', (text, colour) => {
    // Each change is recorded: first the tint, then white when the buff ends. A channel that is
    // missing or no number counts as 1, so 'red,0.5' gives [1, 0.5, 1, 1].
    const seen: number[][] = [];
    other.colorComponent.regist(ColorComponent.COLOR_CHANGE, seen, () =>
      seen.push(Object.values(other.colorComponent.modelColor)),
    );
    during(EffectType.Color_Change, text);
    fight.pass(0.3);
    expect(seen).toEqual([colour, [1, 1, 1, 1]]);
  });

  test('a cloak, under which nobody is hunted', () => {
    hero.hateComponent.addHate(other, 1);
    other.hateComponent.addHate(hero, 1);
    during(EffectType.Cloaking_Change, '1');
    expect([other.colorComponent.Cloaking, hero.hateComponent.isHate(other)]).toEqual([true, false]);
    fight.pass(0.3);
    expect(other.colorComponent.Cloaking).toBe(false);
  });

  test.each([
    ['first', [0.5, 0.2]],
    ['second', [0.2, 0.5]],
  ])('two cloaks, when the longer one ends that came %s', (_, times) => {
    for (const time of times) during(EffectType.Cloaking_Change, '1', time);
    // Looks at 0.3 and 0.6 seconds. At the first the cloak of 0.2 is over but that of 0.5 still
    // holds, so the end of one must not uncover him.
    const isCloaked = [0.3, 0.3].map((seconds) => {
      fight.pass(seconds);
      return other.colorComponent.Cloaking;
    });
    expect(isCloaked).toEqual([true, false]);
  });
});

test('who turns back into himself has his first skill again', () => {
  const slot = other.weaponComponent.slot[0]!;
  slot.orignSkill = makeSkill({});
  slot.skillInfo = makeSkill({});
  run(effect(EffectType.Model_Change, '1'), other);
  expect(slot.skillInfo).not.toBe(slot.orignSkill);
  run(effect(EffectType.Model_Change, '0'), other);
  // Compared by identity: the slot must hold the very object kept in orignSkill, not an equal one.
  expect(slot.skillInfo).toBe(slot.orignSkill);
});

test('doubles run about for their time, whatever becomes of their original', () => {
  run(effect(EffectType.Bunshin, '1', 1.5), hero);
  // Searched anew at each call and filtered by IsAlive below, so doubles that have died do not
  // count.
  const doubles = () => fight.battle.entityComponent.players.filter(({ isBunShin }) => isBunShin);
  // Breaking off the original's action right after the cast must not take the doubles with it.
  hero.CleanAction();
  fight.pass(0.5);
  const alive = () => doubles().filter(({ currentAttribute }) => currentAttribute.IsAlive).length;
  expect([alive(), hero.copyComponent.copyModel]).toEqual([2, true]);
  fight.pass(0.6);
  expect([alive(), hero.copyComponent.copyModel]).toEqual([0, false]);
});
