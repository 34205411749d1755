import { BaseSystem } from '../../app/base-system';
import type { RewardData } from '../../data/records/reward-data';
import type { ImageNode } from '../../engine/ui';
import { RewardMediator } from './reward-mediator';

/** Shows a reward and gives it when the player takes it. To be opened with `openReward`. */
export class RewardSystem extends BaseSystem {
  /** A picture of the hero, for a reward that is nothing else. */
  heroPicture: ImageNode['texture'] = null;

  constructor(readonly reward: RewardData) {
    super();
  }

  override async doInit(): Promise<void> {
    await this.app.assetSystem.load(['res/atlas/Reward.atlas', 'res/atlas/Texture/ItemIcon.atlas']);
    this.addMediator(new RewardMediator());
    await super.doInit();
  }

  override doStart(): Promise<void> {
    this.app.adSystem.showAd(this, 'RewardSystem.doStart');
    return super.doStart();
  }
}
