import { BaseMediator } from '../../../../app/base-mediator';
import type { BaseSystem } from '../../../../app/base-system';
import { engine } from '../../../../engine';
import { GameState } from '../../../rules/entity/game-state';
import { BattleData } from '../../../rules/match/battle-data';

/** While a boss comes, and from his fall on, the picture is his alone. */
export class SpotlightMediator extends BaseMediator<BaseSystem<undefined, BattleData>> {
  override doInit(): Promise<void> {
    this.listen(this.stageData, BattleData.STATE_CHANGE, this.follow);
    this.listen(this.stageData, BattleData.BOSS_FALLS, this.fall);
    this.follow();
    return super.doInit();
  }

  override doStop(): Promise<void> {
    this.app.layerSystem.showBattleAlone(false);
    return super.doStop();
  }

  /** His crash and the cheers need no music; that of the victory comes with the result. */
  private fall(): void {
    engine.audio.stopMusic();
    this.follow();
  }

  private follow(): void {
    const { state, hasBossFallen } = this.stageData;
    this.app.layerSystem.showBattleAlone(state <= GameState.BossShow || hasBossFallen);
  }
}
