import { BaseSystem } from '../../app/base-system';
import type { UINode } from '../../engine/ui';
import { itemIcons } from '../../services/feature';
import type { RoleAndEquipData } from '../window/role-and-equip-data';
import { SaleMediator } from './sale-mediator';

/** Sells many pieces at once: equipment or runes, as the hero window's record says. */
export class SaleSystem extends BaseSystem<RoleAndEquipData> {
  constructor(
    /** Where the diamonds are counted. */
    readonly counter: UINode,
  ) {
    super();
  }

  override async doInit(): Promise<void> {
    await this.app.assetSystem.load([
      'res/atlas/RoleAndEquip.atlas',
      itemIcons,
      'Texture/image_DialogBg.png',
    ]);
    this.addMediator(new SaleMediator());
    await super.doInit();
  }

  override doStart(): Promise<void> {
    this.app.adSystem.showAd(this, 'SaleSystem.doStart');
    return super.doStart();
  }
}
