import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { CareerType } from '../config/career-type';

/** What developers put in place of the usual enemies; 0 changes nothing. */
export const GMConfig = { AI_COUNT: 0, AI_Career: CareerType.All };

/** What the developer panel switches. */
export class GMData extends LogicData {
  static readonly BATTLE_UI_VISIBLE_CHANGE = notice('battle-ui-visible-change');

  isShowBattleUI = true;

  changeBattleUIWisible(): void {
    this.isShowBattleUI = !this.isShowBattleUI;
    this.changeProperty(GMData.BATTLE_UI_VISIBLE_CHANGE);
    this.commit();
  }
}
