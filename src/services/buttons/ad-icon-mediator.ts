import type { BaseApp } from '../../app/base-app';
import { BaseMediator } from '../../app/base-mediator';
import { Constants } from '../../app/constants';
import { ItemData } from '../../data/records/item-data';
import type { ImageNode } from '../../engine/ui';

/** How many ads the player may skip. */
export function ticketsOf({ appData }: BaseApp): number {
  return appData.itemData.countOf(Constants.AdTickId);
}

/** Shows a ticket on an ad button while the player holds one, else the sign of a video. */
export class AdIconMediator extends BaseMediator {
  constructor(readonly icon: ImageNode) {
    super();
  }

  override doInit(): Promise<void> {
    this.listen(this.app.appData.itemData, ItemData.ITEM_CHANGE, this.refreshIcon);
    this.refreshIcon();
    return super.doInit();
  }

  refreshIcon(): void {
    const name = ticketsOf(this.app) > 0 ? `${Constants.AdTickId}_1` : 'adIcon';
    this.icon.skin = this.app.assetSystem.LoadItemIconAsset(name);
  }
}
