import { createView } from '../../../../engine/ui';
import { GameState } from '../../../rules/entity/game-state';
import { GhostOffer } from './ghost-offer';

const seconds = 30;

/** The ghost king has run out of time, and there are still minis. */
export class GhostKingAddTimeMediator extends GhostOffer {
  readonly view = createView('Revive/GhostKingAddTime');
  protected readonly textKey = 'GhostKingAddTime';
  protected readonly code = '961007';

  protected give(): void {
    const { ghostData } = this.battleData;
    ghostData?.addTime(seconds);
    ghostData?.commit();
    this.report(this.code);
  }

  /** The minis show themselves. */
  protected GameOver(): void {
    this.battleData.flowData.insertState(GameState.LookGhostMini);
  }
}
