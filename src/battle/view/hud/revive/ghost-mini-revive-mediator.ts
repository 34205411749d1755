import { DelayAction } from '../../../../app/actions';
import { SkillInfo } from '../../../../data/stats/skill-info';
import { createView } from '../../../../engine/ui';
import { SkillExecutor } from '../../../rules/skill/skill-executor';
import { GhostOffer } from './ghost-offer';

/** Makes the mini hard to catch for a moment. */
const hiddenFlight = '40004';
/** Seconds until the result, for whoever gives up. */
const resultDelay = 3;

/** The ghost king has caught the player. */
export class GhostMiniReviveMediator extends GhostOffer {
  readonly view = createView('Revive/GhostMiniRevive');
  protected readonly textKey = 'GhostMiniRevive';
  protected readonly code = '962007';

  protected give(): void {
    const { player } = this;
    player.revive(this.battleData);
    // not in his next frame: others may look before it
    SkillExecutor.ExecuteSkill(player, player, new SkillInfo(hiddenFlight));
  }

  protected GameOver(): void {
    const { flowData, queue } = this.battleData;
    this.battleData.isDecided = true;
    queue.addAction(new DelayAction(resultDelay, flowData, flowData.GoNextState));
  }
}
