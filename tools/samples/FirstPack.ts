/*
 * Fills the first-purchase pack: a price, then a label, a tip and two items for each of three
 * days.
 */
import { samples } from '../samples';

const items = [
  ['107', 'clothe_1_1'],
  ['head_1_1', 'legs_1_1'],
  ['shoe_1_1', 'ring_1_1'],
] as const;

export default samples({
  'FirstPack/FirstPack': (view, text) => {
    view.text_buy.text = text('Money', '0.99');
    for (const day of [1, 2, 3] as const) {
      view[`text_day_${day}`].text = text(`FirstPack_day_${day}`);
      view[`text_tip_${day}`].text = text(`FirstPack_tip_${day}`);
      for (const place of [1, 2] as const) {
        view[`image_icon_${day}_${place}`].skin = `Texture/ItemIcon/${items[day - 1]![place - 1]}.png`;
        // Only the first item of day one gets background 4; the other five get 1.
        view[`image_bg_${day}_${place}`].skin = `Texture/ItemIcon/bg${day === 1 && place === 1 ? 4 : 1}.png`;
      }
    }
    // Both items of day one are masked, the rest keep their state.
    view.image_mask_1_1.visible = view.image_mask_1_2.visible = true;
  },
});
