import { BaseSystem } from '../../../app/base-system';
import type { Updatable } from '../../../app/updatable';
import type { BattleData } from '../../rules/match/battle-data';
import { BattleLoop } from '../../rules/match/battle-loop';

/** Lets the battle's time pass with the game's. */
export class BattleSystem extends BaseSystem<undefined, BattleData> implements Updatable {
  private loop!: BattleLoop;

  override doInit(): Promise<void> {
    this.loop = new BattleLoop(this.stageData);
    return super.doInit();
  }

  override async doStart(): Promise<void> {
    this.runFrames(this);
    await super.doStart();
  }

  frameUpdate(): void {
    this.loop.step();
  }
}
