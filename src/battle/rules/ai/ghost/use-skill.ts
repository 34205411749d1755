/*
 * Casts one fixed skill and holds the tree's branch until the cast is over. The first frame begins
 * the cast, later ones wait for its end, and the exit resets the shared attack state and sets the
 * pause before the next skill.
 */
import { GetRandomInList } from '../../../../app/utils/random';
import { ChaseBase } from '../chase-base';
import type { SkillIndex } from '../skill-conditions';
import { BTRunningStatus } from '../tree';
import type { AIEntityWorkingData } from '../working-data';

/** A ghost's cast: one skill without what may follow it, then a pause, however the cast ended. */
export class NOD_Use_Skill extends ChaseBase {
  constructor(
    private readonly skillIndex: SkillIndex,
    name: string,
  ) {
    super(name);
  }

  protected override onExecute(data: AIEntityWorkingData): number {
    // Death ends the leaf even before or during a cast.
    if (data.player.currentAttribute.IsDead || (data.isAttacking && this.isCastOver(data)))
      return BTRunningStatus.FINISHED;
    if (!data.isAttacking) this.cast(data, this.skillIndex);
    return BTRunningStatus.EXECUTING;
  }

  protected override onExit(data: AIEntityWorkingData, _status: number): void {
    data.currentSkill = '';
    data.attackingTime = 0;
    data.isAttacking = false;
    // An empty SkillTime list means no pause.
    data.skillTime = GetRandomInList(data.player.aIConfig!.SkillTime) ?? 0;
  }

  protected override AddCachSkill(): number {
    return 0;
  }
}
