import type { BaseApp } from '../app/base-app';
import type { Updatable } from '../app/updatable';
import { isToday } from '../app/utils/calendar';
import { MILLIS_PER_HOUR } from '../app/utils/time-span';
import { engine } from '../engine';

/** Milliseconds until the next try. */
const pause = 10_000;

/**
 * Phones keep a page in memory for days, but what a new day brings, and what the board earned meanwhile, comes with a start.
 * So the game begins anew for who turns back to it after an hour or on another day, as soon as that costs him nothing.
 */
export class FreshStart implements Updatable {
  private isDue = false;

  constructor(private readonly app: BaseApp) {
    engine.host.onReturn(() => {
      this.isDue = !isToday(app.appData.userInfo.lastLoginTime) || this.sleptLong();
      this.secondUpdate();
    });
  }

  secondUpdate(): void {
    if (!this.isDue || !this.mayBegin()) return;
    this.isDue = false;
    void engine.host.beginAnew(this.mayBegin);
    // a phone that wakes may have no line yet, and a battle may begin before the answer
    engine.timers.once(pause, this, () => {
      this.isDue = true;
    });
  }

  /** The game's own time stands still in a sleeping phone. */
  private sleptLong(): boolean {
    return Date.now() - this.app.updateSystem.localTime > MILLIS_PER_HOUR;
  }

  private readonly mayBegin = (): boolean => {
    const { stage, transitionSystem, adSystem, waitSystem } = this.app;
    const isLoading = !stage?.isStarted() || transitionSystem.isShown;
    const isAsking = adSystem.isBusy || waitSystem.isAwaited('payment');
    return !engine.isAtStake && !isLoading && !isAsking;
  };
}
