import type { Scene } from 'three';
import { SoundDefine } from '../../../services/audio/sound-define';
import { ArrowSystem, BossUISystem, DamageSystem } from '../../view/hud';
import { BoxSystem, RoleSystem } from '../../view/world';
import { BattleBossSystem } from '../realm/battle-boss-system';
import { BattleStage } from './battle-stage';

/** The player and his mates against a boss of the secret realm. */
export class BattleBossStage extends BattleStage {
  protected override readonly music = SoundDefine.Battle_Boss;

  protected override addSystems(scene: Scene): void {
    super.addSystems(scene);
    this.addSystem(new BattleBossSystem());
    this.addSystem(new BossUISystem());
    this.addSystem(new BoxSystem(scene));
    this.addSystem(new RoleSystem(scene));
    this.addSystem(new ArrowSystem());
    this.addSystem(new DamageSystem());
  }
}
