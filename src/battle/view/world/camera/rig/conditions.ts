import { named } from '../../../../rules/ai/conditions';
import { BTPrecondition } from '../../../../rules/ai/tree';
import { canSee } from './sight';
import type { CameraEntityWorkingData } from './working-data';

function condition(name: string, holds: (data: CameraEntityWorkingData) => boolean) {
  const Condition = class extends BTPrecondition {
    override IsTrue(data: CameraEntityWorkingData): boolean {
      return holds(data);
    }
  };
  return named(Condition, name);
}

export const CON_Trigger = condition('CON_Trigger', ({ source }) => source.Trigger);

export const CON_CameraRotateHand = condition(
  'CON_CameraRotateHand',
  ({ source }) => source.watched.cameraComponent.inChange,
);

export const CON_CameraInWall = condition(
  'CON_CameraInWall',
  ({ isInWall, source }) => isInWall || !canSee(source.moveComponent.pos, source.watched.moveComponent.pos),
);

/** Nobody has gone farther away from it than it usually stands. */
export const CON_DistanceNear = condition(
  'CON_DistanceNear',
  ({ source }) =>
    source.moveComponent.pos.distanceToSquared(source.watched.moveComponent.pos) <= source.max.lengthSq(),
);
