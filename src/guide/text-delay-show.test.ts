import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RebirthSystem } from '../battle/mode/campaign';
import { type Game, startGame } from '../start/fixtures';
import { TextDelayShowData, TextDelayShowMediator, TextDelayShowSystem } from './text-delay-show';

let game: Game;
beforeEach(async () => {
  game = await startGame({ Guide: '{"_guideIndex":15}' });
});
afterEach(() => vi.restoreAllMocks());

async function tell(data: TextDelayShowData) {
  const system = new TextDelayShowSystem();
  game.app.stage!.addSystem(system, data);
  await game.host.until(() => system.isStarted());
  game.host.step(1000, 3); // the loading screen goes meanwhile
  return system.getBean(TextDelayShowMediator)!.view;
}

test('a text appears letter by letter, then the way on', async () => {
  const { host, app } = game;
  const playSound = vi.spyOn(app.audioSystem, 'playSound');
  const { text_str, btn_close } = await tell(new TextDelayShowData('Boo!\n。', '', 200, 5000, false));
  host.step(100, 21);
  expect(text_str.text).toBe('');
  host.step(100);
  expect(text_str.text).toBe('B');
  host.step(100, 10);
  expect([text_str.text, btn_close.visible]).toEqual(['Boo!\n。', false]);
  expect(playSound).toHaveBeenCalledTimes(4);
  host.step(100, 2);
  const before = app.stage!.getBean(RebirthSystem);
  app.stage!.removeBean(before!);
  host.tap(btn_close);
  expect(app.stage!.getBean(RebirthSystem)).not.toBeNull();
});

test.each([
  [true, 'Boo'],
  [false, 'B'],
])('when a press may hurry (%s), it does', async (isFastShow, shown) => {
  const { text_str, image_mask } = await tell(new TextDelayShowData('Boo', '', 200, 5000, isFastShow));
  game.host.tap(image_mask);
  game.host.step(100, 22);
  expect(text_str.text).toBe(shown);
});
