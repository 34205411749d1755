import { BaseSystem } from '../../../../app/base-system';
import type { BattleData } from '../../../rules/match/battle-data';

/** Hit points over everyone and every box. */
export class HpSystem extends BaseSystem<undefined, BattleData> {}
