import { BaseSystem } from '../../app/base-system';
import type { WeaponType } from '../../data/config/items';
import { WeaponSkinMediator } from './weapon-skin-mediator';

/** All weapon skins. It opens on those for a kind of weapon. */
export class WeaponSkinSystem extends BaseSystem<WeaponType> {
  override async doInit(): Promise<void> {
    await this.app.assetSystem.load([
      'res/atlas/WeaponSkin.atlas',
      'res/atlas/Texture/ItemIcon.atlas',
      'res/atlas/Reward.atlas',
    ]);
    this.addMediator(new WeaponSkinMediator());
    await super.doInit();
  }
}
