import type { BaseApp } from '../../app/base-app';
import { DeliveryState, OrderState } from '../../data/records/purchase-records';
import { SaveShopIAPCmd } from '../../data/records/save-cmds';
import { answerTime } from '../bridge/wait';

interface Delivered {
  sp_order: string;
  game_status: number;
}

/** Asks the store to deliver an order, and notes what it says. Done also when the store doesn't answer in time. */
export async function deliver(app: BaseApp, storeOrder: string): Promise<void> {
  const { iapData } = app.appData;
  for (const { sp_order, game_status } of await askStore(app, storeOrder)) {
    const order = iapData.GetOrderByOrder(String(sp_order));
    if (!order || game_status !== DeliveryState.Delivery_Success) continue;
    order.game_status = OrderState.Complete;
    const product = iapData.GetProductByProductId(order.goods_name);
    if (product) product.isIapRewarded = true;
  }
}

function askStore(app: BaseApp, storeOrder: string): Promise<Delivered[]> {
  return new Promise((resolve) => {
    const timeout = setTimeout(() => resolve([]), answerTime);
    app.platformSystem.Delivery(storeOrder, (text) => {
      clearTimeout(timeout);
      resolve(readList(text));
    });
  });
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
