/*
 * Checks without a network how the loader shares, keeps and weighs loads, and how addresses of
 * files are made. The loader gets a source that leaves each read open until the test answers it,
 * so a test can look at a load that is still on its way. Reads begin within the call that asks for
 * them, which is why a file may be answered on the very next line.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { type FileSource, type Progress, WebFiles } from './files';
import { Loader } from './loader';
import { versioned } from './versions';

/** Files whose arrival the test decides. */
class SlowFiles implements FileSource {
  readonly reads: string[] = [];
  /**
   * Holds one entry for a path: a second read of it replaces the first, which can then no longer
   * be answered.
   */
  private readonly waiting = new Map<
    string,
    { progress?: Progress; arrive: (text: string | null) => void }
  >();

  constructor(private readonly sizes: Record<string, number> = {}) {}

  async prepare() {}

  read(path: string, progress?: Progress): Promise<ArrayBuffer | null> {
    this.reads.push(path);
    return new Promise((resolve) => {
      const arrive = (text: string | null) =>
        resolve(text === null ? null : new TextEncoder().encode(text).buffer);
      this.waiting.set(path, { progress, arrive });
    });
  }

  url = (path: string) => path;
  size = (path: string) => this.sizes[path] ?? 0;
  arrive = (path: string, text: string | null) => this.waiting.get(path)!.arrive(text);
  progress = (path: string, part: number) => this.waiting.get(path)!.progress!(part);
}

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

test('requests for a file on its way share one load; a later one reads anew', async () => {
  const files = new SlowFiles();
  const loader = new Loader(files);
  const both = Promise.all([loader.text('a.json'), loader.text('a.json')]);
  files.arrive('a.json', 'boo');
  expect(await both).toEqual(['boo', 'boo']);
  // Not awaited, as nothing answers this second read; its path is noted as soon as it is asked
  // for.
  void loader.text('a.json');
  expect(files.reads).toEqual(['a.json', 'a.json']);
});

test('what a reader keeps is read once, until it is released or was missing', async () => {
  const loader = new Loader(new SlowFiles());
  // The null is not kept, so the second call reads again and gets "first"; the third gets that
  // without reading, which leaves "second" for after the release.
  const found = [null, 'first', 'second'];
  loader.addReader('model', async () => found.shift(), { keep: true });
  const load = () => loader.get('model', 'hero.glb');
  expect([await load(), await load(), await load()]).toEqual([null, 'first', 'first']);
  loader.release('model', 'hero.glb');
  expect(await load()).toBe('second');
});

test('a batch completes whatever is missing or damaged, and its progress only grows', async () => {
  const files = new SlowFiles({ 'large.txt': 900, 'small.json': 100 });
  const loader = new Loader(files);
  const parts: number[] = [];
  const batch = [
    { path: 'large.txt', kind: 'text' },
    { path: 'small.json', kind: 'json' },
    { path: 'odd.xyz', kind: 'no such kind' },
  ];
  const done = loader.load(batch.slice(0, 2), (part) => parts.push(Number(part.toFixed(2))));
  files.progress('large.txt', 0.5);
  files.arrive('small.json', '{ broken');
  // The broken JSON passes through several promises before it counts as done; they all run before
  // this resolves.
  await new Promise(setImmediate);
  // The weights are 900 and 100 of 1000: half of the large file gives 0.45, and the damaged one,
  // finished all the same, adds 0.1.
  expect(parts).toEqual([0.45, 0.55]);
  files.arrive('large.txt', null);
  await done;
  expect(parts).toEqual([0.45, 0.55, 1]);
  await loader.load(batch.slice(2));
});

test('a batch is never complete within the call', async () => {
  const loader = new Loader(new SlowFiles());
  let isComplete = false;
  const done = loader.load([]).then(() => {
    isComplete = true;
  });
  expect(isComplete).toBe(false);
  await done;
});

test('pieces of work share a task until it has lasted long enough', async () => {
  // Without a document, `turn` would let everybody through at once and open no task.
  vi.stubGlobal('document', {});
  let now = 100;
  vi.spyOn(performance, 'now').mockImplementation(() => now);
  const tasks = vi.spyOn(globalThis, 'MessageChannel');
  const loader = new Loader(new SlowFiles());
  const taskOfPieces: number[] = [];
  // The first task begins at 100. Pieces at 103 and 106 still fit into its 8 milliseconds; the one
  // at 109 opens the second task. The piece of 20 ends at 132, so the last opens a third.
  for (const length of [3, 3, 3, 3, 20, 1]) {
    await loader.turn();
    taskOfPieces.push(tasks.mock.calls.length);
    now += length;
  }
  vi.unstubAllGlobals();
  expect(taskOfPieces).toEqual([1, 1, 1, 2, 2, 3]);
});

test('versions stand before the last dot', () => {
  expect(versioned('3d/Conventional/Arena.scene.glb', '1a2b3c4d')).toBe(
    '3d/Conventional/Arena.scene.1a2b3c4d.glb',
  );
});

test('native apps without 3D files of their own use the common ones', () => {
  const files = new WebFiles('game/');
  expect(files.url('3d/Android/Eye.glb')).toBe('game/3d/Conventional/Eye.glb');
  // Only a path that the list names keeps its own folder.
  Object.assign(files, { versions: { '3d/iOS/Eye.glb': ['1a2b3c4d', 9] } });
  expect(files.url('3d/iOS/Eye.glb')).toBe('game/3d/iOS/Eye.1a2b3c4d.glb');
});
