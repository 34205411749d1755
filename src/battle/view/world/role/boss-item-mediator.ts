import { RoleItemMediator } from './role-item-mediator';

/** Shows a boss. He is what he is: nothing tints or hides him, and he goes over to each motion at once. */
export class BossItemMediator extends RoleItemMediator {
  protected override show(state: string): void {
    this.hero?.play(state);
  }

  protected override OnColorChanged(): void {}
}
