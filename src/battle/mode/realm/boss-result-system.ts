import { BaseSystem } from '../../../app/base-system';
import type { BattleData } from '../../rules/match/battle-data';
import { BossResultMediator } from './boss-result-mediator';

/** How a fight against a boss ended, and what it brought. */
export class BossResultSystem extends BaseSystem<undefined, BattleData> {
  override async doInit(): Promise<void> {
    await this.app.assetSystem.load('res/atlas/Boss.atlas');
    this.addMediator(new BossResultMediator(this.stageData));
    await super.doInit();
  }
}
