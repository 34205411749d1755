import { BattleEntityComponent } from '../../../rules/entity/registry/battle-entity-component';
import type { Target } from '../../../rules/entity/registry/distances';
import { ArrowItemMediator } from './arrow-item-mediator';
import { OverheadMediator } from './overhead-mediator';

/** A sign for everyone who fights and for every box. */
export class ArrowMediator extends OverheadMediator<ArrowItemMediator, Target> {
  protected create(): ArrowItemMediator {
    return new ArrowItemMediator(this.battleData);
  }

  protected expected(): number {
    const { mapInfo, entityComponent } = this.battleData;
    return mapInfo.enemyCount + 1 + entityComponent.boxes.length;
  }

  protected begin(): void {
    const { entityComponent } = this.battleData;
    this.listen(entityComponent, BattleEntityComponent.ADD_PLAYER, this.follow);
    this.listen(entityComponent, BattleEntityComponent.ADD_BOX, this.follow);
    this.listen(entityComponent, BattleEntityComponent.REMOVE_PLAYER, this.forget);
    this.listen(entityComponent, BattleEntityComponent.REMOVE_BOX, this.forget);
    for (const player of entityComponent.players) this.follow(player);
    for (const box of entityComponent.boxes) this.follow(box);
  }

  /** A boss must not get lost behind a button or the ranking. */
  protected override follow(target: Target): ArrowItemMediator {
    const item = super.follow(target);
    if (!this.battleData.IsBoss(target)) return item;
    item.view.zOrder = 1;
    this.app.layerSystem.addToBaseLayer(item.view);
    return item;
  }
}
