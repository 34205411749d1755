import { RoleItemMediator } from './role-item-mediator';

/** Shows a boss. Nothing tints him, and he goes over to each motion at once. */
export class BossItemMediator extends RoleItemMediator {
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
