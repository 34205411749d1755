/*
 * Builds the arena behaviour tree for a hero from his career. Branches are ranked by order: game
 * over, death and waiting come before the rescues, then the attacks, flight, and patrol as the
 * fallback without a condition. A career contributes only its four chase leaves; the conditions
 * around them are the same for everyone.
 */
import { CareerType } from '../../../../data/config/career-type';
import {
  CON_Death,
  CON_EnemyNearBy,
  CON_ForceBattle,
  CON_GameOver,
  CON_HasTarget,
  CON_HpEscape,
  CON_Wait,
} from '../conditions';
import { NOD_Death, NOD_Empty, NOD_Escape, NOD_Patrol, NOD_Wait } from '../leaves';
import { rescues } from '../rescues';
import { CON_EnemyNearBy_Skill, canCast, type SkillIndex } from '../skill-conditions';
import { and, type BTAction, BTPreconditionNone, firstOf, not, or, wish } from '../tree';
import { GetBunshinBehavior } from './clone-tree';
import {
  NOD_Skill_1_Chase,
  NOD_Skill_1_Combo_Chase,
  NOD_Skill_2_Chase,
  NOD_Skill_3_Chase,
  NOD_Skill_4_Chase,
  NOD_Skill_Cyclone_Chase,
  NOD_Skill_Tread_Chase,
} from './hero-chases';

/**
 * A class instead of a node, so that attack() can create a fresh, named leaf for each tree.
 */
type ChaseLeaf = new (name: string) => BTAction;
/** A career's leaves for its four skills. */
type Attacks = Readonly<Record<SkillIndex, ChaseLeaf>>;

/**
 * Differs from the shooter in three skills: the first can strike in combos, while the third and
 * fourth begin without a halt and follow the target during the cast.
 */
const warrior: Attacks = {
  1: NOD_Skill_1_Combo_Chase,
  2: NOD_Skill_2_Chase,
  3: NOD_Skill_Cyclone_Chase,
  4: NOD_Skill_Tread_Chase,
};
const shooter: Attacks = {
  1: NOD_Skill_1_Chase,
  2: NOD_Skill_2_Chase,
  3: NOD_Skill_3_Chase,
  4: NOD_Skill_4_Chase,
};
const attacksOf = new Map([
  [CareerType.Warrior, warrior],
  [CareerType.Archer, shooter],
  [CareerType.Wizard, shooter],
]);

/** A cast needs courage and somebody near. */
const attack = (skill: SkillIndex, Leaf: ChaseLeaf) =>
  wish(
    `技能${skill}追击`,
    canCast(
      skill,
      or(not(new CON_HpEscape()), new CON_ForceBattle()),
      or(new CON_HasTarget(), new CON_EnemyNearBy_Skill(skill)),
    ),
    new Leaf(`技能${skill}追击动作`),
  );

/**
 * Skill 4 is tried first and the plain strike last. When CON_HpEscape holds, the attacks are
 * barred and flight opens if an enemy is near; CON_ForceBattle turns both round. With no enemy
 * near he patrols.
 */
const heroTree = (attacks: Attacks): BTAction =>
  firstOf(
    '根',
    wish('游戏结束', new CON_GameOver(), new NOD_Empty('游戏结束')),
    wish('死亡', new CON_Death(), new NOD_Death('死亡动作')),
    wish('停留', new CON_Wait(), new NOD_Wait('停留')),
    ...rescues(),
    attack(4, attacks[4]),
    attack(3, attacks[3]),
    attack(2, attacks[2]),
    attack(1, attacks[1]),
    wish(
      '逃跑',
      and(not(new CON_ForceBattle()), new CON_HpEscape(), new CON_EnemyNearBy()),
      new NOD_Escape('逃跑'),
    ),
    wish('巡逻', new BTPreconditionNone(), new NOD_Patrol('巡逻动作动作')),
  );

export const AIEntityBehaviorTreeFactory = {
  /** None for a career that doesn't fight in the arena. */
  GetBehaviorTree(career: CareerType): BTAction | null {
    // A new tree is built at each call, unlike the shared one of the doubles.
    const attacks = attacksOf.get(career);
    return attacks ? heroTree(attacks) : null;
  },

  GetBunshinBehavior,
};
