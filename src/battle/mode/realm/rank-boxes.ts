import type { BaseApp } from '../../../app/base-app';
import type { BossRankRewardConfig } from '../../../data/config/campaign';
import { ConfigData } from '../../../data/config/config-data';
import type { BossMapConfig } from '../../../data/config/maps';
import { ItemUtils } from '../../../data/records/item-utils';
import { RewardData, showBox } from '../../../data/records/reward-data';

/** What a place, from 1, among those who hurt the boss brings. */
export function rewardOfRank(map: BossMapConfig, rank: number): BossRankRewardConfig {
  return ConfigData.bossRankRewardConfigs.get(map.RankRewardList[rank - 1]!)!;
}

/** Opens the boxes of a place. The reward screen opens the first of them before the player's eyes. */
export function openRankBoxes(app: BaseApp, map: BossMapConfig, rank: number): RewardData {
  const boxes = rewardOfRank(map, rank).Items.map((id) => ConfigData.itemConfig.get(id)!);
  const reward = new RewardData(boxes.flatMap((box) => ItemUtils.OpenBox2RewardList(app, box)));
  return showBox(reward, boxes[0]!.Icon);
}
