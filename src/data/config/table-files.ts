import { Dictionary } from '../../app/utils/dictionary';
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

const files: TableFile[] = [];
export const tableFiles: readonly TableFile[] = files;

/** A table whose rows are found by their ids. */
function keyed<Row extends { ID: unknown }>(name: string, type: RowClass<Row>): Dictionary<Row['ID'], Row> {
  const table = new Dictionary<Row['ID'], Row>();
  files.push({
    name,
    addRow(cells) {
      const row = new type(cells);
      table.set(row.ID, row);
    },
  });
  return table;
}

function listed<Row>(name: string, type: RowClass<Row>): Row[] {
  const table: Row[] = [];
  files.push({
    name,
    clear() {
      table.length = 0;
    },
    addRow: (cells) => table.push(new type(cells)),
  });
  return table;
}

/** All tables, each with the name of its file. */
const tables = {
  /** By scene key. */
  adConfigs: keyed('AdConfig', AdConfig),
  aiConfigs: keyed('AIConfig', AIConfig),
  bossAiConfigs: keyed('BossAIConfig', AIConfig),
  ghostAIConfig: keyed('GhostAIConfig', AIConfig),
  attributeConfigs: keyed('AttributeConfig', AttributeConfig),
  boxConfigs: keyed('BoxConfig', BoxConfig),
  buffConfigs: keyed('BuffConfig', BuffConfig),
  gameConfig: keyed('GameConfig', ConstantConfig),
  danConfigs: keyed('DanConfig', DanConfig),
  effectConfigs: keyed('EffectConfig', EffectConfig),
  fxConfigs: keyed('FxConfig', FxConfig),
  itemConfig: keyed('ItemConfig', ItemConfig),
  languageConfigs: keyed('LanguageConfig', LanguageConfig),
  lotteryConfigs: keyed('LotteryConfig', LotteryConfig),
  mapConfigs: keyed('MapConfig', MapConfig),
  playerExpConfigs: keyed('PlayerExpConfig', PlayerExpConfig),
  projectileConfigs: keyed('ProjectileConfig', ProjectileConfig),
  rankAIConfigs: listed('RankAIConfig', RankAIConfig),
  rankRewardConfigs: listed('RankRewardConfig', RankRewardConfig),
  muzzleConfigs: keyed('MuzzleConfig', MuzzleConfig),
  placesConfigs: keyed('PlacesConfig', PlacesConfig),
  roleConfig: keyed('RoleConfig', RoleConfig),
  roleSkinConfig: keyed('RoleSkinConfig', RoleSkinConfig),
  searchConfigs: keyed('SearchConfig', SearchConfig),
  shopConfigs: keyed('ShopConfig', ShopConfig),
  signConfig: keyed('SignConfig', SignConfig),
  skillConfigs: keyed('SkillConfig', SkillConfig),
  taskConfigs: keyed('TaskConfig', TaskConfig),
  tipsConfigs: listed('TipsConfig', TipsConfig),
  weaponSkinTrialConfigs: keyed('TrialConfig', WeaponSkinTrialConfig),
  skinConfigs: keyed('WeaponSkinConfig', WeaponSkinConfig),
  bossChallengeConfig: listed('BossChallengeConfig', BossChallengeConfig),
  bossMapConfigs: keyed('BossMapConfig', BossMapConfig),
  bossRankRewardConfigs: keyed('BossRankRewardConfig', BossRankRewardConfig),
  ghostMapConfigs: keyed('GhostMapConfig', GhostMapConfig),
  EquipSuitConfigs: keyed('SuitConfig', EquipSuitConfig),
  IOChallengeConfigs: listed('IOChallengeConfig', CareerChallengeConfig),
  CareerChallengeConfigs: listed('CareerChallengeConfig', CareerChallengeConfig),
  NameConfigs: listed('Names', NameConfig),
  ChatConfigs: listed('ChatConfig', ChatConfig),
  ProductConfigs: keyed('ProductConfig', ProductConfig),
  FirstPackConfig: keyed('FirstPackConfig', FirstPackConfig),
  RebirthChallengeConfigs: keyed('RebirthChallengeConfig', RebirthChallengeConfig),
  RebirthBossConfigs: keyed('RebirthBossConfig', RebirthBossConfig),

  /** The same chest rows by their `BoxID`, and the attribute rows by level. */
  boxByBoxIdConfigs: new Dictionary<number, BoxConfig[]>(),
  attributeByLevel: new Dictionary<number, AttributeConfig[]>(),
};
export type Tables = typeof tables;
Object.assign(ConfigData, tables);
