export { World } from './world';
