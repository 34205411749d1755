/*
 * Marks days 1 and 2 with masks and lights up 3.
 */
import { samples } from '../samples';

export default samples({
  'Sign/Sign': (view) => {
    view.mask_1.visible = true;
    view.mask_2.visible = true;
    view.Light_3.visible = true;
    view.count_1.text = '100';
    view.count_6.text = '300';
  },
});
