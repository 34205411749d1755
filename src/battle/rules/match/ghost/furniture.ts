import { drawSome, randomList } from '../../../../app/utils/random';
import { RoomComponent } from '../../ai/ghost/room-component';
import { TransformEntity } from '../../entity/transform-entity';
import { BoxEntity } from '../../fighter/box-entity';
import type { BattleData } from '../battle-data';
import { fillBox } from '../boxes';
import { placesOf, standAt } from '../places';

const furniture = 1400;

/** Fills the rooms of the haunted house, and takes some of it away: there ghosts can stand in for what is missing. */
export function furnish(battleData: BattleData): void {
  const { entityComponent, mapInfo } = battleData;
  const { Rooms, Furniture } = placesOf(battleData);
  for (const spot of Rooms) {
    const room = new TransformEntity();
    standAt(room, spot);
    entityComponent.addRoom(room);
  }
  Furniture.forEach((spots, room) => {
    for (const [x, z] of spots) {
      const piece = new BoxEntity(battleData);
      piece.AddComponent(new RoomComponent(room));
      piece.placeAt({ x, y: 0, z });
      fillBox(piece, furniture);
      entityComponent.AddBox(piece);
      entityComponent.commit();
    }
  });
  const { boxes, players } = entityComponent;
  const left = Math.max(0, Math.min(mapInfo.ghostConfig!.Obstacle, boxes.length - players.length));
  for (const piece of drawSome(boxes, boxes.length - left)) {
    piece.currentAttribute.hp = 0;
    piece.currentAttribute.commit();
  }
}

/** The ghost king has a place of his own. Minis share theirs if there are too few. */
export function placeGhosts(battleData: BattleData): void {
  const { players } = battleData.entityComponent;
  const [throne, ...spots] = placesOf(battleData).Spawns;
  if (!throne || spots.length === 0) return;
  const minis = players.filter((ghost) => battleData.IsNotBoss(ghost));
  standAt(battleData.bossInfo!, throne);
  const drawn = randomList(spots.slice(0, minis.length));
  minis.forEach((mini, i) => {
    standAt(mini, drawn[i % drawn.length]!);
  });
}
