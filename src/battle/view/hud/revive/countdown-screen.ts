import type { Updatable } from '../../../../app/updatable';
import type { Label, UINode } from '../../../../engine/ui';
import { GameState } from '../../../rules/entity/game-state';
import { BattleData } from '../../../rules/match/battle-data';
import { ReviveScreen } from './revive-screen';

/** An offer that runs out while the battle goes on around the fallen hero. */
export abstract class CountdownScreen extends ReviveScreen implements Updatable {
  abstract override readonly view: UINode & { text_time: Label };
  /** Seconds left. */
  protected timer = 0;

  override doInit(): Promise<void> {
    this.listen(this.battleData, BattleData.STATE_CHANGE, this.OnStateChange);
    this.listen(this.battleData, BattleData.BOSS_FALLS, this.close);
    this.runFrames(this);
    this.showTimer();
    return super.doInit();
  }

  /** The others have ended the battle. */
  private OnStateChange(): void {
    if (this.battleData.state >= GameState.GameOver) this.close();
  }

  frameUpdate(delta: number): void {
    if (this.timer <= 0) return;
    this.timer -= delta;
    this.showTimer();
    if (this.timer <= 0) this.timeOver();
  }

  protected showTimer(): void {
    this.view.text_time.text = String(Math.max(0, Math.ceil(this.timer)));
  }

  protected abstract timeOver(): void;

  /** Whether somebody can still come back to this battle. */
  protected get isOpen(): boolean {
    const { battleData } = this;
    return !this.isStopped() && battleData.isThisState(GameState.Fight) && !battleData.hasBossFallen;
  }

  protected Revive(): void {
    this.timer = 0;
    this.player.revive(this.battleData);
    this.close();
  }
}
