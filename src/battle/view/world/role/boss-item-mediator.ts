import type { Mesh, Object3D } from 'three';
import { findChild, giveWay } from '../../../../engine/scene';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { RoleItemMediator } from './role-item-mediator';

/** Shows a boss. He is so large that the player is seen through him. Nothing tints him, and he goes over to each motion at once. */
export class BossItemMediator extends RoleItemMediator {
  constructor(owner: Object3D, boss: BattleEntity) {
    super(owner, boss);
    const body = findChild(this.contain, 'Body') as Mesh | undefined;
    if (body) giveWay(body);
  }

  /** His fall is seen from its beginning, also by a camera that comes to him only then. */
  protected override updateModelShow(): void {
    if (this.roleEntity.battleData.hasBossFallen) this.contain.visible = true;
    else super.updateModelShow();
  }

  protected override show(state: string): void {
    this.hero?.play(state);
  }

  protected override OnColorChanged(): void {}
}
