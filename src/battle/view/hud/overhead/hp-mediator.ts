/*
 * Binds a bar to each fighter, present or added later, until the registry removes him. Death alone
 * does not return it: whether it can be seen is decided by the item, frame by frame.
 */
import { BattleEntityComponent } from '../../../rules/entity/registry/battle-entity-component';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { HpItemMediator } from './hp-item-mediator';
import { OverheadMediator } from './overhead-mediator';

/** A bar for every fighter, until he has been dead for a while. */
export class HpMediator extends OverheadMediator<HpItemMediator, BattleEntity> {
  protected create(): HpItemMediator {
    return new HpItemMediator(this.battleData);
  }

  protected expected(): number {
    // An enemyCount of 9 makes ten bars ahead; follow() makes another when the pool is empty.
    return this.battleData.mapInfo.enemyCount + 1;
  }

  protected begin(): void {
    const { entityComponent } = this.battleData;
    this.listen(entityComponent, BattleEntityComponent.ADD_PLAYER, this.follow);
    this.listen(entityComponent, BattleEntityComponent.REMOVE_PLAYER, this.forget);
    for (const player of entityComponent.players) this.follow(player);
  }
}
