import { WorldSystem } from '../world-system';

/** What falls to whoever earned it. */
export class DropSystem extends WorldSystem {}
