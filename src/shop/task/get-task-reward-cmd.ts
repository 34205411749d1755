import { MsgCmd } from '../../app/msg-cmd';
import { ConfigData } from '../../data/config/config-data';
import { ItemType } from '../../data/config/items';
import { TaskConditionType } from '../../data/config/rewards';
import { claimReward } from '../../data/records/claim-reward';
import type { RewardData } from '../../data/records/reward-data';
import { SaveTaskDataCmd } from '../../data/records/save-cmds';
import type { TaskInfo } from '../../data/records/task-data';
import { UpdateTaskCmd } from '../../data/records/update-task-cmd';
import { rewardOf } from '../reward-of';

/** Event code of a claim; what the task asked for is added, or the milestone's id. */
const claimCode = 16001;
const videoCode = 17001;

/** Claims what a task gives next: its reward, then the one for a video. Answers nothing when both are taken. */
export class GetTaskRewardCmd extends MsgCmd {
  async send(id: number): Promise<RewardData | null> {
    const { taskData } = this.app.appData;
    const task = taskData.GetTaskById(id);
    if (!task || task.IsAllRewarded()) return null;
    const { Rewards, RewardNums, VideoRewards, VideoRewardNums } = task.config;
    const isFirst = task.state === 0;
    const reward = isFirst
      ? this.GetReward(Rewards, RewardNums)
      : this.GetReward(VideoRewards, VideoRewardNums);
    if (isFirst) task.state = 1;
    else task.videoCount += 1;
    this.report(task, isFirst ? claimCode : videoCode);
    task.commit();
    taskData.TaskListChange();
    taskData.commit();
    return claimReward(this.app, reward, () => void new SaveTaskDataCmd(this.app).send());
  }

  /** Active points count at once, everything else when the player takes it. */
  private GetReward(ids: readonly number[], counts: readonly number[]): RewardData {
    const isActive = (id: number) => ConfigData.itemConfig.get(id)?.Type === ItemType.Active;
    ids.forEach((id, i) => {
      if (isActive(id)) this.addActivity(counts[i]!);
    });
    return rewardOf(
      this.app,
      ids.filter((id) => !isActive(id)),
      counts.filter((_, i) => !isActive(ids[i]!)),
    );
  }

  private addActivity(points: number): void {
    const { taskData } = this.app.appData;
    taskData.currentActive += points;
    taskData.commit();
    void new UpdateTaskCmd(this.app).send(TaskConditionType.Daily_Active, 0, points);
  }

  private report({ Id, config }: TaskInfo, code: number): void {
    const [condition] = config.Conditions;
    if (condition === TaskConditionType.Daily_Active) this.app.cpsSystem.EventRequest(String(code + Id));
    else if (condition! < TaskConditionType.Daily_Active)
      this.app.cpsSystem.EventRequest(String(code + condition!));
  }
}
