import type { Object3D } from 'three';
import { BaseMediator } from '../../../../app/base-mediator';
import { findChild } from '../../../../engine/scene';
import { SafeAreaEntity } from '../../../rules/match/arena/safe-area-entity';
import { WorldSystem } from '../world-system';
import { WayBackMediator } from './way-back';

/** The circle that closes around an arena. */
export class SafeAreaSystem extends WorldSystem {
  override async doInit(): Promise<void> {
    const ring = findChild<Object3D>(this.scene, 'SafeArea');
    const { safeAreaEntity } = this.battleData.entityComponent;
    if (ring && safeAreaEntity) this.addMediator(new SafeAreaMediator(ring, safeAreaEntity));
    const arrows = ring && findChild<Object3D>(ring, 'WayBack');
    if (arrows) {
      const wayBack = new WayBackMediator();
      wayBack.attachTo(arrows);
      this.addMediator(wayBack);
    }
    await super.doInit();
  }
}

/** Draws the circle as large as it is. */
export class SafeAreaMediator extends BaseMediator<SafeAreaSystem> {
  constructor(
    private readonly ring: Object3D,
    private readonly area: SafeAreaEntity,
  ) {
    super();
  }

  override doInit(): Promise<void> {
    this.listen(this.area, SafeAreaEntity.RADIUS_CHANGE, this.OnRadiusChange);
    this.OnRadiusChange(this.area.radius);
    return super.doInit();
  }

  private OnRadiusChange(radius: number): void {
    this.ring.scale.set(radius, 1, radius);
  }
}
