import { gift, list } from '../art/entries';
import { icon, layers, pictures, put, sign, toggle } from '../kit';

/** With air around it, so that a thumb hits it easily. */
const roomy = (lit: boolean) => layers(150, 92, put(toggle(lit), 7, 11, 136));

export default pictures({
  toggle_on: roomy(true),
  toggle_off: roomy(false),
  music: sign('musical-notes', 64, '#ff7ab4', 4),
  sound: icon('speaker-high-volume', 64),
  shake: icon('vibration-mode', 64),
  privacy: icon('shield', 52),
  service: icon('speech-balloon', 52),
  gift: gift(64),
  mail: icon('envelope-with-arrow', 150),
  copy: list(52),
});
