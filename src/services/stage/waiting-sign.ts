import type { BaseApp } from '../../app/base-app';
import type { Updatable } from '../../app/updatable';
import { engine } from '../../engine';

/** Seconds without an answer after which a player begins to wonder. */
const patience = 0.7;

/** Tells the player that a screen or stage is on its way, where nothing else does. */
export class WaitingSign implements Updatable {
  private waited = 0;
  private isShown = false;

  constructor(private readonly app: BaseApp) {}

  frameUpdate(delta: number): void {
    this.waited = this.isNeeded ? this.waited + delta : 0;
    const isShown = this.waited >= patience;
    if (isShown !== this.isShown) engine.host.showWaiting(isShown);
    this.isShown = isShown;
  }

  private get isNeeded(): boolean {
    const { stage, transitionSystem } = this.app;
    if (!stage?.isAwaited || transitionSystem.isShown) return false;
    return stage.isStarted() || !stage.isBattleStage(); // the search for players covers the loading of a battle
  }
}
