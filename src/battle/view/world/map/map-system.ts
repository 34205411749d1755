import { WorldSystem } from '../world-system';

/** The walkable ground and the cameras. */
export class MapSystem extends WorldSystem {}
