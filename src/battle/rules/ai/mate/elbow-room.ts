import { EMath } from '../../../../app/utils/e-math';
import { type Point, Vector3 } from '../../../../engine/core/maths';
import { PathUtils } from '../../entity/path-utils';
import type { Target } from '../../entity/registry/distances';
import { SetNavePathByPoint } from '../walking';
import type { AIEntityWorkingData } from '../working-data';

/** Between the middles of two who fight side by side and can still be told apart; the player wants to see himself. */
const elbowRoom = { mate: 2.2, player: 3 };
/** Part of it that is enough for who has a place already. */
const enough = 0.75;
/** Seconds on the way to a place. */
const patience = 1.2;
/** Degrees around the target, the nearest places first. */
const ways = Array.from({ length: 22 }, (_, n) => (n % 2 ? -15 : 15) * Math.ceil((n + 1) / 2));

/** Only who stands takes up room: two on their way to the same place would drive each other around for ever. */
function isFree(
  { player, battleData }: AIEntityWorkingData,
  target: Target,
  place: Point,
  part = 1,
): boolean {
  return battleData.entityComponent.players.every((other) => {
    if (other === player || other === target) return true;
    if (other.currentAttribute.IsDead || other.statusComponent.isMove > 0) return true;
    const room = other === battleData.playerInfo ? elbowRoom.player : elbowRoom.mate;
    return other.moveComponent.pos.distanceTo(place) >= room * part;
  });
}

/**
 * Walks on around the target if somebody stands too near. Where all is taken, and where others don't let him through, he
 * stays.
 */
export function findRoom(data: AIEntityWorkingData, target: Target): boolean {
  const isLeaving = !isFree(data, target, data.player.moveComponent.pos, enough) && goToPlace(data, target);
  if (!isLeaving) data.targetPoint = null;
  return isLeaving;
}

/** Keeps to the place that he has chosen, as long as it is free. */
function goToPlace(data: AIEntityWorkingData, target: Target): boolean {
  if (!data.targetPoint) data.patrolTime = patience;
  if (!data.targetPoint || !isFree(data, target, data.targetPoint, enough))
    data.targetPoint = choosePlace(data, target);
  return data.targetPoint !== null && data.patrolTime > 0 && SetNavePathByPoint(data, data.targetPoint);
}

/** The nearest free one, as far from the target as he is now. */
function choosePlace(data: AIEntityWorkingData, target: Target): Vector3 | null {
  const { pos } = data.player.moveComponent;
  const middle = target.moveComponent.pos;
  for (const way of ways) {
    const place = new Vector3().subVectors(pos, middle).applyAxisAngle(EMath.up, way * EMath.DegToPi);
    place.add(middle);
    if (isFree(data, target, place) && PathUtils.isJoined(pos, place)) return place;
  }
  return null;
}
