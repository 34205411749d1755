import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BaseStage } from '../../app/base-stage';
import { BaseSystem } from '../../app/base-system';
import { startServices, type TestGame } from '../fixtures';

/** What a slow line brings in the end, or doesn't. */
let line: Promise<void>;
let end: (error?: Error) => void;

class Shop extends BaseSystem {
  override async doInit() {
    await line;
    await super.doInit();
  }
}

class Lobby extends BaseStage {
  override async doInit() {
    await line;
    await super.doInit();
  }
}

let game: TestGame;
beforeEach(async () => {
  line = new Promise((resolve, reject) => {
    end = (error) => (error ? reject(error) : resolve());
  });
  game = await startServices();
});
afterEach(() => vi.restoreAllMocks());

const openShop = () => game.app.stage!.addSystem(new Shop());
const openLobby = () => game.app.runWithStage(new Lobby());

test.each<[string, () => void, Error?]>([
  ['a screen', openShop],
  ['a screen that fails', openShop, new Error('lost')],
  ['a stage', openLobby],
  ['a stage that fails', openLobby, new Error('lost')],
])('a sign shows that %s is long in coming, until it has come or failed', async (_, open, error) => {
  open();
  await game.host.play(100, 6);
  expect(game.host.isWaiting).toBe(false);
  await game.host.play(100, 2);
  expect(game.host.isWaiting).toBe(true);
  end(error);
  await game.host.play(100, 2);
  expect(game.host.isWaiting).toBe(false);
});

test('the loading screen needs no sign', async () => {
  game.app.transitionSystem.show();
  openLobby();
  await game.host.play(100, 20);
  expect(game.host.isWaiting).toBe(false);
});
