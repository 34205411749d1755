import type { Mesh, Object3D } from 'three';
import type { Animator } from './animator';
import { ToonMaterial } from './look';
import { type Mood, moods } from './moods';

/** In seconds. */
const betweenBlinks = 3.4;
const blinkLength = 0.13;

const hurt = /_(Hited|Die|Down|Trapped|Defeated(_Idle)?)$/;
const happy = /_Victory$/;

let faces = 0;

/** Lets a figure blink now and then, and look as its motion feels. */
export class Face {
  /** Nobody blinks at the same time as the others. */
  private time = (++faces * 1.37) % betweenBlinks;

  constructor(
    private readonly material: ToonMaterial,
    private readonly animator: Animator,
  ) {}

  advance(seconds: number): void {
    this.time = (this.time + seconds) % betweenBlinks;
    const [across, down] = moods[this.mood];
    this.material.pictureShift.value.set(across, down);
  }

  get mood(): Mood {
    const { state } = this.animator;
    if (hurt.test(state)) return 'hurt';
    if (happy.test(state)) return 'happy';
    return this.time < blinkLength ? 'blink' : 'open';
  }
}

/** The face of a figure, if it has one. */
export function findFace(figure: Object3D, animator: Animator): Face | undefined {
  const mesh = figure.children.find(({ name }) => name === 'Face') as Mesh | undefined;
  return mesh?.material instanceof ToonMaterial ? new Face(mesh.material, animator) : undefined;
}
