import type { Object3D } from 'three';
import type { Vector3 } from '../../../../engine/core/maths';

/** Seconds of a flash, and until the next one: who is struck all the time would shine all the time. */
const flashTime = 0.16;
const restTime = 0.2;
/** How much flatter and wider a body is at the moment of the blow. */
const squeeze = 0.14;

/** Lets a blow be seen: for a moment the one who took it shines and gives way. */
export class HitFlash {
  private left = -restTime;
  private readonly usual: Vector3;

  constructor(
    private readonly body: Object3D,
    private readonly brightest: number,
  ) {
    this.usual = body.scale.clone();
  }

  get isOver(): boolean {
    return this.left <= -restTime;
  }

  start(): void {
    if (this.isOver) this.left = flashTime;
  }

  /** Answers how bright he shines now. */
  advance(seconds: number): number {
    this.left -= seconds;
    const strength = Math.max(this.left / flashTime, 0);
    const squeezed = squeeze * strength * Math.sin(strength * Math.PI);
    this.body.scale.set(1 + squeezed / 2, 1 - squeezed, 1 + squeezed / 2).multiply(this.usual);
    return strength * strength * this.brightest;
  }
}
