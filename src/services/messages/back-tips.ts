import { createView } from '../../engine/ui';
import { nativeShell } from '../bridge/shell';
import { feature } from '../feature';
import { ScreenMediator } from '../screen-mediator';

/** Asks whether the player wants to leave the game. */
export class BackTipsSystem extends feature({
  files: ['res/atlas/Loading.atlas'],
  createMediator: () => new BackTipsMediator(),
}) {}

export class BackTipsMediator extends ScreenMediator {
  readonly view = createView('common/BackTips');

  override doInit(): Promise<void> {
    const { view } = this;
    this.app.layerSystem.addToModuleLayer(view);
    this.app.touchSystem.Regist(this, view.btn_yes, () => nativeShell()?.exit());
    this.app.touchSystem.Regist(this, view.btn_no, this.close);
    return super.doInit();
  }
}
