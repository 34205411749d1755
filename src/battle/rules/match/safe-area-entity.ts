import { notice } from '../../../app/notice';
import type { BattleEntity } from '../entity/battle-entity';
import { TransformEntity } from '../entity/transform-entity';
import type { BattleData } from './battle-data';

/** The circle of an arena: poison hurts everyone outside, and it shrinks. */
export class SafeAreaEntity extends TransformEntity {
  static readonly RADIUS_CHANGE = notice<[radius: number]>('radius-change');
  static readonly SAFE_AREA_START_CHANGE = notice('safe-area-start-change');

  readonly minRadius = 10;
  readonly nick = '毒圈';
  private _radius = 120;

  constructor(readonly battleData: BattleData) {
    super();
  }

  get radius(): number {
    return this._radius;
  }

  set radius(radius: number) {
    if (radius !== this._radius) this.changeProperty(SafeAreaEntity.RADIUS_CHANGE, radius);
    this._radius = radius;
  }

  /** Forgets how long somebody was outside. */
  cleanHitInfo(_entity: BattleEntity): void {}
}
