/*
 * Loads the boss atlas, then sets up the mediators for the boss panel, its fainting, the spotlight
 * and the name display.
 */
import { BaseSystem } from '../../../../app/base-system';
import type { BattleData } from '../../../rules/match/battle-data';
import { FaintControls } from '../controls/faint-controls';
import { BossNameMediator } from './boss-name-mediator';
import { BossUI } from './boss-ui';
import { SpotlightMediator } from './spotlight-mediator';

/** The boss's hit points, and who has hurt him most. */
export class BossUISystem extends BaseSystem<undefined, BattleData> {
  override async doInit(): Promise<void> {
    this.total = 1;
    await this.app.assetSystem.load('res/atlas/Boss.atlas');
    const panel = new BossUI();
    this.addMediator(panel);
    // Comes after the panel, whose view and ranking it takes.
    this.addMediator(new FaintControls(panel.view, [panel.view.ranking]));
    this.addMediator(new SpotlightMediator());
    this.addMediator(new BossNameMediator());
    // The single unit of progress counts once the atlas is loaded and the mediators are added.
    this.current += 1;
    await super.doInit();
  }
}
