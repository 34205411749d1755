/*
 * Checks how a holder's skills merge, open and take upgrades, and what a single skill tells of its
 * effects and rows. The tables are loaded once for all tests, while each test gets a new
 * SkillComponent, so levels and upgrades do not leak from one to the next. Tests of descriptions
 * and rows build their skills with makeSkill, as they need exact values.
 */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { GetLangStr } from '../../app/language';
import { makeSkill } from '../../battle/rules/skill/fixtures';
import { ConfigData } from '../config/config-data';
import { RoleConfig } from '../config/fighters';
import { EffectType } from '../config/skill-codes';
import { loadTables } from '../fixtures';
import { SkillComponent } from './skill-component';
import { SkillInfo } from './skill-info';

beforeAll(loadTables);

let skills: SkillComponent;
beforeEach(() => {
  skills = new SkillComponent();
});

/** A skill's career slots are 2 to 4. */
const career = ['30401', '30402', '30103'];
const held = () => skills.skills.map(({ id, level }) => `${id} at ${level}`);

describe('skills of one kind become one', () => {
  test('when they are added', () => {
    // Without a row of the holder the levels stay as given and add up: 5 + 4 = 9.
    skills.AddSkills([new SkillInfo('51', 5), new SkillInfo('51', 4)]);
    expect(held()).toEqual(['51 at 9']);
  });

  test('at the levels of the hero’s own row, whatever the copies had', () => {
    skills.setRoleConfig(new RoleConfig({ Skills: ['51'], SkillLevels: [3] }));
    // Each copy is set to the row's 3 before it is added, so 7 and 1 are lost and 3 + 3 = 6
    // remains.
    skills.AddSkills([new SkillInfo('51', 7), new SkillInfo('51', 1)]);
    expect(held()).toEqual(['51 at 6']);
  });

  test('when everybody has his skills together', () => {
    // Pushed straight into the list, as AddSkill would merge the copies at once. The merged skill
    // keeps the place of its first copy.
    skills.skills.push(new SkillInfo('51', 1), new SkillInfo('52', 2), new SkillInfo('51', 3));
    skills.CombineSkill();
    expect(held()).toEqual(['51 at 4', '52 at 2']);
  });
});

test('upgrades of a skill lead to the row that has them all', () => {
  skills.AddSkill(new SkillInfo('30401', 1));
  const take = (id: string) => skills.AddReplaceableSkill(ConfigData.skillConfigs.get(id)!);
  // Taken in the reverse order of their ids: the second answer shows that the joined id is sorted,
  // whichever upgrade came first.
  expect([take('304012').id, take('304011').id]).toEqual(['304012', '304011_304012']);
  expect(skills.IsNotInReplaceableSkill('304011')).toBe(false);
});

test('career skills open one after another', () => {
  skills.AddSkills(career.map((id) => new SkillInfo(id)));
  // New skills are active, so without this there would be nothing to open.
  skills.resetCareerSkillLevel();
  const opened: (string | undefined)[] = [];
  // One round more than there are career skills: the last finds none locked, which gives
  // undefined.
  for (let i = 0; i < 4; i++) {
    const next = skills.GetFirstLockedCareerCastSkill();
    opened.push(next?.id);
    if (next) skills.activeSkill(next.id);
  }
  expect(opened).toEqual([...career, undefined]);
});

test('a computer player can do one of his career skills, or all', () => {
  skills.AddSkills(career.map((id) => new SkillInfo(id)));
  const seen = new Set<string>();
  for (let i = 0; i < 100; i++) {
    skills.resetAICareerSkill();
    // One digit for each skill in the order of the slots: 010 means that just the second can be
    // used. Each draw sets all three levels anew, so rounds don't mix.
    seen.add(skills.skills.map(({ level }) => level).join(''));
  }
  expect([...seen].sort()).toEqual(['001', '010', '100', '111']);
});

test('a skill tells what it does at its level', () => {
  const rate = { Type: EffectType.Attack_Rate, BaseValue: 5, LvUpValue: 2.5, Des: 'Attri_1' };
  const plain = { Type: EffectType.Attack_Add, BaseValue: 1.25 };
  const text = { Type: EffectType.Only_Show, BaseValue: 9, Des: 'Attri_2' };
  const skill = makeSkill({ hits: [[rate, plain], [text]] });
  // Two steps above level 1: 5 + 2.5 * 2 = 10, with a percent sign as Attack_Rate is a rate. 1.25
  // is rounded up to 1.3, and the 9 of the Only_Show effect is left out.
  skill.level = 3;
  const [hp, heart] = ['Attri_1', 'Attri_2'].map(GetLangStr);
  expect(skill.GetEffectDesc()).toBe(`${hp}10.0%\n1.3\n${heart}`);
});

test('a skill knows the rows of everything that it can lead to, but not of what it takes away', () => {
  const inner = { does: [{ BaseValue: 3 }] };
  const outer = { does: [{ BaseValue: 2, buffs: [inner] }], search: { Range: 7 } };
  const removed = { does: [{ BaseValue: 5 }] };
  const { effects, searchConfigs, buffConfigs, projectileConfigs } = makeSkill({
    search: { Range: 6 },
    start: [{ BaseValue: 1, buffs: [outer] }],
    hits: [
      [
        { Type: EffectType.Remove_Buff, BaseValue: 4, buffs: [removed] },
        { BaseValue: 6, shot: { Speed: 8 } },
      ],
    ],
  });
  // Depth first: 1 leads through outer to 2 and through inner to 3 before the hits follow with 4
  // and 6. The 5 is missing, since its buff is one to be removed; for the same reason two buffs
  // are counted below, not three.
  expect(effects.map(({ BaseValue }) => BaseValue)).toEqual([1, 2, 3, 4, 6]);
  expect(searchConfigs.map(({ Range }) => Range)).toEqual([6, 7]);
  expect([buffConfigs.length, projectileConfigs[0]!.Speed]).toEqual([2, 8]);
});
