/** The way into a secret realm, and what is needed there. */
import { portal } from '../art/houses';
import { ticket } from '../art/treasure';
import { icon, pictures } from '../kit';

export default pictures({
  portal: portal(320, false),
  ticket: ticket('fanged-skull', '#ff9a7a', '#d92b3a', 64),
  rank: icon('trophy', 64),
});
