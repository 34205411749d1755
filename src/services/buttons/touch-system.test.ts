import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BaseStage } from '../../app/base-stage';
import { BaseSystem } from '../../app/base-system';
import { Constants } from '../../app/constants';
import { ItemInfo } from '../../data/records/item-info';
import { Button, ImageNode } from '../../engine/ui';
import { startServices, type TestGame } from '../fixtures';
import { AdIconMediator } from './ad-icon-mediator';
import { TouchSystem } from './touch-system';

let game: TestGame;
let heard: string[];
let sounds: ReturnType<typeof vi.spyOn>;

beforeEach(async () => {
  game = await startServices();
  sounds = vi.spyOn(game.app.audioSystem, 'playClick');
  heard = [];
});
afterEach(() => vi.restoreAllMocks());

function show<Node extends Button | ImageNode>(node: Node): Node {
  game.app.layerSystem.addToModuleLayer(node.resize(100, 100));
  return node;
}

function adButton(): { button: Button; icon: ImageNode } {
  const button = show(new Button());
  return { button, icon: button.addChild(Object.assign(new ImageNode(), { name: 'adNormal' })) };
}

function giveTickets(count: number): ItemInfo {
  const tickets = Object.assign(new ItemInfo(), { ID: Constants.AdTickId, count });
  game.app.appData.itemData.AddItem(tickets);
  return tickets;
}

const say = (word: string) => () => {
  heard.push(word);
};
const sayResult = (result: number, scene: string) => {
  heard.push(`${result} ${scene}`);
};

test.each([
  ['0.3 s later is ignored', 3, true, 1],
  ['0.5 s later counts', 5, true, 2],
  ['at once counts without cool-down', 0, false, 2],
])('a second press %s', (_, tenths, haveCd, presses) => {
  const button = show(new Button());
  game.app.touchSystem.Regist(null, button, say('pressed'), 'Task.close', undefined, undefined, haveCd);
  game.host.tap(button);
  game.host.step(100, tenths);
  game.host.tap(button);
  expect(heard).toHaveLength(presses);
  expect(sounds).toHaveBeenCalledTimes(presses);
});

class SlowScreen extends BaseSystem {
  static ready: (() => void)[] = [];

  override async doInit(): Promise<void> {
    await new Promise<void>((resolve) => SlowScreen.ready.push(resolve));
    await super.doInit();
  }
}

/** Buttons that open a screen, which loads until it is told to be ready. */
async function slowButtons(count: number): Promise<Button[]> {
  const stage = new BaseStage();
  game.app.runWithStage(stage);
  await game.host.until(() => stage.isStarted());
  SlowScreen.ready = [];
  return Array.from({ length: count }, (_, i) => {
    const button = show(new Button()).pos(i * 100, 0);
    game.app.touchSystem.Regist(null, button, () => stage.addSystem(new SlowScreen()));
    return button;
  });
}

test('an impatient player opens a screen once, however long it loads', async () => {
  const { host } = game;
  const [button] = await slowButtons(1);
  const pressAfter = async (seconds: number) => {
    await host.play(1000, seconds);
    host.tap(button!);
    return SlowScreen.ready.length;
  };
  expect([await pressAfter(0), await pressAfter(1), await pressAfter(2)]).toEqual([1, 1, 1]);
  SlowScreen.ready[0]!();
  await host.play(10, 10);
  expect(await pressAfter(1)).toBe(2);
  expect(await pressAfter(11), 'a screen that never comes blocks nobody').toBe(3);
});

test('two buttons pressed at once open one screen', async () => {
  const { host } = game;
  const [left, right] = await slowButtons(2);
  for (const finger of [1, 2]) host.press(finger * 100 - 50, 50, finger);
  for (const finger of [1, 2]) host.release(finger * 100 - 50, 50, finger);
  await host.play(10, 10);
  expect(SlowScreen.ready).toHaveLength(1);
  host.step(100, 5);
  host.tap(left!);
  host.tap(right!);
  await host.play(10, 10);
  expect(SlowScreen.ready, 'who waits may change his mind').toHaveLength(2);
});

test('the cool-down waits while the loop is paused', () => {
  const button = show(new Button());
  game.app.touchSystem.Regist(null, button, say('pressed'));
  game.host.tap(button);
  game.app.updateSystem.pause = true;
  game.host.step(100, 10);
  expect(game.app.touchSystem.IsCd(button)).toBe(true);
  game.app.updateSystem.pause = false;
  game.host.step(TouchSystem.Default_Cd * 1000);
  expect(game.app.touchSystem.IsCd(button)).toBe(false);
});

test.each<[string, string, (() => boolean) | undefined, string[]]>([
  ['succeeds at once without a key', '', undefined, ['pressed', '1 ']],
  ['asks the ad gate', 'Reward.double', undefined, ['pressed', '1 Reward.double']],
  ['ends where the condition says no', 'Reward.double', () => false, ['pressed']],
])('a press %s', (_, scene, condition, expected) => {
  const button = show(new Button());
  game.app.touchSystem.Regist(null, button, say('pressed'), scene, sayResult, condition);
  game.host.tap(button);
  expect(heard).toEqual(expected);
});

test('a ticket is spent in place of an ad, and the sign on the button follows', async () => {
  const tickets = giveTickets(2);
  const { button, icon } = adButton();
  const showAd = vi.spyOn(game.app.adSystem, 'showAd');
  game.app.touchSystem.Regist(null, button, () => {}, 'Reward.double', sayResult);
  await game.host.until(() => icon.skin === 'Texture/ItemIcon/20008_1.png');
  for (const left of [1, 0]) {
    game.host.tap(button);
    expect(tickets.count).toBe(left);
    await game.host.until(() => heard.length === 2 - left);
    game.host.step(500);
  }
  expect(heard).toEqual(['1 Reward.double', '1 Reward.double']);
  expect(game.saved).toEqual(['item_info', 'item_info']);
  expect(icon.skin).toBe('Texture/ItemIcon/adIcon.png');
  expect(showAd).not.toHaveBeenCalled();
  game.host.tap(button);
  expect(showAd).toHaveBeenCalledOnce();
});

test('a second registration replaces the first', () => {
  const { button } = adButton();
  game.app.touchSystem.Regist(null, button, say('first'));
  game.app.touchSystem.Regist(null, button, say('second'));
  game.host.tap(button);
  expect(heard).toEqual(['second']);
});

test('the sign of a button is kept up to date until the button is destroyed', () => {
  const sign = () => game.app.stage!.GlobalSystem.getBean(AdIconMediator);
  const { button } = adButton();
  game.app.touchSystem.Regist(null, button, () => {}, '', undefined, undefined, true, false);
  expect(sign()).toBeNull();
  game.app.touchSystem.Regist(null, button, () => {});
  expect(sign()).not.toBeNull();
  button.destroy();
  game.host.step();
  expect(sign()).toBeNull();
});

test('a picture never spends tickets and forgets what it heard before', () => {
  const tickets = giveTickets(1);
  const image = show(new ImageNode());
  image.on('click', null, say('old'));
  game.app.touchSystem.RegistImage(null, image, say('pressed'), 'Lobby.rebirth', sayResult);
  game.host.tap(image);
  expect(heard).toEqual(['pressed', '1 Lobby.rebirth']);
  expect(tickets.count).toBe(1);
});
