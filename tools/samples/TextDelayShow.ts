/*
 * Puts one text into the screen's single filled label.
 */
import { samples } from '../samples';

export default samples({
  'TextDelayShow/TextDelayShow': (view, text) => {
    view.text_str.text = text('TextDelayShow_Info');
  },
});
