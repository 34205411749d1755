import { feature } from '../../services/feature';
import { SignMediator } from './sign-mediator';

/** A gift a day for the first seven days. */
export class SignSystem extends feature({
  files: ['res/atlas/Sign.atlas'],
  createMediator: () => new SignMediator(),
  ad: 'SignSystem.doStart',
}) {}
