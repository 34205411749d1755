import { expect, test, vi } from 'vitest';
import { AdSystem } from '../../../../services/ads/ad-system';
import { GameState } from '../../../rules/entity/game-state';
import { BattleType, RoleType } from '../../../rules/entity/kinds';
import { BattleData } from '../../../rules/match/battle-data';
import { startFight } from '../fixtures';
import { BossReviveMediator } from './boss-revive-mediator';
import { GhostKingAddTimeMediator } from './ghost-king-add-time-mediator';
import { ReviveMediator } from './revive-mediator';
import { ReviveSystem } from './revive-system';

const second = 1000;

/** A battle in which the player has fallen so many times. */
async function fall(type = BattleType.PvP, deaths = 1) {
  const play = await startFight(type);
  const system = new ReviveSystem();
  await play.add(system);
  const { player, battle } = play;
  player.currentAttribute.hp = 0;
  player.currentAttribute.DeadCount = deaths - 1;
  player.die();
  battle.reviveTimes += 1;
  battle.rankArray.unshift(player);
  const offer = async <T>(kind: abstract new (...args: never[]) => T, raise: () => void): Promise<T> => {
    raise();
    battle.commit();
    await play.host.play(16, 59);
    return system.getBean(kind)!;
  };
  const isAlive = () => player.currentAttribute.IsAlive;
  return { ...play, system, offer, isAlive };
}

async function fallInArena(killer: string | null = 'Boo') {
  const play = await fall();
  const screen = await play.offer(ReviveMediator, () => play.battle.ShowRevive(killer));
  return { ...play, screen };
}

test.each([
  ['Boo', true],
  [null, false],
])('the offer names the killer, or else what it was (%s)', async (killer, isNamed) => {
  const { screen } = await fallInArena(killer);
  const { text } = screen.view.text_kill;
  expect([text.includes('Boo'), text === '']).toEqual([isNamed, false]);
});

test('a watched video brings the hero back; a refused one only lets the time go on', async () => {
  const { screen, host, ads, isAlive, battle, app } = await fallInArena();
  host.tap(screen.view.btn_ad);
  ads.pop()!(AdSystem.CLOSED);
  expect([isAlive(), screen.isStopped()]).toEqual([false, false]);
  host.step(second / 60, 40);
  host.tap(screen.view.btn_ad);
  ads.pop()!(AdSystem.SUCCEED);
  expect([isAlive(), screen.isStopped(), battle.rankArray.length]).toEqual([true, true, 0]);
  expect(app.appData.userInfo.VideoReviveMax).toBe(1);
});

test('giving up is possible after three seconds, and leads straight to the result', async () => {
  const { screen, host, battle, player } = await fallInArena();
  const entered: GameState[] = [];
  battle.regist(BattleData.STATE_CHANGE, entered, () => entered.push(battle.state));
  expect(screen.view.btn_continue.visible).toBe(false);
  host.step(second / 60, 3 * 60 + 1);
  host.tap(screen.view.btn_continue);
  expect(entered).toEqual([GameState.GameOver, GameState.Settlement]);
  expect([player.currentAttribute.Rank, screen.isStopped()]).toEqual([2, true]);
});

test('after ten seconds the battle is lost, and a video that ends later revives nobody and counts nothing', async () => {
  const { screen, host, ads, battle, isAlive, app } = await fallInArena();
  host.tap(screen.view.btn_ad);
  host.step(second / 60, 10 * 60 + 1);
  expect(battle.state).toBe(GameState.Settlement);
  ads.pop()!(AdSystem.SUCCEED);
  expect([isAlive(), app.appData.userInfo.VideoReviveMax]).toEqual([false, 0]);
});

test('a fallen hero is seen for a moment before the offer covers him, and never if the battle ends meanwhile', async () => {
  const play = await fall();
  const { battle, system, host } = play;
  battle.ShowRevive('Boo');
  battle.commit();
  await host.play(16, 50);
  expect(system.getBean(ReviveMediator)).toBeNull();
  battle.flowData.GoNextState();
  await host.play(16, 59);
  expect(system.getBean(ReviveMediator)).toBeNull();
});

test.each([
  [1, 30, 100, 100],
  [2, 45, 200, 150],
  [3, 60, 400, 200],
  [4, 60, 400, 200],
])(
  'death %i against a boss: %i seconds, and %i diamonds that fall to %i',
  async (deaths, seconds, first, last) => {
    const { offer, battle, host } = await fall(BattleType.Boss, deaths);
    const screen = await offer(BossReviveMediator, () => battle.ShowBossRevive());
    const { text_time, text_diamend, btn_ad, btn_screenViderAd } = screen.view;
    expect([text_time.text, text_diamend.text]).toEqual([String(seconds), `x${first}`]);
    expect([btn_screenViderAd.visible, btn_ad.visible]).toEqual([deaths === 1, deaths > 1]);
    host.step(second / 60, 22 * 60);
    expect(text_diamend.text).toBe(`x${last}`);
  },
);

test('against a boss diamonds bring the hero back at once, and time does so for nothing', async () => {
  const { offer, battle, enemy, host, app, player, isAlive, tips } = await fall(BattleType.Boss);
  const { userInfo } = app.appData;
  userInfo.diamond = 99;
  const watched = () => player.lookCompnent.lookEntity;
  battle.bossInfo = enemy;
  let screen = await offer(BossReviveMediator, () => battle.ShowBossRevive());
  expect(watched()).toBe(enemy);
  host.tap(screen.view.btn_diamend);
  expect([isAlive(), userInfo.diamond, tips.length]).toEqual([false, 99, 1]);
  userInfo.diamond = 130;
  host.step(second / 60, 40);
  host.tap(screen.view.btn_diamend);
  expect([isAlive(), userInfo.diamond]).toEqual([true, 30]);
  expect(watched()).toBe(player);
  player.currentAttribute.hp = 0;
  screen = await offer(BossReviveMediator, () => battle.ShowBossRevive());
  host.step(second / 60, 46 * 60);
  expect([isAlive(), userInfo.diamond]).toEqual([true, 30]);
});

test('once the boss has fallen, the offer closes, takes no diamonds and does not come again', async () => {
  const { offer, battle, enemy, host, app, system, ads, isAlive } = await fall(BattleType.Boss);
  const { userInfo } = app.appData;
  userInfo.diamond = 500;
  const screen = await offer(BossReviveMediator, () => battle.ShowBossRevive());
  const { btn_diamend, btn_screenViderAd } = screen.view;
  battle.bossInfo = enemy;
  enemy.currentAttribute.hp = 0;
  // before anybody has heard of it
  host.tap(btn_screenViderAd);
  host.tap(btn_diamend);
  for (const end of ads) end(AdSystem.SUCCEED);
  expect([userInfo.diamond, isAlive()]).toEqual([500, false]);
  const next = await offer(BossReviveMediator, () => battle.BossFalls());
  expect([screen.isStopped(), next]).toEqual([true, null]);
  await offer(BossReviveMediator, () => battle.ShowBossRevive());
  expect(system.getBean(BossReviveMediator)).toBeNull();
});

test.each([
  ['half a minute more', AdSystem.SUCCEED, GameState.Fight, 1],
  ['nothing yet', AdSystem.FAILED, GameState.Revive, 0],
])('a video gives the ghost king %s', async (_, result, state, times) => {
  const { offer, battle, host, ads, player } = await fall(BattleType.Ghost);
  const addTime = vi.fn();
  battle.ghostData = { addTime, commit: () => {} } as never;
  Object.assign(player, { roleType: RoleType.GhostKing });
  battle.flowData.addNextState(GameState.Revive);
  battle.flowData.GoNextState();
  const screen = await offer(GhostKingAddTimeMediator, () => battle.showGhostKingAddTime());
  host.tap(screen.view.btn_ad);
  ads.pop()!(result);
  expect([battle.state, addTime.mock.calls.length]).toEqual([state, times]);
});
