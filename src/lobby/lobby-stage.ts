import { BaseStage } from '../app/base-stage';
import type { LobbyStageData } from './lobby-stage-data';

/** The player's home between battles. */
export class LobbyStage extends BaseStage<LobbyStageData> {}
