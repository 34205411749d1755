import { MsgCmd } from '../../app/msg-cmd';
import { OrderState } from '../../data/records/purchase-records';
import { deliver, savePurchases } from './deliver';

/** Takes up the orders that were still open when the game was closed; to be sent after the records are loaded. */
export class ResumeOrdersCmd extends MsgCmd {
  /** `handOut` gives the player what was paid, and answers whether it could; else the order stays open. */
  async send(handOut: (productId: string) => boolean): Promise<void> {
    const { orders } = this.app.appData.iapData;
    const owed = orders.filter((order) => !order.isGranted);
    const open = orders.filter((order) => order.game_status === OrderState.Delivery);
    if (owed.length > 0) {
      await this.app.localStorageSystem.together(() => {
        for (const order of owed) order.isGranted = handOut(order.goods_name);
        return savePurchases(this.app);
      });
    }
    for (const order of open) deliver(this.app, order.sp_order);
  }
}
