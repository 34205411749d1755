/** Where battles take place, who waits there and what there is to win. */

import { BossRankRewardConfig } from '../../../src/data/config/campaign';
import { arenaOf, BossMapConfig, MapConfig } from '../../../src/data/config/maps';
import { asset, ref, signed } from '../cell';
import { lastDan } from '../economy/dans';
import { table } from '../table';
import { Trait } from '../vocabulary';
import { firstRivals, matesOf, rivalsOf } from './ai';
import { bossIds, chestsOf } from './bosses';
import { boxesAt } from './boxes';
import { danOfBoss } from './roles';
import { dans, standing } from './standing';

const boxes = [['BoxList', 'BoxWeightList']] as const;
export const arenaBoxes = 30;
export const bossBoxes = 14;

// Arenas: the circle closes within little more than a minute, so that nobody can hide until the end

const Arena = table(
  'MapConfig',
  MapConfig,
  { Scene: asset('scene'), Skills: ref('SkillConfig'), AI: ref('AIConfig'), BoxList: ref('ItemConfig') },
  [...boxes, ['TimeSteps', 'Durations', 'Speeds', 'Skills']],
);
/** Treasures at the three levels that a player can choose: the stronger the rivals, the more there is to win. */
const treasures = [15, 40, 85];
for (const [at, weight] of treasures.entries())
  for (const dan of dans)
    Arena.add({
      ID: arenaOf(dan, at + 1),
      Scene: 'Battle_1',
      Radius: 42,
      TimeSteps: [0],
      Durations: [600],
      Speeds: [0.5],
      Skills: ['25'],
      AI: rivalsOf(dan, at + 1),
      Box: arenaBoxes,
      ...boxesAt('arena', dan, weight),
    });

/** The first fight of the campaign: the circle waits until the player has found his feet, and then catches up. */
export const firstFight = lastDan + 1;
Arena.add({ ...Arena.get(1)!, ID: firstFight, TimeSteps: [20], AI: firstRivals });

// Secret realms

const Realm = table(
  'BossMapConfig',
  BossMapConfig,
  {
    Home: asset('scene'),
    RoleId: ref('RoleConfig'),
    BossAI: ref('BossAIConfig'),
    ShowItems: ref('ItemConfig'),
    DropList: ref('ItemConfig'),
    RankRewardList: ref('BossRankRewardConfig'),
    BossAIPlayer: ref('BossAIConfig'),
    CorrectionSkills: ref('SkillConfig'),
    CorrectionSkillLevels: signed,
    BoxList: ref('ItemConfig'),
  },
  [...boxes, ['UnderRecommendCE', 'CorrectionSkills', 'CorrectionSkillLevels']],
);
const Place = table(
  'BossRankRewardConfig',
  BossRankRewardConfig,
  { Items: ref('ItemConfig'), Rewards: ref('ItemConfig') },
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
  const { hoard, stones, pockets } = chestsOf(n);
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
    Home: `Terrace_${n + 1}`,
    RoleId: ID,
    BossAI: n + 1,
    Radius: 25,
    ShowItems: [hoard, pockets, stones],
    DropList: [pockets, stones],
    RankRewardList: ranks,
    BossAIPlayer: matesOf(n),
    RecommendCE: Number(standing(dan).power.toPrecision(2)),
    UnderRecommendCE: [0.7, 1.5, 2, 3],
    CorrectionSkills: Array<string>(4).fill(Trait.attackRate),
    CorrectionSkillLevels: [-500, 0, 500, 1000],
    Box: bossBoxes,
    ...boxesAt('boss', dan),
  });
});
