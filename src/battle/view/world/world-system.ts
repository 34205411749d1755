import type { Scene } from 'three';
import { BaseSystem } from '../../../app/base-system';
import type { BattleData } from '../../rules/match/battle-data';

/** A part of what is seen of a battle. All of them share the battle's scene. */
export class WorldSystem extends BaseSystem<undefined, BattleData> {
  constructor(protected readonly scene: Scene) {
    super();
  }
}
