import { BaseMediator } from '../../app/base-mediator';
import { GetLangStr } from '../../app/language';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { bump } from '../../app/utils/bump';
import { StringUtil } from '../../app/utils/string-util';
import type { ItemConfig } from '../../data/config/items';
import { JumpType } from '../../data/config/jump-type';
import { Tunable, tunable } from '../../data/config/tunables';
import { MergeData, slotCount } from '../../data/records/merge-data';
import { SaveUserInfoCmd } from '../../data/records/save-cmds';
import { UserInfo } from '../../data/records/user-info';
import { engine } from '../../engine';
import { Easing } from '../../engine/core/tweens';
import type { ViewOf } from '../../engine/ui';
import { AdSystem } from '../../services/ads/ad-system';
import { CoinEffectMediator, DiamondEffectMediator } from '../../services/money/fly-in';
import { WeaponShopSystem } from '../weapon-shop/weapon-shop-system';
import { BuyWeaponCmd, canPay, coinPrice } from './buy-weapon-cmd';
import { MergeEffectMediator } from './merge-effect-mediator';
import { offeredWeapon } from './offered-weapon';
import { showPair } from './show-pair';
import { SlotMediator } from './slot-mediator';

type LobbyView = ViewOf<'Lobby/LobbyView'>;

/** The slots' views in the order of the board. */
const slotViews = (view: LobbyView) =>
  Array.from({ length: slotCount }, (_, i) => view[`Slot_${i}` as 'Slot_0']);

/** The merge board as a whole: buying, selling, free coins, and what all weapons earn together. */
export class WeapCompoundMediator extends BaseMediator {
  private readonly mergeEffectMediator: MergeEffectMediator;
  private buyItem!: ItemConfig;
  private binSize = 1;
  private slots: readonly SlotMediator[] = [];

  constructor(private readonly view: LobbyView) {
    super();
    this.mergeEffectMediator = new MergeEffectMediator(view.MergeEffect, view.addDiamond);
  }

  override doInit(): Promise<void> {
    const { view, app } = this;
    const { mergeData, userInfo } = app.appData;
    const { touchSystem } = app;
    mergeData.isInBattleSence = false;
    this.buyItem = offeredWeapon(app);
    this.registAdButton();
    touchSystem.Regist(this, view.buyBtn, this.buy, 'WeapCompound.buy', undefined, undefined, false);
    touchSystem.Regist(this, view.deleteBtn, this.explainDelete, 'WeapCompound.delete');
    view.deleteBtn
      .on('move', this, this.openBin)
      .on('out', this, this.closeBin)
      .on('up', this, this.closeBin);
    touchSystem.Regist(this, view.shopBtn, this.openShop, 'WeapCompound.shop');
    this.listen(mergeData, MergeData.BUY_Count_CHANGE, this.chooseOffer);
    this.listen(userInfo, UserInfo.COIND_CHANGE, this.refreshOffer);
    this.listen(mergeData, MergeData.TOTAL_INCOME_CHANGED, this.refreshIncome);

    const coins = Object.assign(new CoinEffectMediator(), { arrived: () => bump(view.coinIcon) });
    const diamonds = Object.assign(new DiamondEffectMediator(), { arrived: () => bump(view.diamondIcon) });
    this.slots = slotViews(view).map(
      (slotView, i) => new SlotMediator(slotView, mergeData.slots[i]!, this.mergeEffectMediator, view),
    );
    this.system.addMultiMediator([this.mergeEffectMediator, coins, diamonds, ...this.slots]);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.chooseOffer();
    this.refreshIncome();
    return super.doStart();
  }

  /** Some channels open the free coins in place of an ad. */
  private registAdButton(): void {
    const { touchSystem, platformSystem, jumpSystem } = this.app;
    const { AdBuyBtn } = this.view;
    if (platformSystem.PlatformInfo.IsWeapAdBtnShowBuyCoinSystem)
      touchSystem.Regist(this, AdBuyBtn, () => jumpSystem.JumpByJumpType(JumpType.BuyCoin));
    else touchSystem.Regist(this, AdBuyBtn, () => {}, 'WeapCompound.Ad', this.onFreeCoins, undefined, false);
  }

  private chooseOffer(): void {
    this.buyItem = offeredWeapon(this.app);
    const { buyIcon, missingIcon } = this.view;
    buyIcon.skin = missingIcon.skin = this.app.assetSystem.LoadItemIconAsset(this.buyItem.Icon);
    this.refreshOffer();
  }

  private refreshOffer(): void {
    const { view, app, buyItem } = this;
    view.price.text = view.missingPrice.text = BigNumberHelper.converStr(coinPrice(app, buyItem));
    view.buyBtn.visible = canPay(app, buyItem);
    view.AdBuyBtn.visible = !view.buyBtn.visible;
  }

  private refreshIncome(): void {
    const perSecond = BigNumberHelper.chu(
      this.app.appData.mergeData.GetTotalIncome(),
      tunable(Tunable.IncomeSeconds),
    );
    this.view.TotalIncome.text = StringUtil.Format(
      GetLangStr('getCoinRate'),
      BigNumberHelper.converStr(perSecond),
    );
  }

  private buy(): void {
    const { app } = this;
    if (!app.appData.mergeData.GetEmptySlot()) {
      app.tipsSystem.show(GetLangStr('comp_slotFull'));
      if (!showPair(this.slots)) this.explainDelete();
      return;
    }
    void new BuyWeaponCmd(app).send(this.buyItem.ID);
  }

  private onFreeCoins(result: number): void {
    if (result <= AdSystem.CLOSED) return;
    const { userInfo, mergeData } = this.app.appData;
    userInfo.coin = BigNumberHelper.jia(userInfo.coin, mergeData.GetFreeCoin());
    void new SaveUserInfoCmd(this.app).send().then(() => userInfo.commit());
    if (!this.isStopped()) this.chooseOffer();
    this.app.cpsSystem.EventRequest('13001');
  }

  private explainDelete(): void {
    this.view.ani1.play();
  }

  /** The bin opens its mouth for a weapon that the player holds over it. */
  private openBin(): void {
    if (this.app.appData.mergeData.selectId !== 0) this.growBin(1.35);
  }

  private closeBin(): void {
    this.growBin(1);
  }

  private growBin(size: number): void {
    if (size === this.binSize) return;
    this.binSize = size;
    const sign = this.view.deleteBtn.childByName('sign')!;
    engine.tweens.clear(sign);
    engine.tweens.to(sign, { scaleX: size, scaleY: size }, 180, { ease: Easing.Back.Out });
  }

  private openShop(): void {
    this.stage.addSystem(new WeaponShopSystem());
  }
}
