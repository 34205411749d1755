import type { BaseSystem } from '../../../../app/base-system';
import { GuideStep } from '../../../../data/guide-step';
import type { Timeline, UINode } from '../../../../engine/ui';
import { ScreenMediator } from '../../../../services/screen-mediator';
import { GameState } from '../../../rules/entity/game-state';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { BattleData } from '../../../rules/match/battle-data';

/** A choice for which the battle waits. The first one that counts is the only one. */
export abstract class ChoiceMediator extends ScreenMediator<BaseSystem<undefined, BattleData>> {
  abstract override readonly view: UINode & { ani1: Timeline };
  /** All that can be pressed. */
  protected abstract readonly controls: readonly UINode[];
  private hasChosen = false;

  protected get battleData(): BattleData {
    return this.stageData;
  }

  protected get player(): BattleEntity {
    return this.battleData.playerInfo;
  }

  override doInit(): Promise<void> {
    this.listen(this.battleData, BattleData.STATE_CHANGE, this.OnStateChange);
    return super.doInit();
  }

  /** It is seen when the battle waits for it. */
  protected override place(): void {}

  private OnStateChange(): void {
    if (this.battleData.isNotThisState(GameState.Prepare) || this.view.parent) return;
    this.isClick = false;
    this.fill();
    this.app.layerSystem.addToModuleLayer(this.view);
    this.view.ani1.play();
    const { appData, guideSystem } = this.app;
    if (appData.guideData.isInStep(GuideStep.SelectSkill)) guideSystem.guideRun();
  }

  protected abstract fill(): void;

  /** A choice is under way: nothing can be pressed until it has failed. */
  protected get isClick(): boolean {
    return this.hasChosen;
  }

  protected set isClick(hasChosen: boolean) {
    this.hasChosen = hasChosen;
    for (const control of this.controls) control.touch = hasChosen ? 'off' : 'on';
  }

  /** The battle goes on. An answer that comes later finds nobody here. */
  protected battle(): void {
    if (this.isStopped() || this.battleData.isNotThisState(GameState.Prepare)) return;
    // whoever picks before the hand comes learns to fight all the same
    const { appData, guideSystem } = this.app;
    if (appData.guideData.isInStep(GuideStep.SelectSkill)) guideSystem.guidePause();
    void this.app.layerSystem.dissolve(this.view);
    this.battleData.flowData.GoNextState();
    this.battleData.commit();
  }
}
