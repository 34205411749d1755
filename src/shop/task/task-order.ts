import { TaskType } from '../../data/config/rewards';
import type { TaskInfo } from '../../data/records/task-data';

/** Limited tasks come first and keep their places; of the others, those that give something now. */
export function compareTasks(one: TaskInfo, other: TaskInfo): number {
  const byType = other.config.Type - one.config.Type;
  if (byType !== 0 || one.config.Type === TaskType.Limited) return byType;
  return (
    one.IsAllRewarded() - other.IsAllRewarded() ||
    other.isComplete() - one.isComplete() ||
    other.videoCount - one.videoCount ||
    one.state - other.state ||
    one.Id - other.Id
  );
}
