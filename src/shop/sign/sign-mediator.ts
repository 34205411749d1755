import { ScreenAdapter } from '../../app/screen-adapter';
import { ConfigData } from '../../data/config/config-data';
import { SignInfo, signDays } from '../../data/records/sign-info';
import { createView } from '../../engine/ui';
import { openReward } from '../../services/navigation/open-reward';
import { ScreenMediator } from '../../services/screen-mediator';
import { DoSignCmd } from './do-sign-cmd';

const days = [1, 2, 3, 4, 5, 6, 7] as const;

export class SignMediator extends ScreenMediator {
  readonly view = createView('Sign/Sign');

  override doInit(): Promise<void> {
    const { view, app } = this;
    ScreenAdapter.fit(view.adapter);
    app.cpsSystem.EventRequest('11001');
    app.touchSystem.Regist(this, view.btnSign, this.sign, 'Sign.sign');
    app.touchSystem.Regist(this, view.btnClose, this.leave, 'Sign.close');
    this.listen(app.appData.signInfo, SignInfo.DAY_CHANGE, this.showProgress);
    return super.doInit();
  }

  override doStart(): Promise<void> {
    this.showRewards();
    this.showProgress();
    return super.doStart();
  }

  /** The last day's hero is a part of the picture. */
  private showRewards(): void {
    const { view, app } = this;
    for (const day of days) {
      if (day === signDays) continue;
      const { RewardIcon, Nums } = ConfigData.signConfig.get(day)!;
      const count = Nums[0]!;
      view[`item_${day}`].skin = app.assetSystem.loadSignAsset(RewardIcon);
      view[`count_${day}`].visible = count > 1;
      view[`count_${day}`].text = String(count);
    }
  }

  private showProgress(): void {
    const { view, app } = this;
    const { day: signed, isDue } = app.appData.signInfo;
    for (const day of days) {
      view[`mask_${day}`].visible = day <= signed;
      view[`Light_${day}`].visible = day === signed + 1;
    }
    view.btnSign.disabled = !isDue;
  }

  private async sign(): Promise<void> {
    openReward(this.stage, await new DoSignCmd(this.app).send(), this.system);
    this.close();
  }

  private leave(): void {
    this.app.cpsSystem.EventRequest('11002');
    this.close();
  }
}
