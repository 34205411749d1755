import { UINode } from './node';

/** A whole screen, a dialog or a cell, made from its description. Its named parts are its fields. */
export class View extends UINode {
  /** As 'Lobby/LobbyView'. */
  scenePath = '';

  /** As 'ui.Lobby.LobbyViewUI'. */
  get registeredName(): string {
    return `ui.${this.scenePath.replaceAll('/', '.')}UI`;
  }
}
