import type { BaseApp } from '../../app/base-app';
import { MsgCmd } from '../../app/msg-cmd';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { ConfigData } from '../../data/config/config-data';
import { type ItemConfig, ItemType } from '../../data/config/items';
import { Tunable, tunable } from '../../data/config/tunables';
import { SaveMergeCmd, SaveUserInfoCmd } from '../../data/records/save-cmds';
import { PropItemInfo } from '../../data/records/slot-info';
import { put } from './board-cmds';
import { obtainWeapon } from './obtain-weapon';

export function coinPrice({ appData }: BaseApp, { ID, Gold }: ItemConfig): string {
  return appData.mergeData.GetCurrentPrice(ID, Gold);
}

export function diamondPrice({ appData }: BaseApp, { ID, Diamond }: ItemConfig): number {
  return appData.mergeData.GetDiamondPrice(ID, Diamond, tunable(Tunable.WeaponPriceStep));
}

/** Whether the player has coins enough for a weapon. */
export function canPay(app: BaseApp, weapon: ItemConfig): boolean {
  return BigNumberHelper.isGreaterThanOrEqualTo(app.appData.userInfo.coin, coinPrice(app, weapon));
}

/** Buys a weapon onto the board, for coins or diamonds. Without room or money nothing happens. */
export class BuyWeaponCmd extends MsgCmd {
  async send(id: number, withDiamonds = false): Promise<void> {
    const { mergeData, userInfo } = this.app.appData;
    const weapon = ConfigData.itemConfig.get(id);
    const slot = mergeData.GetEmptySlot();
    if (!slot || !weapon?.isWeapon) return;
    const diamonds = diamondPrice(this.app, weapon);
    if (withDiamonds ? userInfo.diamond < diamonds : !canPay(this.app, weapon)) return;

    this.app.localStorageSystem.together(() => {
      obtainWeapon(this.app, id);
      if (withDiamonds) userInfo.diamond -= diamonds;
      else userInfo.coin = BigNumberHelper.jian(userInfo.coin, coinPrice(this.app, weapon));
      put(slot, new PropItemInfo(ItemType.Equip, id));
      mergeData.ChangeBuyCount(id);
      void new SaveMergeCmd(this.app).send();
      void new SaveUserInfoCmd(this.app).send();
    });
    userInfo.commit();
    mergeData.TotalIncomeChanged();
    mergeData.commit();
  }
}
