import { BTActionLeaf, BTRunningStatus } from '../tree';
import { restLegs } from '../walking';
import type { AIEntityWorkingData } from '../working-data';

/** Does nothing for as long as its branch holds. A way that was begun is walked to its end. */
export class NOD_Empty extends BTActionLeaf {
  protected override onEnter({ player }: AIEntityWorkingData): void {
    restLegs(player);
  }

  protected override onExecute(_data: AIEntityWorkingData): number {
    return BTRunningStatus.EXECUTING;
  }
}

/** Rests until the time is over. */
export class NOD_Wait extends NOD_Empty {
  protected override onExecute({ waitTime }: AIEntityWorkingData): number {
    return waitTime < 0 ? BTRunningStatus.FINISHED : BTRunningStatus.EXECUTING;
  }
}
