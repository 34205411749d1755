import { BaseSystem } from '../../app/base-system';
import { EquipSuitMediator } from './equip-suit-mediator';

/** The collection of suits for the career of the hero that the player looks at. */
export class EquipSuitSystem extends BaseSystem {
  override async doInit(): Promise<void> {
    await this.app.assetSystem.load(['res/atlas/EquipSuit.atlas', 'res/atlas/Texture/ItemIcon.atlas']);
    this.addMediator(new EquipSuitMediator(this.app.appData.roleData.selectRoleConfig.Career));
    await super.doInit();
  }
}
