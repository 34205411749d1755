import { WorldSystem } from '../world-system';

/** Boxes to break. */
export class BoxSystem extends WorldSystem {}
