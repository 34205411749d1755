import type { BaseApp } from '../../app/base-app';
import { Constants } from '../../app/constants';
import { BigNumberHelper } from '../../app/utils/big-number-helper';
import { ConfigData } from '../../data/config/config-data';
import type { ItemConfig } from '../../data/config/items';
import { weaponIds } from '../../data/records/merge-data';
import { coinPrice } from './buy-weapon-cmd';

/** The weapons among which the buy button chooses, by their ids. */
function rangeOf(mergeLevel: number, best: number): [from: number, to: number] {
  const first = Constants.def_weaponId_1;
  if (mergeLevel <= 3) return [first, first];
  if (mergeLevel <= 5) return [first, first + 2];
  if (mergeLevel <= 7) return [first, first + 3];
  return [weaponIds + mergeLevel - 7, best - 1];
}

/** The cheapest weapon that is worth buying. Of equal prices the better weapon counts, except for the best of all. */
export function offeredWeapon(app: BaseApp): ItemConfig {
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
