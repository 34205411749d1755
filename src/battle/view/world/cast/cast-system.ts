import { WorldSystem } from '../world-system';

/** What flies and what warns. */
export class CastSystem extends WorldSystem {}
