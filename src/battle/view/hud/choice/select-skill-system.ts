import { BaseSystem } from '../../../../app/base-system';
import type { BattleData } from '../../../rules/match/battle-data';

/** The choice of skills before the fight. */
export class SelectSkillSystem extends BaseSystem<undefined, BattleData> {}
