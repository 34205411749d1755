import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { GetItemByWeight, randomList } from '../../app/utils/random';
import type { RoleConfig } from '../config/fighters';
import { CastType } from '../config/skill-codes';
import type { SkillConfig } from '../config/skills';
import { Tunable, tunable } from '../config/tunables';
import { SkillInfo } from './skill-info';

/** The weapon slots of the three career skills, counted from 1 as tables do. */
const careerSlots = [2, 3, 4];

/** The skills of a fighter, an item or a hero of the lobby. */
export class SkillComponent extends LogicData {
  static readonly ADD_SKILL = notice<[skill: SkillInfo]>('add-skill');
  static readonly REMOVE_SKILL = notice<[skill: SkillInfo]>('remove-skill');
  static readonly SKILL_LEVEL_UP = notice<[skill: SkillInfo]>('skill_level_up');
  static readonly SET_SELECT_SKILL =
    notice<[offers: readonly SkillInfo[], others: readonly SkillConfig[]]>('set-select-skill');

  skills: SkillInfo[] = [];
  /** Ids of the upgrades that the holder has taken in this battle. */
  readonly Replaceableskills: string[] = [];
  /** The holder's row: the skills that it names always have its levels. */
  roleConfig: RoleConfig | null = null;

  setRoleConfig(role: RoleConfig): void {
    this.roleConfig = role;
  }

  // both are asked in every frame of a battle, so they make no functions
  GetSkillByConfigId(id: string): SkillInfo | null {
    for (const skill of this.skills) if (skill.skillConfig.ID === id) return skill;
    return null;
  }

  hasSkill(id: string): boolean {
    return this.GetSkillByConfigId(id) !== null;
  }

  getSkillByIndex(index: number): SkillInfo | null {
    for (const skill of this.skills) if (skill.skillConfig.Index === index) return skill;
    return null;
  }

  GetSkillByCastType(type: CastType): SkillInfo[] {
    return this.skills.filter((skill) => skill.skillConfig.CastType === type);
  }

  /** The active skill that was learned in this battle. An upgrade of a career skill has a place of its own. */
  GetFirstCommonCastSkill(): SkillInfo | null {
    const isLearned = ({ Weight, IsReplaceableSkill }: SkillConfig) => Weight > 0 && !IsReplaceableSkill;
    return this.skills.find((skill) => isLearned(skill.skillConfig) && isActive(skill)) ?? null;
  }

  GetFirstLockedCareerCastSkill(): SkillInfo | null {
    return this.careerSkills().find((skill) => !skill.active) ?? null;
  }

  AddSkills(skills: readonly SkillInfo[] | null): void {
    for (const skill of skills ?? []) {
      this.setRoleSkillLevel(skill);
      this.AddSkill(skill);
    }
  }

  /** A skill that is held already grows by the level of the new one. */
  AddSkill(skill: SkillInfo): void {
    const held = this.GetSkillByConfigId(skill.skillConfig.ID);
    if (held) held.level += skill.level;
    else {
      this.setRoleSkillLevel(skill);
      this.skills.push(skill);
    }
    if (isActive(skill)) this.changeProperty(SkillComponent.ADD_SKILL, skill);
  }

  /** A skill of the holder's own row has the level of that row. */
  setRoleSkillLevel(skill: SkillInfo): void {
    const level = this.roleConfig?.getSkillLevel(skill.skillConfig.ID) ?? 0;
    if (level > 0) skill.level = level;
  }

  removeSkill(skill: SkillInfo): void {
    const index = this.skills.indexOf(skill);
    if (index >= 0) this.skills.splice(index, 1);
    if (isActive(skill)) this.changeProperty(SkillComponent.REMOVE_SKILL, skill);
  }

  AddSkillLevel(id: string): void {
    const skill = this.GetSkillByConfigId(id)!;
    skill.level += 1;
    this.tellGrowth(skill);
  }

  activeSkill(id: string): void {
    const skill = this.GetSkillByConfigId(id)!;
    skill.active = true;
    skill.changeProperty(SkillInfo.SKILL_CHANGE);
    this.tellGrowth(skill);
  }

  private tellGrowth(skill: SkillInfo): void {
    skill.commit();
    if (isActive(skill)) this.changeProperty(SkillComponent.SKILL_LEVEL_UP, skill);
  }

  /** Locks the career skills, which each new level of a battle opens one by one. */
  resetCareerSkillLevel(): void {
    for (const skill of this.careerSkills()) skill.active = false;
  }

  addAllCareerSkillLevel(): void {
    for (const skill of this.careerSkills()) this.AddSkillLevel(skill.skillConfig.ID);
  }

  /** Takes an upgrade, and answers the skill that has all upgrades of its kind in one. The caller adds it. */
  AddReplaceableSkill(upgrade: SkillConfig): SkillInfo {
    this.Replaceableskills.push(upgrade.ID);
    const base = this.GetSkillByConfigId(upgrade.Original)!;
    base.addUpgradeSkill(upgrade.ID);
    const level = this.roleConfig?.getSkillLevel(base.skillConfig.ID) || 1;
    return new SkillInfo(base.GetUpgradedSkillId(), level);
  }

  IsNotInReplaceableSkill(id: string): boolean {
    return !this.Replaceableskills.includes(id);
  }

  /** So many career skills of a computer player, drawn by chance, get level 1. */
  AddAICareerSkillLevel(count: number): void {
    const skills = this.careerSkills();
    for (const skill of randomList([...skills]).slice(0, count)) skill.level = 1;
  }

  /** A computer player can do one of his career skills, or all. */
  resetAICareerSkill(): void {
    const skills = this.careerSkills();
    const chances = [[0], [1], [2], [0, 1, 2]].map((open, i) => ({
      open,
      Weight: tunable(Tunable.CareerSkillWeights, i),
    }));
    const { open } = GetItemByWeight(chances)!;
    for (const [i, skill] of skills.entries()) skill.level = open.includes(i) ? 1 : 0;
  }

  /** Skills that are held more than once become one with all their levels. */
  CombineSkill(): void {
    const first = new Map<string, SkillInfo>();
    for (const skill of this.skills) {
      const kept = first.get(skill.id);
      if (kept) kept.level += skill.level;
      else first.set(skill.id, skill);
    }
    this.skills = [...first.values()];
  }

  setSelectSkills(offers: readonly SkillInfo[], others: readonly SkillConfig[]): void {
    this.changeProperty(SkillComponent.SET_SELECT_SKILL, offers, others);
  }

  private careerSkills(): SkillInfo[] {
    return careerSlots.flatMap((slot) => this.getSkillByIndex(slot) ?? []);
  }
}

function isActive({ skillConfig }: SkillInfo): boolean {
  return skillConfig.CastType === CastType.ACTIVE;
}
