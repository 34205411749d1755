import type { BaseApp } from '../app/base-app';
import type { DeveloperTools } from '../app/developer-tools';
import { HttpSystem } from '../app/http-system';
import type { ServiceClasses } from '../app/services';
import type { Updatable } from '../app/updatable';
import { RebirthStage } from '../battle/mode/campaign';
import { BattleMatchingSystem } from '../battle/mode/matching/battle-matching-system';
import { BattleModelSystem } from '../battle/mode/prepare/battle-model-system';
import { BattlePrepareSystem } from '../battle/mode/prepare/battle-prepare-system';
import { battleStages } from '../battle/mode/prepare/launcher';
import { BossTicketSystem } from '../battle/mode/realm/boss-ticket-system';
import type { BattlePrepareData } from '../battle/rules/match/battle-prepare-data';
import { JumpType } from '../data/config/jump-type';
import { AppData } from '../data/records/app-data';
import { GhostRandomSystem } from '../ghost/draw/ghost-random-system';
import { GuideSystem, TextDelayShowData, TextDelayShowSystem } from '../guide';
import {
  EquipDesSystem,
  EquipSuitSystem,
  RoleAndEquipData,
  RoleAndEquipSystem,
  WeaponSkinSystem,
} from '../hero';
import { LobbyStage, LobbyStageData, RefreshWeaponIncomeCmd } from '../lobby';
import { services } from '../services';
import { screens } from '../services/navigation/screens';
import { addScreen, addStage } from '../services/navigation/ways';
import { WaitingSign } from '../services/stage/waiting-sign';
import * as shop from '../shop';
import { KeepEarnings } from './keep-earnings';

/** Keeps the place of a service that nobody calls yet. */
class LaterService {}

/** Every service of the application object. */
export const serviceClasses: ServiceClasses = {
  ...services,
  httpSystem: HttpSystem,
  appData: AppData,
  playerSystem: LaterService,
  battlePrepareSystem: BattlePrepareSystem,
  matchingSystem: BattleMatchingSystem,
  guideSystem: GuideSystem,
};

/** Work that goes on in every stage; in this order. */
export const refreshers: readonly (new (app: BaseApp) => Updatable)[] = [
  RefreshWeaponIncomeCmd,
  KeepEarnings,
  shop.RefreshShopEquipsCmd,
  WaitingSign,
];

/** What the developer keys open. From then on lobbies and battles open the panel themselves. */
export async function loadTools(): Promise<DeveloperTools> {
  const tools = await import('../tools');
  screens.GMSystem = tools.GMSystem;
  return tools;
}

/** Hands to each folder what it opens although it stands above it. */
export function connectFeatures(): void {
  Object.assign(screens, {
    LobbyStage,
    LobbyStageData,
    TextDelayShowSystem,
    TextDelayShowData,
    GhostRandomSystem,
    EquipDesSystem,
    EquipSuitSystem,
    WeaponSkinSystem,
  });
  Object.assign(battleStages, {
    BattleGhostStage: async () => (await import('../ghost')).BattleGhostStage,
    BattleGhostRebirthStage: async () => (await import('../ghost')).BattleGhostRebirthStage,
  } satisfies typeof battleStages);
  connectShops();
  addStage(JumpType.Rebirth, () => new RebirthStage());
  addScreen<BattlePrepareData | null>(
    JumpType.PVPMode,
    () => new BattleModelSystem(),
    () => null,
  );
  addScreen(JumpType.BossTicketSystem, () => new BossTicketSystem());
  addScreen(
    JumpType.RoleInfo,
    () => new RoleAndEquipSystem(),
    () => new RoleAndEquipData(0),
  );
  addScreen(
    JumpType.Equip,
    () => new RoleAndEquipSystem(),
    () => new RoleAndEquipData(1),
  );
}

function connectShops(): void {
  const { createRewardScreen, NewbieEquipSystem, OfflineSystem, ShopSystemData } = shop;
  Object.assign(screens, { createRewardScreen, NewbieEquipSystem, OfflineSystem });
  const asked = (from: string) => new ShopSystemData(from);
  addScreen(JumpType.ShopSystem, () => new shop.TreasureShopSystem(), asked);
  addScreen(JumpType.IAPShopSystem, () => new shop.IAPShopSystem(), asked);
  addScreen(JumpType.DiscountsBoxSystem, () => new shop.DiscountsBoxSystem());
  addScreen(JumpType.DialSystem, () => new shop.DialSystem());
  addScreen(JumpType.LevelRewardSystem, () => new shop.LevelRewardSystem());
  addScreen(JumpType.SignSystem, () => new shop.SignSystem());
  addScreen(JumpType.TaskSystem, () => new shop.TaskSystem());
  addScreen(JumpType.BuyCoin, () => new shop.BuyCoinSystem());
  addScreen(JumpType.BuyDiamond, () => new shop.BuyDiamondSystem());
}
