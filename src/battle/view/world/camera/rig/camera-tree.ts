/*
 * Joins the rig's conditions and leaves into branches under one root, which CameraEntity runs from
 * its frameUpdate with its working data.
 */
import { and, atOnce, type BTAction, BTPreconditionNone, firstOf, wish } from '../../../../rules/ai/tree';
import { CON_CameraInWall, CON_CameraRotateHand, CON_DistanceNear, CON_Trigger } from './conditions';
import { NOD_AutoRotate, NOD_Follow, NOD_LookFastRotate, NOD_OnlyRotate, NOD_RotateOutWall } from './leaves';

export enum CameraType {
  World = 0,
  SelfNomal = 1,
  SelfAuto = 2,
}

export const CameraBehaviorTreeFactory = {
  /** Only the camera that follows by itself has anything to decide. */
  GetBehaviorTree(type: CameraType): BTAction {
    // New nodes are built for each call, so two rigs share none. The other types get a root
    // without branches.
    return firstOf('根', ...(type === CameraType.SelfAuto ? selfAuto() : []));
  },
};

/**
 * The order is the priority: a gate comes before the finger, the finger before a wall, and plain
 * following, which has no condition of its own, must stay last.
 */
const selfAuto = (): BTAction[] => [
  atOnce('到背后', new NOD_Follow('跟随'), new NOD_LookFastRotate('快速矫正')).SetPrecondition(
    new CON_Trigger(),
  ),
  atOnce('主动旋转', new NOD_RotateOutWall('保持在墙边移动')).SetPrecondition(new CON_CameraRotateHand()),
  wish('撞墙停留', and(new CON_CameraInWall(), new CON_DistanceNear()), new NOD_OnlyRotate('只旋转')),
  atOnce('跟随', new NOD_Follow('跟随'), new NOD_AutoRotate('自动旋转')).SetPrecondition(
    new BTPreconditionNone(),
  ),
];
