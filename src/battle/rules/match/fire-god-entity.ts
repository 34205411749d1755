/*
 * Counts the seconds of fight and, whenever the delay is over, casts one skill on a living box
 * picked at random. The entity acts as the caster itself, so its constructor gives it components
 * for skills, attributes and camp, and shares the battle's own components for damage and effects.
 */
import { GetRandomInList } from '../../../app/utils/random';
import { AttributeComponent } from '../../../data/stats/attributes';
import { SkillComponent } from '../../../data/stats/skill-component';
import { SkillInfo } from '../../../data/stats/skill-info';
import { CampComponent, CampElementComponent } from '../entity/components/camp-component';
import { CurrentAttributeComponent } from '../entity/current-attributes';
import { TransformEntity } from '../entity/transform-entity';
import { SkillExecutor } from '../skill/skill-executor';
import type { BattleData } from './battle-data';
import { GameState } from './game-state';

/** Sets fire to the furniture of the haunted house, a piece at a time. Nobody sees him, and nobody is his friend. */
export class FireGodEntity extends TransformEntity {
  readonly nick = '';
  readonly skillComponent = new SkillComponent();
  readonly campElementComponent = new CampElementComponent();
  /**
   * Has to stand above hitDelay, because fields are set in the order in which they are written.
   */
  readonly skill = new SkillInfo('42000', 1);
  /** Seconds of fight between two fires. */
  readonly hitDelay = this.skill.skillConfig.CD;
  private second = 0;

  constructor(readonly battleData: BattleData) {
    super();
    this.campElementComponent.Camp = CampComponent.FireGodCamp;
    this.skillComponent.AddSkill(this.skill);
    for (const component of [
      new AttributeComponent(),
      this.skillComponent,
      new CurrentAttributeComponent(),
      this.campElementComponent,
      battleData.damageComponent,
      battleData.fxComponent,
    ])
      this.AddComponent(component);
  }

  /** The tutorial has stopped somebody. */
  get isPause(): boolean {
    return this.battleData.entityComponent.players.some((player) => player.isPause);
  }

  override frameUpdate(delta: number): void {
    // Outside the fight or during a pause the clock stands still, but isn't set back.
    if (this.battleData.isNotThisState(GameState.Fight) || this.isPause) return;
    this.second += delta;
    if (this.second < this.hitDelay) return;
    // The remainder is kept: with a delay of 10, 10.25 seconds leave 0.25 for the next round. A
    // very long frame still brings only one fire.
    this.second %= this.hitDelay;
    this.hit();
  }

  hit(): void {
    // Once no box is left alive, the round passes without a fire.
    const piece = GetRandomInList(this.battleData.entityComponent.getAliveBoxes());
    if (piece) SkillExecutor.ExecuteSkill(this, piece, this.skill);
  }
}
