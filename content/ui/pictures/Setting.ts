import { speech } from '../art/emblems';
import { list } from '../art/entries';
import { letter, music, shield, sound, vibration } from '../art/settings';
import { layers, pictures, put, toggle } from '../kit';

/** With air around it, so that a thumb hits it easily. */
const roomy = (lit: boolean) => layers(150, 92, put(toggle(lit), 7, 11, 136));

export default pictures({
  toggle_on: roomy(true),
  toggle_off: roomy(false),
  music: music(64),
  sound: sound(64),
  shake: vibration(64),
  privacy: shield(52),
  service: speech(52),
  mail: letter(150),
  copy: list(52),
});
