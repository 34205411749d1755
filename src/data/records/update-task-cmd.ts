import { MsgCmd } from '../../app/msg-cmd';
import type { TaskConditionType } from '../config/rewards';

/** Tells the tasks what the player did. Whoever sends it saves them. */
export class UpdateTaskCmd extends MsgCmd {
  async send(type: TaskConditionType, param: number, amount: number): Promise<void> {
    const { taskData } = this.app.appData;
    for (const task of taskData.totalTaskInfos) task.advance(type, param, amount);
    taskData.TaskListChange();
    taskData.commit();
  }
}
