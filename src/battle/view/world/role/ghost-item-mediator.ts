import type { Object3D } from 'three';
import type { CameraEntity } from '../camera/rig/camera-entity';
import { RoleItemMediator } from './role-item-mediator';

/** Ghosts are smaller than heroes and have their hands free. None is ever left out of the picture. */
export class GhostItemMediator extends RoleItemMediator {
  protected override get size(): number {
    return 0.8;
  }

  protected override async RefreshWeaponModel(): Promise<void> {}

  protected override updateModelShow(): void {}

  /** The player's camera turns along with him where he goes through a gate. */
  override triggerEnter(other: Object3D): void {
    const { battleData } = this.roleEntity;
    if (other.name !== 'Trigger' || battleData.IsNotPlayer(this.roleEntity)) return;
    const rig = battleData.entityComponent.cameraEntity as CameraEntity;
    rig.Trigger = true;
    rig.TriggerObj = other;
  }
}
