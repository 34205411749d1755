import type { BaseApp } from '../../../app/base-app';
import { Tunable, tunable } from '../../../data/config/tunables';
import { type Payment, payments, unfought } from './payments';

/** Pays for a fight. Answers how to get the visit back, should the fight not begin. */
export function payVisit(app: BaseApp, payment: Payment): () => void {
  payment.take(app, 1);
  app.localStorageSystem.SetString(unfought, payment.name);
  return () => returnVisit(app);
}

/** The fight has its result. */
export function endVisit(app: BaseApp): void {
  app.localStorageSystem.SetString(unfought, '');
}

/** Whoever had to leave the game during a fight may fight again. */
export function returnVisit(app: BaseApp): void {
  const { localStorageSystem, appData } = app;
  const payment = payments.find(({ name }) => name === localStorageSystem.GetString(unfought));
  if (!payment || payment.name === 'Prepaid') return;
  localStorageSystem.together(() => {
    if (payment.name === 'Ad') localStorageSystem.SetString(unfought, 'Prepaid');
    else endVisit(app);
    const isFull = appData.userInfo.FreeBossTick >= tunable(Tunable.FreeBossFights);
    if (payment.name !== 'Free' || !isFull) payment.take(app, -1);
  });
}
