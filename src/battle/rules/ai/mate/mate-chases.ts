import { type Chase, canMove, SkillChase } from '../hero/skill-chase';
import type { SkillIndex } from '../skill-conditions';
import { BTRunningStatus } from '../tree';
import type { AIEntityWorkingData } from '../working-data';
import { findRoom } from './elbow-room';

/** Allies surround a boss: whoever comes near enough to strike first finds a place where nobody else stands. */
const mateChase = (chase: Chase) =>
  class extends SkillChase {
    constructor(name: string) {
      super(name, chase);
    }

    protected override onExecute(data: AIEntityWorkingData): number {
      const { isAttacking, target, battleData } = data;
      const isAtBoss = !isAttacking && target && battleData.IsBoss(target) && this.isNear(data, target);
      return isAtBoss && findRoom(data, target) ? BTRunningStatus.EXECUTING : super.onExecute(data);
    }
  };

/** Allies don't hesitate: a chase of theirs ends when its target breaks. */
export const NOD_Skill_1_Mate_Chase = mateChase({
  skill: 1,
  casts: 'SkillAttackRange_1',
  follows: 'SkillAttackRange_1',
  combo: true,
});
export const NOD_Skill_2_Mate_Chase = mateChase({ skill: 2, casts: 'SkillSearchRange_2', first: canMove });
export const NOD_Skill_3_Mate_Chase = mateChase({ skill: 3, casts: 'SkillSearchRange_3', near: canMove });
export const NOD_Skill_4_Mate_Chase = mateChase({ skill: 4, casts: 'SkillSearchRange_4', first: canMove });

/** Doesn't remember which skill it casts, so that the strikes that follow take over: a warrior goes on to other boxes. */
const passingChase = (chase: Chase) =>
  class extends SkillChase {
    constructor(name: string) {
      super(name, chase);
    }

    protected override cast(data: AIEntityWorkingData, index: SkillIndex): void {
      super.cast(data, index);
      data.currentSkill = '';
    }
  };

export const NOD_Skill_Cyclone_Mate_Chase = passingChase({
  skill: 3,
  casts: 'SkillAttackRange_3',
  fromCentre: true,
  follows: 'SkillAttackRange_3',
  onTheRun: true,
  near: canMove,
});
export const NOD_Skill_Tread_Mate_Chase = passingChase({
  skill: 4,
  casts: 'SkillAttackRange_4',
  follows: 'SkillAttackRange_4',
  onTheRun: true,
  first: canMove,
});
