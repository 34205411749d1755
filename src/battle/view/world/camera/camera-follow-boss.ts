/*
 * Holds the picture over the entity it was given until the battle state turns to BossShow, waits
 * out showTime, then draws a step nearer to targetEntity with each late update. Once it has
 * arrived it asks flowData for the next state, a single time.
 */
import { Vector3 } from '../../../../engine/core/maths';
import { GameState } from '../../../rules/entity/game-state';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';
import { BattleData } from '../../../rules/match/battle-data';
import { partOfWay } from '../part-of-way';
import { CameraFollowBase } from './camera-follow-base';

/** In seconds. */
const showTime = 3;
/** So near the camera has arrived. */
const arrived = 0.1;

/** Before the fight against a boss: shows him for a while, glides to the player and lets the battle go on. */
export class CameraFollowBoss extends CameraFollowBase {
  private readonly goal = new Vector3();
  private waiting = showTime;
  private isShowBossStart = false;
  private isShowBossOver = false;

  constructor(readonly targetEntity: BattleEntity) {
    super();
  }

  override doInit(): Promise<void> {
    this.listen(this.system.battleData, BattleData.STATE_CHANGE, this.onStateChange);
    // The entity must be set before this runs, as the factory does. From here on nothing but the
    // glide moves pos.
    this.placeOver(this.entity!, this.pos);
    return super.doInit();
  }

  override get CameraPos(): Vector3 {
    return this.pos;
  }

  private onStateChange(): void {
    if (this.system.battleData.isThisState(GameState.BossShow)) this.isShowBossStart = true;
  }

  override onLateUpdate(seconds: number): void {
    if (!this.isShowBossStart || this.isShowBossOver) return;
    this.waiting -= seconds;
    if (this.waiting > 0) return;
    const goal = this.placeOver(this.targetEntity, this.goal);
    this.pos.lerp(goal, partOfWay(0.05, seconds));
    // A lerp by a part of the remaining way never quite gets there, so less than 0.1 units counts
    // as arrival.
    if (this.pos.distanceTo(goal) >= arrived) return;
    this.isShowBossOver = true;
    this.system.battleData.flowData.GoNextState();
  }
}
