import { beforeAll, expect, test } from 'vitest';
import { FindRangeType, IndicateType } from '../../../../data/config/skill-codes';
import { loadTables } from '../../../../data/fixtures';
import { SkillInfo } from '../../../../data/stats/skill-info';
import { addHero, makeSkill, openFight } from '../../skill/fixtures';
import { bestOf, usefulFrom } from './skill-sense';

beforeAll(loadTables);

const [firstAid, haste, sharpness] = ['17', '14', '51'] as const;

test.each([
  ['a cure waits for somebody who is well', firstAid, 1000, 0],
  ['a cure helps somebody who is hurt', firstAid, 300, 4.5],
  ['haste is for a fight', haste, 1000, 4.5],
])('%s', (_, id, hp, distance) => {
  const hero = addHero(openFight().battle, 30, 30);
  hero.currentAttribute.hp = hp;
  expect(usefulFrom(hero, new SkillInfo(id))).toBe(distance);
});

test('what strikes all around is used as far as it reaches', () => {
  const Indicate = IndicateType.Self;
  const whirl = makeSkill({ Indicate, search: { Type: FindRangeType.FrontSector, Range: 3, Angle: 360 } });
  expect(usefulFrom(addHero(openFight().battle, 30, 30), whirl)).toBe(3);
});

test('of what a level offers, a cure comes first', () => {
  const offers = [haste, sharpness, firstAid].map((id) => new SkillInfo(id));
  expect(bestOf(offers)!.id).toBe(firstAid);
  expect(bestOf(offers.slice(0, 2))!.id).toBe(sharpness);
  expect(bestOf([])).toBeUndefined();
});
