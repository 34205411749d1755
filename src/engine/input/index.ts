export { Keys, listenToKeys } from './keys';
export { listenToTouches } from './touch-screen';
