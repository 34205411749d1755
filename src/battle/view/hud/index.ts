export { BossUISystem } from './boss/boss-ui-system';
export { KillBossTipMediator } from './boss/kill-boss-tip-mediator';
export { SelectSkillSystem } from './choice/select-skill-system';
export { type BattleView, FightUISystem } from './fight/fight-ui-system';
export { ArrowSystem } from './overhead/arrow-system';
export { DamageSystem } from './overhead/damage-system';
export { HpSystem } from './overhead/hp-system';
export { IndicateSystem } from './overhead/indicate-system';
export { ReviveSystem } from './revive/revive-system';
