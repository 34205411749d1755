import { BaseMediator } from '../../../../app/base-mediator';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import type { BattleData } from '../../../rules/match/battle-data';
import type { BattleView, FightUISystem } from './fight-ui-system';

/** Serves a part of the battle's one view. */
export class FightMediator extends BaseMediator<FightUISystem> {
  get view(): BattleView {
    return this.system.view;
  }

  get battleData(): BattleData {
    return this.system.stageData;
  }

  get player(): BattleEntity {
    return this.battleData.playerInfo;
  }
}
