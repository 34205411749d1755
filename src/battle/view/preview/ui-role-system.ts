import type { Scene } from 'three';
import { engine } from '../../../engine';
import { PreviewSystem } from './preview-system';
import type { UIRoleData } from './ui-role-data';

/** A hero in 3D. Its data can be changed from the moment at which it is added. */
export class UIRoleSystem extends PreviewSystem<UIRoleData> {
  protected readonly sceneName = 'UIHero';

  protected async control(scene: Scene): Promise<void> {
    const { UIRoleMediator } = await engine.assets.scripts(() => import('./ui-role-mediator'));
    this.addMediator(new UIRoleMediator(scene));
  }

  override async doStop(): Promise<void> {
    await super.doStop();
    engine.world.destroyPicture(this.systemData.renderTexture);
  }
}
