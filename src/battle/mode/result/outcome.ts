import type { BaseApp } from '../../../app/base-app';
import { BigNumberHelper } from '../../../app/utils/big-number-helper';
import { TaskConditionType } from '../../../data/config/rewards';
import { Tunable, tunable } from '../../../data/config/tunables';
import { grantReward } from '../../../data/records/grant-reward';
import type { ItemInfo } from '../../../data/records/item-info';
import {
  SaveBattleResultBoxDataCmd,
  SaveRankDataCmd,
  SaveUserInfoCmd,
} from '../../../data/records/save-cmds';
import { UpdateTaskCmd } from '../../../data/records/update-task-cmd';
import type { BattleData } from '../../rules/match/battle-data';
import { type Rise, UpgradeStar } from './dan';
import { endBattleTasks } from './end-battle-tasks';
import { type Experience, gainExp } from './experience';
import { lootOf, rewardsOf } from './loot';
import { coinsOf, diamondsOf, expOf } from './place-rewards';
import { RebirthWinCmd } from './rebirth-win-cmd';
import { reportFight } from './reports';

/** Event code of a new level of the player; the level is added. */
const levelCode = 400;
/** Wins and levels that the native app hears of, too. */
const toldWins = 2;
const toldLevels = { first: 3, last: 6 };

/** What a fight in the arena brought, and where the player stood before. */
export interface Outcome {
  isWin: boolean;
  /** The player's place. */
  place: number;
  isMvp: boolean;
  loot: ItemInfo[];
  exp: number;
  coins: string;
  diamonds: number;
  before: Experience & { Dan: number; DanStar: number; chest: number };
  /** How the player rose in his league. */
  rise: Rise;
}

/**
 * Puts everything that a fight brought into the records at once, so that nobody loses it who closes the game while its
 * screens still celebrate.
 */
export function settle(app: BaseApp, battle: BattleData): Outcome {
  const { userInfo, mergeData, battleResultBoxData } = app.appData;
  const { Ranking, playerInfo, mapInfo } = battle;
  const place = { place: Ranking, enemies: mapInfo.totalEnemyCount };
  const isMvp = battle.entityComponent.IsMVP(playerInfo);
  const { level, exp, Dan, DanStar } = userInfo;
  const outcome: Outcome = {
    isWin: battle.IsWin(),
    place: Ranking,
    isMvp,
    loot: lootOf(playerInfo.drops),
    exp: expOf(place, isMvp),
    coins: coinsOf(mergeData, Ranking),
    diamonds: diamondsOf(place),
    before: { level, exp, Dan, DanStar, chest: battleResultBoxData.GetValue() },
    rise: null,
  };
  app.localStorageSystem.together(() => store(app, battle, outcome));
  return outcome;
}

function store(app: BaseApp, battle: BattleData, outcome: Outcome): void {
  const { userInfo } = app.appData;
  const isCampaign = battle.battlePrepareData.RebirthConfig !== undefined;
  app.localStorageSystem.SetInt('isFirstBattle', battle.isFirstBattle + 1);
  reportFight(app, battle);
  if (isCampaign) settleCampaign(app, battle);
  else outcome.rise = settleArena(app, battle);
  userInfo.coin = BigNumberHelper.jia(userInfo.coin, outcome.coins);
  userInfo.diamond += outcome.diamonds;
  raiseLevel(app, outcome.exp, isCampaign);
  grantReward(app, rewardsOf(outcome.loot));
  if (outcome.isWin) void new UpdateTaskCmd(app).send(TaskConditionType.Daily_Battle_Win, 0, 1);
  endBattleTasks(app);
  void new SaveUserInfoCmd(app).send();
  userInfo.commit();
}

/** A win lets the campaign go on. */
function settleCampaign(app: BaseApp, battle: BattleData): void {
  const { userInfo } = app.appData;
  if (!battle.IsWin()) return;
  void new RebirthWinCmd(app).send(battle.battlePrepareData.RebirthConfig!);
  if (userInfo.winTimes >= toldWins) return;
  userInfo.winTimes += 1;
  app.platformSystem.reportEvent(`win_${userInfo.winTimes}`);
}

/** Each fight fills the chest a little, and a win brings a star. */
function settleArena(app: BaseApp, battle: BattleData): Rise {
  const { battleResultBoxData, rankData } = app.appData;
  battleResultBoxData.addExp(tunable(Tunable.ResultPoints));
  void new SaveBattleResultBoxDataCmd(app).send();
  if (!battle.IsWin()) return null;
  rankData.addWin(battle.playerInfo.roleConfig.Career);
  void new SaveRankDataCmd(app).send();
  return UpgradeStar(app);
}

function raiseLevel(app: BaseApp, amount: number, isCampaign: boolean): void {
  const { userInfo } = app.appData;
  const { level, exp } = gainExp(userInfo, amount);
  for (let reached = userInfo.level + 1; reached <= level; reached++) {
    app.cpsSystem.EventRequest(String(levelCode + reached));
    const isTold = isCampaign && reached >= toldLevels.first && reached <= toldLevels.last;
    if (isTold) app.platformSystem.reportEvent(`level_${reached}`);
  }
  userInfo.level = level;
  userInfo.exp = exp;
}
