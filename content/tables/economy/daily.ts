/** What brings a player back: tasks, the lucky dial, and the rewards of the dans. */
import { KnownItem } from '../../../src/data/config/known-items';
import {
  DanConfig,
  LotteryConfig,
  TaskConditionType,
  TaskConfig,
  TaskCountType,
  TaskType,
} from '../../../src/data/config/rewards';
import { asset, count, limit, ref, step, text, weight, yesOrNo } from '../cell';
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
  Quality: step('a quality of prizes', 3),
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
for (const [ID, ItemId, ItemNum, Weight, Quality, RewardCount] of prizes)
  Lottery.add({ ID, ItemId, ItemNum, Weight, Quality, RewardCount, Choose: RewardCount < 0 ? 1 : 0 });

const Dan = table(
  'DanConfig',
  DanConfig,
  {
    Name: text,
    OriName: text,
    Icon: asset('picture', 'Dan/*', 'Texture/DanIcon/battleDan/*'),
    Star: count,
    NeedAD: yesOrNo,
    Items: ref('ItemConfig'),
    Nums: count,
    Skills: ref('SkillConfig'),
  },
  [
    ['Items', 'Nums'],
    ['Skills', 'SkillLevels'],
  ],
);
/** Icon, stars to rise, reward, count, and whether it takes a video. */
const dans = `
1 2 888 25 0 | 2 2 31001 1 1 | 2 3 22104 1 1 | 3 3 31002 1 1 | 3 3 888 50 0 | 3 3 22106 1 1 | 4 3 20006 1 0
4 3 31004 1 1 | 4 3 22105 1 1 | 4 3 31005 1 1 | 5 3 888 75 0 | 5 3 31006 1 1 | 5 3 34007 2 0 | 5 4 22107 1 1
6 4 888 150 0 | 6 4 31008 1 1 | 6 4 20006 1 0 | 6 4 31009 1 1 | 6 4 22110 1 1 | 7 4 31010 1 1 | 7 4 888 175 0
7 4 31011 2 1 | 7 4 34012 3 0 | 7 4 22112 1 1 | 8 4 888 200 0 | 8 4 31013 2 1 | 8 4 20006 2 0 | 8 4 31014 2 1
8 4 22117 1 1 | 9 4 31015 2 1 | 9 4 888 250 0 | 9 4 31016 2 1 | 9 4 34017 4 0 | 9 5 22114 1 1 | 10 5 888 300 0
10 5 31018 2 1 | 10 5 20006 2 0 | 10 5 31019 2 1 | 10 5 22113 1 1 | 11 5 31020 2 1 | 11 5 888 400 0
11 5 31020 2 1 | 11 5 34020 5 0 | 11 5 22116 1 1 | 12 5 888 450 0 | 12 5 31020 2 1 | 12 5 20006 2 0
12 5 34020 5 0 | 12 5 33020 5 0 | 13 5 31020 2 1 | 13 5 888 500 0 | 13 5 33020 6 0 | 13 5 34020 6 0
13 5 31020 2 1`
  .trim()
  .split(/\||\n/)
  .map((line) => line.trim().split(' ').map(Number) as [number, number, number, number, number]);
/** Beginners are hit less hard; the help fades over the first five dans. */
const shield = [700, 420, 240, 160, 80];

dans.forEach(([icon, Star, item, count, NeedAD], at) => {
  const level = shield[at];
  Dan.add({
    ID: at + 1,
    Name: `dan_${at + 1}_Name`,
    OriName: `dan_${at + 1}_OriName`,
    Icon: `duanwei${icon}`,
    Star,
    NeedAD,
    Items: [item],
    Nums: [count],
    Skills: level ? ['10016'] : [],
    SkillLevels: level ? [level] : [],
    LevelUpBattleCount: 1,
  });
});
