/*
 * Puts a fixed diamond amount into each of the two currency-buying views.
 */
import { samples } from '../samples';

export default samples({
  'BuyCurrency/BuyCoin': (view) => {
    view.diamond_txt.text = '128.6K';
  },
  'BuyCurrency/BuyDiamond': (view) => {
    view.diamond_txt.text = '30';
  },
});
