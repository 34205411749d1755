import { BaseSystem } from '../../app/base-system';
import { createView } from '../../engine/ui';
import { nativeShell } from '../bridge/shell';
import { ScreenMediator } from '../screen-mediator';

/** Asks whether the player wants to leave the game. */
export class BackTipsSystem extends BaseSystem {
  override async doInit(): Promise<void> {
    await this.app.assetSystem.load('res/atlas/Loading.atlas');
    this.addMediator(new BackTipsMediator());
    await super.doInit();
  }
}

export class BackTipsMediator extends ScreenMediator<BackTipsSystem> {
  readonly view = createView('common/BackTips');

  override doInit(): Promise<void> {
    const { view } = this;
    this.app.layerSystem.addToModuleLayer(view);
    this.app.touchSystem.Regist(this, view.btn_yes, () => nativeShell()?.exit());
    this.app.touchSystem.Regist(this, view.btn_no, this.close);
    return super.doInit();
  }
}
