export { LobbyStage } from './lobby-stage';
export { LobbyStageData } from './lobby-stage-data';
