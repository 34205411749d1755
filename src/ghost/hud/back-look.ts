/*
 * Shows a button while the player's view rests on somebody else. The look component drives it: its
 * change event shows or hides the view, and a tap resets the look. Meanwhile secondUpdate watches
 * the player's own fear and plays the animation when it grows too large.
 */
import type { BaseSystem } from '../../app/base-system';
import { ScreenAdapter } from '../../app/screen-adapter';
import type { Updatable } from '../../app/updatable';
import { LookComponent } from '../../battle/rules/entity/components/look-component';
import { GameState } from '../../battle/rules/entity/game-state';
import type { BattleData } from '../../battle/rules/match/battle-data';
import { fearOf } from '../../battle/rules/match/ghost/dread';
import { createView } from '../../engine/ui';
import { feature } from '../../services/feature';
import { ScreenMediator } from '../../services/screen-mediator';

export class BacklookSystem extends feature({
  files: ['res/atlas/Ghost.atlas'],
  // The arrow puts off the use of the class, which is declared further down and does not exist yet
  // when this line runs.
  createMediator: () => new BackLookMediator(),
}) {}

/** From so much fear on it is high time to look after oneself. */
const urgentFear = 0.3;

/** Brings the view back to whoever watches somebody else, and calls him when the king comes for him meanwhile. */
export class BackLookMediator extends ScreenMediator<BaseSystem<undefined, BattleData>> implements Updatable {
  readonly view = createView('Ghost/BackLook');

  override doInit(): Promise<void> {
    const { view, app } = this;
    ScreenAdapter.fit(view.adapter);
    // Hidden until the look changes for the first time.
    view.visible = false;
    app.layerSystem.addToModuleLayer(view);
    app.touchSystem.Regist(this, view.btn_backLook, this.OnClickBackLook);
    this.listen(
      this.stageData.playerInfo.lookCompnent,
      LookComponent.LOOK_ENTITY_CHANGE,
      this.OnLookEntityChanged,
    );
    this.runFrames(this);
    return super.doInit();
  }

  secondUpdate(): void {
    // Needs more than 0.3: at exactly 0.3 the button stays calm.
    if (this.view.visible && fearOf(this.stageData.playerInfo) > urgentFear) this.view.ani1.play();
  }

  private OnLookEntityChanged(): void {
    const { playerInfo, state } = this.stageData;
    const isOpen = state === GameState.Fight || state === GameState.GhostPrepare;
    this.view.visible = isOpen && playerInfo.lookCompnent.lookEntity !== playerInfo;
  }

  private OnClickBackLook(): void {
    // Leaves the hiding to OnLookEntityChanged, so that the view has one place that decides
    // whether it is seen.
    this.stageData.playerInfo.lookCompnent.resetLookEntity();
  }
}
