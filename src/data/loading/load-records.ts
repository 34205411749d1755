import type { BaseApp } from '../../app/base-app';
import { copyOf, storageKeys } from '../records/saved-records';
import { GetEquipSuitDataCmd, GetWeaponSkinDataCmd } from './collection-loaders';
import { GetItemInfoCmd } from './get-item-info-cmd';
import { GetLanguageDataCmd } from './get-language-data-cmd';
import { GetMergeCmd } from './get-merge-cmd';
import { GetRoleInfoCmd } from './get-role-info-cmd';
import { GetTaskDataCmd } from './get-task-data-cmd';
import { GetUserInfoCmd } from './get-user-info-cmd';
import {
  GetBattleResultBoxDataCmd,
  GetGhostDataCmd,
  GetGuideDataCmd,
  GetLobbyEntryDataCmd,
  GetRebirthDataCmd,
} from './progress-loaders';
import {
  GetDanRewardDataCmd,
  GetDialDataCmd,
  GetFirstPackDataCmd,
  GetLevelRewardDataCmd,
  GetOwedRewardsCmd,
  GetSignCmd,
} from './reward-loaders';
import { GetFreeItemsCmd, GetIAPShopCmd, GetShopBoxesCmd, GetShopEquipsCmd } from './shop-loaders';

/** In this order: a loader may use what those above it have restored. */
const loaders = [
  GetLanguageDataCmd,
  GetUserInfoCmd,
  GetItemInfoCmd,
  GetRoleInfoCmd,
  GetLobbyEntryDataCmd,
  GetMergeCmd,
  GetSignCmd,
  GetLevelRewardDataCmd,
  GetDanRewardDataCmd,
  GetShopEquipsCmd,
  GetShopBoxesCmd,
  GetFreeItemsCmd,
  GetIAPShopCmd,
  GetGuideDataCmd,
  GetTaskDataCmd,
  GetWeaponSkinDataCmd,
  GetBattleResultBoxDataCmd,
  GetDialDataCmd,
  GetEquipSuitDataCmd,
  GetGhostDataCmd,
  GetFirstPackDataCmd,
  GetRebirthDataCmd,
  GetOwedRewardsCmd,
];

/** Restores everything that the player has. Comes once, after the tables. */
export async function loadRecords(app: BaseApp): Promise<void> {
  forgetLastGame(app);
  await Promise.all(loaders.map((Loader) => new Loader(app).send()));
}

/** When no record is left at all, a new game begins, and their copies end with it. */
function forgetLastGame({ localStorageSystem }: BaseApp): void {
  const keys = Object.values(storageKeys);
  if (keys.some((key) => localStorageSystem.GetString(key))) return;
  for (const key of keys)
    if (localStorageSystem.GetString(copyOf(key))) localStorageSystem.SetString(copyOf(key), '');
}
