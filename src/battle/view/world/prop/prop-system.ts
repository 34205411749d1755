import { WorldSystem } from '../world-system';

/** The three gifts of an arena. */
export class PropSystem extends WorldSystem {}
