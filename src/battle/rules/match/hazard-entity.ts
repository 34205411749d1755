import { AttributeComponent } from '../../../data/stats/attributes';
import { SkillComponent } from '../../../data/stats/skill-component';
import { CampElementComponent } from '../entity/components/camp-component';
import { CurrentAttributeComponent } from '../entity/current-attributes';
import { GameState } from '../entity/game-state';
import { TransformEntity } from '../entity/transform-entity';
import type { BattleData } from './battle-data';

/** Casts skills from time to time without being seen, and is nobody's friend. */
export abstract class HazardEntity extends TransformEntity {
  readonly skillComponent = this.AddComponent(new SkillComponent());
  readonly campElementComponent = this.AddComponent(new CampElementComponent());
  /** Seconds of fight since it struck last. */
  private second = 0;

  constructor(
    readonly battleData: BattleData,
    camp: number,
  ) {
    super();
    this.campElementComponent.Camp = camp;
    this.AddComponent(new AttributeComponent());
    this.AddComponent(new CurrentAttributeComponent());
    this.AddComponent(battleData.damageComponent);
  }

  /** The tutorial has stopped somebody. */
  get isPause(): boolean {
    return this.battleData.entityComponent.players.some((player) => player.isPause);
  }

  protected get isAtWork(): boolean {
    return this.battleData.isThisState(GameState.Fight) && !this.isPause;
  }

  /** Strikes once in each interval. */
  protected strike(delta: number, interval: number): void {
    this.second += delta;
    if (this.second < interval) return;
    this.second %= interval;
    this.hit();
  }

  abstract hit(): void;
}
