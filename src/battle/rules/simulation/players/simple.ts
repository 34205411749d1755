import type { BattleEntity } from '../../fighter/battle-entity';
import { Thumbs } from './thumbs';

/** As near as a sword must come. */
const armLength = 1.8;

/** Walks to the nearest enemy and uses what is ready. */
export function playSimply(player: BattleEntity): () => void {
  const thumbs = new Thumbs(player);
  const { entityComponent } = player.battleData;
  const isEnemy = (other: BattleEntity) => player.campElementComponent.IsNotSameCamp(other);
  return () => {
    const enemy = thumbs.nearest(entityComponent.players, isEnemy);
    if (!enemy || player.currentAttribute.IsDead) {
      thumbs.stand();
      return;
    }
    if (thumbs.distanceTo(enemy) > armLength) thumbs.walkTo(enemy.moveComponent.pos);
    else thumbs.stand();
    thumbs.castAt(enemy);
  };
}
