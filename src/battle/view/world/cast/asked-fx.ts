import { type Point, Vector3 } from '../../../../engine/core/maths';
import type { Seen } from './fx-item-mediator';

/** An effect that somebody asked for by the name of its model: at a place, or with whoever moves. */
export class AskedFx implements Seen {
  moveComponent: Seen['moveComponent'];
  readonly scaleComponent = { scale: new Vector3(1, 1, 1) };
  /** Seconds. */
  left = 0;
  private readonly place = { pos: new Vector3(), forward: new Vector3() };

  constructor() {
    this.moveComponent = this.place;
  }

  beginAt(pos: Point, forward: Point, seconds: number): this {
    this.place.pos.copy(pos);
    this.place.forward.copy(forward);
    return this.beginWith(this.place, seconds);
  }

  beginWith(followed: Seen['moveComponent'], seconds: number): this {
    this.moveComponent = followed;
    this.left = seconds;
    return this;
  }
}
