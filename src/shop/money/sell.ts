import type { BaseApp } from '../../app/base-app';
import type { RewardData } from '../../data/records/reward-data';
import { openReward } from '../../services/navigation/open-reward';
import { BuyProductCmd } from '../../services/purchase/buy-product-cmd';
import { claimProduct } from './goods';

interface Sale {
  /** What the store is told to charge. */
  amount?: number;
  /** What is reported behind the product's id when it was paid. */
  paid?: string;
}

/** Sells a product for real money, and shows what the player gets for it. Answers whether it was paid. */
export async function sell(
  app: BaseApp,
  id: string,
  { amount = 1, paid = '_success' }: Sale = {},
): Promise<boolean> {
  let goods: Promise<RewardData | null> | undefined;
  app.cpsSystem.EventRequest(`${id}_buy`);
  const answer = await new BuyProductCmd(app).send(id, amount, () => {
    goods = claimProduct(app, id);
  });
  if (answer !== '1') return false;
  app.cpsSystem.EventRequest(`${id}${paid}`);
  const reward = await goods;
  // a store can take minutes: nobody is disturbed in a battle, the lobby shows it then
  if (reward && !app.stage!.isBattleStage()) openReward(app.stage!, reward);
  return true;
}
