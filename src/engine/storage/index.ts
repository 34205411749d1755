export { keepStored } from './keep-stored';
export { TextStore } from './text-store';
