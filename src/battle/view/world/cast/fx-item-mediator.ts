import type { Object3D } from 'three';
import { type ReadonlyVector3, Vector3 } from '../../../../engine/core/maths';
import { lookAtLocal, restart } from '../../../../engine/scene';
import { ShownPlace } from '../shown-place';
import type { PooledView } from '../view-pool';

/** What a view must know of what it shows. */
export interface Seen {
  readonly moveComponent: { readonly pos: ReadonlyVector3; readonly forward: ReadonlyVector3 };
  readonly scaleComponent: { readonly scale: Vector3 };
}

const ahead = new Vector3();

/** Shows something that a skill has put into the world, for as long as it is there. */
export class FxItemMediator<Entity extends Seen = Seen> implements PooledView {
  protected entity: Entity | null = null;
  private readonly place = new ShownPlace();

  constructor(readonly owner: Object3D) {}

  begin(entity: Entity, frame: number): void {
    this.entity = entity;
    this.place.jumpTo(entity.moveComponent.pos, frame);
    this.follow(frame);
    this.owner.visible = true;
    restart(this.owner);
  }

  /** Puts it where its entity is to be seen. Call it once for each picture. */
  follow(frame: number): void {
    const { owner, entity } = this;
    if (!entity) return;
    const { moveComponent, scaleComponent } = entity;
    owner.position.copy(this.place.follow(moveComponent.pos, frame));
    owner.scale.copy(scaleComponent.scale);
    lookAtLocal(owner, ahead.addVectors(owner.position, moveComponent.forward));
  }

  end(): void {
    this.entity = null;
  }
}
