import type { TaskConditionType } from '../../../data/config/rewards';
import { AppData } from '../../../data/records/app-data';
import type { TransformEntity } from '../entity/transform-entity';
import type { BattleEntity } from '../fighter/battle-entity';

/** What a battle asks of the game around it. */
export interface Outside {
  readonly appData: AppData;
  /** The camera that hide-and-seek turns around somebody, and that stands in his way. */
  createCamera(player: BattleEntity): TransformEntity | undefined;
  vibrate(ms: number): void;
  report(code: string): void;
  reportMilestone(name: string): void;
  addTaskProgress(type: TaskConditionType, parameter: number, amount: number): void;
  saveUserInfo(): void;
}

/** For battles that nobody plays. */
export class Silence implements Outside {
  constructor(readonly appData = new AppData()) {}

  createCamera(): undefined {}
  vibrate(): void {}
  report(): void {}
  reportMilestone(): void {}
  addTaskProgress(): void {}
  saveUserInfo(): void {}
}
