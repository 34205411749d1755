/*
 * Tests buffs in small fights: skills are put together from short rows, one hero strikes the other
 * or himself, time passes, and then counters, hit points and attack are compared. Fight and heroes
 * are new for each test, while the tables are loaded once. The heroes stand 2 units apart, which
 * matters for buffs that act around their holder.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import {
  BuffType,
  EffectType,
  EffectValueType,
  ExecuteTime,
  FindRangeType,
  MoveType,
  TargetType,
} from '../../../data/config/skill-codes';
import { loadTables } from '../../../data/fixtures';
import { AttributeUtils } from '../../../data/stats/attribute-utils';
import type { BattleEntity } from '../fighter/battle-entity';
import { addHero, cast, makeSkill, openFight } from './fixtures';
import { SkillExecutor } from './skill-executor';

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
 * The shape of one effect, taken from what makeSkill accepts: `hits` is a list of lists of
 * effects.
 */
type Give = NonNullable<Parameters<typeof makeSkill>[0]['hits']>[number][number];
const give = (...buffs: NonNullable<Give['buffs']>): Give => ({ Type: EffectType.Add_Buff, buffs });
const self = { Target: TargetType.SELF };
/**
 * SELF means whoever holds the buff, not who gave it, because a buff's effects start from its
 * holder.
 */
const stun = { Type: BuffType.Defbuff, Time: 1, does: [{ ...self, Type: EffectType.Stun }] };
/**
 * Lifts the heroes' attack from 100 to 200. Without a time of its own it lasts as long as the
 * fixtures say.
 */
const strong = { does: [{ ...self, Type: EffectType.Attack_Rate, BaseValue: 100 }] };

/**
 * Carries out the effects directly, without a cast, and strikes `other` unless somebody else is
 * named.
 */
const strike = (skill: ReturnType<typeof makeSkill>, target = other) =>
  SkillExecutor.ExecuteSkill(hero, target, skill);

test('two stuns take two ends', () => {
  strike(makeSkill({ hits: [[give(stun, { ...stun, Time: 2 })]] }));
  // The state is a counter and not a flag. The looks fall at 0.9, 1.1, 1.9 and 2.1 seconds, and
  // the stuns end at 1 and 2.
  const stunned = [0.9, 0.2, 0.8, 0.2].map((seconds) => {
    fight.pass(seconds);
    return other.statusComponent.stun;
  });
  expect(stunned).toEqual([2, 1, 1, 0]);
});

test('a buff that somebody holds begins anew instead of doubling, and so does what is seen of it', () => {
  const skill = makeSkill({ hits: [[give({ ...strong, fx: { MoveType: MoveType.Follow } })]] });
  strike(skill, hero);
  fight.pass(0.7);
  SkillExecutor.ExecuteSkill(other, hero, skill);
  // The looks come 0.7 and 1.1 seconds after the second gift. Attack 200 and one effect to be seen
  // mean that the buff was renewed: doubled it would give more, and left alone it would have ended
  // before the first look.
  const seen = [0.7, 0.4].map((seconds) => {
    fight.pass(seconds);
    return [hero.attributeComponent.attackValue, fight.battle.fxComponent.Fxes.length];
  });
  expect(seen).toEqual([
    [200, 1],
    [100, 0],
  ]);
});

// The numbers are the stuns that count and the buffs that are held. Immunity to stuns keeps off
// only the stun, so the slowing remains as the one buff.
test.each([
  ['invincible', 0, 0],
  ['immuneDeBuff', 0, 0],
  ['immuneStun', 0, 1],
] as const)('who is %s is spared', (state, stuns, slows) => {
  const slow = {
    Type: BuffType.Defbuff,
    does: [{ ...self, Type: EffectType.Move_Speed_Rate, BaseValue: -50 }],
  };
  other.statusComponent[state] = 1;
  strike(makeSkill({ hits: [[give(stun, slow)]] }));
  expect([other.statusComponent.stun, other.buffComponent.buffs.length]).toEqual([stuns, slows]);
});

test('what repeats does so in its rhythm, once more when its time is over, and all around its holder', () => {
  const hurt = { Type: EffectType.Effect_Damage, Target: TargetType.ENEMY, BaseValue: 10 };
  const search = { Type: FindRangeType.FrontSector, Range: 3, Angle: 360 };
  strike(
    makeSkill({
      hits: [[give({ Occasion: ExecuteTime.TIME, Time: 0.99, Interval: 0.33, search, does: [hurt] })]],
    }),
    hero,
  );
  // The looks come at 0.3, 0.4, 0.7 and 1.2 seconds, the blows at about 0.33, 0.66 and 0.99.
  // `other` does not hold the buff but stands 2 units from its holder, within the range of 3.
  const left = [0.3, 0.1, 0.3, 0.5].map((seconds) => {
    fight.pass(seconds);
    return other.currentAttribute.hp;
  });
  expect(left).toEqual([1000, 990, 980, 970]);
});

test('a last blow that kills its holder ends all his buffs once', () => {
  const hurt = { Type: EffectType.Effect_Damage, BaseValue: 2000 };
  const last = { Occasion: ExecuteTime.DISAPPEARS, Time: 0.1, does: [hurt] };
  // The blow of 2000 and the first stun end in the same frame, so that stun is already due for
  // removal when the death clears everything. A stun counter of 0, not below, shows that neither
  // was undone twice.
  strike(makeSkill({ hits: [[give(last, { ...stun, Time: 0.1 }, stun)]] }));
  fight.pass(0.3);
  const { statusComponent, buffComponent } = other;
  expect([statusComponent.isDead, statusComponent.stun, buffComponent.buffs.length]).toEqual([true, 0, 0]);
});

test('a cast that is broken off takes its buffs from the caster, not from others', () => {
  const skill = makeSkill({ CastTime: 1, hits: [[give(strong)]], start: [give(strong)] });
  cast(hero, skill);
  fight.pass(0.1);
  // This use lies outside the cast, so `other` holds a buff of the same skill when the cast is
  // broken off.
  strike(skill);
  hero.CleanAction();
  expect([hero, other].map(({ attributeComponent }) => attributeComponent.attackValue)).toEqual([100, 200]);
});

test('passive skills change what one has of his own, and give their buffs once', () => {
  const heals = {
    Occasion: ExecuteTime.TIME,
    Time: 0,
    Interval: 1,
    does: [{ ...self, Type: EffectType.Hp_Recover, BaseValue: 5 }],
  };
  const more = {
    ...self,
    Type: EffectType.Attack_Add,
    ValueType: EffectValueType.BASE_PERCENT,
    BaseValue: 0.5,
  };
  hero.skillComponent.AddSkill(
    makeSkill({ CastType: 1, hits: [[more, { ...self, Type: EffectType.Add_Level_Buff, buffs: [heals] }]] }),
  );
  // Refreshing again must change nothing: the attack stays at 150 instead of growing each time.
  for (let i = 0; i < 3; i++) AttributeUtils.RefreshSingleAttribute(hero);
  // Leaves room to heal. Two beats in 2.5 seconds give 10 points; had each refresh given the buff
  // again, it would be 30.
  hero.currentAttribute.hp = 500;
  fight.pass(2.5);
  expect([hero.attributeComponent.attackValue, hero.currentAttribute.hp]).toEqual([150, 510]);
});
