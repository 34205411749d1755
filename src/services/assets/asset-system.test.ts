import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type Headless, startHeadless } from '../../engine/host/headless';
import { StandInShell } from '../bridge/stand-in-shell';
import { AssetSystem } from './asset-system';

let host: Headless;
let assets: AssetSystem;
let heard: unknown[][];
/** What the next reads of files give. */
let contents: (string | null)[];

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  host = await startHeadless();
  assets = new AssetSystem();
  heard = [];
  contents = [];
  vi.spyOn(host.engine.assets.files, 'read').mockImplementation(async () => {
    const text = contents.shift() ?? null;
    return text === null ? null : new Uint8Array(new TextEncoder().encode(text)).buffer;
  });
});
afterEach(() => {
  vi.restoreAllMocks();
  globalThis.gameShell = undefined;
});

const hear = (...values: unknown[]) => {
  heard.push(values);
};
const reads = () => vi.mocked(host.engine.assets.files.read).mock.calls.length;

test('requests for one file share its load, and later ones are answered at once', async () => {
  contents = ['boo'];
  assets.loadText('a.json', null, hear, undefined, 1);
  assets.loadText('a.json', null, hear, undefined, 2, 3);
  await host.until(() => heard.length === 2);
  assets.loadText('a.json', null, hear);
  assets.loadBytes('a.json', null, (bytes) => hear(bytes?.byteLength));
  expect(heard).toEqual([['boo', 1], ['boo', 2, 3], ['boo'], [3]]);
  expect(reads()).toBe(1);
});

test('a file that could not be had is asked for again', async () => {
  contents = [null, 'there now'];
  for (const count of [1, 2]) {
    assets.loadText('a.json', null, hear);
    await host.until(() => heard.length === count);
  }
  expect(heard).toEqual([[null], ['there now']]);
});

test('a batch completes although files are missing', async () => {
  const owner = { name: 'owner' };
  const progress = vi.fn();
  await assets.load(
    ['res/atlas/No.atlas', 'No.png'],
    owner,
    function () {
      hear(this.name);
    },
    progress,
  );
  expect(heard).toEqual([['owner']]);
  expect(progress).toHaveBeenLastCalledWith(1);
});

test.each([
  [undefined, '3d/Conventional/'],
  ['ios', '3d/iOS/'],
  ['android', '3d/Android/'],
])('in the shell "%s" models lie in %s', (system, folder) => {
  if (system) globalThis.gameShell = new StandInShell(system);
  expect(assets.get3DSpriteUrl('Eye')).toBe(`${folder}Eye.glb`);
  expect(assets.getSceneUrl('Battle_1')).toBe(`${folder}Battle_1.scene.glb`);
});

test('pictures have their paths', () => {
  expect(assets.LoadItemIconAsset(10001)).toBe('Texture/ItemIcon/10001.png');
  expect(assets.LoadRoleBgAsset(3)).toBe('RoleAndEquip/yingxiongkuang3.png');
  expect([0, 1, 4].map((quality) => assets.LoadItemQualityBgAsset(quality))).toEqual([
    'Texture/ItemIcon/bg1.png',
    'Texture/ItemIcon/bg1.png',
    'Texture/ItemIcon/bg4.png',
  ]);
});
