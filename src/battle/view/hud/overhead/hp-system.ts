import { BaseSystem } from '../../../../app/base-system';
import type { BattleData } from '../../../rules/match/battle-data';
import { BoxHpMediator } from './box-hp-mediator';
import { HpMediator } from './hp-mediator';

/** Hit points over everyone and every box. */
export class HpSystem extends BaseSystem<undefined, BattleData> {
  override async doInit(): Promise<void> {
    this.total = 1;
    await this.app.assetSystem.load(['res/atlas/Battle.atlas', 'res/atlas/Texture/DanIcon/battleDan.atlas']);
    // the bars of fighters lie over those of boxes
    this.addMediator(new BoxHpMediator());
    this.addMediator(new HpMediator());
    this.current += 1;
    await super.doInit();
  }
}
