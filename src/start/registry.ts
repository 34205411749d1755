/*
 * Names the classes the application is built from and fills tables that other folders read but
 * leave open. The service classes and the recurring work are plain lists of classes, while
 * connectFeatures writes screens, ghost stages and ways into shared objects. It therefore has to
 * run before anyone looks up one of those entries. Ghost stages and developer tools sit behind
 * dynamic imports, so asking for them is asynchronous.
 */
import type { BaseApp } from '../app/base-app';
import type { DeveloperTools } from '../app/developer-tools';
import { HttpSystem } from '../app/http-system';
import type { ServiceClasses } from '../app/services';
import type { Updatable } from '../app/updatable';
import { RebirthStage } from '../battle/mode/campaign';
import { BattleMatchingSystem } from '../battle/mode/matching/battle-matching-system';
import { BattleModelSystem } from '../battle/mode/prepare/battle-model-system';
import { BattlePrepareSystem } from '../battle/mode/prepare/battle-prepare-system';
import { battleStages, type GhostStages } from '../battle/mode/prepare/launcher';
import { BossTicketSystem } from '../battle/mode/realm/boss-ticket-system';
import type { BattlePrepareData } from '../battle/rules/match/battle-prepare-data';
import { JumpType } from '../data/config/jump-type';
import { AppData } from '../data/records/app-data';
import { PlayerSystem } from '../data/stats/attribute-utils';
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
import { toScreen, toStage, ways } from '../services/navigation/ways';
import * as shop from '../shop';
import { FreshStart } from './fresh-start';
import { KeepEarnings } from './keep-earnings';
import { SteadyWaits } from './steady-waits';

/** Every service of the application object. */
export const serviceClasses: ServiceClasses = {
  ...services,
  httpSystem: HttpSystem,
  appData: AppData,
  playerSystem: PlayerSystem,
  battlePrepareSystem: BattlePrepareSystem,
  matchingSystem: BattleMatchingSystem,
  guideSystem: GuideSystem,
};

/** Work that goes on in every stage; in this order. */
export const refreshers: readonly (new (app: BaseApp) => Updatable)[] = [
  SteadyWaits,
  shop.RefreshShopEquipsCmd,
  RefreshWeaponIncomeCmd,
  KeepEarnings,
  FreshStart,
];

/** What the developer keys open. From then on lobbies and battles open the panel themselves. */
export async function loadTools(): Promise<DeveloperTools> {
  // The module is evaluated once, so a second call gets the same tools and merely sets the same
  // entry again.
  const tools = await import('../tools');
  // GMSystem is the one screen that connectFeatures leaves out, so the entry has to be set before
  // the tools are handed back.
  screens.GMSystem = tools.GMSystem;
  return tools;
}

/** Hands to each folder what it opens although it stands above it. Whatever is missing here doesn't compile. */
export function connectFeatures(): void {
  // Taken out of the namespace so that the shorthand below yields exactly the keys that screens
  // declares.
  const { createRewardScreen, NewbieEquipSystem, OfflineSystem } = shop;
  // The entries go into the imported object itself instead of a new one, so modules that already
  // hold screens see them too.
  Object.assign(screens, {
    LobbyStage,
    LobbyStageData,
    TextDelayShowSystem,
    TextDelayShowData,
    GhostRandomSystem,
    EquipDesSystem,
    EquipSuitSystem,
    WeaponSkinSystem,
    createRewardScreen,
    NewbieEquipSystem,
    OfflineSystem,
  } satisfies Omit<typeof screens, 'GMSystem'>);
  // Functions are stored here, not classes. A stage has to be awaited before it can be
  // constructed, and the first call is what asks for the ghost module; the second function gets
  // the same module.
  Object.assign(battleStages, {
    BattleGhostStage: async () => (await import('../ghost')).BattleGhostStage,
    BattleGhostRebirthStage: async () => (await import('../ghost')).BattleGhostRebirthStage,
  } satisfies GhostStages);
  connectWays();
}

/**
 * Only factories are handed over, so no stage, screen or data object is constructed while the
 * table is filled. Role info and equipment open the same screen and differ in the number given to
 * its data, 0 or 1.
 */
function connectWays(): void {
  // Shared by both shops: the text that says where the jump came from becomes the data of the
  // screen.
  const asked = (from: string) => new shop.ShopSystemData(from);
  Object.assign(ways, {
    [JumpType.Rebirth]: toStage(() => new RebirthStage()),
    [JumpType.PVPMode]: toScreen<BattlePrepareData | null>(
      () => new BattleModelSystem(),
      () => null,
    ),
    [JumpType.BossTicketSystem]: toScreen(() => new BossTicketSystem()),
    [JumpType.RoleInfo]: toScreen(
      () => new RoleAndEquipSystem(),
      () => new RoleAndEquipData(0),
    ),
    [JumpType.Equip]: toScreen(
      () => new RoleAndEquipSystem(),
      () => new RoleAndEquipData(1),
    ),
    [JumpType.ShopSystem]: toScreen(() => new shop.TreasureShopSystem(), asked),
    [JumpType.IAPShopSystem]: toScreen(() => new shop.IAPShopSystem(), asked),
    [JumpType.DiscountsBoxSystem]: toScreen(() => new shop.DiscountsBoxSystem()),
    [JumpType.DialSystem]: toScreen(() => new shop.DialSystem()),
    [JumpType.LevelRewardSystem]: toScreen(() => new shop.LevelRewardSystem()),
    [JumpType.SignSystem]: toScreen(() => new shop.SignSystem()),
    [JumpType.TaskSystem]: toScreen(() => new shop.TaskSystem()),
    [JumpType.BuyCoin]: toScreen(() => new shop.BuyCoinSystem()),
    [JumpType.BuyDiamond]: toScreen(() => new shop.BuyDiamondSystem()),
  } satisfies typeof ways);
}
