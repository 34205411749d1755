/** All scenes of the game by their paths. */
import battle from './Battle';
import battleADBox from './BattleADBox';
import battleModel from './BattleModel';
import battleResult from './BattleResult';
import boss from './Boss';
import bossChallenge from './BossChallenge';
import bossTicket from './BossTicket';
import buyCurrency from './BuyCurrency';
import chat from './Chat';
import common from './common';
import dan from './Dan';
import dial from './Dial';
import discountsBox from './DiscountsBox';
import equipSuit from './EquipSuit';
import firstPack from './FirstPack';
import flyBox from './FlyBox';
import ghost from './Ghost';
import ghostRandom from './GhostRandom';
import gm from './GM';
import guideView from './GuideView';
import type { Scenes } from './kit';
import levelReward from './LevelReward';
import lobby from './Lobby';
import matching from './Matching';
import miJing from './MiJing';
import newbieEquip from './NewbieEquip';
import offlineEarning from './OfflineEarning';
import rank from './Rank';
import rebirth from './Rebirth';
import revive from './Revive';
import reward from './Reward';
import roleAndEquip from './RoleAndEquip';
import selectSkill from './SelectSkill';
import setting from './Setting';
import sign from './Sign';
import strengthen from './Strengthen';
import supportBox from './SupportBox';
import task from './Task';
import textDelayShow from './TextDelayShow';
import treasureShop from './TreasureShop';
import weaponShop from './WeaponShop';
import weaponSkin from './WeaponSkin';
import weapSkinTrial from './WeapSkinTrial';

export const allScenes: Scenes = Object.assign(
  {},
  battle,
  battleADBox,
  battleModel,
  battleResult,
  boss,
  bossChallenge,
  bossTicket,
  buyCurrency,
  chat,
  common,
  dan,
  dial,
  discountsBox,
  equipSuit,
  firstPack,
  flyBox,
  ghost,
  ghostRandom,
  gm,
  guideView,
  levelReward,
  lobby,
  matching,
  miJing,
  newbieEquip,
  offlineEarning,
  rank,
  rebirth,
  revive,
  reward,
  roleAndEquip,
  selectSkill,
  setting,
  sign,
  strengthen,
  supportBox,
  task,
  textDelayShow,
  treasureShop,
  weaponShop,
  weaponSkin,
  weapSkinTrial,
);
