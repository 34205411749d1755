import { feature, itemIcons } from '../../services/feature';
import { TaskMediator } from './task-mediator';

/** The tasks of the day, the limited ones, and the chests for the day's activity. */
export class TaskSystem extends feature({
  files: ['res/atlas/Task.atlas', itemIcons],
  createMediator: () => new TaskMediator(),
  ad: 'TaskSystem.doStart',
}) {}
