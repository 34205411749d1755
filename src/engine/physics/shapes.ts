import type { Point } from '../core/maths';
import type { Body } from './body';

/** In metres: so close counts as touching. */
const contactGap = 0.001;

/** Where one body stood at the last step and which way it went since, as seen from another that stands still. */
const seen = { x: 0, y: 0, z: 0, wayX: 0, wayY: 0, wayZ: 0 };

function look(a: Body, b: Body): void {
  const x = a.lastX - b.lastX;
  const z = a.lastZ - b.lastZ;
  const wayX = a.x - b.x - x;
  const wayZ = a.z - b.z - z;
  const cos = b.isBox ? Math.cos(b.yaw) : 1;
  const sin = b.isBox ? Math.sin(b.yaw) : 0;
  seen.x = x * cos - z * sin;
  seen.y = a.lastY - b.lastY;
  seen.z = x * sin + z * cos;
  seen.wayX = wayX * cos - wayZ * sin;
  seen.wayY = a.y - b.y - seen.y;
  seen.wayZ = wayX * sin + wayZ * cos;
}

/** The part of the step, from 0 to 1, after which two bodies touched; -1 if they did not. */
export function meetingTime(a: Body, b: Body): number {
  if (a.isBox && b.isBox) return boxesOverlap(a, b) ? 1 : -1;
  if (a.isBox) return meetingTime(b, a);
  look(a, b);
  const { x, y, z, wayX, wayY, wayZ } = seen;
  return a.radius && b.radius ? reachBall(x, y, z, wayX, wayY, wayZ, a.radius + b.radius) : approach(a, b);
}

/** Do they still touch at the end of the step? */
export function isTouching(a: Body, b: Body): boolean {
  if (a.isBox && b.isBox) return boxesOverlap(a, b);
  if (a.isBox) return isTouching(b, a);
  look(a, b);
  return gapAfter(1, a, b) <= contactGap;
}

/** When does a point that starts at x, y, z come within a radius of the origin? */
function reachBall(
  x: number,
  y: number,
  z: number,
  wayX: number,
  wayY: number,
  wayZ: number,
  radius: number,
): number {
  const outside = x * x + y * y + z * z - radius * radius;
  if (outside <= 0) return 0;
  const nearing = -(x * wayX + y * wayY + z * wayZ);
  if (nearing <= 0) return -1;
  const way = wayX * wayX + wayY * wayY + wayZ * wayZ;
  const reach = nearing * nearing - way * outside;
  if (reach < 0) return -1;
  const time = (nearing - Math.sqrt(reach)) / way;
  return time <= 1 ? time : -1;
}

/** The same for other shapes: a round body goes on by the gap that is left, until it touches. */
function approach(a: Body, b: Body): number {
  const way = Math.hypot(seen.wayX, seen.wayY, seen.wayZ);
  let time = 0;
  for (let tries = 0; tries < 16; tries++) {
    const gap = gapAfter(time, a, b);
    if (gap <= contactGap) return time;
    time += gap / way;
    if (!(time <= 1)) return -1;
  }
  return -1;
}

/** Between a round body and any other, after a part of the step. */
function gapAfter(time: number, a: Body, b: Body): number {
  const x = Math.max(0, Math.abs(seen.x + seen.wayX * time) - b.halfX);
  const z = Math.max(0, Math.abs(seen.z + seen.wayZ * time) - b.halfZ);
  const aside = Math.max(0, Math.sqrt(x * x + z * z) - a.girth - b.girth);
  const above = Math.max(0, Math.abs(seen.y + seen.wayY * time) - a.halfY - b.halfY);
  return Math.sqrt(aside * aside + above * above) - a.radius - b.radius;
}

/** Both stand upright, so that they are apart if one side of one of them parts them, seen from above. */
function boxesOverlap(a: Body, b: Body): boolean {
  if (Math.abs(a.y - b.y) > a.halfY + b.halfY) return false;
  return !isPartedBySide(a, a, b) && !isPartedBySide(b, a, b);
}

function isPartedBySide(side: Body, a: Body, b: Body): boolean {
  const cos = Math.cos(side.yaw);
  const sin = Math.sin(side.yaw);
  return isPartedAlong(cos, -sin, a, b) || isPartedAlong(sin, cos, a, b);
}

function isPartedAlong(x: number, z: number, a: Body, b: Body): boolean {
  return Math.abs((b.x - a.x) * x + (b.z - a.z) * z) > reachAlong(a, x, z) + reachAlong(b, x, z);
}

function reachAlong(box: Body, x: number, z: number): number {
  const cos = Math.cos(box.yaw);
  const sin = Math.sin(box.yaw);
  return box.halfX * Math.abs(x * cos - z * sin) + box.halfZ * Math.abs(x * sin + z * cos);
}

/** How far from its start a ray of this length meets a body: 0 if it starts inside, -1 if it misses. */
export function rayDistance(body: Body, from: Point, to: Point, length: number): number {
  const x = from.x - body.x;
  const y = from.y - body.y;
  const z = from.z - body.z;
  const wayX = to.x - from.x;
  const wayY = to.y - from.y;
  const wayZ = to.z - from.z;
  if (body.radius) {
    const part = reachBall(x, y, z, wayX, wayY, wayZ, body.radius);
    return part < 0 ? -1 : part * length;
  }
  const cos = Math.cos(body.yaw);
  const sin = Math.sin(body.yaw);
  slab.enter = 0;
  slab.leave = 1;
  const isHit = body.isBox
    ? cut(x * cos - z * sin, wayX * cos - wayZ * sin, body.halfX) &&
      cut(x * sin + z * cos, wayX * sin + wayZ * cos, body.halfZ)
    : cutRound(x, z, wayX, wayZ, body.girth);
  return isHit && cut(y, wayY, body.halfY) ? slab.enter * length : -1;
}

/** The parts of the ray between which it runs inside the body, as far as the sides looked at can tell. */
const slab = { enter: 0, leave: 1 };

function cut(start: number, way: number, half: number): boolean {
  if (way === 0) return Math.abs(start) <= half;
  const one = (-half - start) / way;
  const other = (half - start) / way;
  return narrow(Math.min(one, other), Math.max(one, other));
}

function cutRound(x: number, z: number, wayX: number, wayZ: number, radius: number): boolean {
  const way = wayX * wayX + wayZ * wayZ;
  const outside = x * x + z * z - radius * radius;
  if (way === 0) return outside <= 0;
  const nearing = -(x * wayX + z * wayZ);
  const reach = Math.sqrt(nearing * nearing - way * outside);
  return narrow((nearing - reach) / way, (nearing + reach) / way);
}

/** Not a number, as for a ray that passes by, leaves nothing. */
function narrow(enter: number, leave: number): boolean {
  slab.enter = Math.max(slab.enter, enter);
  slab.leave = Math.min(slab.leave, leave);
  return slab.enter <= slab.leave;
}
