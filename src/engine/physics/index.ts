export { Body, type Shape } from './body';
export { Contacts } from './contacts';
