/*
 * Shows the time left in the hunt and starts the tutorial step about watching the king. Each
 * change of the battle time runs through one handler, which redraws the clock and then checks the
 * tutorial. A change of state is only used to take the clock away once an ending begins. The
 * mediator keeps no time of its own: it reads the surplus from the ghost data, which must exist
 * before it starts.
 */
import { BaseSystem } from '../../app/base-system';
import { ScreenAdapter } from '../../app/screen-adapter';
import { GameState } from '../../battle/rules/entity/game-state';
import { RoleType } from '../../battle/rules/entity/kinds';
import { BattleData } from '../../battle/rules/match/battle-data';
import { GhostData } from '../../battle/rules/match/ghost/ghost-data';
import { GuideStep } from '../../data/guide-step';
import { GuideData } from '../../data/records/guide-data';
import { createView } from '../../engine/ui';
import { ScreenMediator } from '../../services/screen-mediator';
import { ClockFace } from './clock-face';

/** The game is over, and its last scenes are shown without anything over them. */
export const endings = [GameState.LookGhostMini, GameState.GhostKingWin, GameState.GhostKingLose];

/** How long the hunt still lasts. One clock serves a battle, also when the player comes back to it. */
export class GhostUISystem extends BaseSystem<undefined, BattleData> {
  override doInit(): Promise<void> {
    this.addMediator(new GhostUIMediator());
    return super.doInit();
  }
}

export class GhostUIMediator extends ScreenMediator<GhostUISystem> {
  readonly view = createView('Ghost/GhostTime');
  private battleData!: BattleData;
  private ghostData!: GhostData;
  private clock!: ClockFace;

  override doInit(): Promise<void> {
    this.battleData = this.stageData;
    this.ghostData = this.battleData.ghostData!;
    this.clock = new ClockFace(this.app, this.view);
    ScreenAdapter.fit(this.view.adapter);
    this.listen(this.ghostData, GhostData.BATTLE_TIME_CHANGED, this.OnBattleTimeChanged);
    this.listen(this.battleData, BattleData.STATE_CHANGE, this.OnStateChanged);
    // Called once by hand, so that the clock shows the right time before the first change is
    // announced, also for a player who comes back in the middle of a hunt.
    this.OnBattleTimeChanged();
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.app.layerSystem.addToModuleLayer(this.view);
    return super.doStart();
  }

  private OnBattleTimeChanged(): void {
    this.clock.show(this.ghostData.battleSurplusTime);
    this.checkGuide();
  }

  /** After a few seconds the tutorial shows how to watch the ghost king. */
  private checkGuide(): void {
    const { appData, guideSystem } = this.app;
    const { lookEntity } = this.battleData.playerInfo.lookCompnent;
    // The time has to match exactly, so the step can start only on the change that lands on this
    // value, not on a later one.
    const isTime = this.ghostData.battleTime === GuideData.GUIDE_USE_OBSERVE_TIME;
    const isNew = appData.guideData.guideIndex <= GuideStep.UseObserve;
    if (!isTime || !isNew || lookEntity.IsNotRoleType(RoleType.GhostMini)) return;
    // Whoever is still at an earlier step is moved forward to this one; whoever is past it has
    // already been turned away above.
    appData.guideData.guideIndex = GuideStep.UseObserve;
    guideSystem.guideRun();
  }

  private OnStateChanged(): void {
    // Nothing here makes the view visible again, so an ending hides it for good.
    if (endings.includes(this.battleData.state)) this.view.visible = false;
  }
}
