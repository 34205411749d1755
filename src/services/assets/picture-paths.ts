/** By the name of its path builder, how the paths of a folder's pictures begin. */
const beginnings = {
  LoadItemIconAsset: 'Texture/ItemIcon/',
  LoadPrizeAsset: 'Texture/Prize/',
  LoadItemQualityAsset: 'Texture/ItemIcon/quality_',
  LoadSkillIconAsset: 'Texture/SkillIcon/',
  LoadRoleIconAsset: 'Texture/RoleIcon/',
  LoadBattleDanIconAsset: 'Texture/DanIcon/battleDan/',
  LoadRoleAndEquipSpriteAsset: 'RoleAndEquip/',
  LoadRoleBgAsset: 'RoleAndEquip/yingxiongkuang',
  LoadRoleStateBgAsset: 'RoleAndEquip/zhezhao',
  loadRankAsset: 'Rank/',
  loadSignAsset: 'Sign/',
  LoadShopAsset: 'TreasureShop/',
  LoadDanIconAsset: 'Dan/',
  LoadDanRewardSpriteAsset: 'Dan/',
  LoadRewardSpriteAsset: 'Reward/',
  LoadLobbySpriteAsset: 'Lobby/',
  LoadTaskSpriteAsset: 'Task/',
  LoadWeaponShopSpriteAsset: 'WeaponShop/',
  LoadBattleSpriteAsset: 'Battle/',
  LoadBossChallengeSprite: 'BossChallenge/',
  LoadBattleResSpriteAsset: 'BattleRes/',
  LoadEquipSuitSpriteAsset: 'EquipSuit/',
  LoadBattleModelSprite: 'BattleModel/',
  LoadWeaponSkinSprite: 'WeaponSkin/',
  LoadWeaponSkinTrialSprite: 'WeaponSkinTrial/',
  LoadNewbieEquipAsset: 'NewbieEquip/',
  LoadBossSprite: 'Boss/',
  LoadDialSprite: 'Dial/',
  LoadBattleRsltRankAsset: 'BattleRank/',
  LoadMatchingAsset: 'Matching/',
  LoadGhostAsset: 'Ghost/',
  LoadGhostRandomAsset: 'GhostRandom/',
  LoadBattleTipsAsset: 'BattleTips/',
  LoadRebirthAsset: 'Rebirth/',
  LoadResidentAsset: 'Texture/Resident/',
  LoadMiJingAsset: 'MiJing/',
} as const;

/**
 * The method names come from the keys of the table, so a new row there also gives a new typed
 * method.
 */
type PathBuilders = Record<keyof typeof beginnings, (name: string | number) => string>;

/** One path builder for each folder of pictures, as `LoadItemIconAsset('10001')`. */
export const PicturePaths = class {} as new () => PathBuilders;

// The class body is empty and its cast alone tells the compiler of the methods; this loop makes
// them exist. It runs once, when the module is loaded, before an importer can create an instance.
for (const [builder, beginning] of Object.entries(beginnings)) {
  Object.assign(PicturePaths.prototype, {
    // The parts are joined with nothing between them, so a beginning must bring its own slash or
    // the start of the file name: `LoadItemQualityAsset(3)` gives
    // `Texture/ItemIcon/quality_3.png`.
    [builder]: (name: string | number) => `${beginning}${name}.png`,
  });
}
