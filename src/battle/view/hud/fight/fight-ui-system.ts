import { BaseSystem } from '../../../../app/base-system';
import type { ViewOf } from '../../../../engine/ui';
import type { BattleData } from '../../../rules/match/battle-data';

export type BattleView = ViewOf<'Battle/BattleView'>;

/** All that the player presses and reads during a battle. The stage shows the view. */
export class FightUISystem extends BaseSystem<undefined, BattleData> {
  constructor(readonly view: BattleView) {
    super();
  }
}
