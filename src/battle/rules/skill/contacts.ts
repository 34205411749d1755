import type { ReadonlyVector3 } from '../../../engine/core/maths';
import type { Target } from '../entity/registry/distances';
import type { BulletEntity } from './bullet-entity';

/** Whom a projectile has met in this frame, and when: 0 at its beginning, 1 at its end. */
const met: Target[] = [];
const moments: number[] = [];

/** Only so far away is somebody gone: steps of his own don't count as coming back. */
const gap = 0.25;

/**
 * Finds whom a projectile touches on its way through this frame, and tells it, the first one first. Heights don't
 * matter. One that ends at somebody touches nobody behind him.
 */
export function touchOnTheWay(bullet: BulletEntity): void {
  if (bullet.isOver || !bullet.colliderType || bullet.config.Radius <= 0) return;
  const { entityComponent } = bullet.battleData;
  met.length = 0;
  moments.length = 0;
  for (const player of entityComponent.players) meet(bullet, player);
  for (const box of entityComponent.boxes) meet(bullet, box);
  for (const target of met) {
    if (bullet.isOver || !bullet.colliderType) break;
    if (bullet.canHit(target)) bullet.Trigger(target); // a blow before it may have killed him
  }
}

function meet(bullet: BulletEntity, target: Target): void {
  const { touched } = bullet;
  const { pos, r } = target.moveComponent;
  const reach = bullet.config.Radius * (bullet.config.Scale || 1) + r;
  const known = touched.indexOf(target);
  if (known >= 0) {
    if (hasLeft(bullet, pos, reach + gap)) touched.splice(known, 1);
    return;
  }
  const moment = momentOfTouch(bullet, pos, reach);
  if (!(moment >= 0) || !bullet.canHit(target)) return;
  touched.push(target);
  let place = met.length;
  while (place > 0 && moments[place - 1]! > moment) place -= 1;
  met.splice(place, 0, target);
  moments.splice(place, 0, moment);
}

function hasLeft(bullet: BulletEntity, centre: ReadonlyVector3, reach: number): boolean {
  const { x, z } = bullet.moveComponent.pos;
  const distance = (x - centre.x) ** 2 + (z - centre.z) ** 2;
  return bullet.isBeam ? !(momentOfTouch(bullet, centre, reach) >= 0) : distance > reach * reach;
}

/** When it comes within reach of a centre, as a part of its way; not a number if it doesn't. */
function momentOfTouch(bullet: BulletEntity, centre: ReadonlyVector3, reach: number): number {
  const { isBeam, scaleComponent } = bullet;
  const from = isBeam ? scaleComponent.StartPoint : bullet.lastPos;
  const to = isBeam ? scaleComponent.EndPoint : bullet.moveComponent.pos;
  const x = from.x - centre.x;
  const z = from.z - centre.z;
  const outside = x * x + z * z - reach * reach;
  if (outside <= 0) return 0;
  const wayX = to.x - from.x;
  const wayZ = to.z - from.z;
  const way = wayX * wayX + wayZ * wayZ;
  const approach = x * wayX + z * wayZ;
  const moment = (-approach - Math.sqrt(approach * approach - way * outside)) / way;
  return moment >= 0 && moment <= 1 ? moment : Number.NaN;
}
