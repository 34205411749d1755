import { GetLangStr } from '../../../../app/language';
import { TaskData, type TaskInfo } from '../../../../data/records/task-data';
import { BattleType } from '../../../rules/entity/kinds';
import { FightMediator } from './fight-mediator';
import { StepAside } from './step-aside';

/** The limited tasks that the player can advance in this battle. */
export class BattleTaskMediator extends FightMediator {
  private drawer: StepAside | undefined;
  private done = -1;

  override doInit(): Promise<void> {
    const { view, app, battleData } = this;
    const { list_task } = view;
    list_task.visible = battleData.IsThisBattleType(BattleType.PvP);
    list_task.renderHandler = (cell) => {
      const task = cell.dataSource as TaskInfo;
      const { config, progress } = task;
      const back = task.isComplete() ? 'image_zuocerenwu' : 'image_zuocerenwu1';
      cell.image_bg.skin = app.assetSystem.LoadBattleSpriteAsset(back);
      cell.text_name.text = GetLangStr(config.Name);
      cell.text_progress.text = `${progress[0]} / ${config.ConditionValues[0]} `;
    };
    this.drawer = new StepAside([list_task], { left: list_task.left }, { left: -list_task.width });
    this.listen(app.appData.taskData, TaskData.TASK_LIST_CHANGE, this.refresh);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { limitTaskInfos } = this.app.appData.taskData;
    this.view.list_task.array = limitTaskInfos.filter(({ state }) => state === 0);
    this.refresh();
    return super.doStart();
  }

  override doStop(): Promise<void> {
    this.drawer?.stop();
    return super.doStop();
  }

  /** Numbers say nothing without their names, so the whole list leaves, and comes back when one of its tasks is done. */
  private refresh(): void {
    const { list_task } = this.view;
    list_task.refreshCells();
    const done = (list_task.array as TaskInfo[]).filter((task) => task.isComplete()).length;
    if (done === this.done) return;
    this.done = done;
    this.drawer?.show();
  }
}
