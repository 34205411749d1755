/*
 * Ties each saved record's name to its storage key and class in one table, from which everything
 * else here is derived. A new row therefore extends the names, the types, the object that holds
 * the records and the map of keys together. The keys follow no common pattern, and changing one
 * would leave the text stored under the old key unread.
 */
import type { LogicData } from '../../app/logic-data';
import { BattleResultBoxData } from './battle-result-box-data';
import { DanRewardData } from './dan-reward-data';
import { DialData } from './dial-data';
import { EquipSuitData } from './equip-suit-data';
import { FirstPackData } from './first-pack-data';
import { GhostGameData } from './ghost-game-data';
import { GuideData } from './guide-data';
import { ItemData } from './item-data';
import { LevelRewardData } from './level-reward-data';
import { LobbyEntryData } from './lobby-entry-data';
import { MergeData } from './merge-data';
import { OwedRewardData } from './owed-reward-data';
import { RankData } from './rank-data';
import { RebirthData } from './rebirth-data';
import { RoleData } from './role-data';
import { ShopBoxesData } from './shop-boxes-data';
import { ShopEquipsData } from './shop-equips-data';
import { ShopFreeData } from './shop-free-data';
import { ShopIAPData } from './shop-iap-data';
import { SignInfo } from './sign-info';
import { TaskData } from './task-data';
import { UserInfo } from './user-info';
import { WeaponSkinData } from './weapon-skin-data';

/** What is kept of the player on the device: each record's name in `AppData`, its key in storage, and its class. */
const saved = {
  userInfo: ['user_info', UserInfo],
  itemData: ['item_info', ItemData],
  roleData: ['role_info', RoleData],
  lobbyEntryData: ['lobbyEntryData', LobbyEntryData],
  mergeData: ['merge_info', MergeData],
  signInfo: ['sign_info', SignInfo],
  levelRewardData: ['level_reward', LevelRewardData],
  danRewardData: ['dan_info', DanRewardData],
  shopEquipData: ['shop_equips', ShopEquipsData],
  shopBoxesData: ['shop_boxes', ShopBoxesData],
  shopFreeData: ['shop_free', ShopFreeData],
  shopIAPData: ['shop_iap', ShopIAPData],
  guideData: ['Guide', GuideData],
  taskData: ['task_info', TaskData],
  weaponSkinData: ['WeaponSkin', WeaponSkinData],
  battleResultBoxData: ['BattleResultBox', BattleResultBoxData],
  dialData: ['dialData', DialData],
  equipSuitData: ['EquipSuitData', EquipSuitData],
  ghostGameData: ['ghostData', GhostGameData],
  firstPackData: ['first_pack', FirstPackData],
  rebirthData: ['Rebirth_Data', RebirthData],
  rankData: ['rank', RankData],
  owedRewards: ['owed_rewards', OwedRewardData],
} as const satisfies Record<string, readonly [key: string, type: new () => LogicData]>;

export type RecordName = keyof typeof saved;
/**
 * Gives each name the type of its own class, so `rankData` is a `RankData` and not just some
 * `LogicData`.
 */
export type SavedRecords = { [Name in RecordName]: InstanceType<(typeof saved)[Name][1]> };

const entries = Object.entries(saved);

/**
 * Shares its name with the type above, so one import serves as both. The cast is needed because
 * the compiler cannot see fields that are added by `Object.assign`.
 */
export const SavedRecords = class {
  constructor() {
    // Creates a new record of each class every time, so two instances share none of them. All
    // start with the default values of their classes.
    Object.assign(this, Object.fromEntries(entries.map(([name, [, type]]) => [name, new type()])));
  }
} as new () => SavedRecords;

/** Under which key each record is stored. */
export const storageKeys = Object.fromEntries(entries.map(([name, [key]]) => [name, key])) as Readonly<
  Record<RecordName, string>
>;

/**
 * Looked up by a variable name, the class is a union of all of them; the cast ties it back to the
 * one name, so that `new` gives the right record type.
 */
export const recordClass = <Name extends RecordName>(name: Name) =>
  saved[name][1] as new () => SavedRecords[Name];

/** Under which key the last sound text of a record is kept. */
export const copyOf = (key: string): string => `${key}_copy`;
