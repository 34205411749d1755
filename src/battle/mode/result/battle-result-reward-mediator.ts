/*
 * Shows one reward of a fight as a card and lets its amount climb from zero. The box arrives
 * through init, and doStart fills the card and puts it there.
 */
import { BigNumberHelper } from '../../../app/utils/big-number-helper';
import { CreateItem } from '../../../data/records/create-item';
import { engine } from '../../../engine';
import { createView, type UINode } from '../../../engine/ui';
import { ScreenMediator } from '../../../services/screen-mediator';
import { showLoot } from '../item-card';
import type { BattleRsltSystem } from './battle-rslt-system';

/** Milliseconds in which the number climbs. */
const climbTime = 900;

/** A reward among those of a fight. It is handed the box in which it takes its place. */
export class BattleResultRewardMediator extends ScreenMediator<BattleRsltSystem> {
  readonly view = createView('BattleResult/BattleRsltItem');
  /**
   * Set in init, so it must not be used in the constructor.
   */
  private parent!: UINode;

  constructor(
    private readonly id: number,
    private readonly amount: string | number,
  ) {
    super();
  }

  override init(system: BattleRsltSystem, parent: UINode): void {
    super.init(system);
    this.parent = parent;
  }

  override doStart(): Promise<void> {
    // The card is made for a single item, as the amount is written separately below.
    showLoot(this, this.view, CreateItem(this.id, 1));
    this.parent.addChild(this.view);
    if (BigNumberHelper.compare(this.amount, 1) !== 1) return super.doStart(); // one thing needs no number
    engine.tweens.to({ part: 0 }, { part: 1 }, climbTime, { onUpdate: ({ part }) => this.showAmount(part) });
    return super.doStart();
  }

  /**
   * The climb is not stopped with the screen, so it may still run when the view is gone.
   */
  private showAmount(part: number): void {
    if (this.view.destroyed) return;
    const { amount } = this;
    // Half-way, 200 is shown as 100. The last step takes the amount itself, so no rounding remains
    // in the final number.
    const shown = part < 1 ? BigNumberHelper.cheng(amount, part, 0) : amount;
    this.view.itemNum_txt.text = BigNumberHelper.converStr(shown);
  }
}
