import { afterEach, expect, test, vi } from 'vitest';
import { JumpType } from '../data/config/jump-type';
import { RewardData, RewardInfo } from '../data/records/reward-data';
import type { Button } from '../engine/ui';
import { StandInShell } from '../services/bridge/stand-in-shell';
import { openReward } from '../services/navigation/open-reward';
import { BuyDiamondMediator } from './currency/buy-currency-mediators';
import { openScreen, openShops, shownReward, takeShown } from './fixtures';

type Shops = Awaited<ReturnType<typeof openShops>>;

afterEach(() => {
  vi.useRealTimers();
  globalThis.gameShell = undefined;
});

async function openDiamonds(shops: Shops): Promise<[forVideo: Button, other: Button]> {
  const { view } = await openScreen(shops, JumpType.BuyDiamond, BuyDiamondMediator);
  return [view.ad_Btn, view.close_btn];
}

async function openGift(shops: Shops): Promise<[forVideo: Button, other: Button]> {
  openReward(shops.app.stage!, new RewardData([new RewardInfo(888, '10')]));
  const view = await shownReward(shops);
  return [view.double_btn, view.normal_btn];
}

test.each([
  ['free diamonds', openDiamonds, 0, 30],
  ['twice the reward', openGift, 10, 20],
])(
  'a video for %s pays also when the screen was closed before it was answered',
  async (_, open, before, after) => {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    globalThis.gameShell = new StandInShell('android', { showAdNew: 'never' }, 0);
    const shops = await openShops({ user_info: '{"_diamond":0,"_level":8,"_Dan":4}' });
    const { host, app } = shops;
    const asked = vi.spyOn(app.platformSystem, 'showAdNew');
    const [forVideo, other] = await open(shops);
    const { userInfo } = app.appData;
    host.tap(forVideo);
    expect(() => host.tap(other)).toThrow("can't be pressed");
    vi.advanceTimersByTime(180_000);
    host.step(50, 12);
    host.tap(other);
    await host.play(50, 12);
    expect(userInfo.diamond).toBe(before);
    const [, scene, answer] = asked.mock.lastCall!;
    answer(`1|${scene}`);
    await host.play(50, 12);
    if (open === openGift) await takeShown(shops);
    expect(userInfo.diamond).toBe(after);
  },
);
