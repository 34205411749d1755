import { GhostItemMediator } from './ghost-item-mediator';

/** Part of his victory after which he has celebrated enough. */
const celebrated = 0.8;

export class GhostKingItemMediator extends GhostItemMediator {
  private isCelebrating = false;

  protected override show(state: string): void {
    this.isCelebrating = state.endsWith('_Victory');
    this.hero?.crossFade(state, 0.2);
  }

  override update(): void {
    super.update();
    if (this.isCelebrating && (this.hero?.normalizedTime ?? 0) > celebrated) this.show('GhostKing_Stand');
  }
}
