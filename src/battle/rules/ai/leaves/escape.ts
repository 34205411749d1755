import { EMath } from '../../../../app/utils/e-math';
import { GetRandomInt, GetRandomPointInRange } from '../../../../app/utils/random';
import { Vector3 } from '../../../../engine/core/maths';
import { PathUtils } from '../../entity/path-utils';
import { BTActionLeaf, BTRunningStatus } from '../tree';
import { dropPath, standStill, startPath } from '../walking';
import type { AIEntityWorkingData } from '../working-data';

const spot = new Vector3();

/** Runs to any spot of the safe area that can be reached. */
export class NOD_Escape extends BTActionLeaf {
  protected override onEnter(data: AIEntityWorkingData): void {
    const { player, battleData } = data;
    data.target = battleData.entityComponent.GetClosestBattleEntity(player, Number.MAX_VALUE);
    runSomewhere(data);
    data.escapeTime = GetRandomInt(5, 10);
  }

  protected override onExecute({ player, escapeTime }: AIEntityWorkingData): number {
    const isOver = player.statusComponent.isMove === 0 || escapeTime < 0;
    return isOver ? BTRunningStatus.FINISHED : BTRunningStatus.EXECUTING;
  }

  protected override onExit(data: AIEntityWorkingData, status: number): void {
    if (status !== BTRunningStatus.FINISHED) return;
    dropPath(data.player);
    data.target = null;
  }
}

/** Picks a spot between the smallest circle and the edge of today's. */
export function runSomewhere({ player, battleData, route }: AIEntityWorkingData): void {
  const { minRadius, radius } = battleData.entityComponent.safeAreaEntity!;
  for (let tries = 20; tries > 0; tries--) {
    GetRandomPointInRange(EMath.ZERO, minRadius - 5, radius, spot);
    const path = PathUtils.findPath(player.moveComponent.pos, spot, route);
    if (!path?.length) continue;
    startPath(player, path);
    return;
  }
  standStill(player);
}
