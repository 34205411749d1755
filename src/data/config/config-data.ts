import { Dictionary } from '../../app/utils/dictionary';
import type { AdConfig } from './ads';
import type {
  BossChallengeConfig,
  BossRankRewardConfig,
  RebirthBossConfig,
  RebirthChallengeConfig,
} from './campaign';
import type { AIConfig, MuzzleConfig, RoleConfig, RoleSkinConfig } from './fighters';
import type {
  BoxConfig,
  EquipSuitConfig,
  ItemConfig,
  WeaponSkinConfig,
  WeaponSkinTrialConfig,
} from './items';
import type {
  AttributeConfig,
  ChatConfig,
  ConstantConfig,
  LanguageConfig,
  NameConfig,
  RankAIConfig,
  TipsConfig,
} from './lists';
import type { BossMapConfig, CareerChallengeConfig, GhostMapConfig, MapConfig, PlacesConfig } from './maps';
import type {
  DanConfig,
  LotteryConfig,
  PlayerExpConfig,
  RankRewardConfig,
  SignConfig,
  TaskConfig,
} from './rewards';
import type { FirstPackConfig, ProductConfig, ShopConfig } from './shops';
import type {
  BuffConfig,
  EffectConfig,
  FxConfig,
  ProjectileConfig,
  SearchConfig,
  SkillConfig,
} from './skills';

/** The game's tables: empty until `GetConfigCmd` has read them, and never changed afterwards. */
export const ConfigData = {
  /** By scene key. */
  adConfigs: new Dictionary<string, AdConfig>(),
  aiConfigs: new Dictionary<number, AIConfig>(),
  bossAiConfigs: new Dictionary<number, AIConfig>(),
  ghostAIConfig: new Dictionary<number, AIConfig>(),
  attributeConfigs: new Dictionary<number, AttributeConfig>(),
  boxConfigs: new Dictionary<number, BoxConfig>(),
  buffConfigs: new Dictionary<string, BuffConfig>(),
  gameConfig: new Dictionary<number, ConstantConfig>(),
  danConfigs: new Dictionary<number, DanConfig>(),
  effectConfigs: new Dictionary<string, EffectConfig>(),
  fxConfigs: new Dictionary<string, FxConfig>(),
  itemConfig: new Dictionary<number, ItemConfig>(),
  languageConfigs: new Dictionary<string, LanguageConfig>(),
  lotteryConfigs: new Dictionary<number, LotteryConfig>(),
  mapConfigs: new Dictionary<number, MapConfig>(),
  muzzleConfigs: new Dictionary<string, MuzzleConfig>(),
  placesConfigs: new Dictionary<string, PlacesConfig>(),
  playerExpConfigs: new Dictionary<number, PlayerExpConfig>(),
  projectileConfigs: new Dictionary<number, ProjectileConfig>(),
  rankAIConfigs: [] as RankAIConfig[],
  rankRewardConfigs: [] as RankRewardConfig[],
  roleConfig: new Dictionary<number, RoleConfig>(),
  roleSkinConfig: new Dictionary<number, RoleSkinConfig>(),
  searchConfigs: new Dictionary<string, SearchConfig>(),
  shopConfigs: new Dictionary<number, ShopConfig>(),
  signConfig: new Dictionary<number, SignConfig>(),
  skillConfigs: new Dictionary<string, SkillConfig>(),
  taskConfigs: new Dictionary<number, TaskConfig>(),
  tipsConfigs: [] as TipsConfig[],
  weaponSkinTrialConfigs: new Dictionary<number, WeaponSkinTrialConfig>(),
  skinConfigs: new Dictionary<number, WeaponSkinConfig>(),
  bossChallengeConfig: [] as BossChallengeConfig[],
  bossMapConfigs: new Dictionary<number, BossMapConfig>(),
  bossRankRewardConfigs: new Dictionary<number, BossRankRewardConfig>(),
  ghostMapConfigs: new Dictionary<number, GhostMapConfig>(),
  EquipSuitConfigs: new Dictionary<number, EquipSuitConfig>(),
  IOChallengeConfigs: [] as CareerChallengeConfig[],
  CareerChallengeConfigs: [] as CareerChallengeConfig[],
  NameConfigs: [] as NameConfig[],
  ChatConfigs: [] as ChatConfig[],
  ProductConfigs: new Dictionary<string, ProductConfig>(),
  FirstPackConfig: new Dictionary<number, FirstPackConfig>(),
  RebirthChallengeConfigs: new Dictionary<number, RebirthChallengeConfig>(),
  RebirthBossConfigs: new Dictionary<number, RebirthBossConfig>(),

  /** The same chest rows by their `BoxID`, and the attribute rows by level. */
  boxByBoxIdConfigs: new Dictionary<number, BoxConfig[]>(),
  attributeByLevel: new Dictionary<number, AttributeConfig[]>(),
};
