/*
 * Tests how WebFiles and Loader fetch files, and what they do when a file, the list of files or a
 * script cannot be had. Requests end in StandInRequest, which answers from the server map and
 * notes each address in requests. Time is faked, so a test starts its work, moves the clock and
 * only then awaits the result; awaiting first could wait for a timer that nobody moves. Before
 * each test a list with one file is prepared and the notes are emptied, so that requests holds
 * what the test itself caused.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { WebFiles } from './files';
import { noWayOn } from './line';
import { Loader } from './loader';

/** What the server has, by address; each request is noted. */
const server = new Map<string, string>();
const requests: string[] = [];
/** Addresses whose answers are long on their way. */
const slow = new Set<string>();

class StandInRequest {
  status = 404;
  response: ArrayBuffer | null = null;
  onload = () => {};
  onloadend = () => {};
  onabort = () => {};
  private url = '';

  open(_: string, url: string): void {
    // The query is cut off, so addresses match the keys of the map whatever follows the question
    // mark.
    this.url = url.split('?')[0]!;
  }

  send(): void {
    // Noted before the check for slow ones, so a request that hangs counts too.
    requests.push(this.url);
    // Nothing but abort ends such a request. Taking its address out of slow later helps new
    // requests, not this one.
    if (slow.has(this.url)) return;
    const text = server.get(this.url);
    // An empty text is still found, with status 200: so an empty list of files differs from a
    // missing one.
    if (text !== undefined) this.status = 200;
    this.response = new TextEncoder().encode(text ?? '').buffer;
    // Answers after send has returned, yet without any move of the faked clock. As in a browser,
    // load is told for a 404 as well, so readers have to look at the status.
    queueMicrotask(() => {
      this.onload();
      this.onloadend();
    });
  }

  abort(): void {
    this.onabort();
    this.onloadend();
  }
}

const restart = vi.fn(async () => null);
let files: WebFiles;

beforeEach(async () => {
  vi.useFakeTimers();
  vi.stubGlobal('XMLHttpRequest', StandInRequest);
  vi.spyOn(console, 'warn').mockReturnValue();
  server.clear();
  // Each name has a tag, which becomes part of the address, and a size: hero.txt is found at
  // hero.1a2b3c4d.txt and has 3 bytes.
  server.set('version.json', '{"hero.txt":["1a2b3c4d",3]}');
  server.set('hero.1a2b3c4d.txt', 'boo');
  files = new WebFiles('', { ...noWayOn, askAgain: async () => {}, restart });
  // The stubs must be in place by now, since this already sends requests. The notes are emptied
  // afterwards to leave those out.
  await files.prepare();
  requests.length = 0;
  slow.clear();
  restart.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/** A newer game has taken the place of this one on the server. */
function release(): void {
  // The new address gets no file, and the old one is gone: whichever this page asks for, hero.txt
  // is out of reach.
  server.set('version.json', '{"hero.txt":["9f8e7d6c",5]}');
  server.delete('hero.1a2b3c4d.txt');
}

test('an empty list of files is asked for again', async () => {
  const list = server.get('version.json')!;
  server.set('version.json', '');
  setTimeout(() => server.set('version.json', list), 1000);
  const ready = files.prepare();
  await vi.runAllTimersAsync();
  await ready;
  expect(files.size('hero.txt')).toBe(3);
});

describe('a page that names its own list of files', () => {
  const askAgain = vi.fn(async () => {});
  const open = (isNewest = false) =>
    new WebFiles('', { ...noWayOn, askAgain, restart }, { release: '5e6f7a8b', isNewest });
  const own = ['version.5e6f7a8b.json', '{"hero.txt":["1a2b3c4d",3]}'] as const;

  beforeEach(() => askAgain.mockClear());

  test.each([
    ['a newer', '{"hero.txt":["9f8e7d6c",5]}'],
    ['an older', '{"hero.txt":["00000000",4]}'],
    ['no', ''],
  ])('keeps to it while version.json tells of %s game', async (_, newest) => {
    // Both lists are there and disagree, so the address below shows which one was followed.
    server.set(...own);
    server.set('version.json', newest);
    files = open();
    await files.prepare();
    expect([files.url('hero.txt'), restart.mock.calls.length]).toEqual(['hero.1a2b3c4d.txt', 0]);
  });

  // The number tells how often the player has been asked by the time of the restart.
  test.each([
    ['begins anew', false, 0],
    ['asks the player when that has brought nothing newer', true, 1],
  ])('%s if the list is gone', async (_, isNewest, questions) => {
    const ready = open(isNewest).prepare();
    restart.mockImplementationOnce(async () => {
      expect(askAgain).toHaveBeenCalledTimes(questions);
      // The list appears during the restart, so that prepare can come to its end and be awaited.
      server.set(...own);
      return null;
    });
    await vi.runAllTimersAsync();
    await ready;
    expect(restart).toHaveBeenCalled();
  });
});

test('what was fetched ahead is there for its first reader', async () => {
  const loader = new Loader(files);
  await loader.fetchAhead([{ kind: 'bytes', path: 'hero.txt' }]);
  // Fetched as bytes but read as text: the one request serves both.
  expect(await loader.text('hero.txt')).toBe('boo');
  expect(requests).toEqual(['hero.1a2b3c4d.txt']);
});

test('a song on its way makes room for what somebody waits for, and comes after it', async () => {
  server.set('version.json', '{"hero.txt":["1a2b3c4d",3],"song.mp3":["1a2b3c4d",4]}');
  server.set('song.1a2b3c4d.mp3', 'oooh');
  await files.prepare();
  requests.length = 0;
  slow.add('song.1a2b3c4d.mp3');
  const loader = new Loader(files);
  const song = loader.fetchAhead([{ kind: 'bytes', path: 'song.mp3' }]);
  await vi.advanceTimersByTimeAsync(1000);
  // The first request for the song still hangs, as slow is looked at when sending. The song can
  // arrive only if that request is given up and a second one is sent, hence song, hero, song.
  slow.clear();
  expect(await loader.text('hero.txt')).toBe('boo');
  await vi.runAllTimersAsync();
  await song;
  expect(files.isHere('song.mp3')).toBe(true);
  expect(requests).toEqual(['song', 'hero', 'song'].map((name) => expect.stringContaining(name)));
});

test('what nobody wants any more when its turn comes is not fetched', async () => {
  const loader = new Loader(files);
  let isWanted = true;
  // Keeps the loader busy for a second, so the file has to wait for its turn. By then isWanted has
  // changed, which shows that it is asked late and not when the call is made.
  const scripts = loader.scripts(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  const ahead = loader.fetchAhead([{ kind: 'bytes', path: 'hero.txt' }], () => isWanted);
  isWanted = false;
  await vi.runAllTimersAsync();
  await Promise.all([scripts, ahead]);
  expect(requests).toEqual([]);
});

test('what could not be had is fetched once the line is back', async () => {
  const loader = new Loader(files);
  server.delete('hero.1a2b3c4d.txt');
  const text = loader.text('hero.txt');
  await vi.runAllTimersAsync();
  expect(await text).toBeNull();
  // The earlier failure must not be kept as the answer: the same path is to be fetched again.
  server.set('hero.1a2b3c4d.txt', 'boo');
  await loader.fetchAhead([{ kind: 'text', path: 'hero.txt' }]);
  expect(files.isHere('hero.txt')).toBe(true);
});

test('an atlas is fetched with its picture, and nothing twice', async () => {
  server.set(
    'version.json',
    '{"a.atlas":["1a2b3c4d",2],"a.webp":["1a2b3c4d",3],"together.json":["1a2b3c4d",16]}',
  );
  // Brings the text of the atlas along, so the picture is all that is left to request. The atlas
  // has no address of its own on this server.
  server.set('together.1a2b3c4d.json', '{"a.atlas":"{}"}');
  server.set('a.1a2b3c4d.webp', 'boo');
  await files.prepare();
  const loader = new Loader(files);
  requests.length = 0;
  for (let i = 0; i < 2; i++) await loader.fetchAhead([{ kind: 'bytes', path: 'a.atlas' }]);
  expect(requests).toEqual(['a.1a2b3c4d.webp']);
});

test('behind a newer game, only a file that somebody needs lets this one begin anew', async () => {
  const loader = new Loader(files);
  release();
  await loader.fetchAhead([{ kind: 'text', path: 'hero.txt' }]);
  // The fetch ahead tried once and gave up, without a restart.
  expect([requests.length, restart.mock.calls.length]).toEqual([1, 0]);
  const text = loader.text('hero.txt');
  await vi.runAllTimersAsync();
  expect(await text).toBeNull(); // a battle went on without it
  expect(restart).toHaveBeenCalledOnce();
});

test('scripts that are gone fail while a battle would be lost by a new beginning', async () => {
  release();
  const loader = new Loader(files, { ...noWayOn, askAgain: async () => {}, restart });
  const scripts = loader.scripts(() => Promise.reject(new Error('404')));
  // Set up before the clock moves, so that the rejection has a handler the moment it comes.
  const failure = expect(scripts).rejects.toThrow('out of reach');
  await vi.runAllTimersAsync();
  await failure;
  // Failed scripts must not go on counting as work under way.
  expect(loader.pending).toBe(0);
});

test.each([
  ['begin the game anew when the player wants it', () => new Promise<never>(() => {}), 1],
  ['are welcome while he is asked', () => new Promise((come) => setTimeout(come, 500)), 0],
])('scripts that got lost on their way %s', async (_, bring, restarts) => {
  // The answer takes 1000 ms. Scripts that come after 500 ms are thus in time and spare the
  // restart; those that never come lead to one.
  const askAgain = () => new Promise<void>((answer) => setTimeout(answer, 1000));
  const loader = new Loader(files, { ...noWayOn, askAgain, restart, scriptsLost: async () => {} });
  // Whether the scripts end well is not the point here, so a rejection is swallowed.
  const scripts = loader.scripts(bring).catch(() => {});
  await vi.advanceTimersByTimeAsync(2000);
  await scripts;
  expect([restart.mock.calls.length, loader.pending]).toEqual([restarts, 0]);
});

test.each([
  ['of another page, once the player has been asked', () => {}, 1],
  ['while the line is down, as often as the player likes', () => server.clear(), 0],
])('scripts that this page never gets are asked for %s', async (_, change, restarts) => {
  change();
  const askAgain = vi.fn(async () => {});
  // A restart that never returns, as when the page is left: nothing after it may ask the player a
  // second time.
  restart.mockReturnValueOnce(new Promise(() => {}));
  const loader = new Loader(files, { ...noWayOn, askAgain, restart });
  void loader.scripts(() => Promise.reject(new Error('asked only once')));
  // A fixed span, since asking goes on while the line is down and there would be no last timer to
  // run to.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(restart).toHaveBeenCalledTimes(restarts);
  if (restarts) expect(askAgain).toHaveBeenCalledOnce();
  else expect(askAgain.mock.calls.length).toBeGreaterThan(2);
  // While the line is down restart is not called and its queued promise stays unused. mockClear
  // forgets calls alone, so the promise would reach a later test.
  restart.mockReset();
});
