import { WorldSystem } from '../../battle/view/world/world-system';
import { engine } from '../../engine';
import { ObstacleItemMediator } from './obstacle-item-mediator';

/** Shows the furniture of the haunted house, which stands in the scene room by room, as in the battle's list. */
export class ObstacleSystem extends WorldSystem {
  override async doInit(): Promise<void> {
    const { boxes } = this.battleData.entityComponent;
    const furniture = this.find('DaoJu');
    engine.world.shareShapes(furniture, this.scene);
    const pieces = furniture.children.flatMap((room) => room.children);
    pieces.forEach((piece, i) => {
      const box = boxes[i];
      if (box) this.addMediator(new ObstacleItemMediator(piece, box));
    });
    await super.doInit();
  }
}
