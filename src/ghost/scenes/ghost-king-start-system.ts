import { GhostKingUpSystem } from './ghost-king-up-system';

/** The player himself rises as the ghost king, while the others already hide. The countdown lets the battle go on. */
export class GhostKingStartSystem extends GhostKingUpSystem {
  protected override changeToCGCamera(): void {}

  protected override LookBoss(): void {
    super.LookBoss();
    this.king.cameraComponent.lookBack();
  }

  protected override leave(): void {}
}
