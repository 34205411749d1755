import type { BaseApp } from '../../app/base-app';
import { Constants } from '../../app/constants';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { ConfigData } from '../../data/config/config-data';
import type { ItemConfig } from '../../data/config/items';
import { isLastWeapon, weaponIds } from '../../data/records/merge-data';
import { canPay, coinPrice } from './buy-weapon-cmd';

/** The weapons among which the buy button chooses, by their ids. */
function rangeOf(mergeLevel: number, best: number): [from: number, to: number] {
  const first = Constants.def_weaponId_1;
  if (mergeLevel <= 3) return [first, first];
  if (mergeLevel <= 5) return [first, first + 2];
  if (mergeLevel <= 7) return [first, first + 3];
  return [weaponIds + mergeLevel - 7, best - 1];
}

/**
 * What the buy button offers. Each purchase raises a weapon's price, and whoever has made them all has bought the best ones
 * for weeks: when those cost more than he has, he gets others to merge.
 */
export function offeredWeapon(app: BaseApp): ItemConfig {
  const offered = cheapestWeapon(app);
  const isComplete = isLastWeapon(weaponIds + app.appData.mergeData.MergeLevel);
  return isComplete && !canPay(app, offered) ? weaponInNumbers(app, offered) : offered;
}

/** The best weapon of which the player can pay this many. */
const handful = 20;

function weaponInNumbers(app: BaseApp, best: ItemConfig): ItemConfig {
  const share = BigNumberHelper.chu(app.appData.userInfo.coin, handful);
  let { ID } = best;
  const price = () => coinPrice(app, ConfigData.itemConfig.get(ID)!);
  while (ID > Constants.def_weaponId_1 && !BigNumberHelper.isGreaterThanOrEqualTo(share, price())) ID--;
  return ConfigData.itemConfig.get(ID)!;
}

/** The cheapest weapon that is worth buying. Of equal prices the better weapon counts, except for the best of all. */
function cheapestWeapon(app: BaseApp): ItemConfig {
  const { MergeLevel, UnlockId } = app.appData.mergeData;
  const [from, to] = rangeOf(MergeLevel, UnlockId);
  let offered = ConfigData.itemConfig.get(to)!;
  for (let id = from; id < to; id++) {
    const other = ConfigData.itemConfig.get(id)!;
    if (BigNumberHelper.isGreaterThanOrEqualTo(coinPrice(app, offered), coinPrice(app, other)))
      offered = other;
  }
  return offered;
}
