/*
 * Ties bars to boxes through the entity registry: one is made ahead for each box already there,
 * later boxes take an idle bar or a new one, and a removed box returns its bar to the pool.
 */
import { BattleEntityComponent } from '../../../rules/entity/registry/battle-entity-component';
import type { BoxEntity } from '../../../rules/fighter/box-entity';
import { BoxHpItemMediator } from './box-hp-item-mediator';
import { OverheadMediator } from './overhead-mediator';

/** A bar for every box. */
export class BoxHpMediator extends OverheadMediator<BoxHpItemMediator, BoxEntity> {
  protected create(): BoxHpItemMediator {
    return new BoxHpItemMediator(this.battleData);
  }

  protected expected(): number {
    return this.battleData.entityComponent.boxes.length;
  }

  protected begin(): void {
    const { entityComponent } = this.battleData;
    this.listen(entityComponent, BattleEntityComponent.ADD_BOX, this.follow);
    this.listen(entityComponent, BattleEntityComponent.REMOVE_BOX, this.forget);
    // Boxes that came before the listeners need this pass.
    for (const box of entityComponent.boxes) this.follow(box);
  }
}
