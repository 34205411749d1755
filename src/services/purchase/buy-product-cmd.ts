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
  /** `handOut` gives the player the goods. That he has them is stored with them, as one. */
  async send(productId: string, money: number, handOut = () => {}): Promise<'0' | '1'> {
    const { payments } = this.app.appData.iapData;
    const payment = { productId };
    payments.add(payment);
    const answer = await this.buy(payment, money, handOut);
    payments.delete(payment);
    return answer;
  }

  private async buy(payment: Payment, money: number, handOut: () => void): Promise<'0' | '1'> {
    const { platformSystem, localStorageSystem } = this.app;
    const { productId } = payment;
    if (!platformSystem.bridge) {
      await localStorageSystem.together(() => {
        notePurchase(this.app, productId).isIapRewarded = true;
        handOut();
        return savePurchases(this.app);
      });
      return '1';
    }
    const order = await this.pay(payment, money);
    if (!order) return '0';
    // from here on the money is taken: nothing may be forgotten, even when the game is closed now
    this.app.appData.iapData.payments.add(payment); // it was given up when the store was late
    this.app.appData.iapData.orders.push(order);
    notePurchase(this.app, productId);
    await new SaveShopIAPCmd(this.app).send();
    await deliver(this.app, order.sp_order);
    await localStorageSystem.together(() => {
      order.isGranted = true;
      handOut();
      return savePurchases(this.app);
    });
    return '1';
  }

  /** A late answer counts, too, but after a while the player may try once more. */
  private pay(payment: Payment, money: number): Promise<OrderInfo | null> {
    const { productId } = payment;
    const order = Object.assign(new OrderInfo(), { cp_order: orderId(), goods_name: productId });
    const { payments } = this.app.appData.iapData;
    const patience = setTimeout(() => payments.delete(payment), answerTime);
    return new Promise((resolve) => {
      this.app.platformSystem.pay(order.cp_order, productId, money, (answer) => {
        clearTimeout(patience);
        AppLog.log(answer);
        const [result, , , storeOrder = ''] = answer.split('|');
        order.sp_order = storeOrder;
        resolve(result === '1' ? order : null);
      });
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
