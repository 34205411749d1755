import { AppLog } from '../../app/app-log';
import type { BaseApp } from '../../app/base-app';
import { MsgCmd } from '../../app/msg-cmd';
import { idOf } from '../../app/utils/random';
import { OrderInfo, type Payment, ProductInfo } from '../../data/records/purchase-records';
import { SaveShopIAPCmd } from '../../data/records/save-cmds';
import { answerTime } from '../bridge/wait';
import { deliver, savePurchases } from './deliver';

/** Buys a product for real money. On "1" it is paid. */
export class BuyProductCmd extends MsgCmd {
  /**
   * `handOut` gives the player the goods. That he has them is stored with them, as one. A store that has refused may
   * still take the money: the goods come then.
   */
  async send(productId: string, money: number, handOut = () => {}): Promise<'0' | '1'> {
    if (this.app.platformSystem.bridge) return this.pay({ productId }, money, handOut);
    await this.app.localStorageSystem.together(() => {
      notePurchase(this.app, productId).isIapRewarded = true;
      handOut();
      return savePurchases(this.app);
    });
    return '1';
  }

  private pay(payment: Payment, money: number, handOut: () => void): Promise<'0' | '1'> {
    const { productId } = payment;
    const order = Object.assign(new OrderInfo(), { cp_order: orderId(), goods_name: productId });
    const { payments } = this.app.appData.iapData;
    payments.add(payment);
    // a late answer counts, too, but after a while the player may try once more
    const patience = setTimeout(() => payments.delete(payment), answerTime);
    let isPaid = false;
    return new Promise((resolve) => {
      this.app.platformSystem.pay(order.cp_order, productId, money, async (answer) => {
        AppLog.log(answer);
        if (isPaid) return;
        clearTimeout(patience);
        const [result, , , storeOrder = ''] = answer.split('|');
        isPaid = result === '1';
        if (isPaid) {
          payments.add(payment);
          order.sp_order = storeOrder;
          await this.complete(order, handOut);
        }
        payments.delete(payment);
        resolve(isPaid ? '1' : '0');
      });
    });
  }

  /** The money is taken: nothing may be forgotten, even when the game is closed now. */
  private async complete(order: OrderInfo, handOut: () => void): Promise<void> {
    this.app.appData.iapData.orders.push(order);
    notePurchase(this.app, order.goods_name);
    await new SaveShopIAPCmd(this.app).send();
    await deliver(this.app, order.sp_order);
    await this.app.localStorageSystem.together(() => {
      order.isGranted = true;
      handOut();
      return savePurchases(this.app);
    });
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
