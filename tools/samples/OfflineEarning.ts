/*
 * Shows offline earnings with fixed amounts and the close button hidden.
 */
import { samples } from '../samples';

export default samples({
  'OfflineEarning/OfflineEarning': (view) => {
    view.gold_txt.text = '308.6K';
    view.diamond_txt.text = '27';
    view.timer_img.skin = 'OfflineEarnings/4.png';
    view.close_Btn.visible = false;
  },
});
