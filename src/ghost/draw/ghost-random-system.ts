import { BaseSystem } from '../../app/base-system';
import { GhostRandomMediator } from './ghost-random-mediator';

/** Sticks in a cup decide on which side the player is in a free game of hide-and-seek. */
export class GhostRandomSystem extends BaseSystem {
  override async doInit(): Promise<void> {
    await this.app.assetSystem.load('res/atlas/GhostRandom.atlas');
    this.addMediator(new GhostRandomMediator());
    await super.doInit();
  }
}
