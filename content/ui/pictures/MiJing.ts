/** The way into a secret realm, and what is needed there. */
import { trophy } from '../art/entries';
import { portal } from '../art/houses';
import { bossTicket } from '../art/tickets';
import { pictures } from '../kit';

export default pictures({
  portal: portal(320, false),
  ticket: bossTicket(64),
  rank: trophy(64),
});
