import type { Target } from '../../entity/registry/distances';
import type { BattleEntity } from '../../fighter/battle-entity';

/** How far somebody can be made out in the house, and how far the picture reaches behind who is played. */
const [ahead, behind] = [13, 4];

/** Whether a player of hide-and-seek has somebody in his picture, who may stand there as furniture. */
export function sees(
  { moveComponent, cameraComponent }: BattleEntity,
  { moveComponent: other }: Target,
): boolean {
  const [x, z] = [other.pos.x - moveComponent.pos.x, other.pos.z - moveComponent.pos.z];
  const depth = x * Math.sin(cameraComponent.rotationY) + z * Math.cos(cameraComponent.rotationY);
  return Math.hypot(x, z) < (depth > 0 ? ahead : behind);
}
