import { CON_GameOver, CON_HasTarget, CON_IsAttacking } from '../conditions';
import { NOD_Empty } from '../leaves';
import { CON_SkillTime, canCast } from '../skill-conditions';
import { and, type BTAction, firstOf, not, or, wish } from '../tree';
import {
  CON_Force_Attack,
  CON_NormalTime,
  CON_Target_In_AttackRange_Skill_1,
  CON_Target_In_AttackRange_Skill_2,
  CON_Target_In_AttackRange_Skill_3,
  CON_Target_In_AttackRange_Skill_4,
  NOD_Use_Skill_1,
} from './king-skills';
import {
  CON_HaveTargetPoint,
  NOD_MoveToTarget,
  NOD_MoveToTargetPoint,
  NOD_SetTargetPoint,
} from './king-walks';
import {
  CON_HaveShowTarget,
  CON_RangeHaveTipGhost,
  CON_Shuold_ClearTarget,
  NOD_ClearTarget,
  NOD_SetGhostKingTarget,
} from './prey';
import { NOD_Use_Skill } from './use-skill';

const kingTree = (): BTAction =>
  firstOf(
    '根',
    wish('游戏结束', new CON_GameOver(), new NOD_Empty('游戏结束')),
    wish(
      '清理目标',
      and(new CON_HasTarget(), not(new CON_IsAttacking()), new CON_Shuold_ClearTarget()),
      new NOD_ClearTarget('清理目标动作'),
    ),
    wish(
      '技能1',
      canCast(1, new CON_NormalTime(), or(new CON_Target_In_AttackRange_Skill_1(), new CON_Force_Attack())),
      new NOD_Use_Skill_1('技能1动作'),
    ),
    wish(
      '技能3',
      canCast(3, new CON_SkillTime(), new CON_Target_In_AttackRange_Skill_3()),
      new NOD_Use_Skill(3, '技能3动作'),
    ),
    wish(
      '技能2追击已现形小鬼',
      canCast(2, new CON_SkillTime(), new CON_Target_In_AttackRange_Skill_2(), new CON_HasTarget()),
      new NOD_Use_Skill(2, '技能2追击已现形小鬼动作'),
    ),
    wish(
      '技能4追击',
      canCast(4, new CON_SkillTime(), new CON_Target_In_AttackRange_Skill_4()),
      new NOD_Use_Skill(4, '技能4追击动作'),
    ),
    wish('向目标移动', new CON_HasTarget(), new NOD_MoveToTarget('向目标移动动作')),
    wish(
      '设置目标',
      and(not(new CON_HasTarget()), or(new CON_HaveShowTarget(), new CON_RangeHaveTipGhost())),
      new NOD_SetGhostKingTarget('设置目标动作'),
    ),
    wish('向目标点移动', new CON_HaveTargetPoint(), new NOD_MoveToTargetPoint('向目标点移动动作')),
    wish('设置目标点', not(new CON_HaveTargetPoint()), new NOD_SetTargetPoint('设置目标点动作')),
  );

let sharedTree: BTAction | null = null;

export const GhostKingEntityBehaviorTreeFactory = {
  GetBehaviorTree(): BTAction {
    sharedTree ??= kingTree();
    return sharedTree;
  },
};
