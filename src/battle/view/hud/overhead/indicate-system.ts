import { BaseSystem } from '../../../../app/base-system';
import type { BattleData } from '../../../rules/match/battle-data';

/** Keeps its place among the battle's systems. */
export class IndicateSystem extends BaseSystem<undefined, BattleData> {}
