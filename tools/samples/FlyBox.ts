/*
 * Fills the fly box's reward list with three items; icon, background and count come from parallel
 * arrays, so their orders must match.
 */
import { samples } from '../samples';

export default samples({
  'FlyBox/FlyBoxView': (view) => {
    view.rewardList.renderHandler = (cell, index) => {
      cell.icon.skin = `Texture/ItemIcon/${['666', '888', '20001'][index]}.png`;
      cell.bg.skin = `Texture/ItemIcon/bg${[2, 4, 4][index]}.png`;
      cell.count_txt.text = ['64.2K', '60', '2'][index]!;
    };
    view.rewardList.array = [1, 2, 3];
  },
});
