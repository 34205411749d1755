/*
 * Fills the rank reward list for a player whose standing is fixed in own. Each row's state
 * (reached, open, finished, current) is worked out by comparing its rank with that standing, and
 * the widgets are then switched from those flags. The prizes table supplies what each rank gives.
 */
import { samples } from '../samples';

const own = { dan: 6, stars: 2 };
const prizes = [
  ['ItemIcon/31001', '10018', 2],
  ['RoleIcon/104', '', 3],
  ['ItemIcon/31002', '10021', 1],
  ['ItemIcon/888', '888', 50],
  ['RoleIcon/106', '', 4],
  ['ItemIcon/20006', '20006', 1],
  ['ItemIcon/31004', 'ring_1_3', 1],
  ['RoleIcon/105', '', 5],
  ['ItemIcon/31005', '1009', 1],
] as const;

export default samples({
  'Dan/DanReward': (view, text) => {
    view.list.renderHandler = (cell, index) => {
      // Rows start at rank 2, so the nine prizes cover ranks 2 to 10.
      const dan = index + 2;
      const [place, icon, count] = prizes[index]!;
      // An empty icon marks a hero prize; its third value then picks the frame's background
      // instead of being a count.
      const isHero = !icon;
      const isReached = dan <= own.dan;
      // With own.dan at 6, ranks 5 and 6 are open, 2 to 4 are finished and 7 to 10 stay locked.
      const isOpen = isReached && dan > 4;
      const stars = dan < 3 ? 2 : 3;
      cell.DanIcon.skin = `Dan/duanwei${[1, 2, 2, 3, 3, 3, 4, 4, 4, 4][dan - 1]}.png`;
      cell.DanName.text = text(`dan_${dan}_Name`);
      // Centres the name on x 185; the text must be set first, because contentWidth depends on it.
      cell.DanName.x = 185 - cell.DanName.contentWidth / 2;
      cell.RewardIcon.visible = !isHero;
      cell.RewardIcon.skin = `Texture/ItemIcon/${icon || '888'}.png`;
      cell.roleFrame_img.visible = isHero;
      if (isHero) {
        cell.roleFrame_img.Icon.skin = `Texture/${place}.png`;
        cell.roleFrame_img.RoleBg.skin = `Texture/ItemIcon/bg${count}.png`;
      }
      cell.RewardName.text = isHero ? text(`role_${place.slice(-3)}_Name`) : String(count);
      cell.text_light.visible = cell.HightLight.visible = cell.Redpoint.visible = isOpen;
      cell.Text_bg.visible = !isOpen;
      cell.Text_bg.skin = `Dan/image_circlestar_${isReached ? 'gold' : 'grey'}.png`;
      cell.lockedMask.visible = !isReached;
      cell.Finished.visible = isReached && !isOpen;
      cell.current_dan.visible = dan === own.dan;
      cell.Img_lineLight.visible = isReached;
      cell.adIcon_img.visible = dan !== 5 && dan !== 7;
      cell.starBox.children.forEach((star, i) => {
        star.visible = i < stars;
        // Spreads the visible stars evenly about the centre: three land at -40, 0 and 40, two at
        // -20 and 20.
        star.centerX = (2 * i - (stars - 1)) * 20;
        const isLit = dan < own.dan || (dan === own.dan && i < own.stars);
        Object.assign(star, { skin: `Dan/${isLit ? 'star' : 'grayStar'}.png` });
      });
    };
    view.list.array = [...prizes];
  },
});
