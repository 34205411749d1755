import { isToday } from '../../app/utils/calendar';
import { EMath } from '../../app/utils/e-math';
import { GetItemByWeight } from '../../app/utils/random';
import { MILLIS_PER_DAY, MILLIS_PER_SECOND } from '../../app/utils/time-span';
import { ConfigData } from '../config/config-data';
import { Tunable, tunable } from '../config/tunables';
import { SaveShopBoxesCmd, SaveShopIAPCmd } from '../records/save-cmds';
import { type ShopBoxesData, ShopBoxInfo } from '../records/shop-boxes-data';
import { ShopEquipInfo, ShopEquipsData } from '../records/shop-equips-data';
import { type ShopFreeData, ShopFreeInfo } from '../records/shop-free-data';
import { type ShopIAPData, ShopPackInfo } from '../records/shop-iap-data';
import { endOfWait } from '../waits';
import { LoadRecordCmd } from './load-record-cmd';

const freeItems = [1, 2, 3, 4];

/** The kind of product that is sold as a daily pack. */
const packType = 3;

/** The first offers hold until the shop draws new ones, a second after the start. */
export class GetShopEquipsCmd extends LoadRecordCmd<'shopEquipData'> {
  protected readonly record = 'shopEquipData';
  protected override readonly message = '限时商店数据加载完成';
  protected override readonly code = '2010';

  protected override revive(shop: ShopEquipsData): void {
    const offers = shop.shopEquipsList.filter(
      ({ config, ItemId }) => config && ConfigData.itemConfig.has(ItemId),
    );
    if (offers.length !== ShopEquipsData.places) throw new Error('offers are missing');
    shop.limitTime = endOfWait(tunable(Tunable.OfferSeconds) * MILLIS_PER_SECOND, shop.limitTime);
  }

  protected override begin(shop: ShopEquipsData): void {
    for (let place = 0; place < ShopEquipsData.places; place++) {
      const row = GetItemByWeight(shop.shopEquipConfigs.filter(({ Pos }) => Pos === place))!;
      const offer = new ShopEquipInfo();
      offer.id = row.ID;
      offer.ItemId = row.ItemID;
      offer.commit();
      shop.shopEquipsList.push(offer);
    }
  }
}

export class GetShopBoxesCmd extends LoadRecordCmd<'shopBoxesData'> {
  protected readonly record = 'shopBoxesData';
  protected override readonly message = '商店宝箱数据加载完成';
  protected override readonly code = '2011';

  /** The chests are those of the table; only the count is the player's. */
  protected override revive(shop: ShopBoxesData): void {
    const known = new Map(shop.list.map((chest) => [chest.id, chest]));
    const rows = ConfigData.shopConfigs.filter(({ Pos }) => Pos >= ShopEquipsData.places);
    shop.list = rows
      .sort((one, other) => one.Pos - other.Pos)
      .map(({ ID }) => {
        const chest = known.get(ID) ?? new ShopBoxInfo();
        chest.id = ID;
        chest.commit();
        return chest;
      });
    shop.ShopBox2AwardCount = EMath.clamp(shop.ShopBox2AwardCount, 1, tunable(Tunable.EpicChest));
    void new SaveShopBoxesCmd(this.app).send();
  }

  protected override begin(shop: ShopBoxesData): void {
    shop.ShopBox2AwardCount = tunable(Tunable.EpicChest);
    this.revive(shop);
  }
}

/** Everything can be had at once. */
export class GetFreeItemsCmd extends LoadRecordCmd<'shopFreeData'> {
  protected readonly record = 'shopFreeData';
  protected override readonly message = '商店免费数据加载完成';
  protected override readonly code = '2014';

  protected override revive(shop: ShopFreeData): void {
    const known = new Map(shop.list.map((item) => [item.id, item]));
    const yesterday = Date.now() - MILLIS_PER_DAY;
    shop.list = freeItems.map((id) => known.get(id) ?? new ShopFreeInfo(id, yesterday));
  }

  protected override begin(shop: ShopFreeData): void {
    this.revive(shop);
  }
}

/** Every new day brings all packs back. */
export class GetIAPShopCmd extends LoadRecordCmd<'shopIAPData'> {
  protected readonly record = 'shopIAPData';
  protected override readonly message = '商店内购数据加载完成';

  protected override revive(shop: ShopIAPData): void {
    if (!isToday(this.app.appData.userInfo.lastLoginTime)) this.fillPacks(shop);
    shop.purchases.refreshPasses();
    void new SaveShopIAPCmd(this.app).send();
  }

  protected override begin(shop: ShopIAPData): void {
    this.fillPacks(shop);
    void new SaveShopIAPCmd(this.app).send();
  }

  private fillPacks(shop: ShopIAPData): void {
    const rows = ConfigData.ProductConfigs.filter(({ type }) => type === packType);
    shop.packList = rows.map(({ ID }) => new ShopPackInfo(ID));
  }
}
