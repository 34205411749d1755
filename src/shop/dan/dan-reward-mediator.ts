/*
 * Lists the dan tiers and lets the player claim their gifts. doInit wires the buttons, the row
 * renderer and the language event, and doStart then fills the list and scrolls it. Each row gets
 * its press handler in updateItem and its look from showDan. A claim goes through GetDanRewardCmd,
 * after which the rows are redrawn from the changed tiers and the reward screen opens.
 */
import { ScreenAdapter } from '../../app/screen-adapter';
import { LanguageData } from '../../data/config/language-data';
import { AppData } from '../../data/records/app-data';
import type { DanRewardInfo } from '../../data/records/dan-reward-data';
import { createView, type ViewOf } from '../../engine/ui';
import { openReward } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { showDan } from './dan-row';
import { GetDanRewardCmd } from './get-dan-reward-cmd';

/** Event code of a claim; the tier is added. */
const claimCode = 820000;

export class DanRewardMediator extends ScreenMediator {
  readonly view = createView('Dan/DanReward');

  override doInit(): Promise<void> {
    const { view, app } = this;
    ScreenAdapter.fit(view.adapter);
    app.touchSystem.Regist(this, view.BtnClose, this.close, 'DanReward.close');
    this.offer(view.allGet_btn, 'DanReward.allGet', this.claimAll);
    view.allGet_btn.visible = false;
    view.list.renderHandler = (row, index) => {
      // An earlier row lies over the next one where they overlap: row 3 gets order -3.
      row.zOrder = -index;
      this.updateItem(row, row.dataSource as DanRewardInfo);
    };
    this.listen(AppData.languageData, LanguageData.LANGUAGE_CHANGE, this.updateList);
    return super.doInit();
  }

  /** The tier below the player's own stands first. */
  override doStart(): Promise<void> {
    const { view, app } = this;
    this.updateList();
    // The list counts from 0 and tiers from 1, so Dan 5 gives index 3, which is tier 4.
    view.list.scrollTo(app.appData.userInfo.Dan - 2);
    this.fadeIn(0.4);
    return super.doStart();
  }

  private updateList(): void {
    this.view.list.array = this.app.appData.danRewardData.list;
  }

  private updateItem(row: ViewOf<'Dan/DanItem'>, tier: DanRewardInfo): void {
    // A function, so that the state is read when it is asked for and not when the row is drawn.
    const canGive = () => !tier.state;
    const claim = () => void this.claim(tier);
    const claimFree = () => {
      if (canGive()) claim();
    };
    if (tier.config.NeedAD === 1) this.offer(row.BtnReward, 'DanReward.Ad', claim, { canGive });
    else this.app.touchSystem.Regist(this, row.BtnReward, claimFree, 'DanReward.get');
    showDan(this.app, row, tier);
  }

  private async claim(tier: DanRewardInfo): Promise<void> {
    const reward = await new GetDanRewardCmd(this.app).send(tier);
    // The screen may have closed while the claim was awaited, so only the redraw depends on it.
    if (!this.isStopped()) this.view.list.refreshCells();
    openReward(this.stage, reward);
    // Tier 3 is sent as 820003.
    this.app.cpsSystem.EventRequest(String(claimCode + tier.id));
  }

  private async claimAll(): Promise<void> {
    const reward = await new GetDanRewardCmd(this.app).sendOneKey();
    if (!reward) return;
    if (!this.isStopped()) this.updateList();
    openReward(this.stage, reward);
  }
}
