import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../app/config';
import { AdConfig, AdType } from '../../data/config/ads';
import { ConfigData } from '../../data/config/config-data';
import { Box, Button } from '../../engine/ui';
import { StandInShell } from '../bridge/stand-in-shell';
import { shellThatSays, startServices, type TestGame } from '../fixtures';
import { AdSystem } from './ad-system';

const video = { type: AdType.RewardedVideo, rate: 100, pause: 1, mask: 1 };
const shared = { type: AdType.ScreenInsertion, group: 1, cd: 15, rate: 100 };
const style = (style_type: number, ui: number, param: string) => ({ style_type, ui, param });

let game: TestGame;
let shell: StandInShell;
let answers: [result: number, scene: string][];

async function startInShell(results: Record<string, string> = {}) {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  shell = new StandInShell('android', results, 1000);
  globalThis.gameShell = shell;
  game = await startServices();
}

function ask(scene: string) {
  game.app.adSystem.showAd(answers, scene, function (result, key) {
    this.push([result, key]);
  });
}

const adCalls = () => shell.calls.filter(([name]) => name === 'showAdNew').map(([, , scene]) => scene);
const reports = () => shell.calls.filter(([name]) => name === 'logDot').map(([, code]) => code);
const isStill = () => game.host.engine.timers.isPaused && game.app.updateSystem.pause;

beforeEach(() => {
  answers = [];
  ConfigData.adConfigs.clear();
  const rows: Record<string, Partial<AdConfig>> = {
    'Reward.double': video,
    'Revive.Ad': video,
    'Lobby.openShop': shared,
    'Lobby.openTask': shared,
    'Task.get': { type: -1 },
    'ActiveSystem.doStart': { type: AdType.ScreenInsertion, cd: 15 },
  };
  for (const [ID, row] of Object.entries(rows)) {
    ConfigData.adConfigs.set(ID, Object.assign(new AdConfig(), { ID }, row));
  }
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  globalThis.gameShell = undefined;
  GlobalConfig.openGm = false;
});

test('without a native shell every ad succeeds at once', async () => {
  game = await startServices();
  ask('Reward.double');
  expect(answers).toEqual([[1, 'Reward.double']]);
  expect(isStill()).toBe(false);
});

test.each<[string, string, () => void]>([
  ['a key without a row', 'FirstPack.get', () => {}],
  ['a row without an ad', 'Task.get', () => {}],
  ['a row whose ad is never drawn', 'ActiveSystem.doStart', () => {}],
  ['the tutorial', 'Revive.Ad', () => Object.assign(game.app.appData.guideData, { guideIndex: 3 })],
  ['the developer panel', 'Revive.Ad', () => Object.assign(GlobalConfig, { openGm: true })],
])('%s shows no ad', async (_, scene, prepare) => {
  await startInShell();
  prepare();
  ask(scene);
  expect(answers).toEqual([[1, scene]]);
  expect(adCalls()).toEqual([]);
});

test.each([
  ['watched to the end', '1', 1, ['4001', '4002']],
  ['closed early', '0', 0, ['4001']],
])('the game stands still during a video that is %s', async (_, result, code, codes) => {
  await startInShell({ showAdNew: result });
  ask('Reward.double');
  expect(isStill()).toBe(true);
  expect(game.app.layerSystem.isMasked).toBe(true);
  vi.advanceTimersByTime(1000);
  expect(isStill()).toBe(false);
  expect(game.app.layerSystem.isMasked).toBe(false);
  expect(answers).toEqual([[code, 'Reward.double']]);
  expect(reports()).toEqual(codes);
});

test.each([
  ['without its name', '1'],
  ['that is empty', ''],
  ['that is missing', undefined],
  ['that is a number', 1],
  ['about an ad that nobody asked for', '1|Revive.Ad'],
  ['without a result', '|Reward.double'],
])('an answer %s lets the game go on, and gives nothing', async (_, text) => {
  await startInShell();
  globalThis.gameShell = shellThatSays({ showAdNew: [text] });
  game = await startServices();
  ask('Reward.double');
  expect(isStill()).toBe(true);
  vi.advanceTimersByTime(1000);
  expect([isStill(), game.app.layerSystem.isMasked]).toEqual([false, false]);
  expect(answers).toEqual([[AdSystem.FAILED, 'Reward.double']]);
});

test('an ad that is answered twice counts once', async () => {
  await startInShell();
  globalThis.gameShell = shellThatSays({ showAdNew: ['1|Reward.double', '1|Reward.double'] });
  game = await startServices();
  ask('Reward.double');
  vi.advanceTimersByTime(3000);
  expect(answers).toEqual([[AdSystem.SUCCEED, 'Reward.double']]);
});

test('the game goes on only after the last of two videos', async () => {
  await startInShell();
  ask('Reward.double');
  vi.advanceTimersByTime(600);
  ask('Revive.Ad');
  vi.advanceTimersByTime(600);
  expect(answers).toHaveLength(1);
  expect(isStill()).toBe(true);
  vi.advanceTimersByTime(600);
  expect(answers).toHaveLength(2);
  expect(isStill()).toBe(false);
});

test('an ad that is never answered counts as failed after three minutes', async () => {
  await startInShell({ showAdNew: 'never' });
  ask('Reward.double');
  vi.advanceTimersByTime(179_000);
  expect(answers).toEqual([]);
  vi.advanceTimersByTime(1000);
  expect(answers).toEqual([[AdSystem.FAILED, 'Reward.double']]);
  expect(isStill()).toBe(false);
});

test.each([
  ['after four minutes', 240_000, [AdSystem.FAILED, AdSystem.SUCCEED]],
  ['after a minute', 60_000, [AdSystem.SUCCEED]],
])('a video that is answered twice %s pays once', async (_, ms, results) => {
  await startInShell({ showAdNew: 'never' });
  const asked = vi.spyOn(game.app.platformSystem, 'showAdNew');
  ask('Reward.double');
  vi.advanceTimersByTime(ms);
  for (let i = 0; i < 2; i++) asked.mock.calls[0]![2]('1|Reward.double');
  expect(answers.map(([result]) => result)).toEqual(results);
  expect(isStill()).toBe(false);
});

test('a video that was asked for again, as it took so long, pays for itself, and the first one, too', async () => {
  await startInShell({ showAdNew: 'never' });
  const asked = vi.spyOn(game.app.platformSystem, 'showAdNew');
  ask('Reward.double');
  vi.advanceTimersByTime(180_000);
  ask('Reward.double');
  for (const [, scene, answer] of asked.mock.calls) answer(`1|${scene}`);
  expect(answers.map(([result]) => result)).toEqual([AdSystem.FAILED, AdSystem.SUCCEED, AdSystem.SUCCEED]);
});

test('a press does nothing while a video is on its way, and a sign says so when it takes long', async () => {
  await startInShell({ showAdNew: 'never' });
  const { host, app } = game;
  const button = new Button().resize(100, 100);
  app.layerSystem.addToTopLayer(button);
  button.clickHandler = vi.fn();
  ask('Reward.double');
  host.step(100, 6);
  expect(host.waitingText).toBe(null);
  host.step(100, 2);
  expect(host.waitingText).toBe('<wait_video>');
  host.tap(50, 50);
  expect(button.clickHandler).not.toHaveBeenCalled();
  vi.advanceTimersByTime(180_000);
  host.step(100, 5);
  expect([host.waitingText, app.layerSystem.isMasked]).toEqual([null, false]);
  host.tap(button);
  expect(button.clickHandler).toHaveBeenCalledOnce();
});

test('rows of a group share their cool-down', async () => {
  await startInShell();
  ask('Lobby.openShop');
  vi.advanceTimersByTime(5000);
  ask('Lobby.openTask');
  vi.advanceTimersByTime(10_000);
  ask('Lobby.openTask');
  vi.advanceTimersByTime(1000);
  expect(answers.map(([result]) => result)).toEqual([1, AdSystem.FAILED, 1]);
  expect(adCalls()).toEqual(['Lobby.openShop', 'Lobby.openTask']);
});

describe('the styles of a control', () => {
  function styled(...styles: ReturnType<typeof style>[]) {
    const button = new Button();
    for (const name of ['adNormal', 'adSpecial']) button.addChild(Object.assign(new Box(), { name }));
    ConfigData.adConfigs.set('Styled', Object.assign(new AdConfig(), { ID: 'Styled', style: styles }));
    game.app.adSystem.getStyle(button, 'Styled');
    return button;
  }

  beforeEach(async () => {
    game = await startServices();
  });

  test('find their nodes', () => {
    const button = styled(style(1, 2, ' {"alpha":0.5}'), style(3, 3, ' {"visible":0}'));
    expect(button.find('adNormal')!.alpha).toBe(0.5);
    expect(button.find('adSpecial')!.scaleX).toBe(0);
    expect(button.alpha).toBe(1);
  });

  test('let a close button appear late', () => {
    const [button, closed] = [0, 1].map(() => styled(style(2, 1, ' {"delay_time":1}'))) as [Button, Button];
    game.host.step(900);
    closed.destroy();
    expect(button.visible).toBe(false);
    game.host.step(100);
    expect([button.visible, closed.visible]).toEqual([true, false]);
  });
});
