import type { BaseApp } from '../../../app/base-app';
import { ConfigData } from '../../../data/config/config-data';

/** Event codes of a dan that is reached, and reached for the first time; the dan is added. */
const danCode = 28000;
const firstDanCode = 18000;

export type Rise = 'star' | 'dan' | null;

/** Gives the player a star. One too many lifts him to the next dan, on which the star counts; the last dan stays full. */
export function UpgradeStar({ appData, cpsSystem }: BaseApp): Rise {
  const { userInfo } = appData;
  const { Star } = ConfigData.danConfigs.get(userInfo.Dan)!;
  if (userInfo.DanStar < Star) {
    userInfo.DanStar += 1;
    return 'star';
  }
  const isLast = !ConfigData.danConfigs.has(userInfo.Dan + 1);
  if (!isLast) {
    userInfo.Dan += 1;
    userInfo.DanStar = 1;
  }
  cpsSystem.EventRequest(String(danCode + userInfo.Dan));
  if (userInfo.Dan > userInfo.maxDan) {
    userInfo.maxDan = userInfo.Dan;
    cpsSystem.EventRequest(String(firstDanCode + userInfo.Dan));
  }
  return isLast ? null : 'dan';
}
