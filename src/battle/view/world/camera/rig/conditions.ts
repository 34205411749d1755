/*
 * What the rig's behaviour tree asks before it takes a branch. The answers come from the working
 * data and the rig, and asking changes neither.
 */
import { condition } from '../../../../rules/ai/conditions';
import { canSee } from './sight';
import type { CameraEntityWorkingData } from './working-data';

export const CON_Trigger = condition<CameraEntityWorkingData>('CON_Trigger', ({ source }) => source.Trigger);

export const CON_CameraRotateHand = condition<CameraEntityWorkingData>(
  'CON_CameraRotateHand',
  ({ source }) => source.watched.cameraComponent.inChange,
);

/**
 * The flag set while a finger drew the rig in still counts after the figure is in sight again,
 * until NOD_OnlyRotate is left.
 */
export const CON_CameraInWall = condition<CameraEntityWorkingData>(
  'CON_CameraInWall',
  ({ isInWall, source }) => isInWall || !canSee(source.moveComponent.pos, source.watched.moveComponent.pos),
);

/** Nobody has gone farther away from it than it usually stands. */
export const CON_DistanceNear = condition<CameraEntityWorkingData>(
  'CON_DistanceNear',
  ({ source }) =>
    source.moveComponent.pos.distanceToSquared(source.watched.moveComponent.pos) <= source.max.lengthSq(),
);
