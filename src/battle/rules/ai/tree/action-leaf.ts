import { AppLog } from '../../../../app/app-log';
import { BTAction } from './action';
import { BTRunningStatus } from './status';
import { BTContext, type BTWorkData } from './work-data';

export class BTActionLeafContext extends BTContext {
  /** From the leaf's enter until its exit. */
  needExit = false;
  userData: object | null = null;
}

/** What a fighter really does: enter, execute each frame until it is done, exit. */
export class BTActionLeaf extends BTAction {
  protected onEnter(_workData: BTWorkData): void {}

  protected onExecute(_workData: BTWorkData): number {
    return BTRunningStatus.FINISHED;
  }

  /** `status` is what the last execute answered, or `TRANSITION` when something more important came. */
  protected onExit(_workData: BTWorkData, _status: number): void {}

  /** A leaf's own notes about one fighter, made when they are first asked for. */
  getUserContexData<Data extends object>(kind: new () => Data, workData: BTWorkData): Data {
    const context = this.getContext(BTActionLeafContext, workData);
    context.userData ??= new kind();
    return context.userData as Data;
  }

  protected override onUpdate(workData: BTWorkData): number {
    const context = this.getContext(BTActionLeafContext, workData);
    if (!context.needExit) {
      this.onEnter(workData);
      if (workData.isTraced) AppLog.log(this.name);
      context.needExit = true;
    }
    const status = this.onExecute(workData);
    if (BTRunningStatus.IsFinished(status)) this.leave(workData, status);
    return status;
  }

  protected override onTransition(workData: BTWorkData): void {
    this.leave(workData, BTRunningStatus.TRANSITION);
  }

  private leave(workData: BTWorkData, status: number): void {
    const context = this.getContext(BTActionLeafContext, workData);
    if (context.needExit) this.onExit(workData, status);
    context.needExit = false;
  }
}
