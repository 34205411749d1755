import { feature, itemIcons } from '../../services/feature';
import { DialMediator } from './dial-mediator';

/** The lucky wheel: free once a day, then for tickets or videos. */
export class DialSystem extends feature({
  files: ['res/atlas/Dial.atlas', itemIcons, 'Texture/bg1.png'],
  createMediator: () => new DialMediator(),
  ad: 'DialSystem.doStart',
}) {}
