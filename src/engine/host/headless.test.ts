import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, expect, test } from 'vitest';
import { Box, createView, installScenes } from '../ui';
import { type Headless, startHeadless } from './headless';

let game: Headless;

beforeEach(async () => {
  const files = mkdtempSync(join(tmpdir(), 'game-'));
  writeFileSync(join(files, 'text.txt'), 'boo');
  installScenes({
    'Test/Test': {
      kind: 'view',
      width: 750,
      height: 1334,
      children: [{ kind: 'button', name: 'play', x: 100, y: 1200, width: 200, height: 80 }],
    },
  });
  game = await startHeadless({ files: `${files}/`, seed: 7 });
});

function showButton() {
  const view = createView('Test/Test');
  game.engine.stage.addChild(view);
  const clicks: number[] = [];
  const button = view.find('play')!;
  button.on('click', null, (touch) => clicks.push(touch.x));
  return { button, clicks };
}

test('buttons are pressed where they are', () => {
  const { button, clicks } = showButton();
  game.tap(button);
  game.tap(101, 1201);
  game.tap(99, 1201);
  expect(clicks).toEqual([200, 101]);
});

test('what lies under something else, or is hidden, can not be pressed', () => {
  const { button } = showButton();
  const cover = new Box();
  cover.name = 'cover';
  cover.touch = 'on';
  game.engine.stage.addChild(cover.resize(750, 1334));
  expect(() => game.tap(button)).toThrow('"play" can\'t be pressed: it lies under "cover"');
  cover.destroy();
  button.visible = false;
  expect(() => game.tap(button)).toThrow("can't be pressed");
});

test('time passes by hand, and files arrive meanwhile', async () => {
  const rings: number[] = [];
  game.engine.timers.once(100, undefined, () => rings.push(game.engine.clock.now));
  game.step(50, 1);
  expect(rings).toEqual([]);
  game.step(50, 1);
  expect(rings).toEqual([100]);
  let text: string | null = null;
  void game.engine.assets.text('text.txt').then((found) => {
    text = found;
  });
  await game.until(() => text);
  expect(text).toBe('boo');
  await expect(game.until(() => false, 100)).rejects.toThrow('Still not so after 100 ms');
});

test('the same seed gives the same chances', async () => {
  const first = game.engine.random.next();
  const again = await startHeadless({ seed: 7 });
  expect(again.engine.random.next()).toBe(first);
});

test('what a frame adds with a promise begins before the next one, if time is played', async () => {
  const begun: number[] = [];
  game.engine.timers.frameOnce(1, null, () => {
    void game.engine.assets.text('text.txt').then(() => begun.push(game.engine.clock.frame));
  });
  const { frame } = game.engine.clock;
  await game.play(16, 5);
  expect(begun).toEqual([frame + 1]);
});

test("a native app's 3D files are those of the page where it brings none of its own", async () => {
  const { files } = (await startHeadless()).engine.assets;
  const [own, common] = await Promise.all(
    ['iOS', 'Conventional'].map((folder) => files.read(`3d/${folder}/Archer_1.glb`)),
  );
  expect(own?.byteLength).toBeGreaterThan(1000);
  expect(own?.byteLength).toBe(common?.byteLength);
});
