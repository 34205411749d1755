import type { BaseApp } from '../app/base-app';
import type { Updatable } from '../app/updatable';
import { SaveDialDataCmd, SaveShopEquipsCmd, SaveTaskDataCmd } from '../data/records/save-cmds';

/** Nobody waits longer because the clock was set back: all that waits comes earlier by as much. */
export class SteadyWaits implements Updatable {
  /** What the clock showed last, in the last game at first. */
  private latest: number;

  constructor(private readonly app: BaseApp) {
    this.latest = app.appData.userInfo.lastOfflineTime;
  }

  secondUpdate(): void {
    const now = Date.now();
    if (now < this.latest) this.bringForward(this.latest - now);
    this.latest = now;
  }

  private bringForward(time: number): void {
    const { app } = this;
    const { shopEquipData, dialData, taskData } = app.appData;
    for (const waiting of [shopEquipData, dialData, ...taskData.limitTaskInfos])
      waiting.limitTime = Math.max(0, waiting.limitTime - time);
    app.localStorageSystem.together(() => {
      for (const Save of [SaveShopEquipsCmd, SaveDialDataCmd, SaveTaskDataCmd]) void new Save(app).send();
    });
  }
}
