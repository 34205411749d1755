import { GetLangStr } from '../../../../app/language';
import { TaskData, type TaskInfo } from '../../../../data/records/task-data';
import { BattleType } from '../../../rules/entity/kinds';
import { FightMediator } from './fight-mediator';

/** The limited tasks that the player can advance in this battle. */
export class BattleTaskMediator extends FightMediator {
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
    this.listen(app.appData.taskData, TaskData.TASK_LIST_CHANGE, () => list_task.refreshCells());
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { limitTaskInfos } = this.app.appData.taskData;
    this.view.list_task.array = limitTaskInfos.filter(({ state }) => state === 0);
    return super.doStart();
  }
}
