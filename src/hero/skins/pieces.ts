import type { BaseApp } from '../../app/base-app';
import type { WeaponSkinInfo } from '../../data/records/weapon-skin-data';

/** How many pieces of a skin the player has. */
export const piecesOf = ({ appData }: BaseApp, { config }: WeaponSkinInfo): number =>
  appData.itemData.GetItemByConfigId(config.PartId)?.count ?? 0;

/** Whether a locked skin waits for nothing but a press. */
export const canUnlock = (app: BaseApp, skin: WeaponSkinInfo): boolean =>
  skin.IsLock && piecesOf(app, skin) >= skin.config.Fragment;
