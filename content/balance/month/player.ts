/** Somebody who plays on steadily: takes whatever is free, wears the best he has, spends his diamonds on big chests. */
import type { BaseApp } from '../../../src/app/base-app';
import { BigNumberHelper } from '../../../src/app/utils/big-number-helper';
import { GetRandomInList, GetRandomInt } from '../../../src/app/utils/random';
import { GetBossRusultCmd } from '../../../src/battle/mode/realm/get-boss-rusult-cmd';
import { UpgradeStar } from '../../../src/battle/mode/result/dan';
import { gainExp } from '../../../src/battle/mode/result/experience';
import { OpenBattleResultBoxCmd } from '../../../src/battle/mode/result/open-battle-result-box-cmd';
import { coinsOf, diamondsOf, expOf } from '../../../src/battle/mode/result/place-rewards';
import { ConfigData } from '../../../src/data/config/config-data';
import { TaskConditionType as Goal, TaskType } from '../../../src/data/config/rewards';
import { Tunable, tunable } from '../../../src/data/config/tunables';
import { GetTaskDataCmd } from '../../../src/data/loading/get-task-data-cmd';
import { applyStartRules } from '../../../src/data/loading/start-rules';
import { takeReward } from '../../../src/data/records/claim-reward';
import { waitingDans, waitingLevels } from '../../../src/data/records/hero-gifts';
import { RoleStatus } from '../../../src/data/records/role-info';
import { mergeRewards } from '../../../src/data/records/shown-rewards';
import { UpdateTaskCmd } from '../../../src/data/records/update-task-cmd';
import { activateHero } from '../../../src/hero/heroes/activate-hero';
import { RefreshWeaponIncomeCmd } from '../../../src/lobby/board/refresh-weapon-income-cmd';
import { GetDanRewardCmd } from '../../../src/shop/dan/get-dan-reward-cmd';
import { decideSpin } from '../../../src/shop/dial/decide-spin';
import { FreeDialCmd, ResetDialRewardCmd } from '../../../src/shop/dial/dial-cmds';
import { GetLevelRewardCmd } from '../../../src/shop/level/get-level-reward-cmd';
import { GetNewbieEquipCmd } from '../../../src/shop/newbie/get-newbie-equip-cmd';
import { GetOfflineRewardCmd } from '../../../src/shop/offline/get-offline-reward-cmd';
import { DoSignCmd } from '../../../src/shop/sign/do-sign-cmd';
import { GetTaskRewardCmd } from '../../../src/shop/task/get-task-reward-cmd';
import { BuyFreeItemCmd, BuyShopBoxCmd } from '../../../src/shop/treasure/buy-cmds';
import type { Clock } from './clock';
import { visitHeroWindow } from './dress';
import { Merger } from './merger';

/** Where the diamonds come from, as BALANCE.md names it. */
export const sources = [
  'daily tasks',
  'activity chests',
  'limited tasks',
  'new weapon levels',
  'fights',
  'gifts',
  'levels and dans',
  'sold equipment',
] as const;
export type Source = (typeof sources)[number];

/**
 * At most three visits: `liveDay` looks up their hours in `hours`, which has rows for one to three
 * only.
 */
export interface Habits {
  /** Minutes of each of the day's visits. */
  visits: readonly number[];
  /** Whether he watches two videos in each of them: one for the merge board, one for whatever else waits. */
  videos: boolean;
}

/** Seconds from fight to fight, and those in between, which belong to the lobby. */
const round = { all: 200, lobby: 67 };
/** Seconds of each visit that go to gifts, tasks, the wheel, chests and the hero's window. */
const errands = 45;
/** Where he usually ends. */
const placesOfGood = [1, 1, 1, 1, 2, 2, 3, 4, 5, 7];
/** Hours at which he comes, by the number of his visits. */
const hours: Record<number, readonly number[]> = { 1: [20], 2: [8, 20], 3: [8, 13, 20] };
const bossRank = 3;
/**
 * An index into the list of shop boxes, so the second one.
 */
const bigChest = 1;

/**
 * Plays by sending the game's own commands, so his state lives in `app.appData` and carries over
 * from day to day. Commands are not awaited: their effects are read right after sending, and
 * whatever came later would be booked under the wrong source or under none.
 */
export class Player {
  /**
   * Diamonds won so far. Each source starts at 0 so that `earn` can simply add.
   */
  readonly earned = Object.fromEntries(sources.map((source) => [source, 0])) as Record<Source, number>;
  emptyRewards = 0;
  chests = 0;
  private readonly income: RefreshWeaponIncomeCmd;
  private readonly merger: Merger;
  private boardVideos = 0;
  private otherVideos = 0;

  constructor(
    private readonly app: BaseApp,
    private readonly clock: Clock,
    private readonly habits: Habits,
  ) {
    this.income = new RefreshWeaponIncomeCmd(app);
    // The merger asks this before a video: with one left, the first question gets a yes and the
    // later ones a no. The count may sink below zero, as each visit sets it anew.
    this.merger = new Merger(app, () => this.boardVideos-- > 0);
  }

  /** From the first visit to what he buys and puts on in the evening. */
  liveDay(day: number): void {
    const { visits, videos } = this.habits;
    for (const [n, minutes] of visits.entries()) {
      // Days count on from 1 January 2030 and roll over into the next months: day 40 is 9
      // February.
      this.clock.set(new Date(2030, 0, day, hours[visits.length]![n]).getTime());
      this.boardVideos = this.otherVideos = videos ? 1 : 0;
      applyStartRules(this.app);
      this.earn('gifts', () => this.takeGifts(n === 0));
      // One boss a day, on the first visit, booked together with the ordinary fights.
      if (n === 0) this.earn('fights', () => this.beatBoss());
      this.spend(minutes * 60);
      this.claimTasks();
      this.earn('levels and dans', () => this.claimSteps());
    }
    // Stays outside `earn`, because the price paid would be subtracted from a source.
    this.buyChests();
    this.earn('sold equipment', () => visitHeroWindow(this.app));
  }

  /** Weapons earn all the time. Before each fight he plays the merge board. */
  private spend(seconds: number): void {
    // The second from which he may touch the board again. Errands take up the start of the visit,
    // so the first lobby leaves only seconds 45 to 66 for merging.
    let free = errands;
    for (let second = 0; second < seconds; second++) {
      this.clock.pass(1000);
      this.income.secondUpdate();
      const passed = second % round.all;
      // A fight counts in the last second of its round: ten minutes are 600 seconds and give three
      // fights, while 450 seconds give two and a rest without any.
      if (passed === round.all - 1) this.earn('fights', () => this.fight());
      if (passed >= round.lobby || second < free) continue;
      this.earn('new weapon levels', () => {
        // `act` tells how many seconds its move takes, and the board rests until they are over.
        free = second + this.merger.act();
      });
    }
  }

  private did(goal: Goal, param: number, amount: number): void {
    void new UpdateTaskCmd(this.app).send(goal, param, amount);
  }

  /**
   * Books the growth in diamonds while `work` runs under one source. Rewards that the work leaves
   * owing are taken before the second look, so they count for the same source. Calls must not be
   * nested, or the inner gain would be booked twice.
   */
  private earn(source: Source, work: () => void): void {
    const { userInfo } = this.app.appData;
    const before = userInfo.diamond;
    work();
    this.takeAll();
    this.earned[source] += userInfo.diamond - before;
  }

  private takeAll(): void {
    for (const reward of this.app.appData.owedRewards.list) {
      // Counted before it is taken: a reward whose merged list holds nothing was worth nothing to
      // him. It is taken all the same.
      if (mergeRewards(reward.rewardList).length === 0) this.emptyRewards += 1;
      takeReward(this.app, reward);
    }
  }

  private takeGifts(isFirstVisit: boolean): void {
    const { app } = this;
    const { userInfo, signInfo, shopFreeData, roleData } = app.appData;
    if (userInfo.offLineCoin) void new GetOfflineRewardCmd(app).send(1);
    if (isFirstVisit) {
      if (signInfo.isDue) void new DoSignCmd(app).send();
      for (const gift of shopFreeData.list) if (gift.id % 2 === 1) void new BuyFreeItemCmd(app).send(gift);
      void new ResetDialRewardCmd(app).send();
      decideSpin(app, new FreeDialCmd(app));
    }
    // What follows costs the visit's other video. The chain below picks one thing at most, so one
    // video is enough: the newbie box first, then a hero, then a rune slot.
    if (this.otherVideos === 0) return;
    const hero = roleData.roles.filter(({ status }) => status === RoleStatus.Obtainable).at(-1);
    const isBoxDue = userInfo.newbieEquipTime < 7 && isFirstVisit;
    // The first closed slot that his level allows, where slot n needs level 5 * n: at level 10
    // that is slot 1 or 2, but not 3. Without one it is -1, which the test for `place > 0` turns
    // down.
    const place = userInfo.runeSlot_StateArr.findIndex((isOpen, n) => !isOpen && userInfo.level >= 5 * n);
    if (isBoxDue) void new GetNewbieEquipCmd(app).send();
    else if (hero) activateHero(app, hero);
    else if (place > 0) userInfo.runeSlot_StateArr[place] = 1;
  }

  /**
   * No battle is simulated: place and kills are drawn at random, reported to the tasks and paid
   * out. Four of the ten entries in `placesOfGood` are a first place.
   */
  private fight(): void {
    const { app } = this;
    const { userInfo, battleResultBoxData, taskData, mergeData } = app.appData;
    const place = { place: GetRandomInList(placesOfGood)!, enemies: 9 };
    const isAsked = ({ config }: (typeof taskData.limitTaskInfos)[0]) =>
      config.Conditions[0] === Goal.MultiGame_UseSpecifyKill;
    // He fights with the career that the first limited task of this kind asks for, so that his
    // kills count for it; with no such task, career 1.
    const career = taskData.limitTaskInfos.find(isAsked)?.config.ConditionParams[0] ?? 1;
    const kills = GetRandomInt(1, 6);
    for (let kill = 1; kill <= kills; kill++) {
      this.did(Goal.Daily_Total_Kill, 0, 1);
      // The running number is the length of the combo, so three kills report combos of 1, 2 and 3.
      this.did(Goal.Daily_Combo_Kill, kill, 1);
      this.did(Goal.OneGame_KillSpecify, GetRandomInt(1, 4), 1);
      this.did(Goal.MultiGame_UseSpecifyKill, career, 1);
    }
    this.did(Goal.Daily_Use_Skill_Count, 0, 10);
    if (place.place === 1) {
      this.did(Goal.Daily_Battle_Win, 0, 1);
      UpgradeStar(app);
    }
    // Only after the last report of this fight, since the reset ends the counting for a single
    // battle.
    taskData.ResetBattleTask();
    userInfo.coin = BigNumberHelper.jia(userInfo.coin, coinsOf(mergeData, place.place));
    userInfo.diamond += diamondsOf(place);
    Object.assign(userInfo, gainExp(userInfo, expOf(place, place.place === 1)));
    battleResultBoxData.addExp(tunable(Tunable.ResultPoints));
    // Opened in the same fight that fills it, so `earn` books its diamonds under fights.
    if (battleResultBoxData.isFull) void new OpenBattleResultBoxCmd(app).send();
  }

  /** The strongest one whom his hero is a match for. */
  private beatBoss(): void {
    const { bossMapConfigs } = ConfigData;
    const { fight } = this.app.appData.roleData.role;
    // Takes the last match, which is the strongest as long as the configs are ordered by rising
    // `RecommendCE`. If even the weakest is too much for him, he gets the first boss in the list.
    const boss = bossMapConfigs.filter(({ RecommendCE }) => RecommendCE <= fight).at(-1);
    void new GetBossRusultCmd(this.app).send(boss ?? bossMapConfigs.valueList[0]!, bossRank, []);
  }

  private claimTasks(): void {
    const { app } = this;
    for (const task of app.appData.taskData.totalTaskInfos) {
      const isLimited = task.config.Type === TaskType.Limited;
      // A task that was claimed and has waited out its time is exchanged before the check for a
      // reward.
      if (!task.alive && task.limitTime <= Date.now()) void new GetTaskDataCmd(app).ReplaceTaskSend(task);
      if (!task.CanNormalReward()) continue;
      // A limited task goes to rest once claimed, and `limitTime` then says when the line above
      // may replace it. Other tasks stay alive.
      task.alive = !isLimited;
      task.limitTime = Date.now() + task.config.LimitTime;
      const source = isLimited
        ? 'limited tasks'
        : task.config.Type === TaskType.Active
          ? 'activity chests'
          : 'daily tasks';
      // One call for each task, because the source depends on its type.
      this.earn(source, () => void new GetTaskRewardCmd(app).send(task.Id));
    }
  }

  /** Gifts for levels and dans, as far as they take no video. */
  private claimSteps(): void {
    const { app } = this;
    for (const level of waitingLevels(app)) void new GetLevelRewardCmd(app).send(level);
    // Tiers that need a video are passed over even by a player who watches some.
    for (const tier of waitingDans(app)) if (!tier.config.NeedAD) void new GetDanRewardCmd(app).send(tier);
  }

  private buyChests(): void {
    const { userInfo, shopBoxesData } = this.app.appData;
    const chest = shopBoxesData.list[bigChest]!;
    // The price must be above zero, or this would never end. Rewards are taken within the loop, so
    // diamonds out of one chest can help to pay for the next.
    for (; userInfo.diamond >= chest.config.Price; this.chests++) {
      userInfo.diamond -= chest.config.Price;
      void new BuyShopBoxCmd(this.app).send(chest);
      this.takeAll();
    }
  }
}
