import { BaseSystem } from '../../../../app/base-system';
import type { BattleData } from '../../../rules/match/battle-data';
import { ArrowMediator } from './arrow-mediator';

/** Signs that point to enemies and boxes around the player. */
export class ArrowSystem extends BaseSystem<undefined, BattleData> {
  override async doInit(): Promise<void> {
    await this.app.assetSystem.load('res/atlas/Battle.atlas');
    this.addMediator(new ArrowMediator());
    await super.doInit();
  }
}
