import { GetRandomInList } from '../../../../app/utils/random';
import { AIFightRate } from '../chase-base';
import { BTRunningStatus } from '../tree';
import type { AIEntityWorkingData } from '../working-data';
import { type Chase, canMove, isFree, SkillChase } from './skill-chase';

/** Seconds without a strike for whoever has struck in the poison: he goes back into the circle, and his enemy follows. */
const wayBack = 1.2;

const timeToLeave = ({ player, battleData }: AIEntityWorkingData): number =>
  battleData.entityComponent.isInSafeArea(player.moveComponent.pos) ? 0 : wayBack;

/** In the arena one tires of a chase, thinks twice about a fight, and pauses after it. */
class ArenaChase extends SkillChase {
  protected override onExecute(data: AIEntityWorkingData): number {
    if (data.chaseTime >= data.player.aIConfig!.ChaseTime) return BTRunningStatus.FINISHED;
    return super.onExecute(data);
  }

  protected override onExit(data: AIEntityWorkingData, status: number): void {
    super.onExit(data, status);
    if (status !== BTRunningStatus.FINISHED) return;
    const { AttackTime, SkillTime } = data.player.aIConfig!;
    if (this.chase.skill === 1)
      data.normalTime = Math.max(GetRandomInList(AttackTime) ?? 0, timeToLeave(data));
    else data.skillTime = GetRandomInList(SkillTime) ?? 0;
  }
}

const arenaChase = (chase: Chase) =>
  class extends ArenaChase {
    constructor(name: string) {
      super(name, chase);
    }
  };

const strike: Chase = {
  skill: 1,
  casts: 'SkillAttackRange_1',
  follows: 'SkillAttackRange_1',
  always: isFree,
  near: AIFightRate,
};
export const NOD_Skill_1_Chase = arenaChase(strike);
export const NOD_Skill_1_Combo_Chase = arenaChase({ ...strike, combo: true });
export const NOD_Skill_2_Chase = arenaChase({
  skill: 2,
  casts: 'SkillSearchRange_2',
  always: isFree,
  near: AIFightRate,
});
export const NOD_Skill_3_Chase = arenaChase({
  skill: 3,
  casts: 'SkillSearchRange_3',
  first: AIFightRate,
  near: canMove,
});
export const NOD_Skill_4_Chase = arenaChase({
  skill: 4,
  casts: 'SkillSearchRange_4',
  first: canMove,
  near: AIFightRate,
});
/** A warrior spins through the crowd, after whoever he aims at. */
export const NOD_Skill_Cyclone_Chase = arenaChase({
  skill: 3,
  casts: 'SkillAttackRange_3',
  fromCentre: true,
  follows: 'SkillAttackRange_3',
  onTheRun: true,
  first: AIFightRate,
  near: canMove,
});
export const NOD_Skill_Tread_Chase = arenaChase({
  skill: 4,
  casts: 'SkillAttackRange_4',
  follows: 'SkillAttackRange_4',
  onTheRun: true,
  first: canMove,
  near: AIFightRate,
});
