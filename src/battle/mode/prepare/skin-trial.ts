import { GetItemByWeight } from '../../../app/utils/random';
import { ConfigData } from '../../../data/config/config-data';
import type { WeaponSkinTrialConfig } from '../../../data/config/items';
import type { AppData } from '../../../data/records/app-data';

/** Skins of the weapon in the hero's hand that can be tried, as the player doesn't have them yet. */
export function lockedTrials({ roleData, weaponSkinData }: AppData): WeaponSkinTrialConfig[] {
  const { weapon } = roleData.role;
  return ConfigData.weaponSkinTrialConfigs.filter(
    ({ ID, WeaponType }) => WeaponType === weapon?.WeaponType && !!weaponSkinData.weaponSkins.get(ID)?.IsLock,
  );
}

export const drawTrial = (appData: AppData): WeaponSkinTrialConfig | undefined =>
  GetItemByWeight(lockedTrials(appData));
