import { ScreenAdapter } from '../../app/screen-adapter';
import { TextMediator } from '../../app/text-mediator';
import { clockFormat } from '../../app/utils/calendar';
import { fillBar } from '../../app/utils/fill-bar';
import { turnForEver } from '../../app/utils/turn-for-ever';
import { TaskType } from '../../data/config/rewards';
import { GetTaskDataCmd } from '../../data/loading/get-task-data-cmd';
import { SaveTaskDataCmd } from '../../data/records/save-cmds';
import { TaskData, TaskInfo } from '../../data/records/task-data';
import { endOfWait, timeLeft } from '../../data/waits';
import { createView, type ViewOf } from '../../engine/ui';
import { openReward } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { ActiveItemMediator } from './active-item-mediator';
import { GetTaskRewardCmd } from './get-task-reward-cmd';
import { compareTasks } from './task-order';
import { showTask } from './task-row';

/** Active points that fill the bar. */
const fullActivity = 320;
/** Event code of a limited task; the number of those claimed today is added. */
const limitedCode = 16013;

export class TaskMediator extends ScreenMediator {
  readonly view = createView('Task/Task');
  private tasks: TaskInfo[] = [];

  override doInit(): Promise<void> {
    const { view, app, system } = this;
    const { taskData } = app.appData;
    ScreenAdapter.fit(view.adapter);
    TextMediator.CreateUnChangeTextAndAdd(view.active_txt, 'task_active', system);
    this.addChests();
    app.touchSystem.Regist(this, view.close_btn, this.close, 'Task.close');
    this.listen(taskData, TaskData.ACTIVE_CHANGE, this.showActivity);
    this.listen(taskData, TaskData.TASK_LIST_CHANGE, this.sort);
    for (const task of taskData.limitTaskInfos) this.followWait(task);
    this.runFrames(taskData);
    turnForEver(view.rotate_ani, 2000);
    const daily = taskData.taskInfos.filter(({ config }) => config.Type === TaskType.Normal);
    this.tasks = [...taskData.limitTaskInfos, ...daily].sort(compareTasks);
    view.taskItem_list.renderHandler = (row) => this.showRow(row, row.dataSource as TaskInfo);
    view.taskItem_list.array = this.tasks;
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.showActivity();
    this.fadeIn();
    return super.doStart();
  }

  private addChests(): void {
    const { activeItemBox } = this.view;
    const milestones = this.app.appData.taskData.taskInfos.filter(
      ({ config }) => config.Type === TaskType.Active,
    );
    const chests = activeItemBox.children as ViewOf<'Task/ActiveItem'>[];
    chests.slice(0, milestones.length).forEach((chest, i) => {
      this.system.addMediator(new ActiveItemMediator(chest, milestones[i]!));
    });
  }

  private showActivity(): void {
    fillBar(this.view.progress_img, this.app.appData.taskData.currentActive / fullActivity);
  }

  private sort(): void {
    this.tasks.sort(compareTasks);
    this.view.taskItem_list.refreshCells();
  }

  private showRow(row: ViewOf<'Task/TaskItem'>, task: TaskInfo): void {
    showTask(row, task, this.app.assetSystem);
    this.showWait(row, task);
    if (task.config.Type !== TaskType.Limited) this.registDaily(row, task);
    else if (task.CanNormalReward())
      this.app.touchSystem.Regist(this, row.click_btn, () => this.claimLimited(task), 'Task.get');
    else {
      const report = () => this.app.cpsSystem.EventRequest('16016');
      this.offer(row.click_btn, 'Task.refresh', () => this.replace(task), { onPress: report });
    }
  }

  /** What is ready is given at once. Only the second reward takes a video. */
  private registDaily({ click_btn }: ViewOf<'Task/TaskItem'>, task: TaskInfo): void {
    let isForVideo = false;
    const onPress = () => {
      isForVideo = task.CanVideoReward();
      if (task.CanNormalReward()) void this.claim(task);
    };
    this.offer(click_btn, 'Task.Ad', () => this.claim(task), { canGive: () => isForVideo, onPress });
  }

  private async claim(task: TaskInfo): Promise<void> {
    const reward = await new GetTaskRewardCmd(this.app).send(task.Id);
    if (reward) openReward(this.stage, reward);
  }

  /** A limited task rests for some hours before another one takes its place. */
  private claimLimited(task: TaskInfo): void {
    if (!task.CanNormalReward()) return;
    const { taskData } = this.app.appData;
    task.limitTime = endOfWait(task.config.LimitTime);
    task.alive = false;
    void this.claim(task);
    this.app.cpsSystem.EventRequest(String(limitedCode + taskData.limitedRewardCount));
    taskData.limitedRewardCount += 1;
    void new SaveTaskDataCmd(this.app).send();
  }

  private followWait(task: TaskInfo): void {
    this.listen(task, TaskInfo.COUNT_DOWN, () => {
      const row = this.view.taskItem_list.cellOf(this.tasks.indexOf(task));
      if (timeLeft(task.limitTime) === null) void this.replace(task);
      else if (row) this.showWait(row, task);
    });
  }

  private showWait(row: ViewOf<'Task/TaskItem'>, task: TaskInfo): void {
    if (!task.alive) row.cd_txt.text = timeLeft(task.limitTime) ?? clockFormat(0, true);
  }

  private async replace(task: TaskInfo): Promise<void> {
    const { limitTaskInfos } = this.app.appData.taskData;
    if (!limitTaskInfos.includes(task)) return; // its time was over while the video played
    const place = await new GetTaskDataCmd(this.app).ReplaceTaskSend(task);
    if (this.isStopped()) return;
    const next = limitTaskInfos[place]!;
    this.tasks[this.tasks.indexOf(task)] = next;
    task.unregist(TaskInfo.COUNT_DOWN, this);
    task.reset();
    this.followWait(next);
    this.view.taskItem_list.refreshCells();
  }
}
