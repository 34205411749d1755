import { MsgCmd } from '../../app/msg-cmd';
import { deliver, savePurchases } from './deliver';
import { OrderState } from './purchase-records';

/**
 * Takes up the orders that were still open when the game was closed; to be sent at the start, after the records are
 * loaded. Answers the ids of products that were paid without the player getting the goods: hand them out now.
 */
export class ResumeOrdersCmd extends MsgCmd {
  async send(): Promise<string[]> {
    const { orders } = this.app.appData.iapData;
    const owed = orders.filter((order) => !order.isGranted);
    const open = orders.filter((order) => order.game_status === OrderState.Delivery);
    if (owed.length + open.length === 0) return [];
    await Promise.all(open.map((order) => deliver(this.app, order.sp_order)));
    for (const order of owed) order.isGranted = true;
    await savePurchases(this.app);
    return owed.map((order) => order.goods_name);
  }
}
