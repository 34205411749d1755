import { BaseSystem } from '../../../../app/base-system';
import type { BattleData } from '../../../rules/match/battle-data';

/** The boss's hit points, and who has hurt him most. */
export class BossUISystem extends BaseSystem<undefined, BattleData> {}
