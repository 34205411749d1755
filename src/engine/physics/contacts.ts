import type { Point } from '../core/maths';
import type { Body } from './body';
import { isTouching, meetingTime, rayDistance } from './shapes';

/** In metres. Whoever moves farther within one step was put somewhere else and touches nothing on the way. */
const longestStep = 8;

interface RayHit<Owner> {
  body: Body<Owner>;
  /** Metres from the start. */
  distance: number;
}

interface Entry<Owner> {
  a: Body<Owner>;
  b: Body<Owner>;
  /** Part of the step after which they met. */
  time: number;
}

/**
 * Tells bodies when they begin to touch, and finds what a ray meets. Bodies are kept in order along the x axis, which
 * hardly changes from step to step, so that only neighbours are compared.
 */
export class Contacts<Owner = unknown> {
  private readonly bodies: Body<Owner>[] = [];
  private readonly entries: Entry<Owner>[] = [];
  private entryCount = 0;
  private now = 0;

  /** Also switches a body on again, which then reports all that it touches as new. */
  add(body: Body<Owner>): void {
    if (body.since >= 0) return;
    body.since = this.now + 1;
    this.bodies.push(body);
  }

  /** Also switches a body off. From this moment on it gets no contact, not even of the step that is being told. */
  remove(body: Body<Owner>): void {
    if (body.since < 0) return;
    body.since = -1;
    body.touched.length = body.touchedAt.length = 0;
    this.bodies.splice(this.bodies.indexOf(body), 1);
  }

  /** Finds who began to touch since the last step, then tells both, those first who met first. */
  step(): void {
    this.now += 1;
    this.entryCount = 0;
    const { bodies } = this;
    for (let i = 0; i < bodies.length; i++) measure(bodies[i]!, bodies[i]!.since === this.now);
    sort(bodies);
    this.sweep();
    for (let i = 0; i < bodies.length; i++) rest(bodies[i]!);
    for (let i = 0; i < this.entryCount; i++) {
      const { a, b } = this.entries[i]!;
      if (this.counts(a) && this.counts(b)) a.onEnter?.(b);
      if (this.counts(a) && this.counts(b)) b.onEnter?.(a);
    }
  }

  /** The first body on the way from one point to another; one that holds the start is met at once. */
  castRay(from: Point, to: Point, mask = -1): RayHit<Owner> | null {
    const length = Math.hypot(to.x - from.x, to.y - from.y, to.z - from.z);
    let distance = length;
    let first: Body<Owner> | undefined;
    for (const body of this.bodies) {
      if (!(body.group & mask)) continue;
      const found = rayDistance(body, from, to, length);
      if (found < 0 || found > distance || (found === distance && first)) continue;
      distance = found;
      first = body;
    }
    return first ? { body: first, distance } : null;
  }

  /** Someone who was removed, or removed and added anew, while contacts are told gets no more of them. */
  private counts(body: Body<Owner>): boolean {
    return body.since >= 0 && body.since <= this.now;
  }

  private sweep(): void {
    const { bodies } = this;
    for (let i = 0; i < bodies.length; i++) {
      const a = bodies[i]!;
      for (let k = i + 1; k < bodies.length; k++) {
        const b = bodies[k]!;
        if (b.minX > a.maxX) break;
        if (!(a.group & b.mask) || !(b.group & a.mask)) continue;
        const time = meetingTime(a, b);
        if (time < 0) continue;
        const wasTouching = a.id < b.id ? this.recall(a, b) : this.recall(b, a);
        if (!wasTouching) this.enter(a, b, time);
      }
    }
  }

  /** Did they touch at the end of the last step? Also remembers whether they do now. */
  private recall(a: Body<Owner>, b: Body<Owner>): boolean {
    const { touched, touchedAt } = a;
    const last = this.now - 1;
    let place = touched.indexOf(b);
    const wasTouching = place >= 0 && touchedAt[place]! === last && last >= b.since;
    if (isTouching(a, b)) {
      if (place < 0) place = touchedAt.findIndex((at) => at < last);
      if (place < 0) place = touched.length;
      touched[place] = b;
      touchedAt[place] = this.now;
    }
    return wasTouching;
  }

  private enter(a: Body<Owner>, b: Body<Owner>, time: number): void {
    const { entries } = this;
    const entry = entries[this.entryCount] ?? { a, b, time };
    entry.a = a;
    entry.b = b;
    entry.time = time;
    let place = this.entryCount++;
    for (; place > 0 && entries[place - 1]!.time > time; place--) entries[place] = entries[place - 1]!;
    entries[place] = entry;
  }
}

function measure(body: Body, isFresh: boolean): void {
  const way = Math.abs(body.x - body.lastX) + Math.abs(body.y - body.lastY) + Math.abs(body.z - body.lastZ);
  if (isFresh || way > longestStep) rest(body);
  body.minX = Math.min(body.x, body.lastX) - body.reach;
  body.maxX = Math.max(body.x, body.lastX) + body.reach;
}

function rest(body: Body): void {
  body.lastX = body.x;
  body.lastY = body.y;
  body.lastZ = body.z;
}

/** Quick for bodies that are almost in order. */
function sort(bodies: Body[]): void {
  for (let i = 1; i < bodies.length; i++) {
    const body = bodies[i]!;
    let place = i;
    for (; place > 0 && bodies[place - 1]!.minX > body.minX; place--) bodies[place] = bodies[place - 1]!;
    bodies[place] = body;
  }
}
