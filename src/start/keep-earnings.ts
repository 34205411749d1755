import { AlertInfo } from '../app/alert-info';
import type { BaseApp } from '../app/base-app';
import { earlyText } from '../app/early-texts';
import type { Updatable } from '../app/updatable';
import { SaveMergeCmd, SaveUserInfoCmd } from '../data/records/save-cmds';
import { engine } from '../engine';

/**
 * Seconds between two saves. Browsers allow a page about one write to the disk each minute, and let the next ones wait:
 * what comes in by itself must not hold up what the player buys, which is saved at once.
 */
const pause = 120;

/** Saves what the board earns by itself, also when the player turns away, and tells him when nothing can be saved. */
export class KeepEarnings implements Updatable {
  private waited = 0;
  private isWarned = false;

  constructor(private readonly app: BaseApp) {
    engine.host.onLeave(() => this.save());
  }

  secondUpdate(): void {
    this.waited += 1;
    if (this.waited >= pause) this.save();
    const { trouble } = engine.storage;
    if (trouble && !this.isWarned) this.warn(trouble);
  }

  private save(): void {
    const { app } = this;
    this.waited = 0;
    app.localStorageSystem.together(() => {
      void new SaveUserInfoCmd(app).send();
      void new SaveMergeCmd(app).send();
    });
  }

  private warn(trouble: 'full' | 'forbidden'): void {
    this.isWarned = true;
    this.app.alertSystem.show(earlyText(this.app, trouble), AlertInfo.CONFIRM);
  }
}
