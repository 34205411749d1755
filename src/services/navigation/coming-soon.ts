import type { BaseApp } from '../../app/base-app';
import { BaseSystem } from '../../app/base-system';
import { GetLangStr } from '../../app/language';

/** Tells the player that what he wants to open is still to come. */
export function comesSoon(app: BaseApp): void {
  app.tipsSystem.show(GetLangStr('Jump_soon'));
}

/** Stands in for a screen that is still to come: it says so, and closes. */
export class ComingSystem<Data = undefined> extends BaseSystem<Data> {
  override async doStart(): Promise<void> {
    await super.doStart();
    comesSoon(this.app);
    this.stage.removeBean(this);
  }
}
