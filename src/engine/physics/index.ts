export { Body, type Shape } from './body';
export { Contacts, type RayHit } from './contacts';
