import type { Object3D, Scene } from 'three';
import type { AnyStage } from '../../../app/base-stage';
import { BaseSystem } from '../../../app/base-system';
import { findChild } from '../../../engine/scene';
import type { BattleData } from '../../rules/match/battle-data';
import type { PooledView, ViewPool } from './view-pool';

/** A part of what is seen of a battle. All of them share the battle's scene. */
export class WorldSystem extends BaseSystem<undefined, BattleData> {
  /** Stays the system's own, also while the next battle begins. */
  battleData!: BattleData;
  /** Ends with the system. */
  protected readonly pool?: ViewPool<PooledView>;

  constructor(readonly scene: Scene) {
    super();
  }

  override init(stage: AnyStage): void {
    super.init(stage);
    this.battleData = stage.stageData as BattleData;
  }

  /** The next battle may already fill the pool while the last parts of this one stop. */
  override async doStop(): Promise<void> {
    const stopped = super.doStop();
    this.pool?.Destroy();
    await stopped;
  }

  /** A node of the scene; things that have no place of their own go to the scene itself. */
  protected find(name: string): Object3D {
    return findChild<Object3D>(this.scene, name) ?? this.scene;
  }
}
