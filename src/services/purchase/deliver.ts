import type { BaseApp } from '../../app/base-app';
import { DeliveryState, OrderState } from '../../data/records/purchase-records';
import { SaveShopIAPCmd } from '../../data/records/save-cmds';

interface Delivered {
  sp_order: string;
  game_status: number;
}

/** Asks the store to deliver an order, and keeps what it says, however late or often it answers. */
export function deliver(app: BaseApp, storeOrder: string): void {
  app.platformSystem.Delivery(storeOrder, (text) => {
    const news = readList(text).filter((answer) => noteDelivered(app, answer));
    if (news.length > 0) void savePurchases(app);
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
