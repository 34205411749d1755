import { createView } from '../../../engine/ui';
import { openReward } from '../../../services/navigation/open-reward';
import { ScreenMediator } from '../../../services/screen-mediator';
import { GetBossTicketCmd } from './get-boss-ticket-cmd';

/** Gives a ticket for a video. */
export class BossTicketMeiator extends ScreenMediator {
  readonly view = createView('BossTicket/BossTicket');

  override doInit(): Promise<void> {
    const { view, app } = this;
    app.touchSystem.Regist(this, view.btn_close, this.close, 'BossTicket.close');
    this.offer(view.btn_ad, 'BossTicket.Ad', () => void this.give());
    view.adNormal.visible = true;
    view.adSpecial.visible = false;
    return super.doInit();
  }

  private async give(): Promise<void> {
    this.app.cpsSystem.EventRequest('51016');
    openReward(this.stage, await new GetBossTicketCmd(this.app).send());
    this.close();
  }
}
