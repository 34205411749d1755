/*
 * Checks alerts, toasts and the pop-up for leaving the game, with newly started services for each
 * test. Messages are asked for through the app's systems and then read back from the views on the
 * stage, by scene path and field name. Toasts move on when a test steps the host, so they can be
 * caught at exact moments. Their last step comes after an await, so it also needs a turn of the
 * promise queue.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AlertInfo } from '../../app/alert-info';
import type { Label, UINode, View } from '../../engine/ui';
import { viewsIn } from '../../engine/ui/fixtures';
import { StandInShell } from '../bridge/stand-in-shell';
import { startServices, type TestGame } from '../fixtures';
import { BackTipsSystem } from './back-tips';

let game: TestGame;
beforeEach(async () => {
  game = await startServices();
});
// The last test puts a shell into the global scope, where it would outlive its game and reach the
// next one.
afterEach(() => {
  vi.restoreAllMocks();
  globalThis.gameShell = undefined;
});

const seen = (scenePath: string) => viewsIn(game.host.engine.stage, scenePath);
const field = <Type = UINode>(view: View | undefined, name: string) =>
  (view as unknown as Record<string, Type>)[name]!;

/**
 * Looked up anew at each call, as the alert on the stage changes with each answer and is undefined
 * when none is open.
 */
const alert = () => seen('common/AlertView')[0];
const press = (name: string) => game.host.tap(field(alert(), name));

test.each([
  ['btnClose', AlertInfo.NORMAL, AlertInfo.NO],
  ['btnConfirm', AlertInfo.NORMAL, AlertInfo.YES],
  ['btnConfirm', AlertInfo.CONFIRM, AlertInfo.YES],
])('%s of an alert of the type %i answers %i', (name, type, answer) => {
  const heard = vi.fn();
  game.app.alertSystem.show('Boo', type, undefined, heard, 'more', 7);
  expect(field(alert(), 'btnClose').visible).toBe(type === AlertInfo.NORMAL);
  press(name);
  expect(heard).toHaveBeenCalledExactlyOnceWith(answer, 'more', 7);
  expect(alert()).toBeUndefined();
});

// While 'first' is open, 'second' waits. The answer to 'first' adds one more, which is newer and
// so comes before 'second'.
test('alerts wait for each other, the newest first', () => {
  const { alertSystem } = game.app;
  const texts: string[] = [];
  const read = () => texts.push(field<Label>(alert(), 'content').text);
  alertSystem.show('first', 0, alertSystem, () => alertSystem.show('from the answer'));
  alertSystem.show('second');
  for (let i = 0; i < 3; i++) {
    read();
    press('btnConfirm');
  }
  expect(texts).toEqual(['first', 'from the answer', 'second']);
  expect(alert()).toBeUndefined();
});

// The error still reaches whoever pressed the button, but the next alert must have opened by then.
test('an answer that fails does not keep the other alerts away', () => {
  const { alertSystem } = game.app;
  alertSystem.show('first', 0, alertSystem, () => {
    throw new Error('broken');
  });
  alertSystem.show('second');
  expect(() => press('btnConfirm')).toThrow('broken');
  expect(field<Label>(alert(), 'content').text).toBe('second');
});

const toasts = () => seen('common/ToastItem').map((toast) => field<Label>(toast, 'tips').text);

// 'one' rises at once, 'three' after one second and 'two' after two, when 'one' has had its 2000
// ms. The last turn finds nothing waiting and clears `isBusy`, so 'four' needn't wait.
test('toasts rise one second apart, the newest of those that wait first', async () => {
  for (const text of ['one', 'two', 'three']) game.app.tipsSystem.show(text);
  const shown = [toasts()];
  for (let second = 0; second < 5; second++) {
    game.host.step(100, 10);
    await Promise.resolve(); // those that have faded go back to the others
    shown.push(toasts());
  }
  expect(shown).toEqual([['one'], ['one', 'three'], ['three', 'two'], ['two'], [], []]);
  game.app.tipsSystem.show('four');
  expect(toasts()).toEqual(['four']);
});

test('whoever presses the same button again and again is answered once', async () => {
  // The first 'never' is shown and the first 'no' waits; the other 18 calls find their text in one
  // of the two places and are dropped.
  for (let press = 0; press < 20; press++) game.app.tipsSystem.show(press % 2 ? 'no' : 'never');
  game.host.step(100, 10);
  expect(toasts()).toEqual(['never', 'no']);
  game.host.step(100, 30);
  await Promise.resolve();
  expect(toasts()).toEqual([]);
});

// The loop runs for 2.5 seconds, past the 2000 ms of one toast, so the text is shown a second
// time, but not beside itself.
test('what can still be read is not said again', async () => {
  const shown: number[] = [];
  for (let tenth = 0; tenth < 25; tenth++) {
    game.app.tipsSystem.show('locked');
    shown.push(toasts().length);
    game.host.step(100);
    await Promise.resolve();
  }
  expect(new Set(shown)).toEqual(new Set([1]));
});

// Up to the limit it is 30 for each character plus 70: 10 characters give 370. The last text has
// 57 and would need 1780, so its measured width counts instead.
test.each([
  ['', 70],
  ['0123456789', 370],
  ['A sentence that is far too long for one line of the stage', 670],
])('the background of "%s" is %i wide', (text, width) => {
  game.app.tipsSystem.show(text);
  expect(field(seen('common/ToastItem')[0], 'back').width).toBe(width);
});

test('the player can stay or leave', async () => {
  const shell = new StandInShell('android');
  const open = () => seen('common/BackTips')[0];
  game.app.stage!.addSystem(new BackTipsSystem());
  await game.host.until(open);
  expect(field<Label>(open(), 'text_tips').text).toBe('<BackTips_tips>');
  game.host.tap(field(open(), 'btn_yes'));
  expect(open()).toBeDefined();
  // The shell comes after the pop-up has opened, so the next press has to find it at that moment.
  globalThis.gameShell = shell;
  game.host.step(500);
  game.host.tap(field(open(), 'btn_yes'));
  expect(shell.hasExited).toBe(true);
  game.host.tap(field(open(), 'btn_no'));
  expect(open()).toBeUndefined();
});
