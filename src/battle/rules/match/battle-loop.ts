import { drawFrom } from '../../../app/utils/random';
import type { BattleData } from './battle-data';
import { GameState } from './game-state';

/** Seconds that every frame of the logic stands for, however fast the screen is. */
export const frameTime = 1 / 60;
const framesPerSecond = 60;
/** After a longer hitch the battle goes on where it was. */
const mostFrames = 6;

/** Lets a battle's time pass. */
export class BattleLoop {
  /** Seconds that passed on the screen but not yet in the battle. */
  private rest = 0;

  constructor(private readonly battleData: BattleData) {}

  /** Runs the frames that fit into the time since the last call. */
  frameUpdate(delta: number): void {
    this.rest = Math.min(this.rest + delta, mostFrames * frameTime);
    while (this.rest >= frameTime) {
      this.rest -= frameTime;
      this.step();
    }
  }

  /** Runs one frame. */
  step(): void {
    drawFrom(this.battleData.random, this.run);
  }

  private readonly run = (): void => {
    const { battleData } = this;
    battleData.passTime(frameTime);
    battleData.queue.frameUpdate(frameTime);
    battleData.parallelQueue.frameUpdate(frameTime);
    if (isStill(battleData.state)) battleData.entityComponent.cameraEntity?.frameUpdate(frameTime);
    else this.moveAll();
    if (battleData.frames % framesPerSecond === 0) {
      battleData.mode.secondUpdate();
      battleData.entityComponent.secondUpdate(1);
    }
  };

  private moveAll(): void {
    const { battleData } = this;
    battleData.mapInfo.frameUpdate(frameTime);
    battleData.warnComponent.frameUpdate(frameTime);
    battleData.fxComponent.frameUpdate(frameTime);
    battleData.entityComponent.frameUpdate(frameTime);
    battleData.bulletComponent.frameUpdate(frameTime);
    battleData.mode.frameUpdate(frameTime);
  }
}

/** States in which nobody moves. */
function isStill(state: GameState): boolean {
  return state <= GameState.GameStarAction || state === GameState.Revive || state === GameState.Settlement;
}
