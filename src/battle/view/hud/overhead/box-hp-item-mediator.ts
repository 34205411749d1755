/*
 * Each frame compares a box's hit points with those last drawn, refills the bar only on a change,
 * and then moves or hides it at the spot that ScreenSpots worked out for this picture.
 */
import { createView } from '../../../../engine/ui';
import { BattleType } from '../../../rules/entity/kinds';
import type { BoxEntity } from '../../../rules/fighter/box-entity';
import type { BattleData } from '../../../rules/match/battle-data';
import { fillHitPoints, placeBar } from './hit-points';
import type { Overhead } from './overhead-mediator';
import { ScreenSpots } from './screen-spots';

/** Hit points over a box. The furniture of hide-and-seek shows none. */
export class BoxHpItemMediator implements Overhead<BoxEntity> {
  readonly view = createView('Battle/BoxHp');
  target: BoxEntity | null = null;
  /**
   * NaN differs from every number, so the first frame with a box fills the bar.
   */
  private hp = Number.NaN;

  constructor(private readonly battle: BattleData) {
    Object.assign(this.view, { anchorX: 0.5, anchorY: 1 });
    this.view.hp.skin = 'Battle/UI_hpBar2.png';
  }

  lateUpdate(): void {
    const { view, battle, target: box } = this;
    if (!box) return;
    const { hp, IsAlive } = box.currentAttribute;
    if (hp !== this.hp) fillHitPoints(view, box);
    this.hp = hp;
    const isWanted = IsAlive && battle.IsNotBattleType(BattleType.Ghost);
    // Called even when the bar is unwanted, as placeBar is also what hides it.
    placeBar(view, ScreenSpots.of(battle).get(box), isWanted);
  }
}
