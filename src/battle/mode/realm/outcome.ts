import type { BaseApp } from '../../../app/base-app';
import { ConfigData } from '../../../data/config/config-data';
import { CreateItem } from '../../../data/records/create-item';
import type { ItemInfo } from '../../../data/records/item-info';
import type { RewardData } from '../../../data/records/reward-data';
import type { BattleData } from '../../rules/match/battle-data';
import { endBattleTasks } from '../result/end-battle-tasks';
import { lootOf } from '../result/loot';
import { reportEnd } from '../result/reports';
import { GetBossRusultCmd } from './get-boss-rusult-cmd';
import { rewardOfRank } from './rank-boxes';
import { RebirthMijingWinCmd } from './rebirth-mijing-win-cmd';
import { reportPlace } from './reports';
import { endVisit } from './visit';

/** What the tutorial's boss drops besides. */
const guideLoot = [620101, 620201, 620301];

/** What a fight against a boss brought. */
export interface Outcome {
  /** The boxes of the player's place, and his loot. */
  prizes: ItemInfo[];
  /** What was in them; the player is owed it until he takes it. */
  reward: RewardData;
}

/** Keeps the player's place and all that he has won at once, so that nobody loses it who closes the game now. */
export async function settle(app: BaseApp, battle: BattleData): Promise<Outcome> {
  const { playerInfo, battlePrepareData } = battle;
  const { BossMapId, RebirthBossConfig: boss } = battlePrepareData;
  const { Rank } = playerInfo.damageStatisticSelementComponent;
  const map = ConfigData.bossMapConfigs.get(BossMapId)!;
  const loot = lootOf(playerInfo.drops);
  if (app.appData.guideData.inGuide) loot.push(...guideLoot.map((id) => CreateItem(id, 1)));
  const reward = app.localStorageSystem.together(() => {
    endVisit(app);
    endBattleTasks(app);
    if (boss) void new RebirthMijingWinCmd(app).send(boss, Rank);
    return new GetBossRusultCmd(app).send(map, Rank, loot);
  });
  reportPlace(app, map, Rank);
  reportEnd(app, battle, true); // a boss always falls
  const { Rewards, Nums } = rewardOfRank(map, Rank);
  const boxes = Rewards.map((id, i) => CreateItem(id, Nums[i]!));
  return { prizes: [...boxes, ...loot], reward: await reward };
}
