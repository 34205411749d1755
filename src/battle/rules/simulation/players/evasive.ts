import { Vector3 } from '../../../../engine/core/maths';
import type { BattleEntity } from '../../fighter/battle-entity';
import { playSimply } from './simple';
import { flatDistance, Thumbs } from './thumbs';

/** From how near on somebody is too near, and how far the next step away from him leads. */
const wary = 14;
const step = 5;
/** Free ground to keep before the poison. */
const margin = 3;
const ways = Array.from({ length: 16 }, (_, n) => (n * Math.PI) / 8);
/** Part of a second in which he looks around anew. */
const lookFrames = 15;

/** Runs from everybody until one is left, and only then fights, as simply as others do all the time. */
export function evade(player: BattleEntity): () => void {
  const thumbs = new Thumbs(player);
  const fight = playSimply(player);
  const { mapInfo, entityComponent } = player.battleData;
  const goal = new Vector3();
  const spot = new Vector3();
  let age = lookFrames;

  function distanceToNearest(): number {
    let nearest = Number.POSITIVE_INFINITY;
    for (const other of entityComponent.players) {
      if (other === player || other.currentAttribute.IsDead) continue;
      nearest = Math.min(nearest, flatDistance(other.moveComponent.pos, spot));
    }
    return nearest;
  }

  /** How good it is to be at the spot: far from everybody, and never in the poison. */
  function safety(): number {
    const { radius } = entityComponent.safeAreaEntity!;
    const outside = Math.hypot(spot.x, spot.z) - (radius - margin);
    return Math.min(wary, distanceToNearest()) - Math.max(0, outside) * 5;
  }

  function lookAround(): void {
    spot.copy(thumbs.pos);
    goal.copy(spot);
    let best = safety();
    for (const way of ways) {
      spot.set(thumbs.pos.x + step * Math.cos(way), 0, thumbs.pos.z + step * Math.sin(way));
      const value = safety();
      if (value <= best) continue;
      best = value;
      goal.copy(spot);
    }
  }

  return () => {
    if (mapInfo.enemyCount < 2) {
      fight();
      return;
    }
    age += 1;
    if (age >= lookFrames) {
      age = 0;
      lookAround();
    }
    if (flatDistance(goal, thumbs.pos) > 0.5) thumbs.walkTo(goal);
    else thumbs.stand();
  };
}
