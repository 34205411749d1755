import type { Scene } from 'three';
import { engine } from '../../../engine';
import { PreviewSystem } from './preview-system';

/** The weapon, or the skin of one, that a pop-up presents. */
export class UIWeaponSystem extends PreviewSystem {
  protected readonly sceneName = 'UIWeapon';
  readonly renderTexture = engine.world.createPicture(512, 512);

  protected async control(scene: Scene): Promise<void> {
    const { UIWeaponMediator } = await engine.assets.scripts(() => import('./ui-weapon-mediator'));
    this.addMediator(new UIWeaponMediator(scene));
  }

  override async doStop(): Promise<void> {
    await super.doStop();
    engine.world.destroyPicture(this.renderTexture);
  }
}
