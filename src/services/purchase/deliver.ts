import type { BaseApp } from '../../app/base-app';
import { DeliveryState, OrderState } from '../../data/records/purchase-records';
import { SaveShopIAPCmd } from '../../data/records/save-cmds';
import { answerTime } from '../bridge/wait';

interface Delivered {
  sp_order: string;
  game_status: number;
}

/**
 * Asks the store to deliver an order, and notes what it says, however late or often it answers. Done with the first
 * answer, or when there is none in time; what comes after that is saved here.
 */
export function deliver(app: BaseApp, storeOrder: string): Promise<void> {
  return new Promise((resolve) => {
    let isDone = false;
    const finish = () => {
      isDone = true;
      resolve();
    };
    const timeout = setTimeout(finish, answerTime);
    app.platformSystem.Delivery(storeOrder, (text) => {
      clearTimeout(timeout);
      const isNews = readList(text).filter((answer) => noteDelivered(app, answer)).length > 0;
      if (isNews && isDone) void savePurchases(app);
      finish();
    });
  });
}

/** Whether an order is complete that wasn't so far. */
function noteDelivered({ appData: { iapData } }: BaseApp, { sp_order, game_status }: Delivered): boolean {
  const order = iapData.GetOrderByOrder(String(sp_order));
  const isNews = order?.game_status === OrderState.Delivery && game_status === DeliveryState.Delivery_Success;
  if (!isNews) return false;
  order.game_status = OrderState.Complete;
  const product = iapData.GetProductByProductId(order.goods_name);
  if (product) product.isIapRewarded = true;
  return true;
}

function readList(text: string): Delivered[] {
  try {
    const list: unknown = JSON.parse(text);
    return Array.isArray(list) ? list.filter(Boolean) : [];
  } catch {
    return [];
  }
}

/** Stores the purchases and tells the screens. */
export async function savePurchases(app: BaseApp): Promise<void> {
  await new SaveShopIAPCmd(app).send();
  app.appData.iapData.ChangeStatus();
  app.appData.iapData.commit();
}
