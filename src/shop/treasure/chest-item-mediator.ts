/*
 * Runs one chest of the treasure shop: its pictures, its price and its sale for diamonds. The cell
 * comes from outside and may have either of two layouts. Changes of the player's diamonds redraw
 * the price, and the counted chest also follows the number of openings left. A purchase goes
 * through payDiamonds to BuyShopBoxCmd, and what comes back is opened on the stage and reported.
 */
import { ConfigData } from '../../data/config/config-data';
import { ShopBoxesData, type ShopBoxInfo } from '../../data/records/shop-boxes-data';
import { UserInfo } from '../../data/records/user-info';
import type { ViewOf } from '../../engine/ui';
import { openReward } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { payDiamonds, showDiamondPrice } from '../pay-diamonds';
import { BuyShopBoxCmd } from './buy-cmds';

/** Event code of a sale; the chest's place is added. */
const saleCode = 12109;
const firstPlace = 4;
/** The chest that counts down to an epic one. */
const countedChest = 1;

export class ChestItemMediator extends ScreenMediator {
  constructor(
    readonly view: ViewOf<'TreasureShop/ChestItem'> | ViewOf<'TreasureShop/ExtraChestItem'>,
    private readonly chest: ShopBoxInfo,
    private readonly index: number,
  ) {
    super();
  }

  override doInit(): Promise<void> {
    const { view, app } = this;
    const { ItemID } = this.chest.config;
    const { Icon } = ConfigData.itemConfig.get(ItemID)!;
    app.touchSystem.Regist(this, view.buy_btn, this.buy, 'ShopChest.buy');
    app.touchSystem.RegistImage(this, view.chestIcon_img, this.buy, 'ShopChest.buy');
    view.chestIcon_img.skin = app.assetSystem.LoadRewardSpriteAsset(Icon);
    // The field tip exists in one of the two layouts, so its presence decides the button's picture
    // and whether there is a tip to fill.
    view.buy_btn.skin = app.assetSystem.LoadShopAsset('tip' in view ? 'box_btn' : 'extraBox_btn');
    if ('tip' in view) view.tip.skin = app.assetSystem.LoadShopAsset(`tip${this.index}`);
    // Here the counted chest is found by its index, from 0, while BuyShopBoxCmd finds it by
    // config.Pos. Both must mean the same chest, or the number shown belongs to another one.
    view.count_txt.visible = this.index === countedChest;
    if (view.count_txt.visible)
      this.listen(app.appData.shopBoxesData, ShopBoxesData.COUNT_CHANGE, this.showCount);
    this.showCount();
    this.listen(app.appData.userInfo, UserInfo.DIAMOND_CHANGE, this.showPrice);
    this.showPrice();
    return super.doInit();
  }

  private showPrice(): void {
    showDiamondPrice(this.app, this.view.price_txt, this.chest.config.Price);
  }

  private showCount(): void {
    this.view.count_txt.text = String(this.app.appData.shopBoxesData.ShopBox2AwardCount);
  }

  /**
   * Without a reward from payDiamonds nothing is opened or reported. The code follows the place:
   * place 4 sends 12109, place 5 sends 12110.
   */
  private async buy(): Promise<void> {
    const { app, chest } = this;
    const { Price, Pos } = chest.config;
    const reward = await payDiamonds(app, Price, () => new BuyShopBoxCmd(app).send(chest));
    if (!reward) return;
    openReward(this.stage, reward);
    app.cpsSystem.EventRequest(String(saleCode + Pos - firstPlace));
  }
}
