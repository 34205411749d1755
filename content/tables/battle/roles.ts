/** Heroes, bosses and ghosts: who they are, what they can do and how much they stand. */
import { CareerType } from '../../../src/data/config/career-type';
import { RoleConfig, RoleSkinConfig } from '../../../src/data/config/fighters';
import { JumpType } from '../../../src/data/config/jump-type';
import { Fault } from '../../faults';
import { heroIds, heroModel } from '../../model/names';
import { asset, quality, ref, text, yesOrNo } from '../cell';
import { lastDan } from '../economy/dans';
import { heroIn, signIn } from '../economy/sign-in';
import { table } from '../table';
import { Trait } from '../vocabulary';
import { bossHide, bossIds, bossScenes, bossSkills, realmOf } from './bosses';
import { kingSkills, miniSkills } from './ghosts';
import { Exp } from './lists';
import { fullBlow } from './parts';
import { standing } from './standing';
import { Skill } from './tables';
import { talent, toughness } from './traits';

export const Role = table(
  'RoleConfig',
  RoleConfig,
  {
    Name: text,
    Desc: text,
    Res: asset('model'),
    Icon: asset('role icon'),
    Vedio: yesOrNo,
    Quality: quality,
    Skills: ref('SkillConfig'),
    WayDesc: text,
  },
  [['Skills', 'SkillLevels']],
);

type Skills = readonly (readonly [id: string, level: number])[];
const having = (skills: Skills) => ({
  Skills: skills.map(([id]) => id),
  SkillLevels: skills.map(([, level]) => Math.round(level)),
});
const atOne = (ids: readonly string[]): Skills => ids.map((id) => [id, 1] as const);
const turning = [Trait.rotateSpeed, 180] as const;

// Heroes

const careers = [
  { career: CareerType.Warrior, hp: 215, tough: 15 },
  { career: CareerType.Archer, hp: 165, tough: 0 },
  { career: CareerType.Wizard, hp: 162, tough: 0 },
] as const;

/** Whoever begins has a little less to lose, and feels it as much later. */
const born: Record<number, { hp: number; tough: number }> = { 101: { hp: 200, tough: 20 } };

/** Percent less of each blow for wizards whose spells reach only those who stand close. */
const shielded: Record<number, number> = { 106: 8, 118: 10 };

/** The first and the fourth hero swapped the skills that young warriors learn first. */
const kits: Record<number, string[]> = { 101: ['30401', '30402', '30103'], 104: ['30101', '30102', '30403'] };
const kitOf = (id: number): string[] =>
  kits[id] ?? [1, 2, 3].map((slot) => `3${String(id - 100).padStart(2, '0')}0${slot}`);

/** The day of the check-in or the player's level that brings a hero; the first three are there from the start. */
export function wayTo(hero: number): [screen: number, value: number] | undefined {
  const day = signIn.findIndex(([item]) => heroIn(item) === hero);
  const level = Exp.rows.find(({ LevelReward }) => heroIn(LevelReward![0]) === hero)?.ID;
  if (day >= 0) return [JumpType.SignSystem, day + 1];
  return level ? [JumpType.LevelRewardSystem, level] : undefined;
}

export const heroesOf = (career: number): number[] => heroIds.filter((id) => (id - 101) % 3 === career - 1);
const qualityOf = (id: number): number => Math.min(5, Math.floor((id - 101) / 3) + 1);
export function abilitiesOf(id: number, slot: number): string {
  const skill = kitOf(id)[slot - 2]!;
  if (!Skill.get(skill))
    throw new Fault(`hero ${id} has no skill ${skill}: add it to the file of his career`);
  return skill;
}

heroIds.forEach((ID, n) => {
  const [screen, value] = wayTo(ID) ?? [JumpType.LevelRewardSystem, 1];
  const { career, hp, tough } = { ...careers[n % 3]!, ...born[ID] };
  const Quality = qualityOf(ID);
  const armour = tough + (shielded[ID] ?? 0);
  Role.add({
    ID,
    Name: `role_${ID}_Name`,
    Desc: `role_${ID}_Desc`,
    Res: heroModel(ID),
    Icon: heroModel(ID),
    Career: career,
    UnlockCondition: [screen],
    ConditionValue: value,
    Vedio: n > 2 ? 1 : 0,
    Quality,
    ...having([
      ...atOne(kitOf(ID)),
      turning,
      [Trait.maxHp, hp + 20 * (Quality - 1)],
      ...(armour ? [[toughness, armour] as const] : []),
      ...(Quality > 1 ? [[talent, 200 * (Quality - 1)] as const] : []),
    ]),
    r: 0.6,
  });
});

// Bosses. One falls after two to three minutes of everybody's best efforts; a blow that is not dodged costs a
// sixth of a hero's hit points.

/** Seconds that a fight takes, a little more from boss to boss. */
const lasts = (n: number): number => 120 + 3.2 * n;
/**
 * Full blows of a hero that land on each in a second. Some moves keep his company away longer, and finer companies deal
 * more: `npm run balance -- --mode bosses` finds these numbers.
 */
const blows = [
  7.9, 7.1, 8.4, 10, 8.1, 8.3, 7.9, 9.1, 9.3, 9.9, 11.1, 10.2, 12, 10.6, 10.3, 10.9, 10.9, 13.4, 11, 8.7,
];
/** Hit points, in such blows. */
export const endurance = (n: number): number => lasts(n) * (blows[n] ?? blows.at(-1)!);
const costs = 0.17;
const none = 1;

/** The dan at which somebody meets the n-th boss, from 0. */
export const danOfBoss = (n: number): number => Math.min(lastDan, Math.round(2 + n * 2.6));

bossIds.forEach((ID, n) => {
  const { attack, hp } = standing(danOfBoss(n));
  Role.add({
    ID,
    Name: `role_${ID}_Name`,
    Desc: `role_${ID}_Desc`,
    Res: `Boss_${n + 1}`,
    Icon: `Boss_${n + 1}`,
    Career: CareerType.Boss,
    UnlockCondition: [none],
    Quality: realmOf(n) + 1,
    ...having([
      ...atOne(bossSkills[n]!),
      ...atOne(bossScenes[n]!),
      [bossHide, 1],
      turning,
      [Trait.attack, (hp * costs) / fullBlow],
      [Trait.maxHp, attack * fullBlow * endurance(n)],
    ]),
    r: 2.5,
  });
});

// Ghosts. Whoever plays one brings his own strength; the computer's come with their profiles.

const ghost = (ID: number, career: number, Res: string, Icon: string, skills: string[], more: Skills = []) =>
  Role.add({
    ID,
    Name: `role_${ID}_Name`,
    Desc: `role_${ID}_Desc`,
    Res,
    Icon,
    Career: career,
    UnlockCondition: [none],
    Quality: 1,
    ...having([...atOne(skills), ...more]),
    r: 0.6,
  });
export const miniId = 301;
export const kingId = 302;
ghost(miniId, CareerType.GhostMini, 'GhostMini', 'GhostMini_1', miniSkills);
/** One against many: he is faster than those who flee, and a few strikes are enough. */
const royal: Skills = [
  [Trait.attackRate, 4000],
  [Trait.moveSpeedRate, 1500],
];
ghost(kingId, CareerType.GhostKing, 'GhostKing', 'guiwang', kingSkills, royal);

/** Every hero looks like himself; finer clothes would be further rows. */
const Skin = table(
  'RoleSkinConfig',
  RoleSkinConfig,
  { Name: text, Icon: asset('role icon'), Res: asset('model'), WayDesc: text },
  [['Skills', 'SkillLevels']],
);
for (const { ID, Name, Icon, Res } of Role.rows)
  if (heroIds.includes(ID) || ID === miniId) Skin.add({ ID, Name, Icon, Res, RoleID: ID, Quality: 1 });
