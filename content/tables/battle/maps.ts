/** Where battles take place, who waits there and what there is to win. */
import { Trait } from '../economy/vocabulary';
import { asset, idRef, idRefs, num, nums, refs, table } from '../table';
import { kingOf, matesOf, minisOf, rivalsOf } from './ai';
import { bossIds } from './bosses';
import { boxesAt } from './boxes';
import { danOfBoss, kingId } from './roles';
import { dans, lastDan, standing } from './standing';

const boxes = [['BoxList', 'BoxWeightList']] as const;
const boxColumns = { Box: num(), BoxList: idRefs('ItemConfig'), BoxWeightList: nums() };
export const arenaBoxes = 18;
export const bossBoxes = 10;

// Arenas: the circle closes within a minute, so that nobody can hide until the end

const Arena = table(
  'MapConfig',
  {
    ID: num(),
    Scene: asset('scene'),
    Type: num(1),
    Radius: num(42),
    TimeSteps: nums(),
    Durations: nums(),
    Speeds: nums(),
    Skills: refs('SkillConfig'),
    AI: idRefs('AIConfig'),
    ...boxColumns,
  },
  [...boxes, ['TimeSteps', 'Durations', 'Speeds', 'Skills']],
);
for (const dan of dans)
  Arena.add({
    ID: dan,
    Scene: 'Battle_1',
    TimeSteps: [0],
    Durations: [600],
    Speeds: [0.35],
    Skills: ['25'],
    AI: rivalsOf(dan),
    Box: arenaBoxes,
    ...boxesAt(dan),
  });

// Secret realms

const Realm = table(
  'BossMapConfig',
  {
    ID: num(),
    Scene: asset('scene'),
    RoleId: idRef('RoleConfig'),
    BossAI: idRef('BossAIConfig'),
    Radius: num(25),
    ShowItems: idRefs('ItemConfig'),
    DropList: idRefs('ItemConfig'),
    RankRewardList: idRefs('BossRankRewardConfig'),
    BossAIPlayer: idRefs('BossAIConfig'),
    RecommendCE: num(),
    UnderRecommendCE: nums(),
    CorrectionSkills: refs('SkillConfig'),
    CorrectionSkillLevels: nums(),
    ...boxColumns,
  },
  [...boxes, ['UnderRecommendCE', 'CorrectionSkills', 'CorrectionSkillLevels']],
);
const Place = table(
  'BossRankRewardConfig',
  { ID: num(), Items: idRefs('ItemConfig'), Rewards: idRefs('ItemConfig'), Nums: nums() },
  [['Rewards', 'Nums']],
);

/** How many of a boss's hoard, pockets and stones each place brings; lower places share the last but one bonus. */
const places = [
  { hoard: 1, pockets: 3, stones: 3, bonus: 1 },
  { hoard: 0, pockets: 3, stones: 1, bonus: 2 },
  { hoard: 0, pockets: 2, stones: 1, bonus: 3 },
  ...Array.from({ length: 3 }, () => ({ hoard: 0, pockets: 1, stones: 2, bonus: 4 })),
  ...Array.from({ length: 5 }, () => ({ hoard: 0, pockets: 1, stones: 1, bonus: 5 })),
];
const times = (id: number, count: number): number[] => Array<number>(count).fill(id);

bossIds.forEach((ID, n) => {
  const [hoard, stones, pockets] = [31001 + n, 33001 + n, 34001 + n];
  const ranks = places.map((place, rank) => {
    const won = place.hoard
      ? [[hoard, place.hoard] as const, [pockets, place.pockets] as const]
      : [[pockets, place.pockets] as const, [stones, place.stones] as const];
    const reward = (101 + n) * 100 + rank + 1;
    Place.add({
      ID: reward,
      Items: [
        ...times(hoard, place.hoard),
        ...times(pockets, place.pockets),
        ...times(stones, place.stones),
        32000 + place.bonus,
      ],
      Rewards: won.map(([id]) => id),
      Nums: won.map(([, count]) => count),
    });
    return reward;
  });
  const dan = danOfBoss(n);
  Realm.add({
    ID,
    Scene: 'Battle_3',
    RoleId: ID,
    BossAI: n + 1,
    ShowItems: [hoard, pockets, stones],
    DropList: [pockets, stones],
    RankRewardList: ranks,
    BossAIPlayer: matesOf(n),
    RecommendCE: Number(standing(dan).power.toPrecision(2)),
    UnderRecommendCE: [0.7, 1.5, 2, 3],
    CorrectionSkills: Array<string>(4).fill(Trait.attackRate),
    CorrectionSkillLevels: [-500, 0, 500, 1000],
    Box: bossBoxes,
    ...boxesAt(dan),
  });
});

// The haunted house: more guests, more furniture and more time from rank to rank

const House = table('GhostMapConfig', {
  ID: num(),
  Dan: idRef('DanConfig'),
  Scene: asset('scene'),
  KingAI: idRef('GhostAIConfig'),
  GhostAI: idRefs('GhostAIConfig'),
  RoleId: idRef('RoleConfig'),
  WinExp: num(30),
  LoseExp: num(10),
  KingWinRewardList: idRefs('ItemConfig'),
  KingLoseRewardList: idRefs('ItemConfig'),
  MiniWinRewardList: idRefs('ItemConfig'),
  MiniLoseRewardList: idRefs('ItemConfig'),
  KingTime: num(),
  MiniTime: num(),
  King_Tip_Time: num(),
  Mini_Tip_Time: num(),
  PKRole: num(),
  Obstacle: num(),
  AttackPlayerTime: num(),
});
const between = (dan: number, first: number, last: number): number =>
  Math.round(first + ((last - first) * (dan - 1)) / (lastDan - 1));

for (const dan of dans) {
  const third = Math.min(2, Math.floor((dan - 1) / 18));
  const lastMinute = [110, 140, 170][third]!;
  const gift = 38000 + Math.ceil((dan * 20) / lastDan);
  House.add({
    ID: dan,
    Dan: dan,
    Scene: 'Battle_5',
    KingAI: kingOf(dan),
    GhostAI: minisOf(dan),
    RoleId: kingId,
    KingTime: [180, 210, 240][third],
    MiniTime: [120, 150, 180][third],
    King_Tip_Time: [150, 180, 210][third],
    Mini_Tip_Time: lastMinute,
    PKRole: between(dan, 6, 11),
    Obstacle: between(dan, 30, 47),
    AttackPlayerTime: dan <= 5 ? lastMinute : Math.min(lastMinute, between(dan, 105, 155)),
    KingWinRewardList: times(gift, 5),
    MiniWinRewardList: times(gift, 3),
    KingLoseRewardList: times(gift, 2),
    MiniLoseRewardList: times(gift, 1),
  });
}
