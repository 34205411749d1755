import { BaseSystem } from '../../app/base-system';
import { UIRoleData } from '../../battle/view/preview/ui-role-data';
import { UIRoleSystem } from '../../battle/view/preview/ui-role-system';
import { engine } from '../../engine';
import type { RoleAndEquipData } from './role-and-equip-data';
import { RoleAndEquipMediator } from './role-and-equip-mediator';

/** The window for heroes, their equipment and their runes. */
export class RoleAndEquipSystem extends BaseSystem<RoleAndEquipData> {
  private ownPreview: UIRoleSystem | null = null;

  override async doInit(): Promise<void> {
    await this.app.assetSystem.load([
      'res/atlas/RoleAndEquip.atlas',
      'res/atlas/Texture/RoleIcon.atlas',
      'res/atlas/Texture/SkillIcon.atlas',
      'Texture/image_zhezhao.png',
    ]);
    await this.bringPreview();
    this.addMediator(new RoleAndEquipMediator());
    await super.doInit();
  }

  /** The lobby has its hero in 3D already; over the campaign map the window brings one along. */
  private async bringPreview(): Promise<void> {
    if (this.stage.getBean(UIRoleSystem)) return;
    await engine.loadWorld();
    this.ownPreview = new UIRoleSystem();
    this.stage.addSystem(this.ownPreview, UIRoleData.createLobbyData(this.app));
  }

  override async doStop(): Promise<void> {
    await super.doStop();
    if (this.ownPreview) this.stage.removeBean(this.ownPreview);
  }
}
