import { GetRandomInList } from '../../../../app/utils/random';
import { ChaseBase } from '../chase-base';
import { type SkillIndex, skillCondition } from '../skill-conditions';
import { BTRunningStatus } from '../tree';
import { standStill } from '../walking';
import type { AIEntityWorkingData } from '../working-data';

const openTime = {
  1: 'SkillOpenTime1',
  2: 'SkillOpenTime2',
  3: 'SkillOpenTime3',
  4: 'SkillOpenTime4',
} as const;

/** The fight has lasted long enough for this skill. The clock runs on while an offer to revive is open. */
export const CON_Open_Skill = skillCondition('CON_Open_Skill', ({ player, battleData }, index) => {
  if (!player.skillComponent.getSkillByIndex(index)) return false;
  const seconds = (battleData.now() - battleData.startTime!) / 1000;
  return seconds > player.aIConfig![openTime[index]];
});

/** Stops, casts, and waits until that is over. */
export class NOD_Skill_Boss_Chase extends ChaseBase {
  constructor(
    private readonly skill: SkillIndex,
    name: string,
  ) {
    super(name);
  }

  protected override onExecute(data: AIEntityWorkingData): number {
    if (data.isAttacking) return this.isCastOver(data) ? BTRunningStatus.FINISHED : BTRunningStatus.EXECUTING;
    standStill(data.player);
    this.cast(data, this.skill);
    return BTRunningStatus.EXECUTING;
  }

  protected override onExit(data: AIEntityWorkingData, status: number): void {
    if (status !== BTRunningStatus.FINISHED) return;
    this.forgetChase(data);
    data.skillTime = GetRandomInList(data.player.aIConfig!.SkillTime) ?? 0;
  }
}
