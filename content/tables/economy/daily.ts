/** What brings a player back: sign-in, tasks, the lucky dial, and the rewards of the dans. */
import { asset, idRef, idRefs, num, nums, refs, table, text } from '../table';
import { Id } from './vocabulary';

const Sign = table(
  'SignConfig',
  {
    ID: num(),
    Items: idRefs('ItemConfig'),
    Nums: nums(),
    Icon: asset('picture'),
    Audit_Icon: asset('picture'),
    Tips: text(),
    SignedIcon: asset('picture'),
    Audit_SignedIcon: asset('picture'),
    SignedTips: text(),
    RewardIcon: asset('picture'),
  },
  [['Items', 'Nums']],
);
/** The lobby shows the hero of the day, and on the evening before, the hero of tomorrow. */
const signIn: [item: number, count: number, hero?: number, next?: number][] = [
  [Id.diamonds, 100, undefined, 109],
  [21109, 1, 109],
  [31005, 1, undefined, 111],
  [21111, 1, 111],
  [31007, 1],
  [Id.diamonds, 300, undefined, 115],
  [21115, 1, 115],
];
signIn.forEach(([item, count, hero, next], at) => {
  const picture = (id?: number) => (id ? `sign_${id}` : 'null');
  Sign.add({
    ID: at + 1,
    Items: [item],
    Nums: [count],
    Icon: picture(hero),
    Audit_Icon: picture(hero),
    Tips: hero ? 'sign_tips_today' : 'null',
    SignedIcon: picture(next),
    Audit_SignedIcon: picture(next),
    SignedTips: next ? 'sign_tips_tomorrow' : 'null',
    RewardIcon: `image_day${at + 1}`,
  });
});

const TaskType = { Daily: 1, Active: 2, Limited: 3 } as const;
const Goal = {
  Login: 1,
  Win: 2,
  Kill: 3,
  ComboKill: 4,
  UseSkill: 5,
  NewMerge: 6,
  Merge: 7,
  Equip: 8,
  Active: 9,
  KillCareer: 10,
  KillAsCareer: 11,
} as const;

const Task = table(
  'TaskConfig',
  {
    ID: num(),
    Name: text(),
    Type: num(),
    CountType: num(),
    Conditions: nums(),
    ConditionParams: nums(),
    ConditionValues: nums(),
    Rewards: idRefs('ItemConfig'),
    RewardNums: nums(),
    VideoRewards: idRefs('ItemConfig'),
    VideoRewardNums: nums(),
    VideoCount: num(),
    LimitTime: num(),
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
  [2, Goal.Login, 0, 1, 10, 20],
  [3, Goal.Win, 0, 1, 25, 50],
  [5, Goal.Kill, 0, 10, 5, 30],
  [6, Goal.ComboKill, 5, 1, 10, 50],
  [4, Goal.UseSkill, 0, 10, 5, 30],
  [1, Goal.NewMerge, 0, 1, 10, 50],
  [7, Goal.Merge, 0, 20, 5, 50],
  [8, Goal.Equip, 5, 1, 25, 100],
];
for (const [id, condition, param, target, diamonds, points] of daily)
  Task.add({
    ...goal(id, TaskType.Daily, condition, param, target),
    Rewards: [Id.diamonds, Id.active],
    RewardNums: [diamonds, points],
    VideoRewards: [Id.diamonds],
    VideoRewardNums: [diamonds],
    VideoCount: 1,
  });

const chests: [id: number, points: number, item: number, count: number][] = [
  [9, 120, Id.diamonds, 30],
  [10, 210, Id.diamonds, 70],
  [11, 300, Id.bossTicket, 1],
];
for (const [id, points, item, count] of chests)
  Task.add({ ...goal(id, TaskType.Active, Goal.Active, 0, points), Rewards: [item], RewardNums: [count] });

/** Three of these are on offer; a claimed one is replaced after eight hours. `battle` ones must be done in one fight. */
const limited: [id: number, goal: number, param: number, target: number, battle?: true][] = [
  [12, Goal.KillCareer, 1, 20],
  [13, Goal.KillCareer, 2, 20],
  [14, Goal.KillCareer, 3, 20],
  [15, Goal.KillCareer, 1, 3, true],
  [16, Goal.KillCareer, 2, 3, true],
  [17, Goal.KillCareer, 3, 3, true],
  [18, Goal.UseSkill, 0, 30],
  [19, Goal.KillAsCareer, 1, 20],
  [20, Goal.KillAsCareer, 2, 20],
  [21, Goal.KillAsCareer, 3, 20],
  [22, Goal.KillAsCareer, 1, 5, true],
  [23, Goal.KillAsCareer, 2, 5, true],
  [24, Goal.KillAsCareer, 3, 5, true],
];
for (const [id, condition, param, target, battle] of limited)
  Task.add({
    ...goal(id, TaskType.Limited, condition, param, target),
    CountType: battle ? 1 : 0,
    Rewards: [Id.diamonds],
    RewardNums: [100],
    LimitTime: 8 * 3600 * 1000,
  });

/** The lucky dial: one prize of quality 1, two of 2 and three of 3 are on the wheel. `times` -1 never runs out. */
const Lottery = table('LotteryConfig', {
  ID: num(),
  ItemId: idRef('ItemConfig'),
  ItemNum: num(),
  Weight: num(),
  Quality: num(),
  UnLockCount: num(),
  RewardCount: num(),
  Choose: num(),
});
type Prize = [item: number, count: number, weight: number, quality: number, times: number];
/** Fragments of weapon skins can be won once. */
const once = (parts: number[], count: number, weight: number, quality: number) =>
  parts.map((part): Prize => [part, count, weight, quality, 1]);
const prizes: Prize[] = [
  [Id.diamonds, 200, 8, 1, -1],
  ...once([3001, 3002, 3003, 3013, 3014, 3015], 50, 1, 1),
  [Id.coins, 10, 30, 2, -1],
  [Id.bossTicket, 1, 10, 2, -1],
  ...once([3007, 3008, 3009], 20, 5, 2),
  ...once([3010, 3011, 3012], 30, 7, 2),
  [Id.allSkills, 1, 58, 3, -1],
  [Id.dialTicket, 1, 20, 3, -1],
  [Id.coins, 3, 58, 3, -1],
  ...once([3004, 3005, 3006], 10, 10, 3),
];
prizes.forEach(([ItemId, ItemNum, Weight, Quality, RewardCount], at) => {
  const endless = RewardCount < 0;
  Lottery.add({ ID: at + 1, ItemId, ItemNum, Weight, Quality, RewardCount, Choose: endless ? 1 : 0 });
});

const Dan = table(
  'DanConfig',
  {
    ID: num(),
    Name: text(),
    OriName: text(),
    Icon: asset('picture'),
    Star: num(),
    NeedAD: num(),
    Items: idRefs('ItemConfig'),
    Nums: nums(),
    Skills: refs('SkillConfig'),
    SkillLevels: nums(),
    LevelUpBattleCount: num(1),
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
  });
});
