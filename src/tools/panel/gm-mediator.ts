/*
 * Puts the developer panel on the top layer and ties its buttons to the tools of four tables.
 * Every tool gets the same `desk` when its button is pressed, and so reaches the app, the fields
 * and the system without knowing the mediator. The plane starts hidden, and `BtnGM` toggles it.
 */
import { createView } from '../../engine/ui';
import { ScreenMediator } from '../../services/screen-mediator';
import { battleTools } from './battle-tools';
import type { Desk, Tools } from './desk';
import type { GMSystem } from './gm-system';
import { itemTools } from './item-tools';
import { playerTools } from './player-tools';

const panelTools: Tools = {
  BtnGM: ({ view }) => {
    view.plane.visible = !view.plane.visible;
  },
  btnBossSkillTest: ({ system }) => system.ChangeBossSkillTest(),
};

export class GMMediator extends ScreenMediator<GMSystem> {
  readonly view = createView('GM/GMView');

  override doInit(): Promise<void> {
    const { view, app, system } = this;
    const desk: Desk = { view, app, system };
    // The keys are names of buttons in the view. If two tables had the same one, the later table
    // would win.
    const tools: Tools = { ...panelTools, ...playerTools, ...itemTools, ...battleTools };
    for (const [name, use] of Object.entries(tools)) {
      const button = view[name as keyof Tools];
      app.touchSystem.Regist(this, button, () => use(desk), undefined, undefined, undefined, false);
    }
    view.plane.visible = false;
    app.layerSystem.addToTopLayer(view);
    return super.doInit();
  }
}
