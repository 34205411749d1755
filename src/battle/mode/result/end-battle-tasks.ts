import type { BaseApp } from '../../../app/base-app';
import { SaveTaskDataCmd } from '../../../data/records/save-cmds';

/** Keeps how far the player's tasks are after a battle. What has to be done within one begins anew. */
export function endBattleTasks(app: BaseApp): void {
  app.appData.taskData.ResetBattleTask();
  void new SaveTaskDataCmd(app).send();
}
