import { EMath } from '../../../../app/utils/e-math';
import { GetRandomInList, GetRandomInt, GetRandomNumber } from '../../../../app/utils/random';
import { Vector3 } from '../../../../engine/core/maths';
import { PathUtils } from '../../entity/path-utils';
import { isForcedToFight } from '../conditions';
import { BTActionLeaf, BTRunningStatus } from '../tree';
import { dropPath, restLegs, startPath } from '../walking';
import type { AIEntityWorkingData } from '../working-data';

/** Degrees from where it looks. */
const PatrolAngle = [0, 30, -30, 60, -60, 90, -90, 120, -120, 150, -150, 180];
/** Seconds. */
export const longestWalk = 3;
const goal = new Vector3();

/** Walks a little in any direction, then may rest. */
export class NOD_Patrol extends BTActionLeaf {
  protected override onEnter(data: AIEntityWorkingData): void {
    const { player, route } = data;
    const { pos, forward } = player.moveComponent;
    goal.copy(forward).applyAxisAngle(EMath.up, GetRandomInList(PatrolAngle)! * EMath.DegToPi);
    goal.multiplyScalar(GetRandomInt(8, 15)).add(pos);
    if (this.isGood(goal, data)) {
      const path = PathUtils.findPath(pos, goal, route);
      if (path?.length) startPath(player, path);
      else dropPath(player);
    }
    restLegs(player);
    data.patrolTime = player.moveComponent.path?.length ? longestWalk : 0;
  }

  protected isGood(spot: Vector3, { battleData }: AIEntityWorkingData): boolean {
    return battleData.entityComponent.isInSafeArea(spot);
  }

  protected override onExecute({ player, patrolTime }: AIEntityWorkingData): number {
    const isOver = player.statusComponent.isMove === 0 || patrolTime <= 0;
    return isOver ? BTRunningStatus.FINISHED : BTRunningStatus.EXECUTING;
  }

  protected override onExit(data: AIEntityWorkingData, status: number): void {
    if (status !== BTRunningStatus.FINISHED) return;
    dropPath(data.player);
    if (!isForcedToFight(data)) data.waitTime = GetRandomNumber(0, data.player.aIConfig!.PatrolWaitTime);
  }
}
