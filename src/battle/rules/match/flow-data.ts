import { LogicData } from '../../../app/logic-data';
import type { GameState } from '../entity/game-state';
import type { BattleData } from './battle-data';

/** The states that a battle walks through. */
export class FlowData extends LogicData {
  readonly stateList: GameState[] = [];
  /** Place of the current state; -1 before the first. */
  index = -1;

  constructor(readonly battleData: BattleData) {
    super();
  }

  addState(state: GameState): void {
    this.stateList.push(state);
  }

  /** The state comes right after the current one. */
  addNextState(state: GameState): void {
    this.stateList.splice(this.index + 1, 0, state);
  }

  /** Enters this state now; what was to follow comes after it. */
  insertState(state: GameState): void {
    this.addNextState(state);
    this.GoNextState();
  }

  /** The last state stays. */
  GoNextState(): void {
    this.index = Math.min(this.index + 1, this.stateList.length - 1);
    this.enter();
  }

  getCurrentState(): GameState | undefined {
    return this.stateList[this.index];
  }

  /** To the first place that has the state; without one nothing changes. */
  jumpToState(state: GameState): void {
    const index = this.stateList.indexOf(state);
    if (index < 0) return;
    this.index = index;
    this.enter();
  }

  private enter(): void {
    const state = this.getCurrentState();
    if (state === undefined) return;
    this.battleData.state = state;
    this.battleData.commit();
  }
}
