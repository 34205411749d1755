import type { BaseApp } from '../../app/base-app';

/** Whether a battle was ever finished on this device. */
export function hasFought({ localStorageSystem }: BaseApp): boolean {
  return localStorageSystem.GetInt('isFirstBattle') !== 0;
}
