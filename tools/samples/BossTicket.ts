import { overBattle } from '../battle-ground';
import { samples } from '../samples';

export default samples({
  'BossTicket/BossTicket': (view, text) => {
    overBattle(view);
    view.text_tip.text = text('BossTicket_desc');
  },
});
