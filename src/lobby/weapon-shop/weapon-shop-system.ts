import { BaseSystem } from '../../app/base-system';
import { itemIcons, stallFront } from '../../services/feature';
import { WeaponShopMediator } from './weapon-shop-mediator';

/** Sells every weapon that the merge board has left behind. */
export class WeaponShopSystem extends BaseSystem {
  override async doInit(): Promise<void> {
    await this.app.assetSystem.load([
      'res/atlas/WeaponShop.atlas',
      'res/atlas/Lobby.atlas',
      'Texture/bg2.png',
      itemIcons,
      ...stallFront,
    ]);
    this.addMediator(new WeaponShopMediator());
    await super.doInit();
  }

  override doStart(): Promise<void> {
    this.app.adSystem.showAd(this, 'WeaponShopSystem.doStart');
    return super.doStart();
  }
}
