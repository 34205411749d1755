import type { BaseSystem } from '../../../../app/base-system';
import { GetLangStr } from '../../../../app/language';
import { engine } from '../../../../engine';
import { createView } from '../../../../engine/ui';
import { ScreenMediator } from '../../../../services/screen-mediator';
import { GameState } from '../../../rules/entity/game-state';
import { BattleData } from '../../../rules/match/battle-data';

/** Milliseconds from the beginning of his entrance until he has landed, and until the camera leaves him. */
const landed = 1600;
const left = 3000;
const fadeTime = 200;

/** Says who has come, for as long as the camera stays with him. */
export class BossNameMediator extends ScreenMediator<BaseSystem<undefined, BattleData>> {
  readonly view = createView('Boss/BossName');

  override doInit(): Promise<void> {
    const { Name, Desc } = this.stageData.bossInfo!.roleConfig;
    this.view.text_name.text = GetLangStr(Name);
    this.view.text_about.text = GetLangStr(Desc);
    this.listen(this.stageData, BattleData.STATE_CHANGE, this.follow);
    return super.doInit();
  }

  protected override place(): void {
    this.app.layerSystem.addToTopLayer(this.view);
  }

  override doStart(): Promise<void> {
    this.view.alpha = 0;
    return super.doStart();
  }

  private follow(): void {
    if (this.stageData.isNotThisState(GameState.BossShow)) {
      this.system.removeBean(this);
      return;
    }
    engine.timers.once(landed, this, this.fadeIn);
    engine.timers.once(left, this, this.fadeOut);
  }

  private fadeOut(): void {
    engine.tweens.to(this.view, { alpha: 0 }, fadeTime);
  }
}
