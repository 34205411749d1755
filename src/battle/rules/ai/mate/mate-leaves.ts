import { GetRandomNumber } from '../../../../app/utils/random';
import { condition } from '../conditions';
import { NOD_Escape, runSomewhere } from '../leaves/escape';
import { BTActionLeaf, BTRunningStatus } from '../tree';
import { standStill } from '../walking';
import type { AIEntityWorkingData } from '../working-data';

export const CON_Boss_Is_ALive = condition(
  'CON_Boss_Is_ALive',
  ({ battleData }) => battleData.bossInfo?.currentAttribute.IsAlive === true,
);

/** How near a danger area may come, whoever made it. */
const caution = 5;

export const CON_InSkillRange = condition('CON_InSkillRange', ({ battleData, player }) =>
  battleData.warnComponent.isInSkillRange(player.moveComponent, caution),
);

/** Runs from a danger area, to anywhere. */
export class NOD_Escape_Range extends NOD_Escape {
  protected override onEnter(data: AIEntityWorkingData): void {
    runSomewhere(data);
    data.escapeTime = GetRandomNumber(4, 7);
  }
}

/** Seconds for each death so far, and at most. */
const reviveTime = 5;
const longestDeath = 15;

/** Lies dead, and gets up again where it fell. */
export class NOD_Mate_Death extends BTActionLeaf {
  protected override onEnter(data: AIEntityWorkingData): void {
    standStill(data.player);
    data.dieTime = Math.min(data.player.currentAttribute.DeadCount * reviveTime, longestDeath);
  }

  protected override onExecute({ player, battleData, dieTime }: AIEntityWorkingData): number {
    if (dieTime <= 0) player.revive(battleData);
    return BTRunningStatus.EXECUTING;
  }
}
