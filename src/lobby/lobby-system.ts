/*
 * Puts the lobby's mediator into its system before the base class initialises it.
 */
import { BaseSystem } from '../app/base-system';
import { LobbyMediator } from './lobby-mediator';

/** The lobby's main screen. */
export class LobbySystem extends BaseSystem {
  override doInit(): Promise<void> {
    this.addMediator(new LobbyMediator());
    return super.doInit();
  }
}
