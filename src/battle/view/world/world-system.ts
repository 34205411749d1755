import type { Object3D, Scene } from 'three';
import type { AnyStage } from '../../../app/base-stage';
import { BaseSystem } from '../../../app/base-system';
import { findChild } from '../../../engine/scene';
import type { BattleData } from '../../rules/match/battle-data';

/** A part of what is seen of a battle. All of them share the battle's scene. */
export class WorldSystem extends BaseSystem<undefined, BattleData> {
  /** Stays the system's own, also while the next battle begins. */
  battleData!: BattleData;

  constructor(readonly scene: Scene) {
    super();
  }

  override init(stage: AnyStage): void {
    super.init(stage);
    this.battleData = stage.stageData as BattleData;
  }

  /** A node of the scene; things that have no place of their own go to the scene itself. */
  protected find(name: string): Object3D {
    return findChild<Object3D>(this.scene, name) ?? this.scene;
  }
}
