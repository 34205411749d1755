import type { Object3D } from 'three';
import { findChild } from './lookup';
import { type Motion, type MotionSet, sizes } from './motions';

/** A node's value that the motions change, with its place in the list of all numbers of a pose. */
interface Joint {
  /** Missing while the figure has no such node. */
  target?: {
    toArray(into: Float32Array, at: number): unknown;
    fromArray(from: Float32Array, at: number): unknown;
  };
  at: number;
  size: number;
  isLeg: boolean;
}

/** Seconds in which the legs begin to step below a blow, or stop it. */
const stepFade = 0.12;

/** Plays the motions of a figure, one state at a time, and fades from each to the next. */
export class Animator {
  private readonly joints: Joint[];
  private readonly pose: Float32Array;
  /** The pose that a fade comes from. */
  private readonly left: Float32Array;
  private readonly speeds = new Map<string, number>();
  private motion: Motion | undefined;
  private time = 0;
  private fade = 0;
  private fadeLength = 0;
  /** Whoever walks while another state plays goes on to step at this speed; 0 leaves the legs to the state. */
  stepSpeed = 0;
  private stepTime = 0;
  /** How much of the legs is left to the steps. */
  private stepPart = 0;
  private readonly step = new Float32Array(4);

  constructor(
    readonly node: Object3D,
    readonly motions: MotionSet,
    /** The pose without any motion; that of the node now when left out. */
    readonly rest = new Float32Array(0),
  ) {
    let at = 0;
    this.joints = motions.channels.map(({ node: name, property }) => {
      const size = sizes[property];
      at += size;
      const isLeg = /^(Leg|Foot)[LR]$/.test(name);
      return { target: findChild(node, name)?.[property], at: at - size, size, isLeg };
    });
    if (!rest.length) {
      this.rest = new Float32Array(at);
      for (const joint of this.joints) joint.target?.toArray(this.rest, joint.at);
    }
    this.pose = this.rest.slice();
    this.left = this.rest.slice();
    this.awaitMissing();
    this.restart();
  }

  /** Some motions also move what is hung on the figure later, as the limbs of a bow. */
  private awaitMissing(): void {
    const missing = this.joints.flatMap((joint, i) =>
      joint.target ? [] : [{ joint, ...this.motions.channels[i]! }],
    );
    if (!missing.length) return;
    const join = ({ child }: { child: Object3D }) => {
      for (const { joint, node, property } of missing) {
        const target = findChild(child, node)?.[property];
        if (!target) continue;
        joint.target = target;
        for (const pose of [this.rest, this.pose, this.left]) target.toArray(pose, joint.at);
      }
      this.show();
    };
    this.node.traverse((each) => each.addEventListener('childadded', join));
  }

  /** Name of the state that plays. */
  get state(): string {
    return this.motion?.name ?? '';
  }

  /** 0 at the start of the state, 1 at its end; goes on past 1. */
  get normalizedTime(): number {
    return this.motion ? this.time / this.motion.duration : 0;
  }

  /** Of the present state at its usual speed, in seconds. */
  get length(): number {
    return this.motion?.duration ?? 0;
  }

  /** Of the present state; each state keeps its own. */
  get speed(): number {
    return this.speeds.get(this.state) ?? 1;
  }

  set speed(speed: number) {
    this.speeds.set(this.state, speed);
  }

  /** Switches at once. A state that does not exist changes nothing. */
  play(state: string, normalizedTime = 0): void {
    const motion = this.motions.get(state);
    if (!motion) return;
    this.motion = motion;
    this.time = normalizedTime * motion.duration;
    this.fadeLength = 0;
    this.show();
  }

  /**
   * Goes over to a state, also to the present one from its start, during a part of the present state's length. Legs that
   * step already go on with it.
   */
  crossFade(state: string, part: number, normalizedTime = 0): void {
    const motion = this.motions.get(state);
    if (!motion) return;
    this.left.set(this.pose);
    this.fade = 0;
    this.fadeLength = part * (this.motion ?? motion).duration;
    this.motion = motion;
    const isStepping = motion === this.motions.steps && this.stepPart > 0;
    this.time = isStepping ? this.stepTime : normalizedTime * motion.duration;
    this.show();
  }

  /** The default state from its start. */
  restart(): void {
    this.play(this.motions.first);
  }

  advance(seconds: number): void {
    if (!this.motion) return;
    this.time += seconds * this.speed;
    this.fade += seconds;
    this.walkOn(seconds);
    this.show();
  }

  private walkOn(seconds: number): void {
    const isWalk = this.motion === this.motions.steps;
    this.stepTime = isWalk ? this.time : this.stepTime + seconds * this.stepSpeed;
    const change = seconds / stepFade;
    const isBelow = this.stepSpeed > 0 && !isWalk;
    this.stepPart = isBelow ? Math.min(this.stepPart + change, 1) : Math.max(this.stepPart - change, 0);
  }

  private show(): void {
    const { motion, joints, step, stepPart } = this;
    if (!motion) return;
    const steps = stepPart > 0 ? this.motions.steps : undefined;
    const place = placeIn(motion, this.time);
    const stepPlace = steps ? placeIn(steps, this.stepTime) : 0;
    const isFading = this.fade < this.fadeLength;
    for (let i = 0; i < joints.length; i++) {
      const { target, at, size, isLeg } = joints[i]!;
      if (!target) continue;
      const values = motion.values[i];
      if (values) read(this.pose, at, values, place, size);
      else for (let k = at; k < at + size; k++) this.pose[k] = this.rest[k]!;
      const stepValues = isLeg ? steps?.values[i] : undefined;
      if (stepValues) {
        read(step, 0, stepValues, stepPlace, size);
        mix(this.pose, at, this.pose, at, step, 0, stepPart, size);
      }
      if (isFading) mix(this.pose, at, this.left, at, this.pose, at, this.fade / this.fadeLength, size);
      target.fromArray(this.pose, at);
    }
  }
}

/** Which of its poses a motion has come to, and how far it is to the next. */
function placeIn({ duration, loop, last }: Motion, time: number): number {
  const phase = time / duration;
  return Math.max(loop ? phase % 1 : Math.min(phase, 1), 0) * last;
}

/** What a joint's values say between two poses. */
function read(into: Float32Array, at: number, values: Float32Array, place: number, size: number): void {
  const before = Math.min(Math.floor(place), values.length / size - 2);
  mix(into, at, values, before * size, values, (before + 1) * size, place - before, size);
}

/** Between two values of one joint. Turns (four numbers) take the shorter way and keep their length. */
function mix(
  into: Float32Array,
  at: number,
  from: Float32Array,
  fromAt: number,
  to: Float32Array,
  toAt: number,
  part: number,
  size: number,
): void {
  if (size === 3) {
    for (let i = 0; i < 3; i++) into[at + i] = from[fromAt + i]! * (1 - part) + to[toAt + i]! * part;
    return;
  }
  let dot = 0;
  for (let i = 0; i < 4; i++) dot += from[fromAt + i]! * to[toAt + i]!;
  const toPart = dot < 0 ? -part : part;
  let length = 0;
  for (let i = 0; i < 4; i++) {
    const value = from[fromAt + i]! * (1 - part) + to[toAt + i]! * toPart;
    into[at + i] = value;
    length += value * value;
  }
  const scale = 1 / Math.sqrt(length);
  for (let i = 0; i < 4; i++) into[at + i]! *= scale;
}
