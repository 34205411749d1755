import type { Scene } from 'three';
import { ArrowSystem, DamageSystem } from '../../view/hud';
import { BoxSystem, RoleSystem } from '../../view/world';
import { BattleRsltSystem } from '../result/battle-rslt-system';
import { BattleRsltUIData } from '../result/battle-rslt-ui-data';
import { BattleStage } from './battle-stage';
import { BattleSystem } from './battle-system';

/** A fight in the arena. */
export class BattlePvPStage extends BattleStage {
  protected override addSystems(scene: Scene): void {
    this.addSystem(new BattleSystem());
    this.addSystem(new BoxSystem(scene));
    this.addSystem(new RoleSystem(scene));
    super.addSystems(scene);
    const playOn = () => this.app.runWithStage(new BattlePvPStage(), this.stageData);
    this.addSystem(new BattleRsltSystem(playOn), new BattleRsltUIData());
    this.addSystem(new ArrowSystem());
    this.addSystem(new DamageSystem());
  }
}

/** The same for a level of the campaign. */
export class BattlePvPRebirthStage extends BattlePvPStage {}
