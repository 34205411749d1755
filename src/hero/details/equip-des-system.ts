import { BaseSystem } from '../../app/base-system';
import { EquipType } from '../../data/config/items';
import type { ItemInfo } from '../../data/records/item-info';
import { itemIcons } from '../../services/feature';
import { EquipDesMediator } from './equip-des-mediator';
import { RuneDesMediator } from './rune-des-mediator';

/** Shows one item in detail. */
export class EquipDesSystem extends BaseSystem {
  constructor(
    readonly item: ItemInfo,
    /** Whether the hero in use can put it on or off here. */
    readonly showOperate = false,
  ) {
    super();
  }

  override async doInit(): Promise<void> {
    await this.app.assetSystem.load([
      'res/atlas/RoleAndEquip.atlas',
      itemIcons,
      'Texture/image_DialogBg.png',
    ]);
    const isRune = this.item.config.EquipType >= EquipType.ATK;
    this.addMediator(isRune ? new RuneDesMediator() : new EquipDesMediator());
    await super.doInit();
  }
}
