/*
 * Loads the map's pictures, then lets RebirthMediator draw it, and reports the opening when it
 * starts.
 */
import { JumpType } from '../../../data/config/jump-type';
import { feature } from '../../../services/feature';
import { RebirthMediator } from './rebirth-mediator';

/** The map of the campaign. */
export class RebirthSystem extends feature({
  files: [
    'res/atlas/Rebirth.atlas',
    'Texture/image_DialogBg.png',
    'Texture/rebirth.png',
    'Texture/chapter.png',
  ],
  createMediator: () => new RebirthMediator(),
}) {
  override doStart(): Promise<void> {
    // Looking the number up in its own enum gives the name, Rebirth.
    this.app.cpsSystem.EventRequest(JumpType[JumpType.Rebirth]);
    return super.doStart();
  }
}
