import { beforeAll, describe, expect, test } from 'vitest';
import { loadTables } from '../../data/fixtures';
import { RewardData, RewardInfo } from '../../data/records/reward-data';
import { mergeRewards } from '../../data/records/shown-rewards';
import { openLobby } from '../../lobby/fixtures';
import { openReward } from '../../services/navigation/open-reward';
import { startGame } from '../../start/fixtures';
import { shownReward, storedTexts } from '../fixtures';

const [coins, diamonds, shoes, unlockHero] = [666, 888, 620101, 21104];
const line = (id: number, count: number | string) => new RewardInfo(id, String(count));

describe('the lines of a reward', () => {
  beforeAll(loadTables);

  test.each([
    ['coins of any size', [line(coins, `1${'0'.repeat(20)}`), line(coins, 250)], [`1${'0'.repeat(17)}250`]],
    ['things of a kind side by side', [line(diamonds, 5), line(shoes, 1), line(diamonds, 7)], ['12', '1']],
    ['equipment piece by piece', [line(shoes, 1), line(shoes, 1)], ['1', '1']],
    ['nothing that is empty', [line(coins, '0.9'), line(diamonds, 0)], []],
  ])('hold %s', (_, rewards, counts) => {
    expect(mergeRewards(rewards).map(({ Count }) => Count)).toEqual(counts);
  });
});

describe('the reward screen', () => {
  test('gives what it shows once, or twice after a video', async () => {
    const game = await openLobby({ user_info: '{"_coin":"10","_diamond":100,"_Dan":1,"_level":1}' });
    const { userInfo } = game.app.appData;
    const done: number[] = [];
    for (const button of ['normal_btn', 'double_btn'] as const) {
      const reward = new RewardData([line(diamonds, 10), line(coins, 5), line(diamonds, 10)]);
      reward.handler = () => done.push(userInfo.diamond);
      openReward(game.app.stage!, reward);
      const view = await shownReward(game);
      expect(view.rewardList.cells.map(({ num_txt }) => num_txt.text)).toEqual(['20', '5']);
      game.host.tap(view[button]);
      await game.host.until(() => view.destroyed);
    }
    expect(done).toEqual([120, 160]);
    expect(game.app.appData.owedRewards.list).toEqual([]);
  });

  test.each([
    [3009, 20, '扫帚杖碎片'],
    [diamonds, 20, ''],
  ])('names thing %i of which there are %i as "%s"', async (id, count, name) => {
    const game = await openLobby();
    openReward(game.app.stage!, new RewardData([line(id, count)]));
    expect((await shownReward(game)).prizeName.text).toBe(name);
  });

  test('has room for all that ten chests hold', async () => {
    const game = await openLobby();
    const pieces = Array.from({ length: 11 }, (_, i) => line(shoes + i, 1));
    openReward(game.app.stage!, new RewardData(pieces));
    const { rewardList: list, AdBtnGroup, normal_btn } = await shownReward(game);
    const last = list.cells.at(-1)!;
    expect([list.cells.length, list.columns]).toEqual([11, 5]);
    expect(last.localToGlobal(0, last.height).y).toBeLessThan(AdBtnGroup.localToGlobal(0, 0).y);
    expect(last.y + last.height).toBeLessThanOrEqual(list.height);
    expect(normal_btn.visible).toBe(true);
  });

  test('shows a hero alone without a way to double him', async () => {
    const game = await openLobby();
    openReward(game.app.stage!, new RewardData([line(unlockHero, 1)]));
    const view = await shownReward(game);
    expect([view.AdBtnGroup.visible, view.continue_btn.visible]).toEqual([false, true]);
    expect([view.titleText.text, view.prizeName.text]).toEqual([
      '新英雄可以激活了！',
      expect.stringContaining('看视频激活'),
    ]);
    game.host.tap(view.continue_btn);
    expect(game.app.appData.roleData.GetRoleById(104)!.status).toBe(1);
  });

  test('comes back in the lobby when the game was closed before the player took the reward', async () => {
    const first = await openLobby({ Guide: '{"_guideIndex":15}' });
    const chest = new RewardData([line(diamonds, 10), line(diamonds, 10)]);
    chest.getType = 1;
    chest.boxIcon = '1003';
    openReward(first.app.stage!, chest);
    await shownReward(first);
    const before = first.app.appData.userInfo.diamond;
    const second = await startGame({ ...storedTexts(), isFirstBattle: '1' });
    const view = await shownReward(second);
    expect(view.box_icon.skin).toBe('Reward/1003.png');
    second.host.step(50, 60);
    second.host.tap(view.normal_btn);
    expect(second.app.appData.userInfo.diamond).toBe(before + 20);
    const third = await startGame({ ...storedTexts(), isFirstBattle: '1' });
    expect([third.app.appData.userInfo.diamond, third.app.appData.owedRewards.list]).toEqual([
      before + 20,
      [],
    ]);
  });
});
