import { BaseSystem } from '../../../app/base-system';
import { JumpType } from '../../../data/config/jump-type';
import { RebirthMediator } from './rebirth-mediator';

/** The map of the campaign. */
export class RebirthSystem extends BaseSystem {
  override async doInit(): Promise<void> {
    await this.app.assetSystem.load([
      'res/atlas/Rebirth.atlas',
      'Texture/image_DialogBg.png',
      'Texture/rebirth.png',
      'Texture/chapter.png',
    ]);
    this.addMediator(new RebirthMediator());
    await super.doInit();
  }

  override doStart(): Promise<void> {
    this.app.cpsSystem.EventRequest(JumpType[JumpType.Rebirth]);
    return super.doStart();
  }
}
