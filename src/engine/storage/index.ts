export { TextStore } from './text-store';
