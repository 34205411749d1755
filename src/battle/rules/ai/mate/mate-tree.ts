import { CareerType } from '../../../../data/config/career-type';
import { CON_Death, CON_GameOver, CON_IsAttacking, CON_Wait } from '../conditions';
import { NOD_Empty, NOD_Patrol } from '../leaves';
import { rescues } from '../rescues';
import { CON_Skill_CanUse, canCast, type SkillIndex } from '../skill-conditions';
import { and, type BTAction, type BTPrecondition, BTPreconditionNone, firstOf, not, or, wish } from '../tree';
import {
  NOD_Skill_1_Mate_Chase,
  NOD_Skill_2_Mate_Chase,
  NOD_Skill_3_Mate_Chase,
  NOD_Skill_4_Mate_Chase,
  NOD_Skill_Cyclone_Mate_Chase,
  NOD_Skill_Tread_Mate_Chase,
} from './mate-chases';
import { CON_Boss_Is_ALive, CON_InSkillRange, NOD_Escape_Range, NOD_Mate_Death } from './mate-leaves';

type ChaseLeaf = new (name: string) => BTAction;

interface Habits {
  /** Rests between its walks, and at the start. */
  waits: boolean;
  third: ChaseLeaf;
  fourth: ChaseLeaf;
  /** When it strikes. */
  strikes(): BTPrecondition;
}

const shooter: Habits = {
  waits: true,
  third: NOD_Skill_3_Mate_Chase,
  fourth: NOD_Skill_4_Mate_Chase,
  strikes: () => canCast(1),
};
const habitsOf = new Map<CareerType, Habits>([
  [
    CareerType.Warrior,
    {
      waits: true,
      third: NOD_Skill_Cyclone_Mate_Chase,
      fourth: NOD_Skill_Tread_Mate_Chase,
      strikes: () => or(and(not(new CON_IsAttacking()), new CON_Skill_CanUse(1)), new CON_IsAttacking()),
    },
  ],
  [CareerType.Archer, shooter],
  [CareerType.Wizard, { ...shooter, waits: false }],
]);

const attack = (skill: SkillIndex, Leaf: ChaseLeaf, when = canCast(skill)) =>
  wish(`技能${skill}追击`, when, new Leaf(`技能${skill}追击动作`));

const mateTree = ({ waits, third, fourth, strikes }: Habits): BTAction =>
  firstOf(
    '根',
    wish('游戏结束', new CON_GameOver(), new NOD_Empty('游戏结束')),
    wish('死亡', new CON_Death(), new NOD_Mate_Death('死亡动作')),
    ...(waits ? [wish('停留', new CON_Wait(), new NOD_Empty('停留'))] : []),
    ...rescues(),
    wish('逃跑', new CON_InSkillRange(), new NOD_Escape_Range('逃跑')),
    wish('巡逻', not(new CON_Boss_Is_ALive()), new NOD_Patrol('巡逻动作动作')),
    attack(4, fourth),
    attack(3, third),
    attack(2, NOD_Skill_2_Mate_Chase),
    attack(1, NOD_Skill_1_Mate_Chase, strikes()),
    wish('巡逻', new BTPreconditionNone(), new NOD_Patrol('巡逻动作动作')),
  );

export const MateEntityBehaviorTreeFactory = {
  GetBehaviorTree(career: CareerType): BTAction | null {
    const habits = habitsOf.get(career);
    return habits ? mateTree(habits) : null;
  },
};
