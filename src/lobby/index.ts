export { RefreshWeaponIncomeCmd } from './board/refresh-weapon-income-cmd';
export { LobbyStage } from './lobby-stage';
export { LobbyStageData } from './lobby-stage-data';
