/*
 * Loads the fonts before it adds the mediator, so that no number is written in a font that is
 * still loading, and then counts off its single step of progress.
 */
import { BaseSystem } from '../../../../app/base-system';
import { Constants } from '../../../../app/constants';
import type { BattleData } from '../../../rules/match/battle-data';
import { DamageMediator } from './damage-mediator';

/** Numbers that rise from whoever is hit or healed. */
export class DamageSystem extends BaseSystem<undefined, BattleData> {
  override async doInit(): Promise<void> {
    this.total = 1;
    const fonts = [Constants.bmf_crit, Constants.bmf_common, Constants.bmf_cure];
    // Both lists come from one array, so path and name share an index.
    await this.app.assetSystem.loadFont(
      fonts.map((font) => `res/font/${font}.fnt`),
      fonts,
    );
    this.addMediator(new DamageMediator());
    this.current += 1;
    await super.doInit();
  }
}
