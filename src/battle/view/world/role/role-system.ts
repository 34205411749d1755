import { WorldSystem } from '../world-system';

/** Everyone who fights. */
export class RoleSystem extends WorldSystem {}
