/*
 * Checks how skills are offered and learned, with a fresh fight and hero for each test. Rows made
 * on the spot stand in for the skill table, so the outcome doesn't hang on its contents or on the
 * weighted draw. The first tests follow an offer from the filters to the player or the computer
 * player; the later ones send AddSkillCmd directly and look at the skills, weapon slots and hit
 * points that result.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ConfigData } from '../../../data/config/config-data';
import { CastType, EffectType, TargetType } from '../../../data/config/skill-codes';
import type { SkillConfig } from '../../../data/config/skills';
import { loadTables } from '../../../data/fixtures';
import { SkillComponent } from '../../../data/stats/skill-component';
import { anyAI } from '../entity/fixtures';
import type { BattleEntity } from '../fighter/battle-entity';
import { AddSkillCmd } from './add-skill-cmd';
import { addHero, makeSkill, openFight } from './fixtures';
import { GetSelectSkillsCmd } from './get-select-skills-cmd';

beforeAll(loadTables);

let hero: BattleEntity;
beforeEach(() => {
  hero = addHero(openFight().battle, 30, 30);
});

const offer = (...rows: SkillConfig[]) => {
  // The command's own conditions still run, but on these rows alone. Each call gives a new array,
  // which the draw may empty without touching the rows of the test.
  vi.spyOn(ConfigData.skillConfigs, 'filter').mockImplementation((test) => rows.filter((row) => test(row)));
  return new GetSelectSkillsCmd().GetBattleEntitySelectSkills(hero)[0].map(({ ID }) => ID);
};
const row = (cells: Partial<SkillConfig> = {}) =>
  makeSkill({ Weight: 10, MaxLevel: 2, CastType: CastType.PASSIVE, ...cells }).skillConfig;

test('a new level offers three skills, among them an upgrade if there is one', () => {
  const career = makeSkill({ Index: 2 });
  const upgrade = row({ Original: career.id, Unlock: [career.id] });
  const others = [row(), row(), row(), row()];
  expect(offer(upgrade, ...others)).not.toContain(upgrade.ID);
  hero.skillComponent.AddSkill(career);
  // The upgrade is drawn first from a list of its own, then two of the four others fill up the
  // three places.
  expect(offer(upgrade, ...others)).toHaveLength(3);
  expect(offer(upgrade, ...others)[0]).toBe(upgrade.ID);
  // Holding the career skill isn't enough: what Unlock names must be active as well.
  career.active = false;
  expect(offer(upgrade, ...others)).not.toContain(upgrade.ID);
  career.active = true;
  Object.assign(hero, { aIConfig: anyAI() }); // computer players learn none
  expect(offer(upgrade)).toEqual([]);
});

test('what somebody knows as well as can be is not offered, and with nothing to offer nobody is asked', () => {
  const known = row();
  // MaxLevel is 2 here, so after two rounds the level is no longer below it and the row drops out.
  for (let i = 0; i < 2; i++) new AddSkillCmd().send(hero, known.ID);
  expect(offer(known)).toEqual([]);
  const asked = vi.spyOn(hero.skillComponent, 'setSelectSkills');
  // Needs no await: nothing in send waits, so its work is done before the promise comes back.
  new GetSelectSkillsCmd().send(hero);
  expect(asked).not.toHaveBeenCalled();
});

test('the player is asked, a computer player learns at once', () => {
  const learned = row();
  const asked: string[][] = [];
  hero.skillComponent.regist(SkillComponent.SET_SELECT_SKILL, asked, (offers, _others) => {
    asked.push(offers.map(({ id, level }) => `${id} ${level}`));
  });
  // Called for its side effect: the replaced filter stays in place for both commands below.
  offer(learned);
  new GetSelectSkillsCmd().send(hero);
  // The offer shows level 1, the held level of 0 plus one, while the hero's own list stays empty
  // until something is chosen.
  expect([asked, hero.skillComponent.skills]).toEqual([[[`${learned.ID} 1`]], []]);
  Object.assign(hero, { aIConfig: anyAI() });
  new GetSelectSkillsCmd().send(hero);
  expect(hero.skillComponent.hasSkill(learned.ID)).toBe(true);
});

test('only one spell learned in battle has a place, and an upgrade of a career skill keeps its own', () => {
  const career = makeSkill({ Index: 2, CastType: CastType.ACTIVE });
  hero.skillComponent.AddSkill(career);
  const upgrade = row({ Original: career.id, Index: 2, CastType: CastType.ACTIVE });
  const spells = [0, 0, 0].map(() => row({ CastType: CastType.ACTIVE, Index: 5 }));
  // The upgrade comes between the first and second spell, to show that it neither ousts a spell
  // nor is ousted by one.
  for (const { ID } of [spells[0]!, upgrade, ...spells.slice(1)]) new AddSkillCmd().send(hero, ID);
  expect(hero.skillComponent.skills.map(({ id }) => id)).toEqual([career.id, upgrade.ID, spells[2]!.ID]);
  // Slots count from 0 and Index from 1, so Index 2 is found in slot 1 and Index 5 in slot 4.
  const inSlots = [1, 4].map((slot) => hero.weaponComponent.slot[slot]!.skillInfo!.id);
  expect(inSlots).toEqual([upgrade.ID, spells[2]!.ID]);
});

test('an upgrade leads to the skill that has all upgrades of its kind, as well as the hero knows it', () => {
  const career = makeSkill({ Index: 2 });
  // A derived object hides the two fields for this hero and leaves the role's shared row as it
  // was.
  const role = Object.assign(Object.create(hero.roleConfig), { Skills: [career.id], SkillLevels: [4] });
  hero.skillComponent.setRoleConfig(role);
  hero.skillComponent.AddSkill(career);
  const upgrade = row({ Original: career.id, Index: 2 });
  new AddSkillCmd().send(hero, upgrade.ID);
  const { id, level } = hero.weaponComponent.slot[1]!.skillInfo!;
  expect([id, level]).toEqual([upgrade.ID, 4]);
});

test.each([
  ['more at most is more now', 300, 400],
  ['the dead stay dead', 0, 0],
])('%s', (_, before, after) => {
  const heart = makeSkill({
    CastType: CastType.PASSIVE,
    hits: [[{ Type: EffectType.Max_Hp_Add, Target: TargetType.SELF, BaseValue: 100 }]],
  });
  hero.currentAttribute.hp = before;
  new AddSkillCmd().send(hero, heart.id);
  // The maximum rises by 100 in both cases; the present hit points rise with it from 300 to 400,
  // but stay at 0 for the dead.
  expect([hero.currentAttribute.hp, hero.attributeComponent.maxHpValue]).toEqual([after, 1100]);
});
