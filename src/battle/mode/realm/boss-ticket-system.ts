import { BaseSystem } from '../../../app/base-system';
import { BossTicketMeiator } from './boss-ticket-meiator';

/** Offers a ticket for the secret realm. */
export class BossTicketSystem extends BaseSystem {
  override async doInit(): Promise<void> {
    await this.app.assetSystem.load('res/atlas/BossTick.atlas');
    this.addMediator(new BossTicketMeiator());
    await super.doInit();
  }
}
