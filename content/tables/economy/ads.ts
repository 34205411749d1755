/**
 * What each button and screen asks of the ad gate, by the key under which it asks. A star behind a key: no screen of today
 * asks for it.
 */
import { AdConfig, AdType, type AdUIStyleConfig } from '../../../src/data/config/ads';
import { findAlike } from '../../faults';
import { percent, whole, yesOrNo } from '../cell';
import { table } from '../table';

const later: AdUIStyleConfig[] = [{ style_type: 2, ui: 1, param: '{"delay_time":1}' }];
const unmarked: AdUIStyleConfig[] = [{ style_type: 3, ui: 3, param: '{"visible":0}' }];
const none = -1;

const Ad = table('AdConfig', AdConfig, {
  type: whole('a kind of ad', none, AdType.ReopenInter),
  rate: percent,
  pause: yesOrNo,
  mask: yesOrNo,
});

const keys = (list: string) => list.trim().split(/\s+/);
const ads = [
  // No ad.
  {
    type: none,
    keys: keys(`
    Banner* ActiveItem.get BattleModel.careerClick BattleModel.jump2Dan BattleModel.jump2Hero
    BattleModel.levelClick BattleResult.continue BattleRsltRank.get BossChallenge.dailyFree
    BossChallenge.jump2Dan* BossChallenge.jump2Level* BossChallenge.none* BossChallenge.switch*
    BossChallenge.ticket BossRevive.diamond BossUI.result* CompoundUp.get DanReward.get
    DanRewardSystem.doStart Dial.free Dial.preview Dial.selectReward Dial.ticket Equip.left Equip.right
    Equip.showAttr EquipDes.close EquipDes.off EquipDes.use EquipSuit.close EquipSuit.jump2Tip EquipSuit.use
    Jackpot.close Jackpot.confirm* LevelReward.get Lobby.Boss* Lobby.openNewbie Lobby.PVP
    NewbieEquipSystem.doStart Offline.close* Offline.get Rank.get* RankSystem.doStart* Revive.continue
    ReviveMediator.doStart Reward.continue Reward.get RewardSystem.doStart RoleAndEquip.skill0
    RoleAndEquip.skill1 RoleAndEquip.skill2 RoleInfo.jump RoleInfo.left RoleInfo.right RoleSkin.close*
    RoleSkin.jump2Tip* RoleSkin.open* RoleSkin.preview* RoleSkin.use* RoleSkinItem.buy* Sale.close Sale.level
    Sale.quality Sale.select Sale.selectLevel Sale.selectQuality Sale.sell SaleSystem.doStart SelectSkill.0
    SelectSkill.1 SelectSkill.2 SelectSkill.free SelectSkill.ticket Service.close Service.copy
    Service.privacy Setting.exchange Setting.openPrivacy Setting.openService ShopFreeItem.get Sign.sign
    SignSystem.doStart SkillChoose.0 SkillChoose.1 SkillChoose.2 SkillChoose.Ad SkillChoose.help
    SkillUIItem.useSkill Task.get TaskSystem.doStart TreasureShopSystem.doStart WeapCompound.buy
    WeapCompound.delete WeapCompound.shop WeaponShop.buy WeaponSkin.close WeaponSkin.jump2Tip
    WeaponSkin.unlock WearEquipItem.click MoneyItem.buy* RoleInfo.buy* ShopChest.help* ShopChest.buy
    Lobby.openRedBag* Lobby.openSuit WearRuneItem.click Rune.sale Lobby.hunter* GhostGame.random
    GhostGame.again GhostGame.enter Shop.freeEquip Shop.gemEquip`),
  },
  // No ad; the button appears a second later, so that nobody closes by accident.
  {
    type: none,
    style: later,
    keys: keys(`
    BattleModel.close BattleResultPlunder.get* BattleRsltRank.close* BossChallenge.close BossResult.get
    BossResult.close* BossTicket.close BuyCoin.close BuyDiamond.close DanReward.close Dial.close
    FlightBox.close* LevelReward.close NewbieEquip.close NewWeaponReward.get Rank.close* RoleAndEquip.close
    Setting.close Sign.close ADSelectSkill.close* SupportBox.close* Task.close TreasureShop.close
    VideoBoxReward.close WeaponShop.close WeaponSkinTrial.close`),
  },
  // No ad; the mark of a special ad is hidden.
  {
    type: none,
    style: unmarked,
    keys: keys(`
    RedBagReward.getReward* GhostResult.continue NewWeaponSkin.get`),
  },
  // A video for a reward; the game waits.
  {
    type: AdType.RewardedVideo,
    rate: 100,
    pause: 1,
    mask: 1,
    style: unmarked,
    keys: keys(`
    ADSelectSkill.0 ADSelectSkill.1 ADSelectSkill.2 BattleResult.double BattleResultPlunder.double*
    BossChallenge.Ad BossRevive.Ad BossTicket.Ad BuyCoin.double BuyDiamond.double CompoundUp.Ad DanReward.Ad
    DanReward.allGet Dial.reset LevelReward.allGet NewbieEquip.get NewWeaponReward.Ad Offline.Ad Revive.Ad
    Reward.double RoleInfo.Ad SelectSkill.Ad ShopFreeItem.Ad SkillChoose.AdDelay Slot.unlock SupportBox.Ad*
    Task.Ad Task.refresh TreasureShop.refresh VideoBoxReward.Ad WeapCompound.Ad WeaponSkinTrial.Ad
    BattleRsltRank.double ShopChest.Ad* GhostResult.double NewWeaponSkin.Ad GhostGame.Ad Shop.AdEquip
    ShopGem.Ad`),
  },
  // The same, three times in ten for nothing.
  {
    type: AdType.RewardedVideo,
    rate: 70,
    pause: 1,
    mask: 1,
    style: unmarked,
    keys: ['Dial.Ad', 'FlightBox.Ad*'],
  },
  // A video during which the game goes on.
  { type: AdType.RewardedVideo, rate: 100, keys: ['LevelReward.Ad'] },
  // The same with the mark hidden.
  { type: AdType.RewardedVideo, rate: 100, style: unmarked, keys: ['BossRevive.screenAd'] },
  // Between screens of the lobby, at most one every fifteen seconds.
  {
    type: AdType.ScreenInsertion,
    group: 1,
    cd: 15,
    rate: 80,
    keys: keys(`
    BuyCoinSystem.doStart BuyDiamondSystem.doStart ChangeNameSystem.doStart* DialSystem.doStart Equip.sale
    Equip.suit EquipItem.des FlightBox.open* LevelRewardSystem.doStart Lobby.openCoin Lobby.openDan
    Lobby.openDial Lobby.openDiamond Lobby.openEquip Lobby.openHero Lobby.openRank* Lobby.openSetting
    Lobby.openShop Lobby.openSign Lobby.openSign2 Lobby.openTask Lobby.openWeaponSkin RoleInfoItem.click
    WeaponShopSystem.doStart`),
  },
  // Kept for later.
  { type: AdType.ScreenInsertion, cd: 15, keys: ['ActiveSystem.doStart*'] },
  // After a merge and on the way home.
  {
    type: AdType.ScreenInsertion,
    rate: 100,
    keys: ['MergeEffectMediator.MergeNew*', 'BattleResultMediator.BackHome'],
  },
  // Along the edge.
  { type: AdType.Banner, rate: 100, keys: ['BattleStage.doStart', 'LobbyStage.doStart'] },
  // The chest with a surprise.
  { type: AdType.InfoInter, rate: 100, pause: 1, mask: 1, style: unmarked, keys: ['BattleAdBox.GetReward*'] },
];
for (const { keys, ...shown } of ads) Ad.add(...keys.map((key) => ({ ID: key.replace('*', ''), ...shown })));

/** Keys that nobody would miss: most are misspelt, and their buttons give away what a video should have paid for. */
export function findIdleAds(inCode: readonly string[]): string[] {
  const idle = ads.flatMap(({ keys }) => keys).filter((key) => !key.endsWith('*') && !inCode.includes(key));
  return idle.map(
    (key) =>
      `content/tables/economy/ads.ts: AdConfig ${key}: no button asks for it: ${findAlike(key, inCode)}`,
  );
}
