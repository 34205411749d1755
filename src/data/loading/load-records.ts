import type { BaseApp } from '../../app/base-app';
import { copyOf, type RecordName, storageKeys } from '../records/saved-records';
import { GetEquipSuitDataCmd, GetWeaponSkinDataCmd } from './collection-loaders';
import { GetItemInfoCmd } from './get-item-info-cmd';
import { GetLanguageDataCmd } from './get-language-data-cmd';
import { GetMergeCmd } from './get-merge-cmd';
import { GetRoleInfoCmd } from './get-role-info-cmd';
import { GetTaskDataCmd } from './get-task-data-cmd';
import { GetUserInfoCmd } from './get-user-info-cmd';
import { LoadRecordCmd } from './load-record-cmd';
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

/** What more than their texts some records need. In this order: a loader may use what those above it have restored. */
const loaders: { readonly [Name in RecordName]?: (new (app: BaseApp) => LoadRecordCmd<Name>) | null } = {
  userInfo: GetUserInfoCmd,
  itemData: GetItemInfoCmd,
  roleData: GetRoleInfoCmd,
  lobbyEntryData: GetLobbyEntryDataCmd,
  mergeData: GetMergeCmd,
  signInfo: GetSignCmd,
  levelRewardData: GetLevelRewardDataCmd,
  danRewardData: GetDanRewardDataCmd,
  shopEquipData: GetShopEquipsCmd,
  shopBoxesData: GetShopBoxesCmd,
  shopFreeData: GetFreeItemsCmd,
  shopIAPData: GetIAPShopCmd,
  guideData: GetGuideDataCmd,
  taskData: GetTaskDataCmd,
  weaponSkinData: GetWeaponSkinDataCmd,
  battleResultBoxData: GetBattleResultBoxDataCmd,
  dialData: GetDialDataCmd,
  equipSuitData: GetEquipSuitDataCmd,
  ghostGameData: GetGhostDataCmd,
  firstPackData: GetFirstPackDataCmd,
  rebirthData: GetRebirthDataCmd,
  owedRewards: GetOwedRewardsCmd,
  rankData: null, // every start begins it anew
};

/** Restores a record as it was; a new player has it as its class makes it. */
class LoadPlainRecordCmd extends LoadRecordCmd<RecordName> {
  constructor(
    app: BaseApp,
    protected readonly record: RecordName,
  ) {
    super(app);
  }
}

/** Restores everything that the player has. Comes once, after the tables. */
export async function loadRecords(app: BaseApp): Promise<void> {
  forgetLastGame(app);
  const others = (Object.keys(storageKeys) as RecordName[]).filter((name) => !(name in loaders));
  await Promise.all([
    new GetLanguageDataCmd(app).send(),
    ...Object.values(loaders).map((Loader) => Loader && new Loader(app).send()),
    ...others.map((name) => new LoadPlainRecordCmd(app, name).send()),
  ]);
}

/** When no record is left at all, a new game begins, and their copies end with it. */
function forgetLastGame({ localStorageSystem }: BaseApp): void {
  const keys = Object.values(storageKeys);
  if (keys.some((key) => localStorageSystem.GetString(key))) return;
  for (const key of keys)
    if (localStorageSystem.GetString(copyOf(key))) localStorageSystem.SetString(copyOf(key), '');
}
