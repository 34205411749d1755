import type { SkillInfo } from '../../../data/stats/skill-info';
import type { BattleData } from '../match/battle-data';

interface Made {
  readonly skill: SkillInfo | null;
  die(): void;
}

/** Breaks a skill off: everything that it has made ends. */
export function interruptSkill(skill: SkillInfo, battleData: BattleData): void {
  skill.SkillBeInterrupt();
  skill.commit();
  const { bulletComponent, warnComponent, fxComponent } = battleData;
  endAll(bulletComponent.bullets, skill);
  endAll(warnComponent.casts, skill);
  endAll(fxComponent.Fxes, skill);
}

/** From the last to the first: whatever an end brings into being lives on. */
function endAll(made: readonly Made[], skill: SkillInfo): void {
  for (let i = made.length - 1; i >= 0; i--) if (made[i]?.skill === skill) made[i]!.die();
}
