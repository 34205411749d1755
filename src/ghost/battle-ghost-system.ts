import { BattleSystem } from '../battle/mode/stage/battle-system';
import { GameState } from '../battle/rules/entity/game-state';
import { BattleData } from '../battle/rules/match/battle-data';
import { GuideStep } from '../data/guide-step';
import { SoundDefine } from '../services/audio/sound-define';
import { GhostResultSystem } from './result/ghost-result-system';
import { type Outcome, settle } from './result/outcome';

/** Lets the battle's time pass, and opens the result when it is over. */
export class BattleGhostSystem extends BattleSystem {
  private battleData!: BattleData;
  private outcome: Outcome | null = null;

  override doInit(): Promise<void> {
    this.battleData = this.stageData;
    this.listen(this.battleData, BattleData.DECIDED, this.settle);
    this.listen(this.battleData, BattleData.STATE_CHANGE, this.OnStateChange);
    return super.doInit();
  }

  private settle(): Outcome {
    const { app, battleData } = this;
    this.outcome ??= app.localStorageSystem.together(() => {
      this.endGuidePart();
      return settle(app, battleData);
    });
    return this.outcome;
  }

  /** The first game of hide-and-seek ends the tutorial's first part. */
  private endGuidePart(): void {
    const { appData, guideSystem, localStorageSystem } = this.app;
    if (appData.guideData.inGuide) localStorageSystem.SetInt('isFirstBattle', 1);
    guideSystem.guideUpTo(GuideStep.UseObserve);
  }

  private OnStateChange(): void {
    const { state, battlePrepareData } = this.battleData;
    if (state === GameState.Settlement) this.stage.addSystem(new GhostResultSystem(this.settle()));
    if (state === GameState.GhostKingLose && battlePrepareData.isGhostMini)
      this.app.audioSystem.playSound(SoundDefine.SFX_GHOST_END);
  }
}
