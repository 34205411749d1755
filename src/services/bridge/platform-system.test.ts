/*
 * Checks both directions of the talk with the native app: what a method sends, and what an answer
 * does to settings, alerts and toasts. `startIn` sets the shell first and then starts the
 * services, because the platform system asks its first questions while it is built. Answers take
 * 10 milliseconds of faked time, so a test sees the state before them until it calls `answered`.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { ChannelPlatform, GlobalConfig } from '../../app/config';
import { language } from '../../app/language';
import { ConfigData } from '../../data/config/config-data';
import { ProductConfig } from '../../data/config/shops';
import { startServices, type TestGame } from '../fixtures';
import { BackTipsSystem } from '../messages/back-tips';
import { PlatformInfo } from './platform-info';
import type { PlatformSystem } from './platform-system';
import { StandInShell } from './stand-in-shell';

let game: TestGame;
let shell: StandInShell;

async function startIn(system: string, results: Record<string, string> = {}) {
  shell = new StandInShell(system, results, 10);
  globalThis.gameShell = shell;
  game = await startServices();
}
const answered = () => vi.advanceTimersByTime(10);

beforeEach(() => {
  // Only these two are faked; promises and the other clock functions keep working while the
  // services start.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  globalThis.gameShell = undefined;
  // This object outlives a single test. Without the reset, the channel test would find the channel
  // of its previous row where it expects KESTOVA.
  Object.assign(GlobalConfig, { channelPlatform: ChannelPlatform.KESTOVA, NotchHeight: 60 });
});

describe('calls have two forms', () => {
  const ignore = () => {};
  // Each row holds a call, then what arrives on Android, then what arrives on iOS.
  test.each<[string, (platform: PlatformSystem) => void, unknown[], unknown[]]>([
    ['without values', (p) => p.OpenPrivacy(), ['openPrivacy'], ['openPrivacy:', '']],
    ['with one', (p) => p.CpsReport('4001'), ['logDot', '4001'], ['logDot:', '4001']],
    ['that stay bare', (p) => p.stopRecord(ignore), ['stopRecord'], ['stopRecord:']],
    [
      'for an ad',
      (p) => p.showAdNew(4, 'Dial.Ad', ignore),
      ['showAdNew', 4, 'Dial.Ad'],
      ['showAdNew:and:', 4, 'Dial.Ad'],
    ],
    [
      'for a payment',
      (p) => p.pay('o1', 'gems', 99, ignore),
      ['pay', 'o1', 'gems', 99],
      ['pay:', 'o1|gems|99|1包钻石'],
    ],
    ['for a shake', (p) => p.zhendong(), ['vibrate', 100], ['vibrate:', 100]],
  ])('%s', async (_, call, onAndroid, onIos) => {
    // Only the iOS form of a payment sends this description, as the last part of its text.
    ConfigData.ProductConfigs.set('gems', new ProductConfig({ desc: '1包钻石' }));
    for (const [system, expected] of [
      ['android', onAndroid],
      ['ios', onIos],
    ] as const) {
      await startIn(system);
      call(game.app.platformSystem);
      // The start makes calls of its own, so only the last one counts.
      expect(shell.calls.at(-1)).toEqual(expected);
    }
  });
});

test('nothing shakes when the player has switched it off', async () => {
  await startIn('android');
  game.app.audioSystem.ShakeOn = false;
  game.app.platformSystem.zhendong();
  expect(shell.calls.map(([name]) => name)).not.toContain('vibrate');
});

// Harmony has a shell but no bridge class, so random digits follow the fixed text. On iOS the app
// itself answers.
test.each([
  [undefined, /^kxknoaery$/],
  ['harmony', /^kxknoaery\d{5}$/],
  ['ios', /^stand-in$/],
])('the device id in the shell "%s"', async (system, id) => {
  if (system) await startIn(system);
  else game = await startServices();
  const answer = vi.fn();
  game.app.platformSystem.getDeviceId(answer);
  answered();
  expect(answer).toHaveBeenCalledExactlyOnceWith(expect.stringMatching(id));
});

// A digit could find a name through the enum's reverse mapping. That is text and no number, so "3"
// ends as the default channel.
test.each([
  ['brandel', ChannelPlatform.BRANDEL, { IsHavePrivacy: true, IsShowSeviceBtn: true, showExchange: true }],
  ['nobody', ChannelPlatform.DEFAULT, { IsHavePrivacy: false, showExchange: false, isIAP: true }],
  ['3', ChannelPlatform.DEFAULT, { IsHavePrivacy: false }],
])('the channel "%s" brings its settings', async (name, channel, settings) => {
  await startIn('android', { getChannelName: name });
  // Until the app answers, the channel from the configuration applies.
  expect(game.app.platformSystem.PlatformInfo.channelPlatform).toBe(ChannelPlatform.KESTOVA);
  answered();
  expect(GlobalConfig.channelPlatform).toBe(channel);
  expect(game.app.platformSystem.PlatformInfo).toMatchObject({ ...settings, channelPlatform: channel });
});

// The ending depends on whether there is a shell at all, the device id on which one it is.
test.each([
  [undefined, true, '.mp3'],
  ['android', true, '.ogg'],
  ['ios', false, '.ogg'],
])('in the shell "%s" one channel shows the device id: %s', (system, isShown, suffix) => {
  if (system) globalThis.gameShell = new StandInShell(system);
  const info = PlatformInfo.Create(ChannelPlatform.DUNCARO);
  expect([info.IsShowDeviceID, info.SoundSuffix]).toEqual([isShown, suffix]);
});

test('the back key asks before it leaves the game, until the channel is known', async () => {
  await startIn('android');
  shell.pressBack();
  const dialog = () => game.app.stage!.getBean(BackTipsSystem);
  expect(dialog()).not.toBeNull();
  // Taken away, so that a dialog found later could only come from the second press.
  game.app.stage!.removeBean(dialog()!);
  answered();
  shell.pressBack();
  expect(dialog()).toBeNull();
});

test('a missing network is told until it is back, but not before there are texts', async () => {
  await startIn('android', { networkState: '0' });
  const texts = language.current;
  const show = vi.spyOn(game.app.alertSystem, 'show');
  // Without texts the answer "0" must lead to a later question instead of an empty alert.
  language.current = null;
  answered();
  expect(show).not.toHaveBeenCalled();
  language.current = texts;
  // The engine's timer sends the second question, and the faked clock then brings its answer.
  game.host.step(500);
  answered();
  expect(show).toHaveBeenCalledWith('<NetError>', undefined, expect.anything(), expect.anything());
  shell.results.networkState = '1';
  // Plays the part of the alert calling back. The handler asks again, hears "1" and stays silent,
  // so there is still just one alert.
  show.mock.calls[0]![3]!.call(game.app.platformSystem, 0);
  answered();
  expect(show).toHaveBeenCalledOnce();
});

test('the status bar is measured in pixels of the screen', async () => {
  await startIn('ios', { getStatusBarHeight: '88' });
  game.host.screen.clientWidth = 1125;
  game.app.platformSystem.UpdateNotchHeight();
  answered();
  // 88 pixels on a screen 1125 wide, scaled to the game's width of 750: 88 * 750 / 1125 = 58.667.
  expect(GlobalConfig.NotchHeight).toBeCloseTo(58.667, 3);
});

test('an empty answer about the status bar changes nothing', async () => {
  await startIn('ios', { getStatusBarHeight: '' });
  game.app.platformSystem.UpdateNotchHeight();
  answered();
  // An empty text parses to NaN, which fails the comparison with 0, so the old height stays.
  expect(GlobalConfig.NotchHeight).toBe(60);
});

test.each([
  ['1', '<copy_succeed>'],
  ['', '<copy_fail>'],
  ['false', '<copy_fail>'],
])('copying that is answered "%s" is told as %s', async (result, toast) => {
  await startIn('android', { setClipboardData: result });
  const show = vi.spyOn(game.app.tipsSystem, 'show');
  game.app.platformSystem.SetClipboardData('me@here');
  answered();
  expect(show).toHaveBeenCalledExactlyOnceWith(toast);
});

test('requests for the same ad parameters share one call', async () => {
  await startIn('android');
  const heard: string[] = [];
  const [one, other] = [{}, {}];
  const ask = (asker: object) =>
    game.app.platformSystem.getAdConfig('Dial.Ad', asker, (config) => heard.push(`${config?.ID}`));
  // The third request comes from an object that is already waiting and is dropped, so one call
  // brings two answers.
  for (const asker of [one, other, one]) ask(asker);
  answered();
  // The row is known by now, so this is answered at once and makes the third entry without a
  // second call.
  ask(one);
  expect(heard).toEqual(['Dial.Ad', 'Dial.Ad', 'Dial.Ad']);
  expect(shell.calls.filter(([name]) => name === 'getAdParams')).toHaveLength(1);
});
