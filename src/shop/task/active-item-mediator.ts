import { BaseMediator } from '../../app/base-mediator';
import { turnForEver } from '../../app/utils/turn-for-ever';
import { ConfigData } from '../../data/config/config-data';
import { TaskInfo } from '../../data/records/task-data';
import { engine } from '../../engine';
import type { ViewOf } from '../../engine/ui';
import { openReward } from '../../services/navigation/open-reward';
import { GetTaskRewardCmd } from './get-task-reward-cmd';

/** Pixels along the bar for each active point. */
const pointWidth = 370 / 320;

/** A chest that waits on the bar until the day's activity reaches it. */
export class ActiveItemMediator extends BaseMediator {
  constructor(
    private readonly view: ViewOf<'Task/ActiveItem'>,
    private readonly task: TaskInfo,
  ) {
    super();
  }

  override doInit(): Promise<void> {
    const { view, task, app } = this;
    const { ConditionValues, Rewards, RewardNums } = task.config;
    const target = ConditionValues[0]!;
    const count = RewardNums[0]!;
    view.progress_txt.text = String(target);
    view.count_txt.text = count > 1 ? String(count) : '';
    view.itemIcon_btn.skin = app.assetSystem.LoadItemIconAsset(ConfigData.itemConfig.get(Rewards[0]!)!.Icon);
    view.x = target * pointWidth - view.width / 2;
    app.touchSystem.RegistImage(this, view.itemIcon_btn, this.claim, 'ActiveItem.get');
    this.listen(task, TaskInfo.STATE_CHANGE, this.show);
    this.listen(task, TaskInfo.PROGRESS_CHANGE, this.show);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.show();
    return super.doStart();
  }

  private show(): void {
    const { view, task } = this;
    const isComplete = task.isComplete() === 1;
    const isFinished = task.IsAllRewarded() === 1;
    const isWaiting = isComplete && !isFinished;
    view.active_bg.skin = this.app.assetSystem.LoadTaskSpriteAsset(isComplete ? 'faguangdikuang' : 'dikuang');
    view.cover_img.visible = !isWaiting;
    view.finish_img.visible = isFinished;
    view.redpoint_img.visible = view.rotate_ani.visible = isWaiting;
    engine.tweens.clear(view.rotate_ani);
    if (!isWaiting) {
      view.shake.reset();
      return;
    }
    turnForEver(view.rotate_ani, 2000);
    view.shake.play(true);
  }

  private async claim(): Promise<void> {
    if (!this.task.CanNormalReward()) return;
    const reward = await new GetTaskRewardCmd(this.app).send(this.task.Id);
    if (reward) openReward(this.stage, reward);
  }
}
