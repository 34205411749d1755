export { RebirthStage } from './rebirth-stage';
export { RebirthSystem } from './rebirth-system';
