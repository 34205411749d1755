import { BattleSystem } from '../battle/mode/stage/battle-system';
import { GameState } from '../battle/rules/entity/game-state';
import { BattleData } from '../battle/rules/match/battle-data';
import { SoundDefine } from '../services/audio/sound-define';
import { GhostResultSystem } from './result/ghost-result-system';

/** Lets the battle's time pass, and opens the result when it is over. */
export class BattleGhostSystem extends BattleSystem {
  private battleData!: BattleData;

  override doInit(): Promise<void> {
    this.battleData = this.stageData;
    this.battleData.regist(BattleData.STATE_CHANGE, this, this.OnStateChange);
    return super.doInit();
  }

  override doStop(): Promise<void> {
    this.battleData?.unregist(BattleData.STATE_CHANGE, this);
    return super.doStop();
  }

  private OnStateChange(): void {
    const { state, battlePrepareData } = this.battleData;
    if (state === GameState.Settlement) this.stage.addSystem(new GhostResultSystem());
    if (state === GameState.GhostKingLose && battlePrepareData.isGhostMini)
      this.app.audioSystem.playSound(SoundDefine.SFX_GHOST_END);
  }
}
