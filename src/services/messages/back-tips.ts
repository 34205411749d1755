import { BaseSystem } from '../../app/base-system';
import { GetLangStr } from '../../app/language';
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
    view.text_tips.text = GetLangStr('BackTips_tips');
    view.text_yes.text = GetLangStr('BackTips_yes');
    view.text_no.text = GetLangStr('BackTips_no');
    this.app.touchSystem.Regist(this, view.btn_yes, () => nativeShell()?.exit());
    this.app.touchSystem.Regist(this, view.btn_no, this.close);
    return super.doInit();
  }
}
