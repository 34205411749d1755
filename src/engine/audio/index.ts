export { AudioPlayer } from './audio-player';
export { keepAudible } from './keep-audible';
