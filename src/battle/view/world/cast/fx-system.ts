import { WorldSystem } from '../world-system';

/** Effects of skills. */
export class FxSystem extends WorldSystem {}
