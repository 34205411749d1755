import type { BaseApp } from '../../../app/base-app';
import { Constants } from '../../../app/constants';
import type { ItemInfo } from '../../../data/records/item-info';
import { SaveItemInfoCmd, SaveUserInfoCmd } from '../../../data/records/save-cmds';

/** Who visits the secret realm fights a boss, or sweeps up a reward without a fight. */
export const actions = ['start', 'sweeping'] as const;
export type Action = (typeof actions)[number];

/** The ways to pay have a button each for both: "btn_startFree". Each has its key in the ad table. */
export const buttons = {
  Free: 'BossChallenge.dailyFree',
  Tick: 'BossChallenge.ticket',
  Ad: 'BossChallenge.Ad',
} as const;
export type PayButton = keyof typeof buttons;
export const payButtons = Object.keys(buttons) as PayButton[];

/** Under this key stands how a fight was paid that has no result yet. */
export const unfought = 'boss_visit';

/** A way to pay for a visit. */
export interface Payment {
  readonly name: PayButton | 'Prepaid';
  readonly button: PayButton;
  canPay(app: BaseApp, action: Action): boolean;
  /** Takes so many visits; -1 gives one back. */
  take(app: BaseApp, visits: number): void;
}

export const ticketOf = ({ appData }: BaseApp): ItemInfo | null =>
  appData.itemData.GetItemByConfigId(Constants.BossTickId);

/** In the order in which they are used. */
export const payments: readonly Payment[] = [
  {
    name: 'Prepaid', // with a video, for a fight that was cut short
    button: 'Free',
    canPay: ({ localStorageSystem }, action) =>
      action === 'start' && localStorageSystem.GetString(unfought) === 'Prepaid',
    take() {},
  },
  {
    name: 'Free',
    button: 'Free',
    canPay: ({ appData }) => appData.userInfo.FreeBossTick > 0,
    take(app, visits) {
      app.appData.userInfo.FreeBossTick -= visits;
      void new SaveUserInfoCmd(app).send();
    },
  },
  {
    name: 'Tick',
    button: 'Tick',
    canPay: ({ appData }) => appData.itemData.countOf(Constants.BossTickId) > 0,
    take(app, visits) {
      const ticket = ticketOf(app)!;
      ticket.count -= visits;
      ticket.commit();
      void new SaveItemInfoCmd(app).send();
    },
  },
  {
    name: 'Ad',
    button: 'Ad',
    canPay: () => true,
    take() {},
  },
];
