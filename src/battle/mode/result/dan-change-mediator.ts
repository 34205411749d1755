import { ConfigData } from '../../../data/config/config-data';
import { engine } from '../../../engine';
import { createSkeleton, createView, type SceneDesc } from '../../../engine/ui';
import { ScreenMediator } from '../../../services/screen-mediator';

/** Celebrates the next dan. */
export class DanChangeMediator extends ScreenMediator {
  readonly view = createView('BattleResult/DanChange');

  override doInit(): Promise<void> {
    const { Icon } = ConfigData.danConfigs.get(this.app.appData.userInfo.Dan)!;
    this.view.danIcon_img.skin = this.app.assetSystem.LoadDanIconAsset(Icon);
    void this.addLight();
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.app.layerSystem.addToTopLayer(this.view);
    return super.doStart();
  }

  private async addLight(): Promise<void> {
    const { box } = this.view;
    const desc = await engine.assets.json<SceneDesc>('skeleton/jinjichenggong.json');
    if (!desc || this.isStopped()) return;
    const light = createSkeleton(desc);
    box.addChild(light.pos(box.width / 2, box.height / 2));
    light.play(0);
  }
}
