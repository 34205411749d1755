import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BaseStage } from '../../app/base-stage';
import { BaseSystem } from '../../app/base-system';
import { EntryEnum, JumpType } from '../../data/config/jump-type';
import { startServices, type TestGame } from '../fixtures';
import { toScreen, toStage, ways } from './ways';

/**
 * Empty, but separate classes: a screen counts as already opening when its constructor is the
 * same.
 */
class Dial extends BaseSystem {}
class Task extends BaseSystem {}
class Shop extends BaseSystem<string> {}
class Campaign extends BaseStage {}

let game: TestGame;
let toast: ReturnType<typeof vi.spyOn>;

beforeEach(async () => {
  game = await startServices();
  // The spy lets the calls through, so toasts are still shown while they are counted.
  toast = vi.spyOn(game.app.tipsSystem, 'show');
  // `ways` is one object for the whole module, so these entries stay in it after a test and are
  // set afresh before the next.
  Object.assign(ways, {
    [JumpType.DialSystem]: toScreen(() => new Dial()),
    [JumpType.TaskSystem]: toScreen(() => new Task()),
    [JumpType.ShopSystem]: toScreen(
      () => new Shop(),
      (from) => `from ${from}`,
    ),
    [JumpType.Rebirth]: toStage(() => new Campaign()),
  });
});
afterEach(() => {
  vi.restoreAllMocks();
});

test.each<[number, string]>([
  [JumpType.ShowTips, 'Win more battles'],
  [0, '<Jump_unknown>'],
  [9, '<Jump_unknown>'],
])('a jump with %i only says "%s"', (type, text) => {
  game.app.jumpSystem.JumpByJumpType(type, 'Win more battles');
  expect(toast).toHaveBeenCalledExactlyOnceWith(text);
});

test('a jump opens a screen on the stage, or runs another stage', () => {
  game.app.jumpSystem.JumpByJumpType(JumpType.ShopSystem, '', 'gem');
  expect(game.app.stage!.getBean(Shop)?.systemData).toBe('from gem');
  game.app.jumpSystem.JumpByJumpType(JumpType.Rebirth);
  expect(game.app.stage).toBeInstanceOf(Campaign);
  expect(toast).not.toHaveBeenCalled();
});

// `getSystem` passes the running stage, so the screen is initialised with an empty parameter,
// which gives 'from '. `addBean` then needs no data.
test('a screen that is asked for knows what it shows when somebody opens it', () => {
  const { stage, jumpSystem } = game.app;
  stage!.addBean(jumpSystem.getSystem(JumpType.ShopSystem)!);
  expect(stage!.getBean(Shop)?.systemData).toBe('from ');
});

// The second press finds a `Dial` in `opening` and returns before it adds its own.
test('a screen that still loads is not opened once more', () => {
  const { stage, jumpSystem } = game.app;
  for (let press = 0; press < 2; press++) jumpSystem.JumpByJumpType(JumpType.DialSystem);
  expect(stage!.opening.filter((screen) => screen instanceof Dial)).toHaveLength(1);
});

// The first screen was opened by a jump and still loads, so the second jump removes it. Screens
// that were opened in another way would stay.
test('who asks for another screen while one loads gets only the second', () => {
  const { stage, jumpSystem } = game.app;
  jumpSystem.JumpByJumpType(JumpType.DialSystem);
  jumpSystem.JumpByJumpType(JumpType.TaskSystem);
  expect([stage!.getBean(Dial), stage!.getBean(Task)]).toEqual([null, expect.any(Task)]);
});

// Entry 7 has no screen of its own and falls back to the shop. No stage is passed here, so the
// screens come without data.
test.each<[number, abstract new () => object]>([
  [EntryEnum.Dial, Dial],
  [EntryEnum.Task, Task],
  [EntryEnum.Shop, Shop],
  [7, Shop],
])('after a win, entry %i offers a screen that is not open yet', (entry, screen) => {
  expect(game.app.jumpSystem.getEntrySystem(entry)).toBeInstanceOf(screen);
  expect(game.app.stage!.getBean(screen)).toBeNull();
});

// A state of 0 means locked. Texts count from 1, so entry 1 asks for `Function_unlock_2`.
test('a locked entry says what opens it', () => {
  game.app.appData.lobbyEntryData.entry_states = [1, 0];
  expect(game.app.jumpSystem.JumpLimit(0)).toBe(false);
  expect(toast).not.toHaveBeenCalled();
  expect(game.app.jumpSystem.JumpLimit(1)).toBe(true);
  expect(toast).toHaveBeenCalledExactlyOnceWith('<Function_unlock_2>');
});
