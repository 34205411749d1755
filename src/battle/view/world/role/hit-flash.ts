import type { Object3D } from 'three';
import type { Vector3 } from '../../../../engine/core/maths';

/** In seconds. */
const length = 0.16;
const brightest = 0.75;
/** How much flatter and wider a body is at the moment of the blow. */
const squeeze = 0.14;

/** Lets a blow be seen: for a moment the one who took it shines and gives way. */
export class HitFlash {
  private left = 0;
  private readonly usual: Vector3;

  constructor(private readonly body: Object3D) {
    this.usual = body.scale.clone();
  }

  get isOver(): boolean {
    return this.left <= 0;
  }

  start(): void {
    this.left = length;
  }

  /** Answers how bright he shines now. */
  advance(seconds: number): number {
    this.left = Math.max(this.left - seconds, 0);
    const strength = this.left / length;
    const squeezed = squeeze * strength * Math.sin(strength * Math.PI);
    this.body.scale.set(1 + squeezed / 2, 1 - squeezed, 1 + squeezed / 2).multiply(this.usual);
    return strength * strength * brightest;
  }
}
