import { WorldSystem } from '../world-system';

/** The circle that closes. */
export class SafeAreaSystem extends WorldSystem {}
