import type { LogicData } from '../../app/logic-data';
import type { AppData } from './app-data';

/** The fields of `AppData` that are kept on the device. */
export type RecordName = {
  [Name in keyof AppData]: AppData[Name] extends LogicData ? Name : never;
}[Exclude<keyof AppData, 'iapData' | 'gmData'>];

/** Under which key each record is stored. */
export const storageKeys: Readonly<Record<RecordName, string>> = {
  userInfo: 'user_info',
  itemData: 'item_info',
  roleData: 'role_info',
  lobbyEntryData: 'lobbyEntryData',
  mergeData: 'merge_info',
  signInfo: 'sign_info',
  levelRewardData: 'level_reward',
  danRewardData: 'dan_info',
  shopEquipData: 'shop_equips',
  shopBoxesData: 'shop_boxes',
  shopFreeData: 'shop_free',
  shopIAPData: 'shop_iap',
  guideData: 'Guide',
  taskData: 'task_info',
  weaponSkinData: 'WeaponSkin',
  battleResultBoxData: 'BattleResultBox',
  dialData: 'dialData',
  equipSuitData: 'EquipSuitData',
  ghostGameData: 'ghostData',
  firstPackData: 'first_pack',
  rebirthData: 'Rebirth_Data',
  rankData: 'rank',
  owedRewards: 'owed_rewards',
};

/** Under which key the last sound text of a record is kept. */
export const copyOf = (key: string): string => `${key}_copy`;
