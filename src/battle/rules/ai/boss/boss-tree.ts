import { CareerType } from '../../../../data/config/career-type';
import { CON_Death, CON_GameOver, CON_Wait } from '../conditions';
import { NOD_Death, NOD_Empty } from '../leaves';
import { CON_SkillTime, canCast, type SkillIndex } from '../skill-conditions';
import { and, type BTAction, BTPreconditionNone, firstOf, wish } from '../tree';
import { CON_Open_Skill, NOD_Skill_Boss_Chase } from './boss-cast';
import { NOD_Boss_Patrol } from './boss-patrol';

const attack = (skill: SkillIndex) =>
  wish(
    `技能${skill}追击`,
    and(new CON_Open_Skill(skill), new CON_SkillTime(), canCast(skill)),
    new NOD_Skill_Boss_Chase(skill, `技能${skill}追击动作`),
  );

/** A boss hunts nobody: it strolls about, and casts where it stands whatever is open and ready. */
const bossTree = (): BTAction =>
  firstOf(
    '根',
    wish('游戏结束', new CON_GameOver(), new NOD_Empty('游戏结束')),
    wish('死亡', new CON_Death(), new NOD_Death('死亡动作')),
    wish('停留', new CON_Wait(), new NOD_Empty('停留')),
    attack(4),
    attack(3),
    attack(2),
    attack(1),
    wish('巡逻', new BTPreconditionNone(), new NOD_Boss_Patrol('巡逻动作动作')),
  );

export const BossEntityBehaviorTreeFactory = {
  GetBehaviorTree(career: CareerType): BTAction | null {
    return career === CareerType.Boss ? bossTree() : null;
  },
};
