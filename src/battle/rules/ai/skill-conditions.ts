import { SlotType } from '../entity/components/weapon-slot';
import type { BattleEntity } from '../fighter/battle-entity';
import { CON_Base, CON_IsAttacking, condition, distanceToNearest, named } from './conditions';
import { and, type BTPrecondition, not, or } from './tree';
import type { AIEntityWorkingData } from './working-data';

/** Number of a skill: 1 is the normal attack. Its slot has the number before. */
export type SkillIndex = 1 | 2 | 3 | 4;

/** Skills of the assist slot. */
export const cure = '17';
export const invincible = '11';

const isReady = ({ weaponComponent }: BattleEntity, slot: number) => weaponComponent.slot[slot]!.cd <= 0;

/** Makes a class of conditions that ask this about one of the four skills. */
export function skillCondition(
  name: string,
  holds: (data: AIEntityWorkingData, index: SkillIndex) => boolean,
) {
  const Condition = class extends CON_Base {
    constructor(private readonly index: SkillIndex) {
      super();
    }

    override IsTrue(data: AIEntityWorkingData): boolean {
      return holds(data, this.index);
    }
  };
  return named(Condition, name);
}

export const CON_Skill_CanUse = skillCondition('CON_Skill_CanUse', (data, index) => {
  const { player, normalTime, skillTime } = data;
  const { statusComponent, skillComponent } = player;
  return (
    statusComponent.isCanCastSkill &&
    !statusComponent.isNormalAttacking &&
    (index === 1 ? normalTime : skillTime) <= 0 &&
    skillComponent.getSkillByIndex(index) !== null &&
    isReady(player, index - 1)
  );
});

export const CON_Skill_IsUsing = skillCondition(
  'CON_Skill_IsUsing',
  ({ player, currentSkill }, index) =>
    player.skillComponent.getSkillByIndex(index)?.skillConfig.ID === currentSkill,
);

/** Ready names: to put one together in every frame takes longer than all else here. */
const searchRange = {
  1: 'SkillSearchRange_1',
  2: 'SkillSearchRange_2',
  3: 'SkillSearchRange_3',
  4: 'SkillSearchRange_4',
} as const;

/** Exactly at the edge is near enough for a skill, but not for a normal attack. */
export const CON_EnemyNearBy_Skill = skillCondition('CON_EnemyNearBy_Skill', (data, index) => {
  const distance = distanceToNearest(data);
  const reach = data.player.aIConfig![searchRange[index]] ** 2;
  return index === 1 ? distance < reach : distance <= reach;
});

const canAssist = (player: BattleEntity, id: string) =>
  player.statusComponent.isCanCastSkill &&
  player.skillComponent.GetSkillByConfigId(id) !== null &&
  isReady(player, SlotType.Assist);

export const CON_Skill_Cure_CanUse = condition(
  'CON_Skill_Cure_CanUse',
  ({ player }) =>
    player.currentAttribute.hp < player.attributeComponent.maxHpValue && canAssist(player, cure),
);

export const CON_Skill_Invincible_CanUse = condition('CON_Skill_Invincible_CanUse', ({ player }) =>
  canAssist(player, invincible),
);

/** The pause after a cast is over. */
export const CON_SkillTime = condition('CON_SkillTime', ({ skillTime }) => skillTime <= 0);

/** One can begin to cast this skill, as all of that holds, or is at it: a cast goes on whatever happens. */
export function canCast(skill: SkillIndex, ...when: BTPrecondition[]): BTPrecondition {
  return or(
    and(not(new CON_IsAttacking()), new CON_Skill_CanUse(skill), ...when),
    and(new CON_IsAttacking(), new CON_Skill_IsUsing(skill)),
  );
}
