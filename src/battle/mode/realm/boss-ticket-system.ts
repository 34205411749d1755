import { feature } from '../../../services/feature';
import { BossTicketMeiator } from './boss-ticket-meiator';

/** Offers a ticket for the secret realm. */
export class BossTicketSystem extends feature({
  files: ['res/atlas/BossTick.atlas'],
  createMediator: () => new BossTicketMeiator(),
}) {}
