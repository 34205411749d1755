import { feature } from '../../services/feature';
import { GhostRandomMediator } from './ghost-random-mediator';

/** Sticks in a cup decide on which side the player is in a free game of hide-and-seek. */
export class GhostRandomSystem extends feature({
  files: ['res/atlas/GhostRandom.atlas'],
  createMediator: () => new GhostRandomMediator(),
}) {}
