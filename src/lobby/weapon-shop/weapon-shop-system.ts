import { feature, itemIcons, stallFront } from '../../services/feature';
import { WeaponShopMediator } from './weapon-shop-mediator';

/** Sells every weapon that the merge board has left behind. */
export class WeaponShopSystem extends feature({
  files: ['res/atlas/WeaponShop.atlas', 'res/atlas/Lobby.atlas', 'Texture/bg2.png', itemIcons, ...stallFront],
  createMediator: () => new WeaponShopMediator(),
  ad: 'WeaponShopSystem.doStart',
}) {}
