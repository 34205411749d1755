/*
 * Shows the boss ticket view with no data of its own, only passing it to overBattle.
 */
import { overBattle } from '../battle-ground';
import { samples } from '../samples';

export default samples({
  'BossTicket/BossTicket': (view) => {
    overBattle(view);
  },
});
