import { drawFrom } from '../../../app/utils/random';
import { GameState } from '../entity/game-state';
import type { BattleData } from './battle-data';

/** Seconds. */
export const frameTime = 1 / 60;
const framesPerSecond = 60;

/** Lets a battle's time pass. */
export class BattleLoop {
  private isTold = false;

  constructor(private readonly battleData: BattleData) {}

  /** Runs one frame, whatever time the caller's stands for. */
  step(): void {
    const { battleData } = this;
    drawFrom(battleData.random, this.run);
    if (!battleData.isDecided || this.isTold) return;
    this.isTold = true;
    battleData.tellDecided();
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
