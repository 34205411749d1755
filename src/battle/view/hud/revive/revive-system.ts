import { BaseSystem } from '../../../../app/base-system';
import type { BattleData } from '../../../rules/match/battle-data';

/** Offers to go on after a defeat. */
export class ReviveSystem extends BaseSystem<undefined, BattleData> {}
