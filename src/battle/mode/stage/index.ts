import type { BaseApp } from '../../../app/base-app';
import { engine } from '../../../engine';
import { RandomSource } from '../../../engine/core/random';
import { BattleData } from '../../rules/match/battle-data';
import type { BattlePrepareData } from '../../rules/match/battle-prepare-data';
import { GameOutside } from './game-outside';

export { BattleBossStage } from './battle-boss-stage';
export { BattlePvPRebirthStage, BattlePvPStage } from './battle-pvp-stage';

export function createBattle(app: BaseApp, battlePrepareData: BattlePrepareData): BattleData {
  const chance = new RandomSource(engine.random.next() * 2 ** 32);
  return Object.assign(new BattleData(new GameOutside(app), chance), { battlePrepareData });
}
