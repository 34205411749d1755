import { BattleType } from '../../entity/kinds';
import { isInPicture } from '../../entity/picture';
import type { BoxEntity } from '../../fighter/box-entity';
import type { Thumbs } from './thumbs';

/** So near a chest is worth a few steps. */
const chestWay = 5;

/** Whoever fights a boss strikes the chests beside him first: nothing else brings him skills there. */
export function chestBeside(thumbs: Thumbs): BoxEntity | null {
  const { battleData } = thumbs.player;
  if (battleData.IsNotBattleType(BattleType.Boss)) return null;
  const isBeside = (box: BoxEntity) =>
    thumbs.distanceTo(box) < chestWay && isInPicture(box.moveComponent.pos, thumbs.pos);
  return thumbs.nearest(battleData.entityComponent.boxes, isBeside);
}
