import { AdConfig } from './ads';
import {
  BossChallengeConfig,
  BossRankRewardConfig,
  RebirthBossConfig,
  RebirthChallengeConfig,
} from './campaign';
import { ConfigData } from './config-data';
import { AIConfig, MuzzleConfig, RoleConfig, RoleSkinConfig } from './fighters';
import { BoxConfig, EquipSuitConfig, ItemConfig, WeaponSkinConfig, WeaponSkinTrialConfig } from './items';
import {
  AttributeConfig,
  ChatConfig,
  ConstantConfig,
  LanguageConfig,
  NameConfig,
  RankAIConfig,
  TipsConfig,
} from './lists';
import { BossMapConfig, CareerChallengeConfig, GhostMapConfig, MapConfig, PlacesConfig } from './maps';
import {
  DanConfig,
  LotteryConfig,
  PlayerExpConfig,
  RankRewardConfig,
  SignConfig,
  TaskConfig,
} from './rewards';
import { FirstPackConfig, ProductConfig, ShopConfig } from './shops';
import { BuffConfig, EffectConfig, FxConfig, ProjectileConfig, SearchConfig, SkillConfig } from './skills';

type RowClass<Row> = new (cells: object) => Row;

export interface TableFile {
  /** Of the file, and of the list in it. */
  name: string;
  /** Lists would keep the rows of a file that could be read only in part. */
  clear?(): void;
  addRow(cells: object): void;
}

const keyed = <Row extends { ID: unknown }>(
  name: string,
  table: Map<Row['ID'], Row>,
  type: RowClass<Row>,
): TableFile => ({
  name,
  addRow(cells) {
    const row = new type(cells);
    table.set(row.ID, row);
  },
});

const listed = <Row>(name: string, table: Row[], type: RowClass<Row>): TableFile => ({
  name,
  clear() {
    table.length = 0;
  },
  addRow: (cells) => table.push(new type(cells)),
});

export const tableFiles: readonly TableFile[] = [
  keyed('AdConfig', ConfigData.adConfigs, AdConfig),
  keyed('AIConfig', ConfigData.aiConfigs, AIConfig),
  keyed('BossAIConfig', ConfigData.bossAiConfigs, AIConfig),
  keyed('GhostAIConfig', ConfigData.ghostAIConfig, AIConfig),
  keyed('AttributeConfig', ConfigData.attributeConfigs, AttributeConfig),
  keyed('BoxConfig', ConfigData.boxConfigs, BoxConfig),
  keyed('BuffConfig', ConfigData.buffConfigs, BuffConfig),
  keyed('GameConfig', ConfigData.gameConfig, ConstantConfig),
  keyed('DanConfig', ConfigData.danConfigs, DanConfig),
  keyed('EffectConfig', ConfigData.effectConfigs, EffectConfig),
  keyed('FxConfig', ConfigData.fxConfigs, FxConfig),
  keyed('ItemConfig', ConfigData.itemConfig, ItemConfig),
  keyed('LanguageConfig', ConfigData.languageConfigs, LanguageConfig),
  keyed('LotteryConfig', ConfigData.lotteryConfigs, LotteryConfig),
  keyed('MapConfig', ConfigData.mapConfigs, MapConfig),
  keyed('PlayerExpConfig', ConfigData.playerExpConfigs, PlayerExpConfig),
  keyed('ProjectileConfig', ConfigData.projectileConfigs, ProjectileConfig),
  listed('RankAIConfig', ConfigData.rankAIConfigs, RankAIConfig),
  listed('RankRewardConfig', ConfigData.rankRewardConfigs, RankRewardConfig),
  keyed('MuzzleConfig', ConfigData.muzzleConfigs, MuzzleConfig),
  keyed('PlacesConfig', ConfigData.placesConfigs, PlacesConfig),
  keyed('RoleConfig', ConfigData.roleConfig, RoleConfig),
  keyed('RoleSkinConfig', ConfigData.roleSkinConfig, RoleSkinConfig),
  keyed('SearchConfig', ConfigData.searchConfigs, SearchConfig),
  keyed('ShopConfig', ConfigData.shopConfigs, ShopConfig),
  keyed('SignConfig', ConfigData.signConfig, SignConfig),
  keyed('SkillConfig', ConfigData.skillConfigs, SkillConfig),
  keyed('TaskConfig', ConfigData.taskConfigs, TaskConfig),
  listed('TipsConfig', ConfigData.tipsConfigs, TipsConfig),
  keyed('TrialConfig', ConfigData.weaponSkinTrialConfigs, WeaponSkinTrialConfig),
  keyed('WeaponSkinConfig', ConfigData.skinConfigs, WeaponSkinConfig),
  listed('BossChallengeConfig', ConfigData.bossChallengeConfig, BossChallengeConfig),
  keyed('BossMapConfig', ConfigData.bossMapConfigs, BossMapConfig),
  keyed('BossRankRewardConfig', ConfigData.bossRankRewardConfigs, BossRankRewardConfig),
  keyed('GhostMapConfig', ConfigData.ghostMapConfigs, GhostMapConfig),
  keyed('SuitConfig', ConfigData.EquipSuitConfigs, EquipSuitConfig),
  listed('IOChallengeConfig', ConfigData.IOChallengeConfigs, CareerChallengeConfig),
  listed('CareerChallengeConfig', ConfigData.CareerChallengeConfigs, CareerChallengeConfig),
  listed('Names', ConfigData.NameConfigs, NameConfig),
  listed('ChatConfig', ConfigData.ChatConfigs, ChatConfig),
  keyed('ProductConfig', ConfigData.ProductConfigs, ProductConfig),
  keyed('FirstPackConfig', ConfigData.FirstPackConfig, FirstPackConfig),
  keyed('RebirthChallengeConfig', ConfigData.RebirthChallengeConfigs, RebirthChallengeConfig),
  keyed('RebirthBossConfig', ConfigData.RebirthBossConfigs, RebirthBossConfig),
];
