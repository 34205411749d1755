import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';

/** The mark over a ghost mini that a tip has given away. It stays until the battle ends. */
export class TipComponent extends LogicData {
  static readonly TIP_CHANGED = notice('tip-changed');

  private _isTip = false;

  get isTip(): boolean {
    return this._isTip;
  }

  addTip(): void {
    this._isTip = true;
    this.changeProperty(TipComponent.TIP_CHANGED);
    this.commit();
  }
}
