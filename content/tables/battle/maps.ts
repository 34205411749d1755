/** Where battles take place, who waits there and what there is to win. */
import { Trait } from '../economy/vocabulary';
import { asset, idRef, idRefs, num, nums, refs, table } from '../table';
import { matesOf, rivalsOf } from './ai';
import { bossIds } from './bosses';
import { boxesAt } from './boxes';
import { danOfBoss } from './roles';
import { dans, standing } from './standing';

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
    Speeds: [0.3],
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
export const times = (id: number, count: number): number[] => Array<number>(count).fill(id);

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
