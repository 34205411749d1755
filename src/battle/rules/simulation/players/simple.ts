import type { BattleEntity } from '../../fighter/battle-entity';
import { chestBeside } from './chest-beside';
import { Thumbs } from './thumbs';

/** As near as a sword must come. */
const armLength = 1.8;

/** Walks to the nearest enemy and uses what is ready. */
export function playSimply(player: BattleEntity): () => void {
  const thumbs = new Thumbs(player);
  const { entityComponent } = player.battleData;
  const isEnemy = (other: BattleEntity) => player.campElementComponent.IsNotSameCamp(other);
  return () => {
    const target = chestBeside(thumbs) ?? thumbs.nearest(entityComponent.players, isEnemy);
    if (!target || player.currentAttribute.IsDead) {
      thumbs.stand();
      return;
    }
    if (thumbs.distanceTo(target) > armLength) thumbs.walkTo(target.moveComponent.pos);
    else thumbs.stand();
    thumbs.castAt(target);
  };
}
