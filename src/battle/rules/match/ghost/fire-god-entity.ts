import { GetRandomInList } from '../../../../app/utils/random';
import { SkillInfo } from '../../../../data/stats/skill-info';
import { CampComponent } from '../../entity/components/camp-component';
import { SkillExecutor } from '../../skill/skill-executor';
import type { BattleData } from '../battle-data';
import { HazardEntity } from '../hazard-entity';

/** The skill that does so. */
export const houseFire = '42000';

/** Sets fire to the furniture of the haunted house, a piece at a time. */
export class FireGodEntity extends HazardEntity {
  readonly nick = '';
  readonly skill = new SkillInfo(houseFire, 1);
  /** Seconds of fight between two fires. */
  readonly hitDelay = this.skill.skillConfig.CD;

  constructor(battleData: BattleData) {
    super(battleData, CampComponent.FireGodCamp);
    this.AddComponent(battleData.fxComponent);
    this.skillComponent.AddSkill(this.skill);
  }

  override frameUpdate(delta: number): void {
    if (this.isAtWork) this.strike(delta, this.hitDelay);
  }

  override hit(): void {
    const piece = GetRandomInList(this.battleData.entityComponent.getAliveBoxes());
    if (piece) SkillExecutor.ExecuteSkill(this, piece, this.skill);
  }
}
