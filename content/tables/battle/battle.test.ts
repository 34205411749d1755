import { expect, test } from 'vitest';
import { RebirthGameType } from '../../../src/data/config/campaign';
import { CareerType } from '../../../src/data/config/career-type';
import { EquipType } from '../../../src/data/config/items';
import { KnownItem } from '../../../src/data/config/known-items';
import {
  CastType,
  EffectType,
  FindRangeType,
  IndicateType,
  SkillType,
  TargetType,
} from '../../../src/data/config/skill-codes';
import { tables } from '../table';
import './index';
import '../economy';
import { gearOf } from '../economy/gear';
import { Box } from '../economy/groups';
import { Item } from '../economy/items';
import { bossIds } from './bosses';
import { Level } from './campaign';
import { House } from './haunted';
import { Role } from './roles';
import { dans, standing } from './standing';
import { Buff, Effect, Projectile, Search, Skill } from './tables';

const cast = Skill.rows.filter((skill) => skill.CastType === CastType.ACTIVE);
const effectsOf = (groups: readonly (readonly string[])[] = []) => groups.flat().map((id) => Effect.get(id)!);
const ids = (rows: readonly { ID: unknown }[]) => rows.map(({ ID }) => ID);

test('no buff leads back to itself', () => {
  const visit = (id: string, above: readonly string[]): string[] => {
    if (above.includes(id)) return [[...above, id].join(' > ')];
    const given = (Buff.get(id)!.Effect ?? []).flatMap((effect) => Effect.get(effect)!.Buff ?? []);
    return given.flatMap((buff) => visit(buff, [...above, id]));
  };
  expect(Buff.rows.flatMap(({ ID }) => visit(ID, []))).toEqual([]);
});

test('every hit comes before the cast is over', () => {
  const late = cast.filter(
    ({ HitTimes = [], CastTime = 0 }) => CastTime > 0 && Math.max(...HitTimes) > CastTime - 0.05,
  );
  expect(ids(late)).toEqual([]);
});

test('a skill that strikes many throws what it throws only once', () => {
  const thrown = (type: number) => (type > 300 && type < 310) || type === EffectType.Bunshin;
  const many = cast.filter(
    ({ SearchRule }) => (Search.get(SearchRule ?? '')?.Type ?? 0) >= FindRangeType.FrontSector,
  );
  expect(ids(many.filter(({ Effects }) => effectsOf(Effects).some(({ Type }) => thrown(Type!))))).toEqual([]);
});

test('what a caster does to himself reaches him', () => {
  const aimsAway = cast.filter(
    ({ Indicate: aim, SearchRule }) =>
      (aim === IndicateType.Auto_Near_Point || aim === IndicateType.RandomEnemy) &&
      (Search.get(SearchRule ?? '')?.Type ?? 0) < FindRangeType.FrontSector,
  );
  const lost = aimsAway.filter(({ Effects }) =>
    effectsOf(Effects).some((effect) => effect.Target === TargetType.SELF),
  );
  expect(ids(lost)).toEqual([]);
});

test('what is cast at once is cast on oneself', () => {
  const atOnce = cast.filter(({ SkillType: type }) => type === SkillType.moment);
  expect(atOnce.length).toBeGreaterThan(0);
  expect(ids(atOnce.filter((skill) => skill.Indicate !== IndicateType.Self))).toEqual([]);
});

test('heroes have three career skills, bosses three of four', () => {
  const slots = (skills: readonly string[]) =>
    skills.map((id) => Skill.get(id)!.Index ?? 0).filter((slot) => slot > 0);
  for (const { Career = 0, Skills = [] } of Role.rows) {
    if (Career <= 3) expect(slots(Skills)).toEqual([2, 3, 4]);
    if (Career === CareerType.Boss) expect(new Set(slots(Skills)).size).toBe(3);
  }
});

test('a blow falls in the moment in which the area that tells of it is full', () => {
  const untrue = cast.filter(({ PreCastEffects, PreCastTime = 0, HitTimes = [] }) =>
    effectsOf([PreCastEffects ?? []])
      .filter(({ Type }) => Type === EffectType.Pos_Fall_Warn)
      .some(
        ({ Projectile: area = 0 }) =>
          Math.abs(PreCastTime + HitTimes[0]! - Projectile.get(area)!.Time!) > 0.01,
      ),
  );
  expect(ids(untrue)).toEqual([]);
});

test('nobody aims at somebody whom the blow cannot reach', () => {
  const body = 0.6;
  const short = cast.filter(({ Indicate: aim, IndicateRange = 0, SearchRule = '' }) => {
    const { Type = 0, Range = 0, Length = 0 } = Search.get(SearchRule) ?? {};
    return (
      aim === IndicateType.Auto_Near_Point &&
      Type >= FindRangeType.FrontSector &&
      IndicateRange > Math.max(Range, Length) + body
    );
  });
  expect(ids(short)).toEqual([]);
});

test('a boss stands open for a second and a half after each move, and shows each with gestures of its own', () => {
  const moves = Role.rows
    .filter(({ Career }) => Career === CareerType.Boss)
    .map(({ Skills = [] }) => cast.filter(({ ID, Index = 0 }) => Skills.includes(ID) && Index > 0));
  expect(moves).toHaveLength(bossIds.length);
  const short = moves
    .flat()
    .filter(({ HitTimes = [], CastTime = 0 }) => CastTime - Math.max(...HitTimes) < 1.5);
  expect(ids(short)).toEqual([]);
  for (const own of moves)
    expect(new Set(own.flatMap(({ PreCastMotion, CastMotion }) => [PreCastMotion, CastMotion])).size).toBe(6);
});

test('every boss begins with a move, and no two bosses have the same ones', () => {
  const kits = Role.rows
    .filter(({ Career }) => Career === 10)
    .map(({ Skills = [] }) => Skills.map((id) => Skill.get(id)!).filter(({ Index = 0 }) => Index > 0));
  expect(kits.filter((kit) => !kit.some(({ Index }) => Index === 1))).toEqual([]);
  const moves = kits.map((kit) =>
    kit
      .map(({ Effects }) => String(Effects))
      .sort()
      .join(),
  );
  expect(kits.filter((_, n) => moves.indexOf(moves[n]!) < n).map(ids)).toEqual([]);
});

test('no item brings a skill whose level a hero sets', () => {
  const set = new Set(Role.rows.filter(({ ID }) => ID < 200).flatMap(({ Skills = [] }) => Skills));
  const worn = Item.rows.filter(({ EquipType = 0 }) => EquipType > 0);
  expect(ids(worn.filter(({ Original = [] }) => Original.some((skill) => set.has(skill))))).toEqual([]);
});

test('computer players find all that they wear', () => {
  const profiles = ['AIConfig', 'BossAIConfig', 'GhostAIConfig'].flatMap((name) => tables.get(name)!.rows);
  expect(profiles.length).toBeGreaterThan(200);
  for (const { GearCount = 0, GearList = [], WeaponList } of profiles as Record<string, number[]>[]) {
    const kinds = new Set((GearList as number[]).map((id) => Item.get(id)!.EquipType));
    expect(WeaponList!.length).toBeGreaterThan(0);
    if (Number(GearCount) >= 4) expect(kinds).toContain(EquipType.Ring);
    expect(kinds.size).toBeGreaterThanOrEqual(Math.min(4, Number(GearCount)));
  }
  expect(gearOf(1).length).toBe(15);
});

test('opponents never get weaker from dan to dan', () => {
  const curve = dans.map((dan) => standing(dan));
  for (const kind of ['attack', 'hp', 'power'] as const) {
    const values = curve.map((at) => at[kind]);
    expect(values).toEqual([...values].sort((a, b) => a - b));
  }
});

test('a dialog of the campaign shows only prizes that its gift can hold', () => {
  const always: readonly number[] = [KnownItem.Exp, KnownItem.Coins];
  const wrong = Level.rows.flatMap(({ ID, GameType, MapID, ShowItems = [] }) => {
    if (GameType === RebirthGameType.PVP) return [];
    const { KingWinRewardList = [], MiniWinRewardList = [] } = House.get(MapID!)!;
    const gifts = GameType === RebirthGameType.GhostKing ? KingWinRewardList : MiniWinRewardList;
    const groups = gifts.flatMap((id) => Item.get(id)!.Param!);
    const held = Box.rows.filter(({ BoxID }) => groups.includes(String(BoxID))).map(({ ItemId }) => ItemId);
    return ShowItems.filter((id) => !always.includes(id) && !held.includes(id)).map((id) => `${ID}: ${id}`);
  });
  expect(wrong).toEqual([]);
});

test('every hint before a night comes', () => {
  const hints = new Set(Level.rows.map(({ Tips }) => Tips).filter(Boolean));
  expect(hints.size).toBe(12);
});

test('the first and the last night of the campaign bring a gift that no other night has', () => {
  const nights = Level.rows.filter(({ GameType }) => GameType !== RebirthGameType.PVP);
  const gifts = nights.map(({ MapID }) => House.get(MapID!)!.MiniWinRewardList!);
  const others = gifts.slice(1, -1).flat();
  const own = [gifts[0]!, gifts.at(-1)!].map(
    (night) => night.filter((gift) => !others.includes(gift)).length,
  );
  expect(own).toEqual([1, 1]);
});

test('nights of hide-and-seek keep their clocks, guests and furniture', () => {
  const columns = ['MiniTime', 'Mini_Tip_Time', 'AttackPlayerTime', 'KingTime', 'King_Tip_Time'] as const;
  const clocks = dans.map((dan) => columns.map((column) => House.get(dan)![column]).join(' '));
  const nights = [...new Set(clocks)].map((night) => [
    night,
    clocks.indexOf(night) + 1,
    clocks.lastIndexOf(night) + 1,
  ]);
  expect(nights).toEqual([
    ['120 110 110 180 150', 1, 5],
    ['120 110 105 180 150', 6, 18],
    ['150 140 135 210 180', 19, 36],
    ['180 170 155 240 210', 37, dans.length],
  ]);
  for (const [column, first, last] of [
    ['PKRole', 6, 11],
    ['Obstacle', 30, 47],
  ] as const) {
    const values = dans.map((dan) => House.get(dan)![column]!);
    expect([values[0], values.at(-1)]).toEqual([first, last]);
    expect(values).toEqual([...values].sort((a, b) => a - b));
  }
});
