import type { BaseApp } from '../../app/base-app';
import { endBattleTasks } from '../../battle/mode/result/end-battle-tasks';
import { type Experience, gainExp } from '../../battle/mode/result/experience';
import { RebirthWinCmd } from '../../battle/mode/result/rebirth-win-cmd';
import { reportEnd } from '../../battle/mode/result/reports';
import type { BattleData } from '../../battle/rules/match/battle-data';
import { grantReward } from '../../data/records/grant-reward';
import { ItemUtils } from '../../data/records/item-utils';
import type { RewardInfo } from '../../data/records/reward-data';
import { SaveUserInfoCmd } from '../../data/records/save-cmds';
import { mergeRewards } from '../../data/records/shown-rewards';

/** The first event code of each side: won, lost, and then how long the hunt took, by whole minutes up to three. */
const codes = { king: 961001, mini: 962001 };
const minutes = 3;

/** What a game of hide-and-seek brought, and where the player stood before. */
export interface Outcome {
  isWin: boolean;
  rewards: RewardInfo[];
  exp: number;
  before: Experience;
}

/**
 * Puts everything that the game brought into the records at once, so that nobody loses it who closes the game while its
 * screen still counts. The campaign's first level counts as passed, whoever wins it.
 */
export function settle(app: BaseApp, battle: BattleData): Outcome {
  const { battlePrepareData, ghostData } = battle;
  const { userInfo } = app.appData;
  const { isWin, battleTime } = ghostData!;
  const { GhostMapConfig: map, RebirthConfig: level, isGhostMini } = battlePrepareData;
  const ids = map![`${isGhostMini ? 'Mini' : 'King'}${isWin ? 'Win' : 'Lose'}RewardList`];
  const { level: reached, exp } = userInfo;
  const outcome: Outcome = {
    isWin,
    rewards: mergeRewards(
      ItemUtils.OpenRewardList(
        app,
        ids,
        ids.map(() => 1),
      ),
    ),
    exp: isWin ? map!.WinExp : map!.LoseExp,
    before: { level: reached, exp },
  };
  if (isWin) userInfo.ghostWin();
  else userInfo.ghostLose();
  Object.assign(userInfo, gainExp(outcome.before, outcome.exp, true));
  app.localStorageSystem.together(() => {
    if (level && (isWin || level.ID === 1)) void new RebirthWinCmd(app).send(level);
    grantReward(app, outcome.rewards);
    void new SaveUserInfoCmd(app).send();
    endBattleTasks(app);
  });
  userInfo.commit();
  report(app, isGhostMini ? codes.mini : codes.king, isWin, battleTime);
  reportEnd(app, battle, isWin);
  return outcome;
}

function report({ cpsSystem }: BaseApp, code: number, isWin: boolean, seconds: number): void {
  const minute = Math.floor(seconds / 60);
  cpsSystem.EventRequest(String(isWin ? code : code + 1));
  if (minute < minutes) cpsSystem.EventRequest(String(code + 2 + minute));
}
