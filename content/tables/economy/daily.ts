/** What brings a player back: tasks and the lucky dial. */
import { KnownItem } from '../../../src/data/config/known-items';
import {
  LotteryConfig,
  TaskConditionType,
  TaskConfig,
  TaskCountType,
  TaskType,
} from '../../../src/data/config/rewards';
import { count, limit, ref, text, weight, whole, yesOrNo } from '../cell';
import { table } from '../table';

const Task = table(
  'TaskConfig',
  TaskConfig,
  {
    Name: text,
    ConditionValues: count,
    Rewards: ref('ItemConfig'),
    RewardNums: count,
    VideoRewards: ref('ItemConfig'),
    VideoRewardNums: count,
  },
  [
    ['Conditions', 'ConditionParams', 'ConditionValues'],
    ['Rewards', 'RewardNums'],
    ['VideoRewards', 'VideoRewardNums'],
  ],
);
const goal = (ID: number, Type: number, condition: number, param: number, target: number) => ({
  ID,
  Name: `task_${ID}_Name`,
  Type,
  Conditions: [condition],
  ConditionParams: [param],
  ConditionValues: [target],
});

/** Daily tasks, in the order of the list: diamonds at once and again for a video, and points for the day's chests. */
const daily: [id: number, goal: number, param: number, target: number, diamonds: number, points: number][] = [
  [2, TaskConditionType.Daily_Login, 0, 1, 10, 20],
  [3, TaskConditionType.Daily_Battle_Win, 0, 1, 25, 50],
  [5, TaskConditionType.Daily_Total_Kill, 0, 10, 5, 30],
  [6, TaskConditionType.Daily_Combo_Kill, 5, 1, 10, 50],
  [4, TaskConditionType.Daily_Use_Skill_Count, 0, 10, 5, 30],
  [1, TaskConditionType.Daily_New_Merge, 0, 1, 10, 50],
  [7, TaskConditionType.Daily_Merge_Count, 0, 20, 5, 50],
  [8, TaskConditionType.Daily_Equip, 5, 1, 25, 100],
];
for (const [id, condition, param, target, diamonds, points] of daily)
  Task.add({
    ...goal(id, TaskType.Normal, condition, param, target),
    Rewards: [KnownItem.Diamonds, KnownItem.Active],
    RewardNums: [diamonds, points],
    VideoRewards: [KnownItem.Diamonds],
    VideoRewardNums: [diamonds],
    VideoCount: 1,
  });

const chests: [id: number, points: number, item: number, count: number][] = [
  [9, 120, KnownItem.Diamonds, 30],
  [10, 210, KnownItem.Diamonds, 70],
  [11, 300, KnownItem.BossTicket, 1],
];
for (const [id, points, item, count] of chests)
  Task.add({
    ...goal(id, TaskType.Active, TaskConditionType.Daily_Active, 0, points),
    Rewards: [item],
    RewardNums: [count],
  });

/** Three of these are on offer; a claimed one is replaced after eight hours. `battle` ones must be done in one fight. */
const limited: [id: number, goal: number, param: number, target: number, battle?: true][] = [
  [12, TaskConditionType.OneGame_KillSpecify, 1, 20],
  [13, TaskConditionType.OneGame_KillSpecify, 2, 20],
  [14, TaskConditionType.OneGame_KillSpecify, 3, 20],
  [15, TaskConditionType.OneGame_KillSpecify, 1, 3, true],
  [16, TaskConditionType.OneGame_KillSpecify, 2, 3, true],
  [17, TaskConditionType.OneGame_KillSpecify, 3, 3, true],
  [18, TaskConditionType.Daily_Use_Skill_Count, 0, 30],
  [19, TaskConditionType.MultiGame_UseSpecifyKill, 1, 20],
  [20, TaskConditionType.MultiGame_UseSpecifyKill, 2, 20],
  [21, TaskConditionType.MultiGame_UseSpecifyKill, 3, 20],
  [22, TaskConditionType.MultiGame_UseSpecifyKill, 1, 5, true],
  [23, TaskConditionType.MultiGame_UseSpecifyKill, 2, 5, true],
  [24, TaskConditionType.MultiGame_UseSpecifyKill, 3, 5, true],
];
for (const [id, condition, param, target, battle] of limited)
  Task.add({
    ...goal(id, TaskType.Limited, condition, param, target),
    CountType: battle ? TaskCountType.Battle : TaskCountType.None,
    Rewards: [KnownItem.Diamonds],
    RewardNums: [100],
    LimitTime: 8 * 3600 * 1000,
  });

/** The lucky dial: one prize of quality 1, two of 2 and three of 3 are on the wheel. */
export const Lottery = table('LotteryConfig', LotteryConfig, {
  ItemId: ref('ItemConfig'),
  ItemNum: count,
  Weight: weight,
  Quality: whole('a quality of prizes', 1, 3),
  RewardCount: limit,
  Choose: yesOrNo,
});
/**
 * `times` tells how often a player can win it; -1 never runs out, and fragments of weapon skins can be won once. Players
 * keep what they have won by the `id`: a new prize takes the next free one, wherever it stands, and none is used again.
 */
type Prize = [id: number, item: number, count: number, weight: number, quality: number, times: number];
const prizes: Prize[] = [
  [1, KnownItem.Diamonds, 200, 8, 1, -1],
  [2, 3001, 50, 1, 1, 1],
  [3, 3002, 50, 1, 1, 1],
  [4, 3003, 50, 1, 1, 1],
  [5, 3013, 50, 1, 1, 1],
  [6, 3014, 50, 1, 1, 1],
  [7, 3015, 50, 1, 1, 1],
  [8, KnownItem.Coins, 10, 30, 2, -1],
  [9, KnownItem.BossTicket, 1, 10, 2, -1],
  [10, 3007, 20, 5, 2, 1],
  [11, 3008, 20, 5, 2, 1],
  [12, 3009, 20, 5, 2, 1],
  [13, 3010, 30, 7, 2, 1],
  [14, 3011, 30, 7, 2, 1],
  [15, 3012, 30, 7, 2, 1],
  [16, KnownItem.AllSkills, 1, 58, 3, -1],
  [17, KnownItem.DialTicket, 1, 20, 3, -1],
  [18, KnownItem.Coins, 3, 58, 3, -1],
  [19, 3004, 10, 10, 3, 1],
  [20, 3005, 10, 10, 3, 1],
  [21, 3006, 10, 10, 3, 1],
];
/** How many prizes of each quality new players have there. */
const onWheel = [0, 0, 0, 0];
for (const [ID, ItemId, ItemNum, Weight, Quality, RewardCount] of prizes) {
  // of what has no end the first one of quality 1, two of 2 and three of 3
  const isFirst = RewardCount < 0 && onWheel[Quality]! < Quality;
  if (isFirst) onWheel[Quality]! += 1;
  Lottery.add({ ID, ItemId, ItemNum, Weight, Quality, RewardCount, Choose: isFirst ? 1 : 0 });
}
