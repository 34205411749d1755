import type { Point } from '../../../engine/core/maths';
import { Route } from '../../../engine/navigation';
import type { Target } from '../entity/registry/distances';
import type { BattleEntity } from '../fighter/battle-entity';
import type { BattleData } from '../match/battle-data';
import { BTWorkData } from './tree';

/** What a computer player has in mind. Times are seconds that run down, and on below 0. */
export class AIEntityWorkingData extends BTWorkData {
  readonly battleData: BattleData;
  /** Whom it chases or flees from. */
  target: Target | null = null;
  /** Where a ghost is going, or an ally who makes room for others. */
  targetPoint: Point | null = null;
  patrolTime = 0;
  /** Spent on the chase so far: the only one that grows. */
  chaseTime = 0;
  escapeTime = 0;
  /** Pauses before the next normal attack, and before the next of all other skills. */
  normalTime = 0;
  skillTime = 0;
  isAttacking = false;
  attackingTime = 0;
  /** Until a dead one leaves the battlefield, and until its body sinks. */
  dieTime = 6;
  disappearTimer = 3;
  waitTime = 3;
  /** The id of the skill that it casts. */
  currentSkill = '';

  /** Length of this frame. */
  delta = 0;
  /** The way it walks, its points written over by the next one. */
  readonly route = new Route();
  /** Who is near, once looked for in this frame. */
  nearest: Target | null | undefined;

  constructor(readonly player: BattleEntity) {
    super();
    this.battleData = player.battleData;
  }

  override get isTraced(): boolean {
    return this.player.nick === 'Boss';
  }

  updateTime(delta: number): void {
    this.delta = delta;
    this.nearest = undefined;
    this.patrolTime -= delta;
    this.normalTime -= delta;
    this.skillTime -= delta;
    this.dieTime -= delta;
    this.disappearTimer -= delta;
    this.waitTime -= delta;
    this.attackingTime -= delta;
    this.escapeTime -= delta;
  }
}
