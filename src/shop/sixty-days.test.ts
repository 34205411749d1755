import { readFileSync } from 'node:fs';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { levelByDay } from '../../content/tables/economy/pace';
import type { BaseApp } from '../app/base-app';
import { GetRandomInList, GetRandomInt } from '../app/utils/random';
import { UpgradeStar } from '../battle/mode/result/dan';
import { gainExp } from '../battle/mode/result/experience';
import { OpenBattleResultBoxCmd } from '../battle/mode/result/open-battle-result-box-cmd';
import { diamondsOf, expOf } from '../battle/mode/result/place-rewards';
import { CareerType } from '../data/config/career-type';
import { ConfigData } from '../data/config/config-data';
import { TaskConditionType as Goal, TaskType } from '../data/config/rewards';
import { Tunable, tunable } from '../data/config/tunables';
import { loadTables, startWith, textsOf } from '../data/fixtures';
import { GetTaskDataCmd } from '../data/loading/get-task-data-cmd';
import { applyStartRules } from '../data/loading/start-rules';
import { AddSuitEquipCmd } from '../data/records/add-suit-equip-cmd';
import { takeReward } from '../data/records/claim-reward';
import { weaponIds } from '../data/records/merge-data';
import { copyOf } from '../data/records/saved-records';
import { UpdateTaskCmd } from '../data/records/update-task-cmd';
import { engine } from '../engine';
import { GetDanRewardCmd } from './dan/get-dan-reward-cmd';
import { decideSpin } from './dial/decide-spin';
import { FreeDialCmd, ResetDialRewardCmd } from './dial/dial-cmds';
import { GetLevelRewardCmd } from './level/get-level-reward-cmd';
import { GetNewbieEquipCmd } from './newbie/get-newbie-equip-cmd';
import { GetOfflineRewardCmd } from './offline/get-offline-reward-cmd';
import { mergeRewards } from './reward/shown-rewards';
import { DoSignCmd } from './sign/do-sign-cmd';
import { GetTaskRewardCmd } from './task/get-task-reward-cmd';
import { BuyFreeItemCmd, BuyShopBoxCmd } from './treasure/buy-cmds';

const days = 60;
/** Hours at which the player comes, and what he fights each time: 40 minutes a day, without any video. */
const visits = [8, 13, 20];
const fights = 4;
/** Where he usually ends. */
const placesOfGood = [1, 1, 1, 1, 2, 2, 3, 4, 5, 7];
const worn = 12;
const bigChest = 1;

/** Where diamonds come from, as BALANCE.md names it. */
const sources = [
  'daily tasks',
  'activity chests',
  'limited tasks',
  'new weapon levels',
  'fights',
  'gifts',
  'levels and dans',
  'sold equipment',
] as const;
type Source = (typeof sources)[number];

/** Somebody who plays on steadily, takes whatever is free, and spends his diamonds on big chests. */
class Player {
  /** Diamonds by day. */
  readonly earned = Object.fromEntries(sources.map((source) => [source, Array(days).fill(0)])) as Record<
    Source,
    number[]
  >;
  emptyRewards = 0;
  chests = 0;
  private day = 0;
  private weapon = 1;

  constructor(private readonly app: BaseApp) {}

  /** `weapon` is the best one that the merge board reaches on this day. */
  liveDay(day: number, weapon: number): void {
    this.day = day;
    for (const [visit, hour] of visits.entries()) {
      vi.setSystemTime(new Date(2030, 0, 1 + day, hour));
      applyStartRules(this.app);
      this.earn('gifts', () => this.takeGifts(visit === 0));
      for (let i = 0; i < fights; i++) this.earn('fights', () => this.fight());
      this.merge(weapon);
      this.claimTasks();
      this.earn('levels and dans', () => this.claimSteps());
    }
    this.earn('sold equipment', () => this.sellGear());
    this.buyChests();
  }

  private did(goal: Goal, param: number, amount: number): void {
    void new UpdateTaskCmd(this.app).send(goal, param, amount);
  }

  private earn(source: Source, work: () => void): void {
    const { userInfo } = this.app.appData;
    const before = userInfo.diamond;
    work();
    this.takeAll();
    this.earned[source][this.day]! += userInfo.diamond - before;
  }

  private takeAll(): void {
    for (const reward of this.app.appData.owedRewards.list) {
      if (mergeRewards(reward.rewardList).length === 0) this.emptyRewards += 1;
      takeReward(this.app, reward);
    }
  }

  private takeGifts(isFirstVisit: boolean): void {
    const { app } = this;
    void new GetOfflineRewardCmd(app).send(1);
    if (!isFirstVisit) return;
    if (app.appData.signInfo.day < 7) void new DoSignCmd(app).send();
    for (const gift of app.appData.shopFreeData.list)
      if (gift.id % 2 === 1) void new BuyFreeItemCmd(app).send(gift);
    void new ResetDialRewardCmd(app).send();
    decideSpin(app, new FreeDialCmd(app));
  }

  private fight(): void {
    const { app } = this;
    const { userInfo, battleResultBoxData, taskData } = app.appData;
    const place = { place: GetRandomInList(placesOfGood)!, enemies: 9 };
    const isAsked = ({ config }: (typeof taskData.limitTaskInfos)[0]) =>
      config.Conditions[0] === Goal.MultiGame_UseSpecifyKill;
    const career = taskData.limitTaskInfos.find(isAsked)?.config.ConditionParams[0] ?? 1;
    const kills = GetRandomInt(1, 6);
    for (let kill = 1; kill <= kills; kill++) {
      this.did(Goal.Daily_Total_Kill, 0, 1);
      this.did(Goal.Daily_Combo_Kill, kill, 1);
      this.did(Goal.OneGame_KillSpecify, GetRandomInt(1, 4), 1);
      this.did(Goal.MultiGame_UseSpecifyKill, career, 1);
    }
    this.did(Goal.Daily_Use_Skill_Count, 0, 10);
    if (place.place === 1) {
      this.did(Goal.Daily_Battle_Win, 0, 1);
      UpgradeStar(app);
    }
    taskData.ResetBattleTask();
    userInfo.diamond += diamondsOf(place);
    Object.assign(userInfo, gainExp(userInfo, expOf(place, place.place === 1)));
    battleResultBoxData.addExp(tunable(Tunable.ResultPoints));
    if (battleResultBoxData.GetValue() >= battleResultBoxData.GetMax())
      void new OpenBattleResultBoxCmd(app).send();
  }

  private merge(best: number): void {
    this.did(Goal.Daily_Merge_Count, 0, 10);
    for (; this.weapon < best; this.weapon++) {
      this.did(Goal.Daily_New_Merge, 0, 1);
      const { RewardDiamond } = ConfigData.itemConfig.get(weaponIds + this.weapon + 1)!;
      this.earn('new weapon levels', () => {
        this.app.appData.userInfo.diamond += RewardDiamond;
      });
    }
  }

  private claimTasks(): void {
    const { app } = this;
    for (const task of app.appData.taskData.totalTaskInfos) {
      const isLimited = task.config.Type === TaskType.Limited;
      if (!task.alive && task.limitTime <= Date.now()) void new GetTaskDataCmd(app).ReplaceTaskSend(task);
      if (!task.CanNormalReward()) continue;
      task.alive = !isLimited;
      task.limitTime = Date.now() + task.config.LimitTime;
      const source = isLimited
        ? 'limited tasks'
        : task.config.Type === TaskType.Active
          ? 'activity chests'
          : 'daily tasks';
      this.earn(source, () => void new GetTaskRewardCmd(app).send(task.Id));
    }
  }

  /** Gifts for levels and dans, as far as they take no video. */
  private claimSteps(): void {
    const { danRewardData, userInfo } = this.app.appData;
    const levels = new GetLevelRewardCmd(this.app);
    for (const level of levels.waiting) void levels.send(level);
    for (const tier of danRewardData.list.slice(0, userInfo.Dan))
      if (!tier.state && !tier.config.NeedAD) void new GetDanRewardCmd(this.app).send(tier);
  }

  private sellGear(): void {
    const { itemData, userInfo } = this.app.appData;
    for (const item of itemData.items.filter(({ config }) => config.Price > 0).slice(0, -worn)) {
      userInfo.diamond += item.config.Price;
      itemData.RemoveItem(item);
    }
  }

  private buyChests(): void {
    const { userInfo, shopBoxesData } = this.app.appData;
    const chest = shopBoxesData.list[bigChest]!;
    for (; userInfo.diamond >= chest.config.Price; this.chests++) {
      userInfo.diamond -= chest.config.Price;
      void new BuyShopBoxCmd(this.app).send(chest);
      this.takeAll();
    }
  }
}

/** Diamonds of a usual day: in the first week, and later. */
function promised(): Record<string, number[]> {
  const text = readFileSync(new URL('../../content/tables/BALANCE.md', import.meta.url), 'utf8');
  const rows = text.matchAll(/^\| ([a-z ]+?) +\| (\d+) +\| (\d+) +\|/gm);
  return Object.fromEntries(
    Array.from(rows, ([, name, first, later]) => [name, [Number(first), Number(later)]]),
  );
}

const average = (numbers: number[]) => numbers.reduce((sum, one) => sum + one) / numbers.length;

let app: BaseApp;
beforeAll(async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2030, 0, 1, 8) });
  await loadTables();
});
beforeEach(async () => {
  app = await startWith();
  Object.defineProperty(app.updateSystem, 'localTime', { get: Date.now });
});
afterAll(() => vi.useRealTimers());

test('sixty days bring the diamonds that the balance promises, and no reward is empty', () => {
  const player = new Player(app);
  levelByDay(days, { visits: [13, 13, 14], videos: 0 }).forEach((weapon, day) => {
    player.liveDay(day, weapon);
  });
  const diamonds = promised();
  for (const source of sources) {
    const all = player.earned[source];
    [all.slice(0, 7), all.slice(7)].forEach((part, i) => {
      const expected = diamonds[source]![i]!;
      const difference = Math.abs(average(part) - expected);
      expect(difference, `${source}: ${average(part)}, not ${expected}`).toBeLessThan(15 + expected * 0.2);
    });
  }
  expect(player.chests / days).toBeCloseTo(3, 0);
  expect(player.emptyRewards).toBe(0);
});

test('what somebody has after a month counts as sound, although its copies are a month old', async () => {
  const copies = Object.entries(textsOf(app)).map(([key, text]) => [copyOf(key), text]);
  const player = new Player(app);
  for (let day = 0; day < 30; day++) player.liveDay(day, day + 1);
  const texts = textsOf(app);
  await startWith({ ...Object.fromEntries(copies), ...texts });
  const isDamaged = (key: string) => engine.storage.get(`${key}_damaged`) !== null;
  expect(Object.keys(texts).filter(isDamaged)).toEqual([]);
});

/** The weapon of a suit comes from the merge board. */
const boardOfTheWeek = [10007, 10008, 10009];

test('the gifts of the first week complete a suit for every career', async () => {
  for (const id of boardOfTheWeek) void new AddSuitEquipCmd(app).send(id);
  for (let day = 0; day < 7; day++) takeReward(app, await new GetNewbieEquipCmd(app).send());
  const { equipSuitData } = app.appData;
  const full = [CareerType.Warrior, CareerType.Archer, CareerType.Wizard].map((career) =>
    equipSuitData.GetSuitsByCareer(career).some((suit) => suit.IsFull()),
  );
  expect(full).toEqual([true, true, true]);
});
