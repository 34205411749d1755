import type { Scene } from 'three';
import type { BaseApp } from '../../../app/base-app';
import { engine } from '../../../engine';
import { PreviewSystem } from './preview-system';
import type { UIRoleData } from './ui-role-data';

const sceneName = 'UIHero';
const bringMediator = () => engine.assets.scripts(() => import('./ui-role-mediator'));

/** Fetches what every hero is shown with, while the player still looks at something else. */
export async function prefetchHeroes({ assetSystem }: BaseApp): Promise<void> {
  await Promise.all([bringMediator(), engine.assets.get('model', assetSystem.getSceneUrl(sceneName))]);
}

/** A hero in 3D. Its data can be changed from the moment at which it is added. */
export class UIRoleSystem extends PreviewSystem<UIRoleData> {
  protected readonly sceneName = sceneName;

  protected async control(scene: Scene): Promise<void> {
    const { UIRoleMediator } = await bringMediator();
    this.addMediator(new UIRoleMediator(scene));
  }

  override async doStop(): Promise<void> {
    await super.doStop();
    engine.world.destroyPicture(this.systemData.renderTexture);
  }
}
