import type { WeaponType } from '../../data/config/items';
import type { AppData } from '../../data/records/app-data';
import type { WeaponSkinInfo } from '../../data/records/weapon-skin-data';

/** How a kind of weapon can look: with a skin, or, without one, as the weapon in use is made. */
export interface WeaponLook {
  skin: WeaponSkinInfo | null;
  type: WeaponType;
  quality: number;
  icon: string;
  isUsed: boolean;
  isUnlocked: boolean;
  /** Whether the hero in use holds such a weapon. */
  isInHand: boolean;
}

/** Every look of a kind of weapon; the weapon's own only where the player can see it. */
export function listLooks({ weaponSkinData, roleData }: AppData, type: WeaponType): WeaponLook[] {
  const weapon = roleData.role.weapon!;
  const isInHand = weapon.WeaponType === type;
  const own: WeaponLook = {
    skin: null,
    type,
    quality: weapon.Quality,
    icon: weapon.Icon,
    isUsed: !weaponSkinData.GetUsedSkinByType(type),
    isUnlocked: true,
    isInHand,
  };
  const skins = weaponSkinData.GetSkinInfoByType(type).map((skin) => ({
    skin,
    type,
    quality: skin.config.Quality,
    icon: skin.config.Icon,
    isUsed: skin.IsUsing,
    isUnlocked: skin.IsUnlock,
    isInHand,
  }));
  return isInHand ? [own, ...skins] : skins;
}
