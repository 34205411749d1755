import { AppLog } from '../../app/app-log';
import type { BaseApp } from '../../app/base-app';
import { GetLangStr } from '../../app/language';
import { MsgCmd } from '../../app/msg-cmd';
import { idOf } from '../../app/utils/random';
import { OrderInfo, ProductInfo } from '../../data/records/purchase-records';
import { deliver, savePurchases } from './deliver';

/** Buys a product for real money. On "1" it is paid. */
export class BuyProductCmd extends MsgCmd {
  /**
   * `handOut` gives the player the goods. That he has them is stored with them, as one. A store that has refused, or said
   * nothing for long, may still take the money: the goods come then.
   */
  async send(productId: string, money: number, handOut = () => {}): Promise<'0' | '1'> {
    if (this.app.platformSystem.bridge) return this.pay(productId, money, handOut);
    await this.app.localStorageSystem.together(() => {
      notePurchase(this.app, productId).isIapRewarded = true;
      handOut();
      return savePurchases(this.app);
    });
    return '1';
  }

  private pay(productId: string, money: number, handOut: () => void): Promise<'0' | '1'> {
    const { waitSystem, tipsSystem, platformSystem } = this.app;
    const order = Object.assign(new OrderInfo(), { cp_order: orderId(), goods_name: productId });
    const endWait = waitSystem.expect('payment', () => tipsSystem.show(GetLangStr('pay_late')));
    let isPaid = false;
    return new Promise((resolve) => {
      platformSystem.pay(order.cp_order, productId, money, async (answer) => {
        AppLog.log(answer);
        if (isPaid) return;
        endWait();
        const [result, , , storeOrder = ''] = answer.split('|');
        isPaid = result === '1';
        if (isPaid) {
          order.sp_order = storeOrder;
          await this.complete(order, handOut);
        }
        resolve(isPaid ? '1' : '0');
      });
    });
  }

  /** The money is taken: the goods don't wait for the store's word that it has delivered them. */
  private async complete(order: OrderInfo, handOut: () => void): Promise<void> {
    await this.app.localStorageSystem.together(() => {
      this.app.appData.iapData.orders.push(order);
      notePurchase(this.app, order.goods_name);
      order.isGranted = true;
      handOut();
      return savePurchases(this.app);
    });
    deliver(this.app, order.sp_order);
  }
}

/** Unlike the game's own ids it is unique among all players, as stores want it. */
function orderId(): string {
  return idOf(() => crypto.getRandomValues(new Uint8Array(1))[0]! & 15);
}

function notePurchase({ appData: { iapData } }: BaseApp, productId: string): ProductInfo {
  let product = iapData.GetProductByProductId(productId);
  if (!product) {
    product = Object.assign(new ProductInfo(), { productId });
    iapData.products.push(product);
  }
  product.refreshTime(Date.now() + iapData.getPassTime(productId));
  return product;
}
