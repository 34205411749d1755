import { SequenceQueue } from '../../app/actions';
import { BaseSystem } from '../../app/base-system';
import type { BattleData } from '../../battle/rules/match/battle-data';
import { GhostResultMediator } from './ghost-result-mediator';
import { settle } from './outcome';

/** How a game of hide-and-seek has ended. */
export class GhostResultSystem extends BaseSystem<undefined, BattleData> {
  readonly aniQueue = new SequenceQueue();

  override async doInit(): Promise<void> {
    const outcome = settle(this.app, this.stageData);
    const atlases = ['Ghost', 'Texture/Word', 'Texture/ItemIcon'];
    await this.app.assetSystem.load(atlases.map((name) => `res/atlas/${name}.atlas`));
    this.addMediator(new GhostResultMediator(this.stageData, outcome));
    await super.doInit();
  }

  override doStop(): Promise<void> {
    this.app.updateSystem.unregist(this.aniQueue);
    return super.doStop();
  }
}
