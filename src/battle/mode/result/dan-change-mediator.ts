import type { BaseApp } from '../../../app/base-app';
import { GetLangStr } from '../../../app/language';
import { ConfigData } from '../../../data/config/config-data';
import { engine } from '../../../engine';
import { createSkeleton, createView, type SceneDesc } from '../../../engine/ui';
import { ScreenMediator } from '../../../services/screen-mediator';
import { layStars } from './dan-stars';

const lightFile = 'skeleton/jinjichenggong.json';

/** The new badge, and the two pieces of the old one. */
function badgesOf({ assetSystem, appData }: BaseApp): [string, string, string] {
  const { Dan } = appData.userInfo;
  const { Icon } = ConfigData.danConfigs.get(Dan)!;
  const former = ConfigData.danConfigs.get(Dan - 1)?.Icon ?? Icon;
  return [
    assetSystem.LoadPrizeAsset(Icon),
    assetSystem.LoadPrizeAsset(`${former}_0`),
    assetSystem.LoadPrizeAsset(`${former}_1`),
  ];
}

/** Fetches what the celebration shows, while the player still looks at something else. */
export function prefetchPromotion(app: BaseApp): void {
  void app.assetSystem.load([lightFile, ...badgesOf(app)]);
}

/** Celebrates the next dan: the badge of the last one breaks, and the new one takes its place. */
export class DanChangeMediator extends ScreenMediator {
  readonly view = createView('BattleResult/DanChange');

  override doInit(): Promise<void> {
    const { view, app } = this;
    const { assetSystem, appData } = app;
    const { Dan } = appData.userInfo;
    const { Icon, Name } = ConfigData.danConfigs.get(Dan)!;
    view.danIcon_img.skin = assetSystem.LoadDanIconAsset(Icon);
    [view.large.skin, view.piece0.skin, view.piece1.skin] = badgesOf(app);
    view.danName.text = GetLangStr(Name);
    layStars(view.stars, appData.userInfo);
    void this.addLight();
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.app.layerSystem.addToTopLayer(this.view);
    this.view.ani1.play();
    return super.doStart();
  }

  private async addLight(): Promise<void> {
    const { box } = this.view;
    const desc = await engine.assets.json<SceneDesc>(lightFile);
    if (!desc || this.isStopped()) return;
    const light = createSkeleton(desc);
    box.addChild(light.pos(box.width / 2, box.height / 2));
    light.play(0);
  }
}
