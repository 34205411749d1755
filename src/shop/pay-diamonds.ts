import type { BaseApp } from '../app/base-app';
import { GetLangStr } from '../app/language';
import type { RewardData } from '../data/records/reward-data';
import { SaveUserInfoCmd } from '../data/records/save-cmds';
import type { Label } from '../engine/ui';

const colours = { payable: '#ffffff', tooHigh: '#ff9c9c' };

/** A price is red as long as the player has too little for it. */
export function showDiamondPrice({ appData }: BaseApp, label: Label, price: number): void {
  label.text = String(price);
  label.color = appData.userInfo.diamond < price ? colours.tooHigh : colours.payable;
}

/** Takes the price and claims the goods as one. Who has too little is told so, and nothing happens. */
export async function payDiamonds(
  app: BaseApp,
  price: number,
  buy: () => Promise<RewardData>,
): Promise<RewardData | null> {
  const { userInfo } = app.appData;
  if (userInfo.diamond < price) {
    app.tipsSystem.show(GetLangStr('NoDiamond_Tips'));
    return null;
  }
  const bought = app.localStorageSystem.together(() => {
    userInfo.diamond -= price;
    void new SaveUserInfoCmd(app).send();
    return buy();
  });
  userInfo.commit();
  return bought;
}
