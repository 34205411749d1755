import type { BaseApp } from '../../app/base-app';
import type { RebirthChallengeConfig } from '../../data/config/campaign';
import { comesSoon } from '../../services/navigation/coming-soon';

/** Makes a battle out of what the player has chosen. */
export class BattlePrepareSystem {
  constructor(private readonly app: BaseApp) {}

  /** Starts a level of the campaign. */
  RebirthBattle(level: RebirthChallengeConfig): void {
    this.app.cpsSystem.EventRequest(`RebirthStage_${level.ID}`);
    comesSoon(this.app);
  }
}

declare module '../../app/services' {
  interface Services {
    battlePrepareSystem: BattlePrepareSystem;
  }
}
