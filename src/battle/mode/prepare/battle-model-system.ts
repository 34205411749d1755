import { BaseSystem } from '../../../app/base-system';
import type { BattlePrepareData } from '../../rules/match/battle-prepare-data';
import { BattleModelMediator } from './battle-model-mediator';

/** The choice among kinds of arenas. Without a record to write it into, a choice begins a new one. */
export class BattleModelSystem extends BaseSystem<BattlePrepareData | null> {
  override async doInit(): Promise<void> {
    await this.app.assetSystem.load('res/atlas/BattleModel.atlas');
    this.addMediator(new BattleModelMediator());
    await super.doInit();
  }
}
