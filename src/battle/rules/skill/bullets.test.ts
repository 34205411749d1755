/*
 * Tests what flies, grows, falls or rides along, in small fights with one shooter at z 20 and
 * people placed ahead of him on the z axis. Most tests fire a skill, let time pass and count
 * wounds of 10 hit points. Some use `fire`, which carries out the effects alone, others a whole
 * cast, where aiming or breaking off matters.
 */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import {
  BuffEffectType,
  EffectType,
  EffectValueType,
  ExecuteTime,
  FindRangeType,
  IndicateType,
  MoveType,
  ProjectileType,
  SkillType,
  TargetType,
} from '../../../data/config/skill-codes';
import type { ProjectileConfig } from '../../../data/config/skills';
import { loadTables } from '../../../data/fixtures';
import type { SkillInfo } from '../../../data/stats/skill-info';
import type { BattleEntity } from '../fighter/battle-entity';
import { BoxEntity } from '../fighter/box-entity';
import { addHero, cast, makeSkill, openFight } from './fixtures';
import { SkillExecutor } from './skill-executor';

beforeAll(loadTables);

let fight: ReturnType<typeof openFight>;
let hero: BattleEntity;
beforeEach(() => {
  fight = openFight();
  hero = addHero(fight.battle, 30, 20);
});

const hurt = { Type: EffectType.Effect_Damage, Target: TargetType.ENEMY | TargetType.Chest, BaseValue: 10 };
/**
 * With a base value of 0 the damage comes from the attack alone.
 */
const attack = {
  ...hurt,
  Type: EffectType.Attribute_Damage,
  ValueType: EffectValueType.BASE_VALUE,
  BaseValue: 0,
};
/**
 * Nine seconds outlast the shots here, so it is the bullet's end and not the buff's own time that
 * stops it.
 */
const touch = { Occasion: ExecuteTime.HIT, Time: 9, does: [hurt] as (typeof hurt)[] };
const around = { Type: FindRangeType.FrontSector, Range: 2, Angle: 360 };
/**
 * The bullet removes its buffs when it ends, and that sets off this one long before its nine
 * seconds are over.
 */
const bursts = { Occasion: ExecuteTime.DISAPPEARS, Time: 9, search: around, does: [hurt] };

/**
 * Unless `cells` say otherwise, a shot flies 15 units a second for one second, so 15 units far.
 */
const shot = (cells: Partial<ProjectileConfig>, Type = EffectType.Direct_Bullet, buffs = [touch]) =>
  makeSkill({
    Indicate: IndicateType.Auto_Near_Point,
    IndicateRange: 30,
    CastTime: 1,
    hits: [
      [
        {
          Type,
          ValueType: EffectValueType.BASE_VALUE,
          buffs,
          shot: { Speed: 15, Time: 1, Radius: 0.4, ...cells },
        },
      ],
    ],
  });
/** As an effect alone, without a cast around it. */
const fire = (skill: SkillInfo) => SkillExecutor.ExecuteSkill(hero, hero, skill);
/**
 * Counts wounds instead of hit points: 980 left of 1000 are 2.
 */
const wounds = (...people: BattleEntity[]) =>
  people.map(({ currentAttribute }) => (1000 - currentAttribute.hp) / 10);
/**
 * A function, because each test has a new fight and the list changes as time passes.
 */
const bullets = () => fight.battle.bulletComponent.bullets;

describe('a shot', () => {
  test('strikes everyone on its way once, and again whoever comes back into it', () => {
    // After 0.9 seconds the shot has come 13.5 units, to about 33.5: past the first two, but far
    // from the one at 50.
    const people = [24, 28, 50].map((z) => addHero(fight.battle, 30, z));
    fire(shot({}));
    fight.pass(0.9);
    expect(wounds(...people)).toEqual([1, 1, 0]);
    // Puts the first one back into the shot's way. He had left it, so he counts as newly touched.
    people[0]!.moveComponent.pos = bullets()[0]!.moveComponent.pos;
    fight.pass(0.05);
    expect(wounds(...people)).toEqual([2, 1, 0]);
  });

  // At 6000 units a second a sixtieth of a second covers 100 units, so contacts have to be sought
  // along the way and not only where the shot arrives.
  test.each([60, 600, 6000])('flies past nobody at %d units a second', (Speed) => {
    const people = [24.5, 28].map((z) => addHero(fight.battle, 30, z));
    fire(shot({ Speed, Time: 0.5 }));
    fight.pass(0.2);
    expect(wounds(...people)).toEqual([1, 1]);
  });

  test('that ends at somebody strikes nobody behind him, however close', () => {
    // The nearest is added last, so the order in which people came cannot pass for the order on
    // the way.
    const people = [26, 25.5, 25].map((z) => addHero(fight.battle, 30, z));
    fire(shot({ Speed: 600, BulletDisappearType: 1 }));
    fight.pass(0.2);
    expect(wounds(...people)).toEqual([0, 0, 1]);
    expect(bullets()).toEqual([]);
  });

  test('strikes whom it appears on, but neither friends nor the dead', () => {
    const [enemy, friend, dead] = [0, 0, 0].map(() => addHero(fight.battle, 30, 21)) as [
      BattleEntity,
      BattleEntity,
      BattleEntity,
    ];
    friend.campElementComponent.Camp = hero.campElementComponent.Camp;
    dead.statusComponent.isDead = true;
    // Bullets are used again, so a later shot may be an earlier one. Three wounds show that it has
    // forgotten whom it touched before.
    for (let i = 0; i < 3; i++) {
      fire(shot({ Speed: 0, Time: 0.05 }));
      fight.pass(0.1);
    }
    expect(wounds(enemy, friend, dead)).toEqual([3, 0, 0]);
  });

  test('that only boxes stop flies through people', () => {
    const enemy = addHero(fight.battle, 30, 24);
    const box = new BoxEntity(fight.battle);
    Object.assign(box.moveComponent, { r: 1, pos: { x: 30, y: 0, z: 26 } });
    box.attributeComponent.maxHp.roleValue = 3;
    box.currentAttribute.hp = 3;
    fight.battle.entityComponent.AddBox(box);
    // The 6 lacks the bit 1, with which other tests stop a shot at fighters. So the enemy is
    // wounded and passed, and the box ends the flight.
    fire(shot({ BulletDisappearType: 6 }));
    fight.pass(0.5);
    // The same effect that takes 10 from a fighter takes only 1 of the box's 3 hit points.
    expect([wounds(enemy), box.currentAttribute.hp, bullets().length]).toEqual([[1], 2, 0]);
  });

  test('keeps the attack with which it was fired, and flies as fast as a normal attack comes', () => {
    const enemy = addHero(fight.battle, 30, 26);
    const skill = shot({ BulletDisappearType: 1 }, EffectType.Direct_Bullet, [{ ...touch, does: [attack] }]);
    // The new row inherits everything from the old one and differs only in its type, so the old
    // row stays unchanged.
    skill.skillConfig = Object.assign(Object.create(skill.skillConfig), { SkillType: SkillType.normal });
    hero.attributeComponent.attackSpeed.roleValue = 2;
    fire(skill);
    // A bullet's `forward` also holds its speed: 15 times an attack speed of 2.
    expect(bullets()[0]!.moveComponent.forward.z).toBeCloseTo(30);
    // Raised while the shot is on its way. The wound must still be 100 points, from the attack at
    // firing.
    hero.attributeComponent.attack.roleValue = 500;
    fight.pass(0.5);
    expect(wounds(enemy)).toEqual([10]);
  });
});

// The runner starts 8 units off, a little over half a second for the shot. The first kind ends
// about there and falls short; the second goes on for its full second and catches up.
test.each([
  ['escapes a shot that flies as long as his way was', ProjectileType.bullet, 0],
  ['is caught by one that has time', ProjectileType.bullet | ProjectileType.time_bullet, 1],
])('who runs away %s', (_, kind, count) => {
  const runner = addHero(fight.battle, 30, 28);
  runner.statusComponent.isMove = 1;
  fight.pass(0.1);
  cast(
    hero,
    shot({ ProjectileType: kind, BulletDisappearType: 1, RotateAngle: 6 }, EffectType.Direction_Bullet),
  );
  fight.pass(1.2);
  expect(wounds(runner)).toEqual([count]);
});

test('a beam strikes each whom it grows into, once', () => {
  const people = [22, 26, 40].map((z) => addHero(fight.battle, 30, z));
  fire(shot({}, EffectType.Extended_Bullet));
  // At 15 units a second the beam is 3 units long by now and reaches 23: past the one at 22, short
  // of the one at 26. Later, at 0.9 seconds, it reaches 33.5, and the first one, whom it still
  // covers, is not struck again.
  fight.pass(0.2);
  expect(wounds(...people)).toEqual([1, 0, 0]);
  fight.pass(0.7);
  expect(wounds(...people)).toEqual([1, 1, 0]);
});

test('what is thrown comes down at its target', () => {
  const enemy = addHero(fight.battle, 33, 26);
  fight.pass(0.1);
  const skill = shot({}, EffectType.Curve_Bullet, []);
  cast(hero, skill);
  fight.pass(0.1);
  // Kept as the live position, so that it can be followed in flight and read once more when the
  // bullet is gone.
  const thrown = bullets()[0]!.moveComponent.pos;
  const start = hero.modelComponent.leftGunPos.y;
  let highest = 0;
  // Small steps, so that the highest point of the flight is not missed.
  while (bullets().length > 0) {
    fight.pass(1 / 60);
    highest = Math.max(highest, thrown.y - start);
  }
  expect(highest).toBeGreaterThan(0.1);
  // With 0 digits the height may be off by less than 0.5.
  expect(thrown.y - start).toBeCloseTo(0, 0);
  // Heights are made equal first, so only the distance on the ground counts.
  expect(thrown.distanceTo(enemy.moveComponent.pos.clone().setY(thrown.y))).toBeLessThan(0.5);
});

test('what bursts hurts all around where it ends, whether by age or by touch', () => {
  const people = [25, 26.5, 33.5].map((z) => addHero(fight.battle, 30, z));
  const burst = (cells: Partial<ProjectileConfig>) => shot(cells, EffectType.Direct_Bullet, [bursts]);
  // This one ends at the first person it touches, and the burst also reaches the second, 1.5 units
  // behind him.
  fire(burst({ BulletDisappearType: 1 }));
  fight.pass(0.5);
  expect(wounds(...people)).toEqual([1, 1, 0]);
  // Nothing stops this one: after 0.8 seconds it ends 12 units on, at 32, and reaches only the
  // person at 33.5. It passes the others without harm, as it has no effect on touch.
  fire(burst({ Time: 0.8 }));
  fight.pass(0.9);
  expect(wounds(...people)).toEqual([1, 1, 1]);
});

test('everything that a cast has made ends when it is broken off', () => {
  const skill = shot({ Time: 5, ProjectileType: ProjectileType.warn }, EffectType.Pos_Fall_Warn);
  cast(hero, skill);
  fight.pass(0.1);
  // Fired outside the cast and by another skill, so it has to stay when the cast is broken off and
  // its warning goes.
  fire(shot({ Time: 5 }));
  const { warnComponent } = fight.battle;
  expect([bullets().length, warnComponent.casts.length]).toEqual([1, 1]);
  hero.CleanAction();
  expect([bullets().length, warnComponent.casts.length]).toEqual([1, 0]);
});

test('who charges stops at whom he hits', () => {
  const enemy = addHero(fight.battle, 30, 25);
  const skill = makeSkill({
    CastTime: 1,
    hits: [
      [
        { Type: EffectType.Hero_Compel_Move, Target: TargetType.SELF, BaseValue: 10, Param: '2' },
        {
          Type: EffectType.Pos_Self_Bullet,
          buffs: [touch],
          shot: { Radius: 0.7, MoveType: MoveType.Follow, BulletDisappearType: 1 },
        },
      ],
    ],
  });
  cast(hero, skill);
  fight.pass(2);
  expect(wounds(enemy)).toEqual([1]);
  // He halts 1 to 1.6 units short of the enemy at 25, because the bullet that rides on him touches
  // first and its hit ends the charge.
  expect(hero.moveComponent.pos.z).toBeGreaterThan(23.4);
  expect(hero.moveComponent.pos.z).toBeLessThan(24);
});

test('a hook brings home the first one whom it catches', () => {
  const people = [26, 28].map((z) => addHero(fight.battle, 30, z));
  const pull = { Type: EffectType.Move_TO_Bullt_Source, Target: TargetType.ENEMY, BaseValue: 30 };
  const hook = makeSkill({
    CastTime: 2,
    hits: [
      [
        {
          Type: EffectType.Hook_Bullet,
          buffs: [{ ...touch, does: [pull] }],
          shot: { Speed: 30, Time: 4, MaxLength: 10, Radius: 0.6, MoveType: MoveType.Hook },
        },
      ],
    ],
  });
  cast(hero, hook);
  fight.pass(0.35);
  // The second person has not moved: the hook stops touching people after its first catch.
  expect(people.map(({ moveComponent }) => Number(moveComponent.pos.z.toFixed(1)))).toEqual([21.8, 28]);
  fight.pass(1);
  // Only 1.35 of the cast's 2 seconds have passed, so the hook's return also ends the attack
  // early.
  expect([bullets().length, hero.statusComponent.isSkillAttacking]).toEqual([0, false]);
});

test('what rains down warns of where it will strike, as long as it falls', () => {
  const skill = makeSkill({
    Indicate: IndicateType.Self,
    search: { Type: FindRangeType.target, Range: 0 },
    CastTime: 1,
    hits: [
      [
        {
          Type: EffectType.Random_Pos_Fall_Bullet,
          buffs: [{ ...bursts, EffectType: BuffEffectType.Attack }],
          shot: { Time: 0.5, ProjectileType: ProjectileType.bullet | ProjectileType.warn },
        },
      ],
    ],
  });
  cast(hero, skill);
  fight.pass(0.1);
  const { warnComponent } = fight.battle;
  // The burst has a radius of 2. At 2.5 units a body still juts into it, at 3 no longer.
  const inDanger = [1, 2.5, 3].map((distance) => {
    const other = addHero(fight.battle, 30, 20 + distance);
    return warnComponent.isInSkillRange(other.moveComponent);
  });
  expect(inDanger).toEqual([true, true, false]);
  expect(warnComponent.isInSkillRange(hero.moveComponent, 5)).toBe(true);
  // Now 0.6 seconds have passed, more than the fall of 0.5, so the warning must be gone together
  // with the bullet.
  fight.pass(0.5);
  expect([warnComponent.casts.length, bullets().length]).toEqual([0, 0]);
});
