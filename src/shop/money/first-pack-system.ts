import { feature } from '../../services/feature';
import { FirstPackMediator } from './first-pack-mediator';

/** The pack of the first purchase: gifts on three days. */
export class FirstPackSystem extends feature({
  files: ['res/atlas/FirstPack.atlas'],
  createMediator: () => new FirstPackMediator(),
}) {}
