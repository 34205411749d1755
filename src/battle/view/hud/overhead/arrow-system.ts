import { BaseSystem } from '../../../../app/base-system';
import type { BattleData } from '../../../rules/match/battle-data';

/** Signs that point to enemies and boxes around the player. */
export class ArrowSystem extends BaseSystem<undefined, BattleData> {}
