import type { BattleEntity } from '../entity/battle-entity';

export const BehaviorTreeFactory = {
  InitEnemyBehaviorTree(_enemy: BattleEntity): void {},
  InitBossBehaviorTree(_boss: BattleEntity): void {},
  InitMateBehaviorTree(_mate: BattleEntity): void {},
};
