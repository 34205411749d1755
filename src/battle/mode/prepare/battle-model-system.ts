import { feature } from '../../../services/feature';
import type { BattlePrepareData } from '../../rules/match/battle-prepare-data';
import { BattleModelMediator } from './battle-model-mediator';

/** The choice among kinds of arenas. Without a record to write it into, a choice begins a new one. */
export class BattleModelSystem extends feature<BattlePrepareData | null>({
  files: ['res/atlas/BattleModel.atlas'],
  createMediator: () => new BattleModelMediator(),
}) {}
