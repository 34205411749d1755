import type { Object3D } from 'three';
import { engine } from '../../../engine';
import type { Point } from '../../../engine/core/maths';
import { GameState } from '../../rules/entity/game-state';
import type { BattleData } from '../../rules/match/battle-data';

/**
 * Hides what the camera doesn't see, so that it is neither moved nor drawn, and answers whether it was just shown again.
 * `reach` is how far it goes around its middle. Only a fight is so full that this pays.
 */
export function showInSight(node: Object3D, middle: Point, reach: number, battle: BattleData): boolean {
  const { camera } = battle;
  const wasShown = node.visible;
  node.visible =
    !camera || battle.isNotThisState(GameState.Fight) || engine.world.isInView(camera, middle, reach);
  return node.visible && !wasShown;
}
