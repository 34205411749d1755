import type { Scene } from 'three';
import type { BaseApp } from '../../../app/base-app';
import { CareerType } from '../../../data/config/career-type';
import { engine } from '../../../engine';
import { PreviewSystem } from './preview-system';
import type { UIRoleData } from './ui-role-data';

const sceneName = 'UIHero';
const bringMediator = () => import('./ui-role-mediator');

/** Fetches what the player's hero is shown with, while the player still looks at something else. */
export async function prefetchHero({ appData, assetSystem }: BaseApp): Promise<void> {
  const { Res, Career } = appData.roleData.selectRole.config;
  const models = [Res, `Clips_${CareerType[Career]}`].map((name) => assetSystem.get3DSpriteUrl(name));
  const files = [assetSystem.getSceneUrl(sceneName), ...models].map((path) => ({ kind: 'bytes', path }));
  await engine.assets.scriptsAhead(bringMediator);
  await engine.assets.fetchAhead(files);
}

/** A hero in 3D. Its data can be changed from the moment at which it is added. */
export class UIRoleSystem extends PreviewSystem<UIRoleData> {
  protected readonly sceneName = sceneName;

  protected async control(scene: Scene): Promise<void> {
    const { UIRoleMediator } = await engine.assets.scripts(bringMediator);
    this.addMediator(new UIRoleMediator(scene));
  }

  override async doStop(): Promise<void> {
    await super.doStop();
    engine.world.destroyPicture(this.systemData.renderTexture);
  }
}
