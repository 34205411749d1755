export { AudioPlayer } from './audio-player';
export { keepAudible } from './keep-audible';
export { type EffectOptions, Mixer } from './mixer';
