import { GetLangStr, language } from '../../app/language';
import type { LanguageData } from '../config/language-data';
import { BattleResultBoxData } from './battle-result-box-data';
import { DanRewardData } from './dan-reward-data';
import { DialData } from './dial-data';
import { EquipSuitData } from './equip-suit-data';
import { FirstPackData } from './first-pack-data';
import { GhostGameData } from './ghost-game-data';
import { GMData } from './gm-data';
import { GuideData } from './guide-data';
import type { IapData } from './iap-data';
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

/** All records of the player. The loaders of the start put others into these fields, so listen to records only later. */
export class AppData {
  userInfo = new UserInfo();
  itemData = new ItemData();
  roleData = new RoleData();
  mergeData = new MergeData();
  shopEquipData = new ShopEquipsData();
  shopBoxesData = new ShopBoxesData();
  shopFreeData = new ShopFreeData();
  shopIAPData = new ShopIAPData();
  signInfo = new SignInfo();
  levelRewardData = new LevelRewardData();
  danRewardData = new DanRewardData();
  taskData = new TaskData();
  owedRewards = new OwedRewardData();
  dialData = new DialData();
  firstPackData = new FirstPackData();
  lobbyEntryData = new LobbyEntryData();
  battleResultBoxData = new BattleResultBoxData();
  ghostGameData = new GhostGameData();
  rebirthData = new RebirthData();
  rankData = new RankData();
  guideData = new GuideData();
  equipSuitData = new EquipSuitData();
  weaponSkinData = new WeaponSkinData();
  readonly gmData = new GMData();

  get iapData(): IapData {
    return this.shopIAPData.purchases;
  }

  static get languageData(): LanguageData {
    return language.current as LanguageData;
  }

  static readonly GetLangStr = GetLangStr;
}

declare module '../../app/services' {
  interface Services {
    appData: AppData;
  }
}
