/*
 * Fills the discount box with a fixed price and three items, each written to the icon, background
 * and count widgets that share its place number.
 */
import { samples } from '../samples';

export default samples({
  'DiscountsBox/DiscountsBox': (view, text) => {
    view.text_buy.text = text('Money', '1.99');
    for (const [place, icon, count] of [
      [1, '20001', '20'],
      [2, '888', '500'],
      [3, '20008', '5'],
    ] as const) {
      view[`image_icon_${place}`].skin = `Texture/ItemIcon/${icon}.png`;
      view[`image_bg_${place}`].skin = 'Texture/ItemIcon/bg4.png';
      view[`text_num_${place}`].text = count;
    }
  },
});
