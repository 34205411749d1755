import type { BaseApp } from '../../../app/base-app';
import { Constants } from '../../../app/constants';
import type { ItemInfo } from '../../../data/records/item-info';
import { SaveItemInfoCmd, SaveUserInfoCmd } from '../../../data/records/save-cmds';

/** A way to pay for a visit to the secret realm. */
export interface Payment {
  /** Of its buttons: "btn_startFree". */
  readonly name: 'Free' | 'Tick' | 'Ad';
  /** Key of the ad table. */
  readonly scene: string;
  canPay(app: BaseApp): boolean;
  /** Takes so many visits; -1 gives one back. */
  take(app: BaseApp, visits: number): void;
}

export const ticketOf = ({ appData }: BaseApp): ItemInfo | null =>
  appData.itemData.GetItemByConfigId(Constants.BossTickId);

/** In the order in which they are used. */
export const payments: readonly Payment[] = [
  {
    name: 'Free',
    scene: 'BossChallenge.dailyFree',
    canPay: ({ appData }) => appData.userInfo.FreeBossTick > 0,
    take(app, visits) {
      app.appData.userInfo.FreeBossTick -= visits;
      void new SaveUserInfoCmd(app).send();
    },
  },
  {
    name: 'Tick',
    scene: 'BossChallenge.ticket',
    canPay: (app) => (ticketOf(app)?.count ?? 0) > 0,
    take(app, visits) {
      const ticket = ticketOf(app)!;
      ticket.count -= visits;
      ticket.commit();
      void new SaveItemInfoCmd(app).send();
    },
  },
  {
    name: 'Ad',
    scene: 'BossChallenge.Ad',
    canPay: () => true,
    take() {},
  },
];
