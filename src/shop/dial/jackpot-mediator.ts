/*
 * Shows the lottery prizes one tier at a time and tells how many places of each tier are filled.
 * doInit sets the renderer and the tab handler and then picks the first tab, which fills the list.
 * doStart writes the three counts from the lists in dialData. showCell lets showPrize draw a cell
 * and then adds the name and the tick.
 */
import { GetLangStr } from '../../app/language';
import { TextMediator } from '../../app/text-mediator';
import { StringUtil } from '../../app/utils/string-util';
import { ConfigData } from '../../data/config/config-data';
import type { LotteryConfig } from '../../data/config/rewards';
import { DialData } from '../../data/records/dial-data';
import { createView, type HtmlLabel } from '../../engine/ui';
import { ScreenMediator } from '../../services/screen-mediator';
import { type PrizeCell, showPrize } from './prize-cell';

/** All prizes by tier, with a tick on those that are on the wheel. */
export class JackpotMediator extends ScreenMediator {
  readonly view = createView('Dial/Jackpot');

  override doInit(): Promise<void> {
    const { view, app } = this;
    app.touchSystem.Regist(this, view.btn_close, () => this.system.removeBean(this), 'Jackpot.close');
    view.list.renderHandler = (cell) => this.showCell(cell as PrizeCell);
    view.tab.selectHandler = (index) => {
      // Tabs count from 0 and tiers from 1, so tab 2 lists the prizes of Quality 3.
      view.list.array = ConfigData.lotteryConfigs.filter(({ Quality }) => Quality === index + 1);
    };
    // Comes after both handlers are set, as choosing a tab is what fills the list.
    view.tab.selectedIndex = 0;
    return super.doInit();
  }

  override doStart(): Promise<void> {
    const { view, system } = this;
    const { rewardList_1, rewardList_2, rewardList_3 } = this.app.appData.dialData;
    const counts = [
      [view.selectText_1, rewardList_1.length, DialData.reward_count_1],
      [view.selectText_2, rewardList_2.length, DialData.reward_count_2],
      [view.selectText_3, rewardList_3.length, DialData.reward_count_3],
    ] as const;
    for (const [label, chosen, places] of counts) {
      // A draw can find fewer prizes than there are places, for example 2 for 3, and then the
      // other text is used.
      const text = new TextMediator(label, chosen === places ? 'dial_setFull' : 'dial_setUnFull', fillCount);
      system.addMediator(text);
      text.setData(chosen, places);
    }
    return super.doStart();
  }

  private showCell(cell: PrizeCell): void {
    const prize = cell.dataSource as LotteryConfig;
    const { rewardList_1, rewardList_2, rewardList_3 } = this.app.appData.dialData;
    showPrize(this.app, cell, prize);
    // Has to follow showPrize, which empties the name.
    cell.text_name.text = GetLangStr(ConfigData.itemConfig.get(prize.ItemId)!.Name);
    cell.selected.visible = [...rewardList_1, ...rewardList_2, ...rewardList_3].includes(prize.ID);
  }
}

function fillCount(label: HtmlLabel, key: string, chosen: number, places: number): void {
  label.text = StringUtil.Format(GetLangStr(key), chosen, places);
}
