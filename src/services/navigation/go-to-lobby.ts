import type { BaseApp } from '../../app/base-app';
import { screens } from './screens';

/** Brings the player home, from a battle or from the campaign's map. */
export function goToLobby(app: BaseApp): void {
  app.runWithStage(new screens.LobbyStage(), new screens.LobbyStageData());
}
