import { type Point, Vector3 } from '../../../engine/core/maths';
import { PathUtils } from '../entity/path-utils';
import type { Target } from '../entity/registry/distances';
import type { BattleEntity } from '../fighter/battle-entity';
import type { AIEntityWorkingData } from './working-data';

const direction = new Vector3();
const rim = new Vector3();

/** Walks to the edge of somebody, on this side of him. */
export function SetNavePath(data: AIEntityWorkingData, { moveComponent: { pos, r } }: Target): boolean {
  rim.subVectors(data.player.moveComponent.pos, pos).normalize().multiplyScalar(r).add(pos);
  return SetNavePathByPoint(data, rim);
}

/** Without a way there, the fighter goes on along the one it has. */
export function SetNavePathByPoint({ player, route }: AIEntityWorkingData, end: Point): boolean {
  const path = PathUtils.findPath(player.moveComponent.pos, end, route);
  if (path?.length) startPath(player, path);
  else restLegs(player);
  return !!path?.length;
}

export function startPath({ moveComponent, statusComponent }: BattleEntity, path: readonly Point[]): void {
  moveComponent.path = path;
  moveComponent.nextPathIndex = 0;
  moveComponent.rotateDirection = direction.subVectors(path[0]!, moveComponent.pos).setY(0).normalize();
  moveComponent.commit();
  statusComponent.isMove = 1;
  statusComponent.commit();
}

/** Forgets the way. The legs go on, so that another way can follow without a halt. */
export function dropPath({ moveComponent }: BattleEntity): void {
  moveComponent.path = null;
  moveComponent.nextPathIndex = 0;
  moveComponent.commit();
}

/** Whoever has nowhere to go stands, instead of running on the spot. */
export function restLegs({ moveComponent, statusComponent }: BattleEntity): void {
  if (moveComponent.path?.length) return;
  statusComponent.isMove = 0;
  statusComponent.commit();
}

export function standStill(player: BattleEntity): void {
  dropPath(player);
  restLegs(player);
}
