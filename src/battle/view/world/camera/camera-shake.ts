import { engine } from '../../../../engine';
import type { Vector3 } from '../../../../engine/core/maths';

/** In seconds. */
const shakeTime = 0.18;
/** Swings a second. */
const rate = 17;

/** A blow that the camera feels: it swings for a moment, less and less. */
export class CameraShake {
  private distance = 0;
  private left = 0;
  private angle = 0;

  /** One that is still going on is not started anew, or a quick weapon would shake the camera for good. */
  start(distance: number): void {
    if (this.left > 0) return;
    this.distance = distance;
    this.left = shakeTime;
    this.angle = engine.random.next() * Math.PI * 2;
  }

  /** Moves a place by the present swing, across the picture. */
  move(place: Vector3, seconds: number): void {
    if (this.left <= 0) return;
    this.left -= seconds;
    const strength = Math.max(this.left / shakeTime, 0);
    const swing =
      Math.sin((shakeTime - this.left) * rate * Math.PI * 2) * this.distance * strength * strength;
    place.x += Math.cos(this.angle) * swing;
    place.y += Math.sin(this.angle) * swing;
  }
}
