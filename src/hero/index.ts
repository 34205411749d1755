export { EquipDesSystem } from './details/equip-des-system';
export { WeaponSkinSystem } from './skins/weapon-skin-system';
export { EquipSuitSystem } from './suits/equip-suit-system';
export { RoleAndEquipData } from './window/role-and-equip-data';
export { RoleAndEquipSystem } from './window/role-and-equip-system';
