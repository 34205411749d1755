import { MsgCmd } from '../../app/msg-cmd';
import type { Updatable } from '../../app/updatable';
import { GetItemByWeight } from '../../app/utils/random';
import { MILLIS_PER_SECOND } from '../../app/utils/time-span';
import { ConfigData } from '../../data/config/config-data';
import { Tunable, tunable } from '../../data/config/tunables';
import { SaveShopEquipsCmd } from '../../data/records/save-cmds';
import type { ShopEquipInfo } from '../../data/records/shop-equips-data';
import { endOfWait, timeLeft } from '../../data/waits';

/** Puts new equipment into the treasure shop, also by itself whenever the old offers have run out. */
export class RefreshShopEquipsCmd extends MsgCmd implements Updatable {
  async send(): Promise<void> {
    const { shopEquipData } = this.app.appData;
    for (const offer of shopEquipData.shopEquipsList) {
      offer.ItemId = drawItem(offer);
      offer.ReceiveStatus = 0;
      offer.commit();
    }
    shopEquipData.limitTime = endOfWait(tunable(Tunable.OfferSeconds) * MILLIS_PER_SECOND);
    shopEquipData.commit();
    return new SaveShopEquipsCmd(this.app).send();
  }

  secondUpdate(): void {
    if (timeLeft(this.app.appData.shopEquipData.limitTime) === null) void this.send();
  }
}

/** Offers come from the box that the shop's row names. Without one to draw, the old piece stays. */
function drawItem({ config, ItemId }: ShopEquipInfo): number {
  const group = ConfigData.itemConfig.get(config.ItemID)?.Param[0];
  const rows = ConfigData.boxByBoxIdConfigs.get(Number(group)) ?? [];
  return GetItemByWeight(rows.filter((row) => ConfigData.itemConfig.has(row.ItemId)))?.ItemId ?? ItemId;
}
