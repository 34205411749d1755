export { BattleGhostRebirthStage, BattleGhostStage } from './battle-ghost-stage';
