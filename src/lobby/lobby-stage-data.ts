import { LogicData } from '../app/logic-data';

/** Where the player comes from into the lobby. */
export class LobbyStageData extends LogicData {
  /** False only when the game starts into the lobby; else a battle or the campaign map came before. */
  fromBattle = true;
}
