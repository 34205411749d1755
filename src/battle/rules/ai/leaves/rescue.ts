import { SlotType } from '../../entity/components/weapon-slot';
import { ChaseBase } from '../chase-base';
import { cure, invincible } from '../skill-conditions';
import { BTRunningStatus } from '../tree';
import type { AIEntityWorkingData } from '../working-data';

/** Begins to cast an assist skill, and has other things to do while that goes on. */
class Rescue extends ChaseBase {
  constructor(
    name: string,
    private readonly skill: string,
  ) {
    super(name);
  }

  protected override onEnter(data: AIEntityWorkingData): void {
    const { player } = data;
    const skill = player.skillComponent.GetSkillByConfigId(this.skill);
    // a blow that is still under way would lose its orders, and its slot would never be ready again
    if (player.statusComponent.isNormalAttacking) player.CleanAction();
    if (skill) this.UseSkill(data, player.weaponComponent.slot[SlotType.Assist]!, skill);
    data.attackingTime = 0;
  }

  protected override onExecute(): number {
    return BTRunningStatus.FINISHED;
  }
}

export class NOD_Skill_Cure extends Rescue {
  constructor(name: string) {
    super(name, cure);
  }
}

export class NOD_Skill_Invincible extends Rescue {
  constructor(name: string) {
    super(name, invincible);
  }
}
