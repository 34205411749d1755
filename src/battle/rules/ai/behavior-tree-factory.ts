import { GetRandomNumber } from '../../../app/utils/random';
import type { BattleEntity } from '../fighter/battle-entity';
import { BossEntityBehaviorTreeFactory } from './boss/boss-tree';
import { GhostKingWorkingData } from './ghost/king-data';
import { GhostKingEntityBehaviorTreeFactory } from './ghost/king-tree';
import { GhostMiniWorkingData } from './ghost/mini-data';
import { GhostMiniBehaviorTreeFactory } from './ghost/mini-tree';
import { GetBunshinBehavior } from './hero/clone-tree';
import { AIEntityBehaviorTreeFactory } from './hero/hero-tree';
import { MateEntityBehaviorTreeFactory } from './mate/mate-tree';
import { AIEntityWorkingData } from './working-data';

/** The longest that a ghost mini looks around before it hides, in seconds. */
const longestSurprise = 7;

/** Gives a fighter a will of its own. */
export const BehaviorTreeFactory = {
  /** Somebody who fights for himself in the arena. */
  InitEnemyBehaviorTree(entity: BattleEntity): void {
    entity.workingData = new AIEntityWorkingData(entity);
    entity.behaviorTree = AIEntityBehaviorTreeFactory.GetBehaviorTree(entity.roleConfig.Career);
  },

  /** A double of a fighter. */
  InitBunshinBehaviorTree(entity: BattleEntity): void {
    const data = new AIEntityWorkingData(entity);
    entity.workingData = data;
    entity.behaviorTree = GetBunshinBehavior();
    entity.behaviorTree.Transition(data);
  },

  InitBossBehaviorTree(entity: BattleEntity): void {
    entity.workingData = new AIEntityWorkingData(entity);
    entity.behaviorTree = BossEntityBehaviorTreeFactory.GetBehaviorTree(entity.roleConfig.Career);
  },

  /** The player's company in a boss battle. */
  InitMateBehaviorTree(entity: BattleEntity): void {
    entity.workingData = new AIEntityWorkingData(entity);
    entity.behaviorTree = MateEntityBehaviorTreeFactory.GetBehaviorTree(entity.roleConfig.Career);
  },

  InitGhostKingBehaviorTree(entity: BattleEntity): void {
    entity.workingData = new GhostKingWorkingData(entity);
    entity.behaviorTree = GhostKingEntityBehaviorTreeFactory.GetBehaviorTree();
  },

  InitGhostMiniBehaviorTree(entity: BattleEntity): void {
    const data = new GhostMiniWorkingData(entity);
    data.waitTime = GetRandomNumber(0, longestSurprise);
    entity.workingData = data;
    entity.behaviorTree = GhostMiniBehaviorTreeFactory.GetBehaviorTree();
  },
};
