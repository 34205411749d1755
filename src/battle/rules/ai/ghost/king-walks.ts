import { AppLog } from '../../../../app/app-log';
import { Vector3 } from '../../../../engine/core/maths';
import { isFighter } from '../../entity/guards';
import type { Target } from '../../entity/registry/distances';
import { condition } from '../conditions';
import { BTActionLeaf, BTRunningStatus } from '../tree';
import { SetNavePathByPoint, standStill } from '../walking';
import type { GhostKingWorkingData } from './king-data';

export const CON_HaveTargetPoint = condition(
  'CON_HaveTargetPoint',
  ({ targetPoint }) => targetPoint !== null,
);

/** Frames between two looks at where the prey has gone. */
const framesBetweenLooks = 10;
/** Who comes no farther than this between two looks is held up by furniture. */
const halt = 0.1;
/** How near the middle of a room he must come. */
const arrived = 0.2;

class MoveToTargetData {
  readonly lastPos = new Vector3();
  /** Where the way leads that he is on. */
  readonly goal = new Vector3();
  /** Frames until the next look. */
  index = 0;
}

/** Every few frames answers true, and lets the king strike at what holds him up on his way. */
function isTimeToLook(data: GhostKingWorkingData, walk: MoveToTargetData): boolean {
  const isTime = walk.index === 0;
  walk.index = isTime ? framesBetweenLooks - 1 : walk.index - 1;
  if (!isTime) return false;
  const { pos, path } = data.player.moveComponent;
  data.forceAttack = !!path?.length && pos.distanceTo(walk.lastPos) < halt;
  walk.lastPos.copy(pos);
  return true;
}

/** Runs after his target for as long as he has one. */
export class NOD_MoveToTarget extends BTActionLeaf {
  protected override onEnter(data: GhostKingWorkingData): void {
    this.getUserContexData(MoveToTargetData, data).index = 0;
  }

  protected override onExecute(data: GhostKingWorkingData): number {
    const walk = this.getUserContexData(MoveToTargetData, data);
    if (isTimeToLook(data, walk)) this.look(data, walk);
    return BTRunningStatus.EXECUTING;
  }

  protected override onExit({ player }: GhostKingWorkingData): void {
    standStill(player);
  }

  /** Between two ways of the same length he would turn back and forth for ever, so he stays on the one that he has. */
  private look(data: GhostKingWorkingData, walk: MoveToTargetData): void {
    const { player, target } = data;
    const { pos: goal } = target!.moveComponent;
    if (player.moveComponent.path?.length && walk.goal.equals(goal)) return;
    walk.goal.copy(goal);
    if (!SetNavePathByPoint(data, goal))
      AppLog.error(`找不到路径 ${player.nick} ${nameOf(target!)}`, player.moveComponent.pos, goal);
  }
}

const nameOf = (target: Target) => (isFighter(target) ? target.nick : target.config.Name);

/** Without rooms he stays where he is. */
export class NOD_SetTargetPoint extends BTActionLeaf {
  protected override onExecute(data: GhostKingWorkingData): number {
    const { entityComponent } = data.battleData;
    if (entityComponent.getRoomCount() > 0)
      data.targetPoint = entityComponent.getRoom(data.currentRoom)!.moveComponent.pos;
    return BTRunningStatus.FINISHED;
  }
}

/** Goes through the rooms one after another. */
export class NOD_MoveToTargetPoint extends BTActionLeaf {
  protected override onEnter(data: GhostKingWorkingData): void {
    SetNavePathByPoint(data, data.targetPoint!);
  }

  protected override onExecute(data: GhostKingWorkingData): number {
    const { moveComponent } = data.player;
    isTimeToLook(data, this.getUserContexData(MoveToTargetData, data));
    if (!moveComponent.path) SetNavePathByPoint(data, data.targetPoint!);
    const isThere = moveComponent.IsPosInRange(data.targetPoint!, arrived);
    return isThere ? BTRunningStatus.FINISHED : BTRunningStatus.EXECUTING;
  }

  protected override onExit(data: GhostKingWorkingData, status: number): void {
    standStill(data.player);
    data.targetPoint = null;
    if (status === BTRunningStatus.FINISHED) data.setNextRoom();
  }
}
