/** The single numbers that tune the game; what each means stands in `Tunable`. */
import { ConstantConfig } from '../../../src/data/config/lists';
import { Tunable } from '../../../src/data/config/tunables';
import { pick } from '../../faults';
import { type Cell, percent, ref } from '../cell';
import { table } from '../table';

/** Several numbers fill the rows that follow the named one, or those so many places after it. */
type Values = number | readonly number[] | Readonly<Record<number, number>>;

export const tuning = {
  // a new player
  Coins: 500,
  Diamonds: 100,
  Hero: 101,

  // merge board
  WeaponPriceStep: 25,
  IncomeSeconds: 7,
  SlotLevels: { 4: 3, 5: 4, 6: 5, 7: 6, 8: 8, 9: 10, 10: 15, 11: 20 },

  // shops, dial, gifts
  OfferSeconds: 3600,
  VideoDiamonds: 30,
  FreeSpins: 1,
  GiftDiamonds: [10, 100],
  ConfirmDelay: 1000,
  PrizeSeconds: 600,
  EpicChest: 3,

  // battles
  KillExp: 50,
  FirstLevelExp: 50,
  LevelExp: 35,
  Fighters: 10,
  CareerSkillWeights: [40, 20, 20, 20],
  SkinTrialChance: 50,
  BattleModeDay: 2,
  AdChestChance: 0,
  AdChests: 1,
  GhostMiniChance: 50,
  BattleLevel: 2,

  // arena results
  RankDiamonds: [1, 2, 4],
  RankExp: [12, 22, 70],
  MvpExp: 10,
  ResultPoints: 1,
  ResultChestPoints: [3, 3, 4],
  ResultChestItems: [1015, 1016, 1017],

  // bosses
  FreeBossFights: 3,
  ChestRevivalSeconds: 90,
  ChestRevivals: 6,
  BossTickets: 99,

  // coming back to life
  FreeAllSkills: 1,
  VideoRevivals: 99,
  BossVideoRevivals: 99,
  RevivalPrice: 100,
  RevivalPriceFall: 10,
  RevivalLowestPrice: 100,
  RevivalLowestPriceStep: 50,
  RevivalSeconds: 30,
  RevivalSecondsStep: 15,
  RevivalSteps: 3,
} satisfies Record<keyof typeof Tunable, Values>;

/** What the numbers are that aren't just amounts. */
const kinds: { readonly [name in keyof typeof tuning]?: Cell } = {
  Hero: ref('RoleConfig'),
  SkinTrialChance: percent,
  AdChestChance: percent,
  GhostMiniChance: percent,
  ResultChestItems: ref('ItemConfig'),
};

const all = Object.keys(Tunable).filter((name) => Number.isNaN(Number(name))) as (keyof typeof tuning)[];
const rows = all.flatMap((name) => {
  const values = pick<Values>(tuning, name, 'content/tables/economy/game.ts', 'number');
  const each = Object.entries(typeof values === 'number' ? [values] : values);
  return each.map(([next, Value]) => ({ ID: Tunable[name] + Number(next), Value, name }));
});
const cells = new Map(rows.map(({ ID, name }) => [ID, { ...kinds[name], called: name }]));
table('GameConfig', ConstantConfig, { Value: ({ ID }) => cells.get(ID)! }).add(
  ...rows.sort((a, b) => a.ID - b.ID).map(({ ID, Value }) => ({ ID, Value })),
);
