import { CON_IsAttacking } from './conditions';
import { NOD_Skill_Cure, NOD_Skill_Invincible } from './leaves';
import { CON_Skill_Cure_CanUse, CON_Skill_Invincible_CanUse } from './skill-conditions';
import { and, type BTAction, not, wish } from './tree';

/** How heroes save themselves with magic, never in the middle of a blow. */
export const rescues = (): BTAction[] => [
  wish('治愈', and(new CON_Skill_Cure_CanUse(), not(new CON_IsAttacking())), new NOD_Skill_Cure('治愈动作')),
  wish(
    '无敌',
    and(new CON_Skill_Invincible_CanUse(), not(new CON_IsAttacking())),
    new NOD_Skill_Invincible('无敌动作'),
  ),
];
