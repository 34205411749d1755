import { AppLog } from '../../app/app-log';
import { drawSome, GetRandomInList } from '../../app/utils/random';
import { ConfigData } from '../config/config-data';
import { type TaskConfig, TaskType } from '../config/rewards';
import { SaveTaskDataCmd } from '../records/save-cmds';
import { type TaskData, TaskInfo } from '../records/task-data';
import { endOfWait } from '../waits';
import { LoadRecordCmd } from './load-record-cmd';

const limitedTasks = 3;

export class GetTaskDataCmd extends LoadRecordCmd<'taskData'> {
  protected readonly record = 'taskData';
  protected override readonly message = '加载任务数据';
  protected override readonly code = '2013';

  /** Every task has its place, also one that is newer than the record. */
  protected override revive(tasks: TaskData): void {
    const rows = ConfigData.taskConfigs.filter(({ Type }) => Type !== TaskType.Limited);
    tasks.taskInfos = rows.map((row) => tasks.GetTaskById(row.ID) ?? new TaskInfo(row));
    const offered = tasks.limitTaskInfos.slice(0, limitedTasks);
    const others = limitedRows().filter(({ ID }) => !offered.some(({ Id }) => Id === ID));
    const missing = drawSome(others, limitedTasks - offered.length);
    tasks.limitTaskInfos = [...offered, ...missing.map((row) => new TaskInfo(row))];
    for (const task of tasks.totalTaskInfos) {
      task.progress = task.config.Conditions.map((_, i) => Number(task.progress[i]) || 0);
      task.limitTime = endOfWait(task.config.LimitTime, task.limitTime);
    }
  }

  protected override begin(tasks: TaskData): void {
    this.revive(tasks);
    void new SaveTaskDataCmd(this.app).send();
  }

  /** Puts another limited task at the place of one, and answers the place. */
  async ReplaceTaskSend(task: TaskInfo): Promise<number> {
    const { limitTaskInfos } = this.app.appData.taskData;
    const others = limitedRows().filter(({ ID }) => !limitTaskInfos.some(({ Id }) => Id === ID));
    const index = limitTaskInfos.indexOf(task);
    const next = new TaskInfo(GetRandomInList(others));
    limitTaskInfos[index] = next;
    AppLog.log('old is', task.Id, 'new is', next.Id);
    void new SaveTaskDataCmd(this.app).send();
    return index;
  }
}

function limitedRows(): TaskConfig[] {
  return ConfigData.taskConfigs.filter(({ Type }) => Type === TaskType.Limited);
}
