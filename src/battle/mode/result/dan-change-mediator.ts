import type { BaseApp } from '../../../app/base-app';
import { GetLangStr } from '../../../app/language';
import { ConfigData } from '../../../data/config/config-data';
import { engine } from '../../../engine';
import { createSkeleton, createView, type SceneDesc } from '../../../engine/ui';
import { ScreenMediator } from '../../../services/screen-mediator';
import { layStars } from './dan-stars';

const lightFile = 'skeleton/jinjichenggong.json';

/** The rows of the new dan and of the one before it. */
function rowsOf({ appData }: BaseApp) {
  const { Dan } = appData.userInfo;
  const row = ConfigData.danConfigs.get(Dan)!;
  return { row, former: ConfigData.danConfigs.get(Dan - 1) ?? row };
}

/** The new badge, and the two pieces of the old one. */
function badgesOf(app: BaseApp): [string, string, string] {
  const { row, former } = rowsOf(app);
  const { assetSystem } = app;
  return [
    assetSystem.LoadPrizeAsset(row.Icon),
    assetSystem.LoadPrizeAsset(`${former.Icon}_0`),
    assetSystem.LoadPrizeAsset(`${former.Icon}_1`),
  ];
}

/** The "II" of "Crybaby Ghost II"; ranks of a single step have none. */
const stepOf = ({ OriName }: { OriName: string }) => GetLangStr(OriName).match(/ ([IV]+)$/)?.[1] ?? '';

/** Fetches what the celebration shows, while the player still looks at something else. */
export function prefetchPromotion(app: BaseApp): void {
  void app.assetSystem.load([lightFile, ...badgesOf(app)]);
}

/** Celebrates the next dan: the badge of the last rank breaks and a new one takes its place, or its number grows. */
export class DanChangeMediator extends ScreenMediator {
  readonly view = createView('BattleResult/DanChange');

  override doInit(): Promise<void> {
    const { view, app } = this;
    const { row, former } = rowsOf(app);
    view.danIcon_img.skin = app.assetSystem.LoadDanIconAsset(row.Icon);
    [view.large.skin, view.piece0.skin, view.piece1.skin] = badgesOf(app);
    view.danName.text = GetLangStr(row.Name);
    view.step.text = stepOf(row);
    view.formerStep.text = stepOf(former);
    layStars(view.stars, app.appData.userInfo);
    void this.addLight();
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { view, app } = this;
    const { row, former } = rowsOf(app);
    app.layerSystem.addToTopLayer(view);
    (row.Icon === former.Icon ? view.ani2 : view.ani1).play();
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
