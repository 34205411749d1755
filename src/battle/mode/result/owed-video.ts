import type { BaseApp } from '../../../app/base-app';
import { AdSystem } from '../../../services/ads/ad-system';
import type { BattleData } from '../../rules/match/battle-data';

/**
 * Shows the video that is owed for a bonus in the fight. What the fight brought must be stored by then: many a game is
 * closed during a video. Whatever comes of it, the result follows; `code` reports that it was watched.
 */
export function showOwedVideo(app: BaseApp, { advanceConsume }: BattleData, code: string): Promise<void> {
  if (advanceConsume === 0) return Promise.resolve();
  return new Promise((resolve) => {
    app.adSystem.showAd(null, 'SkillChoose.AdDelay', (result) => {
      if (result > AdSystem.CLOSED) app.cpsSystem.EventRequest(code);
      resolve();
    });
  });
}
