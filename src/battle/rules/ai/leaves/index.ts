export { NOD_Death } from './death';
export { NOD_Escape, runSomewhere } from './escape';
export { NOD_Patrol } from './patrol';
export { NOD_Skill_Cure, NOD_Skill_Invincible } from './rescue';
export { NOD_Empty, NOD_Wait } from './standing';
