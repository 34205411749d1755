import { ItemType } from '../../data/config/items';
import { KnownItem } from '../../data/config/known-items';

/** The stored text of a merge board. Weapons are numbers, what else lies there stands under its item id. */
export function boardText(
  level: number,
  weapons: readonly (number | null)[],
  others: Record<number, number> = {},
) {
  const slot = (index: number) => {
    const weapon = weapons[index] ? { propType: 6, _PropId: 10000 + weapons[index], count: 1 } : null;
    const other = others[index]
      ? { propType: typeOf[others[index]], _PropId: others[index], count: 1 }
      : null;
    return { index, _propItemInfo: weapon ?? other };
  };
  return JSON.stringify({
    _slots: Array.from({ length: 12 }, (_, i) => slot(i)),
    _MergeLevel: level,
    UnlockId: 10000 + Math.max(1, level - 3),
    _unlockIndex: 4,
  });
}

const typeOf: Record<number, ItemType> = {
  [KnownItem.VideoBox]: ItemType.Solid_Box,
  [KnownItem.WeaponBox]: ItemType.Weapon_Box,
  [KnownItem.AdLock]: ItemType.Merge_Lock,
  [KnownItem.FreeLock]: ItemType.Merge_NoAdLock,
};
