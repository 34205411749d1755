import type { BaseApp } from '../../app/base-app';
import { openReward } from '../../services/navigation/open-reward';
import { BuyProductCmd } from '../../services/purchase/buy-product-cmd';
import { claimProduct } from './goods';

interface Sale {
  /** What the store is told to charge. */
  amount?: number;
  /** What is reported behind the product's id when it was paid. */
  paid?: string;
}

/**
 * Sells a product for real money, and shows what the player gets for it. Answers whether it was paid. Nothing can be bought
 * while another payment is on its way.
 */
export async function sell(
  app: BaseApp,
  id: string,
  { amount = 1, paid = '_success' }: Sale = {},
): Promise<boolean> {
  if (app.waitSystem.isAwaited('payment')) return false;
  app.cpsSystem.EventRequest(`${id}_buy`);
  const answer = await new BuyProductCmd(app).send(id, amount, () => {
    app.cpsSystem.EventRequest(`${id}${paid}`);
    void showGoods(app, claimProduct(app, id));
  });
  return answer === '1';
}

async function showGoods(app: BaseApp, goods: ReturnType<typeof claimProduct>): Promise<void> {
  const reward = await goods;
  if (reward) openReward(app.stage!, reward);
}
