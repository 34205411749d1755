/*
 * Plays the task screen in an opened lobby, from taps on rows and chests to the diamonds, points
 * and reports that follow. Before each test the rewards of a few tasks are overwritten with round
 * numbers, so the sums expected here do not hang on the game's own tables. Some tests send
 * commands directly, where the way through the screen does not matter. The clock is a fake one
 * that the tests move by hand.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MILLIS_PER_HOUR } from '../../app/utils/time-span';
import { ConfigData } from '../../data/config/config-data';
import { JumpType } from '../../data/config/jump-type';
import { KnownItem } from '../../data/config/known-items';
import { TaskConditionType } from '../../data/config/rewards';
import { setCells } from '../../data/fixtures';
import { TaskInfo } from '../../data/records/task-data';
import { UpdateTaskCmd } from '../../data/records/update-task-cmd';
import type { ViewOf } from '../../engine/ui';
import type { OpenLobby } from '../../lobby/fixtures';
import { openScreen, openShops, takeShown } from '../fixtures';
import { GetTaskRewardCmd } from './get-task-reward-cmd';
import { TaskMediator } from './task-mediator';

let lobby: OpenLobby;
let view: TaskMediator['view'];
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});
// Just Date is faked, so promises and real timers go on working while a test jumps by hours. The
// cells are set before the screen opens, so that its first drawing has them already.
beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  lobby = await openShops();
  const { Diamonds, Active } = KnownItem;
  // Pairs of task id and activity points: tasks 2, 3 and 8 give 20, 50 and 100 points beside 10
  // diamonds, and another 10 diamonds without points for a video.
  for (const [id, points] of [
    [2, 20],
    [3, 50],
    [8, 100],
  ])
    setCells(ConfigData.taskConfigs.get(id!), {
      Rewards: [Diamonds, Active],
      RewardNums: [10, points!],
      VideoRewards: [Diamonds],
      VideoRewardNums: [10],
    });
  setCells(ConfigData.taskConfigs.get(9), { ConditionValues: [120], Rewards: [Diamonds], RewardNums: [30] });
  ({ view } = await openScreen(lobby, JumpType.TaskSystem, TaskMediator));
});

/**
 * Runs a step first so that the list can catch up with changed data, then searches by Id, because
 * a task may have moved to another cell. A task without a cell gives undefined in spite of the
 * exclamation mark.
 */
function rowOf(id: number) {
  lobby.host.step();
  return view.taskItem_list.cells.find(({ dataSource }) => (dataSource as TaskInfo).Id === id)!;
}
const limited = () => lobby.app.appData.taskData.limitTaskInfos.map(({ Id }) => Id);

test('a task of the day gives points at once, diamonds when they are taken, and more for a video', async () => {
  const { host, app } = lobby;
  const { taskData, userInfo } = app.appData;
  const before = userInfo.diamond;
  // The gains are counted from the start, not per round: 10 diamonds after the plain reward, 20
  // after the video's.
  for (const [caption, gained] of [
    ['领取', 10],
    ['再领一次', 20],
  ] as const) {
    const row = rowOf(2);
    expect(row.btn_txt.text).toBe(caption);
    host.tap(row.click_btn);
    // Checked before the reward is taken from its screen, so the points must be there right after
    // the tap. In the second round they are still 20, as the video's reward holds no points.
    expect(taskData.currentActive).toBe(20);
    await takeShown(lobby);
    expect(userInfo.diamond - before).toBe(gained);
  }
  // With both rewards gone, a third request gives null.
  expect(await new GetTaskRewardCmd(app).send(2)).toBeNull();
  // The bar is 373 wide in its shift and full at 320 points: 20 points leave it at -373 * 0.9375,
  // about -349.7.
  expect(view.progress_img.x).toBeCloseTo(-373 * (1 - 20 / 320));
});

test('points that pass a milestone are not cut, and open its chest', async () => {
  const { host, app } = lobby;
  const { taskData, userInfo } = app.appData;
  // Tasks 8 and 3 bring 100 and 50 points. The milestone of task 9 stands at 120, yet its progress
  // must read 150, not 120.
  for (const id of [8, 3]) void new GetTaskRewardCmd(app).send(id);
  expect([9, 10, 11].map((id) => taskData.GetTaskById(id)!.progress)).toEqual([[150], [150], [150]]);
  const [chest] = view.activeItemBox.children as ViewOf<'Task/ActiveItem'>[];
  const before = userInfo.diamond;
  host.tap(chest!.itemIcon_btn);
  await takeShown(lobby);
  expect(userInfo.diamond - before).toBe(30);
});

test('a limited task rests for eight hours before another one comes, also while the phone sleeps', async () => {
  const { host, app } = lobby;
  const [task] = app.appData.taskData.limitTaskInfos;
  setCells(task!.config, { LimitTime: 8 * MILLIS_PER_HOUR });
  const { Conditions, ConditionParams, ConditionValues } = task!.config;
  // Reports exactly what the first condition asks for, which makes the task ready to be claimed.
  void new UpdateTaskCmd(app).send(Conditions[0]!, ConditionParams[0]!, ConditionValues[0]!);
  const before = limited();
  host.tap(rowOf(task!.Id).click_btn);
  await takeShown(lobby);
  // Seven of the eight hours pass in one jump of the clock, without frames in between. The step of
  // 1100 ms afterwards is long enough for an update that comes once a second.
  vi.setSystemTime(Date.now() + 7 * MILLIS_PER_HOUR);
  host.step(1100);
  expect(rowOf(task!.Id).cd_txt.text).toBe('01:00:00');
  expect(limited()).toEqual(before);
  // One millisecond beyond the last hour, so that the rest is surely over. Just the first place
  // may change; the others must keep their tasks.
  vi.setSystemTime(Date.now() + MILLIS_PER_HOUR + 1);
  await host.play(1100, 2);
  expect(limited().slice(1)).toEqual(before.slice(1));
  expect(before).not.toContain(limited()[0]);
});

test('a limited task is reported after what it asked for, by how many were done today', async () => {
  const { host, app } = lobby;
  const { taskData } = app.appData;
  // A task built by hand, with its progress copied from the targets, is complete without any
  // command. It takes the first limited place, and the screen is opened again to show it.
  const task = new TaskInfo(ConfigData.taskConfigs.get(18));
  task.progress = [...task.config.ConditionValues];
  taskData.limitTaskInfos[0] = task;
  ({ view } = await openScreen(lobby, JumpType.TaskSystem, TaskMediator));
  // The spy is set after the screen has opened, so the list holds just the reports that follow the
  // tap, in their order.
  const report = vi.spyOn(app.cpsSystem, 'EventRequest');
  host.tap(rowOf(18).click_btn);
  expect(report.mock.calls).toEqual([['16006'], ['16013']]);
  expect(JSON.parse(app.localStorageSystem.GetString('task_info')!).limitedRewardCount).toBe(1);
});

test('a video swaps a limited task that is not done yet', async () => {
  const { host } = lobby;
  const before = limited();
  host.tap(rowOf(before[1]!).click_btn);
  await host.play(50, 2);
  expect(before).not.toContain(limited()[1]);
  // The newcomer is unfinished as well, so its button offers a swap again.
  expect(rowOf(limited()[1]!).btn_txt.text).toBe('换一个');
});

// Both cases report one piece of equipment to task 8: quality 4 leaves its progress at 0, quality
// 5 raises it to 1.
test.each([
  [4, 0],
  [5, 1],
])('equipment of quality %i counts %i for who looks for an epic piece', (quality, progress) => {
  const { app } = lobby;
  void new UpdateTaskCmd(app).send(TaskConditionType.Daily_Equip, quality, 1);
  expect(app.appData.taskData.GetTaskById(8)!.progress).toEqual([progress]);
});
