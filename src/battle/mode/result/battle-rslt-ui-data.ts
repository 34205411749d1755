import { LogicData } from '../../../app/logic-data';
import { notice } from '../../../app/notice';

/** Through it the parts of the result screens tell each other what comes next. */
export class BattleRsltUIData extends LogicData {
  static readonly ADD_STAR = notice('add-star');
  static readonly ADD_DAN = notice('add-dan');
  static readonly CHANGE_BOX_EXP = notice('change-box-exp');
  static readonly SHOW_BTN = notice('show-btn');

  /** A new star lights up. */
  addStar(): void {
    this.changeProperty(BattleRsltUIData.ADD_STAR);
  }

  /** The badge is that of the next dan. */
  addDan(): void {
    this.changeProperty(BattleRsltUIData.ADD_DAN);
  }

  /** The chest fills. */
  changeBoxExp(): void {
    this.changeProperty(BattleRsltUIData.CHANGE_BOX_EXP);
  }

  /** All has been shown: the player may go on. */
  showButton(): void {
    this.changeProperty(BattleRsltUIData.SHOW_BTN);
  }
}
