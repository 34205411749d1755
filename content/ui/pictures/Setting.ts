import { icon, pictures } from '../kit';

export default pictures({
  music: icon('musical-notes', 64),
  sound: icon('speaker-high-volume', 64),
  shake: icon('vibration-mode', 64),
  privacy: icon('shield', 52),
  service: icon('speech-balloon', 52),
  gift: icon('wrapped-gift', 64),
  mail: icon('envelope-with-arrow', 150),
  copy: icon('clipboard', 52),
});
