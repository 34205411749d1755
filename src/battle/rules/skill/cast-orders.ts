import type { SkillInfo } from '../../../data/stats/skill-info';
import { InterruptDurationAction } from '../entity/actions/interrupt-action';
import type { BattleEntity } from '../entity/battle-entity';
import type { BattleData } from '../match/battle-data';

/** A phase of a cast. */
export abstract class SkillOrder extends InterruptDurationAction {
  skill: SkillInfo | null = null;

  constructor(
    readonly battleData: BattleData,
    readonly source: BattleEntity,
  ) {
    super();
  }
}

export class PreCastOrder extends SkillOrder {}
export class CastOrder extends SkillOrder {}
export class SpasticityOrder extends SkillOrder {}
export class InstantOrder extends SkillOrder {}
