import type { Clock } from '../core/clock';
import type { FrameLoop } from '../core/frame-loop';

/** The 3D part of the game. */
export class World {
  constructor(
    readonly loop: FrameLoop,
    readonly clock: Clock,
  ) {}
}
