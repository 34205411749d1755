import type { WeaponType } from '../../data/config/items';
import { feature, itemIcons } from '../../services/feature';
import { WeaponSkinMediator } from './weapon-skin-mediator';

/** All weapon skins. It opens on those for a kind of weapon. */
export class WeaponSkinSystem extends feature<WeaponType>({
  files: ['res/atlas/WeaponSkin.atlas', 'res/atlas/Reward.atlas', itemIcons],
  createMediator: () => new WeaponSkinMediator(),
}) {}
