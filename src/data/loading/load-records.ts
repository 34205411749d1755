import type { BaseApp } from '../../app/base-app';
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
  await Promise.all(loaders.map((Loader) => new Loader(app).send()));
}
