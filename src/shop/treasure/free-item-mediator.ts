/*
 * Shows one daily gift and hands it out. Unlike the chests and offers, it creates its own view and
 * adds it to the box it is given. The number of the gift decides whether a tap is enough or a
 * video is asked for, and both ways end in take. Taking stamps the gift's time, and the listener
 * on that time redraws the button.
 */
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { isToday } from '../../app/utils/calendar';
import { ShopFreeInfo } from '../../data/records/shop-free-data';
import { type Box, createView } from '../../engine/ui';
import { openReward } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { BuyFreeItemCmd, giftOf } from './buy-cmds';

/** How the event codes of gifts begin; the gift's number follows. */
const giftCode = '1221';

/** A gift that can be taken once a day, every second one for a video. */
export class FreeItemMediator extends ScreenMediator {
  readonly view = createView('TreasureShop/FreeItem');
  private readonly isForVideo: boolean;

  constructor(
    private readonly parent: Box,
    private readonly gift: ShopFreeInfo,
  ) {
    super();
    // Gifts 1 and 3 are free, gifts 2 and 4 ask for a video.
    this.isForVideo = gift.id % 2 === 0;
  }

  override doInit(): Promise<void> {
    const { view, app } = this;
    // The video's way gets the daily test as canGive; the free button has no such option and is
    // tested in takeFree.
    if (this.isForVideo)
      this.offer(view.buy_btn, 'ShopFreeItem.Ad', this.take, { canGive: () => this.canTake });
    else app.touchSystem.Regist(this, view.buy_btn, this.takeFree, 'ShopFreeItem.get');
    view.adSpecial.visible = false;
    view.adNormal.visible = this.isForVideo;
    this.listen(this.gift, ShopFreeInfo.TIME_CHANGE, this.showState);
    this.parent.addChild(view);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { view, app } = this;
    // The amount is written at the start and not by showState, so it stays as it was while the
    // screen is open, even if coins are by then counted in larger portions.
    const { ItemId, Count } = giftOf(app, this.gift);
    view.itemIcon.skin = app.assetSystem.LoadItemIconAsset(ItemId);
    view.itemCount_txt.text = BigNumberHelper.converStr(Count);
    view.bonus_img.visible = this.isForVideo;
    this.showState();
    return super.doStart();
  }

  private get canTake(): boolean {
    return !isToday(this.gift.lastRewardTime);
  }

  /**
   * The red point marks a gift that costs nothing; one for a video shows its ad box instead. Both
   * vanish once the gift is taken.
   */
  private showState(): void {
    const { view, canTake, isForVideo } = this;
    const picture = isForVideo ? 'get' : 'free';
    view.buy_btn.skin = this.app.assetSystem.LoadShopAsset(canTake ? picture : 'saleout2');
    view.adBox.visible = canTake && isForVideo;
    view.redpoint.visible = canTake && !isForVideo;
  }

  private takeFree(): void {
    if (this.canTake) void this.take();
  }

  private async take(): Promise<void> {
    const reward = await new BuyFreeItemCmd(this.app).send(this.gift);
    // The code is a text, so the number is appended, not added: gift 3 sends 12213.
    this.app.cpsSystem.EventRequest(giftCode + this.gift.id);
    openReward(this.stage, reward);
  }
}
