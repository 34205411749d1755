import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import { ConfigData } from '../config/config-data';
import { type TaskConditionType, type TaskConfig, TaskCountType, TaskType } from '../config/rewards';

/** How far the player is with a task. */
@Serializable()
export class TaskInfo extends LogicData {
  static readonly STATE_CHANGE = notice('state-change');
  static readonly VEDIO_CHANGE = notice('vedio-change');
  static readonly PROGRESS_CHANGE = notice('progress-change');
  static readonly COUNT_DOWN = notice('count-down');

  @JsonProperty() private _state = 0;
  @JsonProperty() private _vedioCount = 0;
  /** How far each condition of the row is met. */
  @JsonProperty() progress: number[];
  /** False while a limited task that was rewarded waits to be replaced. */
  @JsonProperty() alive = true;
  @JsonProperty() private _limitTime = 0;
  @JsonProperty() Id: number;

  constructor(row?: TaskConfig) {
    super();
    this.Id = row?.ID ?? 0;
    this.progress = row?.Conditions.map(() => 0) ?? [];
  }

  /** 1 once the normal reward was claimed. */
  get state(): number {
    return this._state;
  }

  set state(state: number) {
    if (state !== this._state) this.changeProperty(TaskInfo.STATE_CHANGE);
    this._state = state;
  }

  /** Rewards claimed for videos. */
  get videoCount(): number {
    return this._vedioCount;
  }

  set videoCount(count: number) {
    if (count !== this._vedioCount) this.changeProperty(TaskInfo.VEDIO_CHANGE);
    this._vedioCount = count;
  }

  /** When a rewarded limited task is replaced, in milliseconds since the epoch. */
  get limitTime(): number {
    return this._limitTime;
  }

  set limitTime(time: number) {
    this._limitTime = time;
  }

  get config(): TaskConfig {
    return ConfigData.taskConfigs.get(this.Id)!;
  }

  isComplete(): number {
    return Number(this.config.ConditionValues.every((target, i) => target <= this.progress[i]!));
  }

  CanNormalReward(): boolean {
    return this.state === 0 && this.isComplete() === 1;
  }

  CanVideoReward(): boolean {
    return this.state === 1 && this.videoCount < this.config.VideoCount;
  }

  IsAllRewarded(): number {
    return Number(this.state === 1 && this.videoCount === this.config.VideoCount);
  }

  /** Counts an event for the conditions that ask for it and aren't met yet. */
  advance(type: TaskConditionType, param: number, amount: number): void {
    const { Conditions, ConditionParams, ConditionValues } = this.config;
    Conditions.forEach((condition, i) => {
      const isMeant = condition === type && ConditionParams[i] === param;
      if (!isMeant || this.progress[i]! >= ConditionValues[i]!) return;
      this.progress[i]! += amount;
      this.changeProgress();
      this.commit();
    });
  }

  changeProgress(): void {
    this.changeProperty(TaskInfo.PROGRESS_CHANGE);
  }

  secondUpdate(): void {
    this.changeProperty(TaskInfo.COUNT_DOWN);
    this.commit();
  }

  reset(): void {
    this.alive = true;
    this.limitTime = 0;
    this.restart();
  }

  /** Opens the task again, with all its rewards. */
  restart(): void {
    this.state = 0;
    this.videoCount = 0;
    this.clear();
  }

  clear(): void {
    this.progress.fill(0);
    this.commit();
  }
}

@Serializable()
export class TaskData extends LogicData {
  static readonly ACTIVE_CHANGE = notice('active-change');
  static readonly TASK_LIST_CHANGE = notice('task-list-change');

  /** Tasks of the day, and the milestones of their active points. */
  @JsonProperty({ type: { category: 'Array', subType: TaskInfo } }) taskInfos: TaskInfo[] = [];
  /** The limited tasks on offer. */
  @JsonProperty({ type: { category: 'Array', subType: TaskInfo } }) limitTaskInfos: TaskInfo[] = [];
  @JsonProperty() private _currentActive = 0;
  /** Limited tasks that were rewarded today. */
  @JsonProperty() limitedRewardCount = 0;

  /** Active points of the day. */
  get currentActive(): number {
    return this._currentActive;
  }

  set currentActive(points: number) {
    if (points !== this._currentActive) this.changeProperty(TaskData.ACTIVE_CHANGE);
    this._currentActive = points;
  }

  get totalTaskInfos(): TaskInfo[] {
    return [...this.taskInfos, ...this.limitTaskInfos];
  }

  GetTaskById(id: number): TaskInfo | undefined {
    return this.totalTaskInfos.find((task) => task.Id === id);
  }

  GetTaskByCondition(condition: TaskConditionType): TaskInfo[] {
    return this.totalTaskInfos.filter((task) => task.config.Conditions.includes(condition));
  }

  HasCompletedTask(): boolean {
    return this.totalTaskInfos.some((task) => task.CanNormalReward());
  }

  TaskListChange(): void {
    this.changeProperty(TaskData.TASK_LIST_CHANGE);
  }

  secondUpdate(): void {
    for (const task of [...this.limitTaskInfos].reverse()) if (!task.alive) task.secondUpdate();
  }

  /** Begins a new day. */
  Reset(): void {
    this._currentActive = 0;
    this.limitedRewardCount = 0;
    for (const task of this.taskInfos) if (task.config.Type !== TaskType.Limited) task.restart();
  }

  /** Clears what has to be done within one battle. */
  ResetBattleTask(): void {
    for (const task of this.totalTaskInfos) {
      if (task.config.CountType === TaskCountType.Battle && !task.isComplete()) task.clear();
    }
  }
}
