import { engine } from '../../../engine';
import { type Point, Vector3 } from '../../../engine/core/maths';

/** Whoever gets further than this in one frame has not walked there; nobody should see him fly. */
const jump = 2;

/**
 * Where something of a battle is to be seen. The battle goes on in frames of its own, so everything is drawn on its way
 * from the last but one of them to the last.
 */
export class ShownPlace extends Vector3 {
  private readonly before = new Vector3();
  private readonly latest = new Vector3();
  private beforeFrame = 0;
  private latestFrame = -1;
  /** What is shown, counted in frames. It never goes back, or all would tremble in a battle that halts. */
  private moment = 0;

  /** Puts it at once where it belongs. */
  jumpTo(place: Point, frame: number): this {
    this.latest.copy(place);
    this.before.copy(place);
    this.beforeFrame = this.latestFrame = this.moment = frame;
    return this.copy(place);
  }

  /** Call it once for each picture, with the number of the battle's latest frame. */
  follow(place: Point, frame: number): this {
    if (this.latestFrame < 0) return this.jumpTo(place, frame);
    if (frame !== this.latestFrame) {
      this.before.copy(this.latest);
      this.beforeFrame = this.latestFrame;
      this.latestFrame = frame;
    }
    this.latest.copy(place);
    const passed = this.latestFrame - this.beforeFrame;
    if (!passed || this.before.distanceTo(this.latest) > jump * passed) return this.jumpTo(place, frame);
    this.moment = Math.max(this.moment, frame - 1 + engine.pace.part);
    return this.lerpVectors(this.before, this.latest, (this.moment - this.beforeFrame) / passed);
  }
}
