import { BaseSystem } from '../../../../app/base-system';
import type { BattleData } from '../../../rules/match/battle-data';

/** Numbers that rise from whoever is hit or healed. */
export class DamageSystem extends BaseSystem<undefined, BattleData> {}
