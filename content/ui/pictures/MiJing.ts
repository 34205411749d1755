/** The way into a secret realm, and what is needed there. */
import { portal } from '../art/houses';
import { bossTicket } from '../art/tickets';
import { icon, pictures } from '../kit';

export default pictures({
  portal: portal(320, false),
  ticket: bossTicket(64),
  rank: icon('trophy', 64),
});
