/*
 * Checks the rules of the player's records against the real classes and the loaded tables. Tests
 * that need a whole game start one with startWith and work on its appData, while the others build
 * a single record by hand. Many expected numbers come from the tables, so a change of balance
 * there can fail a test although the code is right.
 */
import { afterEach, beforeAll, describe, expect, test, vi } from 'vitest';
import { AppLog } from '../../app/app-log';
import { MILLIS_PER_DAY, MILLIS_PER_MINUTE } from '../../app/utils/time-span';
import { CareerType } from '../config/career-type';
import { ConfigData } from '../config/config-data';
import { EquipType, ItemType } from '../config/items';
import { EntryEnum } from '../config/jump-type';
import { TaskConditionType } from '../config/rewards';
import { loadTables, startWith } from '../fixtures';
import { AddItemCmd } from './add-item-cmd';
import { CreateItem } from './create-item';
import { SuitState } from './equip-suit-data';
import { IapData } from './iap-data';
import { LobbyEntryData } from './lobby-entry-data';
import { MergeData } from './merge-data';
import { ProductDef } from './product-def';
import { ProductInfo } from './purchase-records';
import { RankByCareerInfo, RankByTypeInfo, RankData } from './rank-data';
import { RankRoleInfo } from './rank-role-info';
import { RoleInfo } from './role-info';
import { SaveUserInfoCmd } from './save-cmds';
import { PropItemInfo } from './slot-info';
import { UpdateTaskCmd } from './update-task-cmd';
import { UserInfo } from './user-info';

// The tables are loaded once and shared by the tests, which therefore must not change them for
// good.
beforeAll(loadTables);
// Undoes the spies on AppLog and ConfigData, which would otherwise reach into later tests.
afterEach(() => vi.restoreAllMocks());

describe('the player', () => {
  test('keeps his diamonds when a sum went wrong', () => {
    const error = vi.spyOn(AppLog, 'error').mockImplementation(() => {});
    const user = new UserInfo();
    user.diamond = 30;
    // The setter must refuse NaN, because any later sum with it would be NaN too and the balance
    // would be gone.
    user.diamond = Number.NaN;
    expect(user.diamond).toBe(30);
    expect(error).toHaveBeenCalledWith('!!!!DIAMOND NAN');
  });

  test('pays only what he has', () => {
    const user = new UserInfo();
    const answers: string[] = [];
    const pay = (cost: number) =>
      user.CostDiamond(
        cost,
        () => answers.push('too few'),
        () => answers.push('paid'),
      );
    user.diamond = 10;
    pay(11);
    // A cost equal to the balance is still paid: 11 of 10 is refused, 10 of 10 leaves 0.
    pay(10);
    expect(answers).toEqual(['too few', 'paid']);
    expect(user.diamond).toBe(0);
  });

  test('is offered panels in turn, and a locked one holds them up', () => {
    const user = new UserInfo();
    user.winCount = 5;
    expect(user.getNextPanel([0, 0])).toBe(EntryEnum.Shop);
    // The states are those of the dial and of the tasks. The dial is next in turn and locked, so
    // nothing is offered, although the tasks are open.
    expect(user.getNextPanel([0, 1])).toBeNull();
    // The two calls together moved the turn on by one and used up two of the five wins.
    expect([user.winIndex, user.winCount]).toEqual([1, 3]);
    expect(user.getNextPanel([1, 1])).toBe(EntryEnum.Dial);
    expect(user.isShowWinStack).toBe(false);
  });

  test('has streaks in hide-and-seek that turn at once', () => {
    const user = new UserInfo();
    for (let i = 0; i < 3; i++) user.ghostLose();
    expect(user.isGhostBattleWeaken).toBe(true);
    user.ghostWin();
    // One win brings the streak to 1 at once; the three losses needn't be worked off first.
    expect(user.ghostWinStreak).toBe(1);
  });

  test('has one step of play reported with each save', async () => {
    const reports: string[] = [];
    const app = await startWith({}, reports);
    const { userInfo } = app.appData;
    const save = () => {
      // Emptied before each save, so that the first entry belongs to this save alone. It is read
      // without waiting, so the report has to be made before send first pauses.
      reports.length = 0;
      void new SaveUserInfoCmd(app).send();
      return reports[0];
    };
    userInfo.onlineTimeToday = 40 * MILLIS_PER_MINUTE;
    // Forty minutes pass two steps. They are reported one per save, and the third save has nothing
    // left to tell.
    expect([save(), save(), save()]).toEqual(['930001', '930002', undefined]);
    userInfo.onlineTimeToday = MILLIS_PER_DAY;
    // A whole day leaves the steps from 930003 to 930007, which take five saves. The fifth of six
    // is at -2.
    expect(Array.from({ length: 6 }, save).at(-2)).toBe('930007');
    expect(save()).toBeUndefined();
  });
});

describe('items', () => {
  test('stand by quality, and stack when they are counted', async () => {
    const app = await startWith();
    const { itemData } = app.appData;
    void new AddItemCmd(app).send(CreateItem(3001, 3));
    void new AddItemCmd(app).send_Accumulated(CreateItem(3001, 1));
    // 3 and 1 end up in a single entry of 4, not in two entries.
    expect(itemData.items.filter(({ ID }) => ID === 3001).map(({ count }) => count)).toEqual([4]);
    const qualities = itemData.items.map(({ quality }) => quality);
    // sort works in place, so a copy is sorted; otherwise the list would be compared with itself
    // and the test could not fail.
    expect(qualities).toEqual([...qualities].sort());
  });

  test('whose skills are missing from the tables are reported, and stay', () => {
    const error = vi.spyOn(AppLog, 'error').mockImplementation(() => {});
    vi.spyOn(ConfigData.skillConfigs, 'has').mockReturnValue(false);
    // A missing skill is only logged, and the item is still created with its config.
    expect(CreateItem(10001, 1).config.ID).toBe(10001);
    expect(String(error.mock.calls[0])).toContain('道具 10001 属性不存在');
  });

  test('that are worn are not offered, but weapons always are', async () => {
    const { itemData } = (await startWith()).appData;
    const ring = CreateItem(
      ConfigData.itemConfig.filter((row) => row.EquipType === EquipType.Ring)[0]!.ID,
      1,
    );
    itemData.AddItem(ring);
    const offered = (type: EquipType) => itemData.GetEquipByTypeAndCareer(type, CareerType.Warrior).length;
    // The ring isn't worn yet, so it is offered like the weapon. Only its state changes before the
    // next check.
    expect([offered(EquipType.Ring), offered(EquipType.Weapon)]).toEqual([1, 1]);
    ring.state = true;
    expect(offered(EquipType.Ring)).toBe(0);
  });
});

describe('combat power', () => {
  test('adds up what a hero can and what it wears, and tells of changes', async () => {
    const { roleData, itemData } = (await startWith()).appData;
    const { role } = roleData;
    // 200 hit points count five each, three skills one each, and his speed nothing
    const heard = vi.fn();
    role.regist(RoleInfo.FIGHT_V_UP, {}, heard);
    role.CalcFight();
    role.commit();
    // 200 × 5 for hit points and 3 for skills make 1003, and the weapon's 3500 brings it to 4503.
    expect([role.fight, itemData.GetWeaponById(10001)!.fight]).toEqual([4503, 3500]);

    role.AddEquip(EquipType.Weapon, null);
    role.CalcFight();
    role.commit();
    // Taking off the weapon costs 3500. The listener is called once in all, with both numbers in
    // one array, although the role commits twice.
    expect(heard.mock.calls).toEqual([[[4503, -3500]]]);
  });
});

describe('the merge board', () => {
  const bought = (times: number) => {
    const board = new MergeData();
    board.MergeLevel = 1;
    for (let i = 0; i < times; i++) board.ChangeBuyCount(10001);
    return board;
  };

  // Coins are 100 × 1.07 to the power of purchases + 1, diamonds 1 + 25 × (purchases + 1). After
  // one purchase that is 114.49 and 51.
  test.each([
    [0, '107.0000000000', 26],
    [1, '114.4900000000', 51],
    [2, '122.5043000000', 76],
  ])('asks more after %i purchases', (times, coins, diamonds) => {
    expect(bought(times).GetCurrentPrice(10001, 100)).toBe(coins);
    expect(bought(times).GetDiamondPrice(10001, 1, 25)).toBe(diamonds);
  });

  // The weapon is four levels below the player's, but at least level 1: level 5 gives 1, and so
  // does level 1, while level 6 gives 2.
  test.each([
    [1, 10001],
    [5, 10001],
    [6, 10002],
  ])('at level %i sells weapon %i for diamonds', (level, weapon) => {
    const board = new MergeData();
    board.MergeLevel = level;
    expect(board.GetLow4LevelWeapon()).toBe(weapon);
  });

  test('measures gifts by the price of a weapon', () => {
    // The usual price is 107 at merge level 1. 107 × 99 = 10593, doubled and raised by 1000 it is
    // 22186, and a hundredth of that is 221.86.
    expect(bought(0).GetFreeCoin()).toBe('221.8600000000');
    expect(new MergeData().GetTotalIncome()).toBe('0');
  });

  test('merges only what is the same', () => {
    const weapon = new PropItemInfo(ItemType.Equip, 10001);
    expect(weapon.IsSameProp(new PropItemInfo(ItemType.Equip, 10001))).toBe(true);
    // The same id isn't enough, the item type has to match as well.
    expect(weapon.IsSameProp(new PropItemInfo(ItemType.Weapon_Box, 10001))).toBe(false);
    expect(weapon.IsSameProp(null)).toBe(false);
  });
});

test('a suit can be unlocked when its last piece was owned once, and never goes back', async () => {
  const app = await startWith();
  const suit = app.appData.equipSuitData.EquipSuit.get(101)!;
  expect([suit.count, suit.state]).toEqual([1, SuitState.Lock]);
  for (const id of suit.config.Equips) void new AddItemCmd(app).send(CreateItem(id, 1));
  expect([suit.count, suit.state]).toEqual([6, SuitState.CanUnLock]);
  // Setting a lower state is ignored, so a suit that was made ready stays so.
  suit.state = SuitState.Lock;
  expect(suit.state).toBe(SuitState.CanUnLock);
});

test('tasks count what they ask for, beyond their target but not after it', async () => {
  const app = await startWith();
  const { taskData } = app.appData;
  const milestones = taskData.GetTaskByCondition(TaskConditionType.Daily_Active);
  for (const points of [100, 50, 30])
    void new UpdateTaskCmd(app).send(TaskConditionType.Daily_Active, 0, points);
  // The first milestone reaches its target with 100 + 50 and ignores the last 30. The others are
  // still short at 150 and take all 180.
  expect(milestones.map(({ progress }) => progress)).toEqual([[150], [180], [180]]);
  void new UpdateTaskCmd(app).send(TaskConditionType.Daily_Equip, 4, 1);
  // This task doesn't ask for what the 4 stands for, so its count stays at 0.
  expect(taskData.GetTaskByCondition(TaskConditionType.Daily_Equip)[0]!.progress).toEqual([0]);
  expect(taskData.HasCompletedTask()).toBe(true);
});

describe('the campaign', () => {
  test('goes on only with its current level', async () => {
    const { rebirthData } = (await startWith()).appData;
    const levels = ConfigData.RebirthChallengeConfigs;
    // With nothing beaten only level 1 counts, so winning level 2 changes nothing.
    expect(rebirthData.BattleWin(levels.get(2))).toBe(false);
    expect(rebirthData.BattleWin(levels.get(1))).toBe(true);
    expect([rebirthData.CurrentLevel, rebirthData.isFinishLevel(levels.get(1)!)]).toEqual([2, true]);
    rebirthData.BeatLevel = rebirthData.maxLevel;
    // The current level is clamped to the last one, yet winning that again returns false, as only
    // BeatLevel + 1 moves the campaign on.
    expect(rebirthData.CurrentLevel).toBe(rebirthData.maxLevel);
    expect(rebirthData.BattleWin(levels.get(rebirthData.maxLevel))).toBe(false);
  });

  test('keeps the highest rank number against a boss', async () => {
    const { rebirthData } = (await startWith()).appData;
    // The 10 is just what is shown for a boss without an entry. A first win is compared with 0,
    // which is why rank 3 is accepted below.
    expect([rebirthData.getMaxRank(1), rebirthData.canSweeping(1)]).toEqual([10, false]);
    expect([3, 5, 2].map((rank) => rebirthData.BattleMijingWin(1, rank))).toEqual([true, true, false]);
    expect(rebirthData.getMaxRank(1)).toBe(5);
  });
});

test('a leaderboard is written with what is known of it', () => {
  const [board, career, role] = [new RankByTypeInfo(), new RankByCareerInfo(), new RankRoleInfo()];
  // Assigning Rank runs the setter, so the number is written as _rank. Fields that were never set
  // don't appear in the text at all.
  Object.assign(role, { Rank: 3, Name: 'Boo' });
  career.roles.push(role);
  board.rankByCareers.push(career);
  const rank = new RankData();
  rank.rankByType.push(board);
  const roles = [{ LastRewardId: 0, _rank: 3, Name: 'Boo' }];
  expect(JSON.parse(rank.toJson())).toEqual({
    TodayKill: [],
    TodayWin: [],
    rankByType: [{ type: 0, rankByCareers: [{ career: 0, roles }] }],
  });
});

// Each row gives the ghost games, the io games and the states expected after starting with both
// locked. The first entry needs exactly 2 ghost games, the second exactly 1 io game, so 3 and 2
// open neither.
test.each([
  ['the exact count unlocks', 2, 0, [1, 0]],
  ['so does that of the other kind of game', 0, 1, [0, 1]],
  ['a count that is past it does not', 3, 2, [0, 0]],
])('of the entries of the lobby, %s', (_, ghostGames, arenas, states) => {
  const entries = new LobbyEntryData();
  entries.entry_states = [0, 0];
  entries.ghost_game_count = ghostGames;
  entries.io_game_count = arenas;
  if (entries.refreshEntryState()) entries.trueUnlock();
  expect(entries.entry_states).toEqual(states);
});

// Each row gives the days since the purchase, then whether a pass runs and the days left. Half a
// day left counts as 1, and at exactly 7 days the week is over.
test.each([
  ['lasts for its days', 6.5, [true, 1]],
  ['ends when they are over', 7, [false, 0]],
  ['comes back when the clock had run ahead', 0, [true, 7]],
])('a pass %s', (_, days, left) => {
  const purchases = new IapData();
  const product = new ProductInfo();
  product.productId = ProductDef.lumfa_tw_txz_week;
  product.refreshTime(Date.now() - days * MILLIS_PER_DAY);
  purchases.products.push(product);
  purchases.refreshPasses();
  expect([purchases.hasPass, purchases.PassDuration]).toEqual(left);
});
