import { feature } from '../../services/feature';
import { OfflineMediator } from './offline-mediator';

/** What the merge board earned while the game was closed. */
export class OfflineSystem extends feature({
  files: ['res/atlas/OfflineEarnings.atlas'],
  createMediator: () => new OfflineMediator(),
}) {}
