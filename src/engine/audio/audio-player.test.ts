import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { AudioPlayer } from './audio-player';
import { keepAudible } from './keep-audible';

/** The sound card: a line for all that begins and ends. */
let heard: string[];
/**
 * Seconds by path, and also the list of files that exist: `bytes` gives null for other paths.
 * Decoding adds 0.35 s, so battle lasts 3.35 s.
 */
const lengths: Record<string, number> = { BGM: 2, battle: 3, click: 1, 'odd.ogg': 1, 'odd.mp3': 1 };
let last: Source | undefined;
let volumes: { value: number }[];
/** How many sounds no longer lead to the speakers. */
let released: number;

class Source {
  onended?: () => void;
  private readonly name: string;

  constructor(
    _context: unknown,
    private readonly options: {
      buffer: { name: string };
      loop?: boolean;
      loopStart?: number;
      loopEnd?: number;
    },
  ) {
    this.name = options.buffer.name;
    last = this;
  }

  connect<Next>(next: Next) {
    return next;
  }
  disconnect() {}
  start(_when?: number, from?: number) {
    const { loop, loopStart, loopEnd } = this.options;
    // Effects give a place to start from, past their silent beginning; music gives none, and its
    // loop is written down instead.
    if (from !== undefined) {
      heard.push(`${loop ? 'loop' : 'play'} ${this.name} from ${from.toFixed(3)}`);
      return;
    }
    const part = loopEnd === undefined ? '' : ` ${loopStart!.toFixed(3)}-${loopEnd.toFixed(3)}`;
    heard.push(`${loop ? 'loop' : 'play'} ${this.name}${part}`);
  }
  stop(at?: number) {
    heard.push(at === undefined ? `stop ${this.name}` : `${this.name} until ${at.toFixed(2)}`);
  }
}

class Context {
  state = 'suspended';
  currentTime = 0;
  destination = {};

  async resume() {
    // Done before the promise is returned, so a test may read the state right after a touch
    // without waiting.
    this.state = 'running';
  }
  async suspend() {
    this.state = 'suspended';
  }
  async close() {
    this.state = 'closed';
  }
}

beforeEach(() => {
  heard = [];
  volumes = [];
  released = 0;
  vi.stubGlobal('AudioBufferSourceNode', Source);
  vi.stubGlobal(
    'GainNode',
    class {
      gain = { value: 0, setTargetAtTime() {} };
      constructor(
        readonly context: unknown,
        options: { gain: number },
      ) {
        this.gain.value = options.gain;
        volumes.push(this.gain);
      }
      connect<Next>(next: Next) {
        return next;
      }
      disconnect() {
        released++;
      }
    },
  );
  vi.stubGlobal(
    'DynamicsCompressorNode',
    class {
      connect<Next>(next: Next) {
        return next;
      }
    },
  );
  vi.stubGlobal(
    'OfflineAudioContext',
    class {
      async decodeAudioData(bytes: ArrayBuffer) {
        const name = new TextDecoder().decode(bytes);
        if (name.endsWith('.ogg')) throw new Error('unknown form');
        // half a tenth of a second is silent, as an encoder leaves it
        const getChannelData = () => new Float32Array(4410).fill(0.5, 1103);
        // The first 1103 samples are zero: at 44100 a second that is 0.025 s, where effects are
        // expected to begin.
        return { name, sampleRate: 44100, duration: lengths[name]! + 0.35, getChannelData };
      }
    },
  );
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const files = {
  fetchAhead: async () => {},
  bytes: async (path: string) => (path in lengths ? new TextEncoder().encode(path).buffer : null),
  json: async <T>() => ({ BGM: 2 }) as T,
};
const settle = () => new Promise((resolve) => setTimeout(resolve));

function player() {
  const contexts: Context[] = [];
  const audio = new AudioPlayer(files, () => {
    contexts.push(new Context());
    return contexts.at(-1) as unknown as AudioContext;
  });
  return { audio, contexts };
}

test('music waits for the first touch, then loops where its file begins again; the next track replaces it', async () => {
  const { audio } = player();
  audio.playMusic('BGM');
  await audio.playEffect('click');
  expect(heard).toEqual([]);
  audio.unlock();
  await settle();
  // One time means no loop. BGM fades from a clock at 0, hence until 0.50; battle has no entry
  // among the track lengths and so spans its whole 3.35 s.
  audio.playMusic('battle', 1);
  await settle();
  expect(heard).toEqual(['loop BGM 0.300-2.300', 'BGM until 0.50', 'play battle 0.000-3.350']);
});

test.each([
  'suspended',
  'running', // where no touch is asked for
])(
  'a %s sound system, opened ahead, plays no music until the first touch, which opens no other',
  async (state) => {
    const { audio, contexts } = player();
    audio.prepare();
    contexts[0]!.state = state;
    audio.playMusic('BGM');
    // The player's own `heard` is still unset, so neither `playMusic` nor `wake` starts anything;
    // `unlock` then resumes the context that is there.
    audio.wake('hidden');
    await settle();
    expect([contexts[0]!.state, heard]).toEqual([state, []]);
    audio.unlock();
    await settle();
    expect([contexts.length, heard]).toEqual([1, ['loop BGM 0.300-2.300']]);
  },
);

test('what was made ready needs no file any more', async () => {
  const { audio } = player();
  const read = vi.spyOn(files, 'bytes');
  await audio.preload(['click', 'no such file']);
  read.mockClear();
  audio.unlock();
  await audio.playEffect('click');
  expect(heard).toEqual(['play click from 0.025']);
  expect(read).not.toHaveBeenCalled();
});

test('of two tracks asked for at once only the last is heard, and a missing one is silent', async () => {
  const { audio } = player();
  audio.unlock();
  audio.playMusic('BGM');
  // `startMusic` for BGM finds another track wanted after its first wait and gives up before it
  // decodes.
  audio.playMusic('battle');
  await settle();
  audio.playMusic('no such file');
  await audio.playEffect('no such file');
  await settle();
  expect(heard).toEqual(['loop battle 0.000-3.350', 'battle until 0.50']);
});

test('ten blows at once are heard as one, as loud as the loudest; the next one is heard by itself', async () => {
  const { audio, contexts } = player();
  audio.unlock();
  volumes = [];
  await Promise.all([0.3, 0.9, 0.5].map((volume) => audio.playEffect('click', { volume })));
  contexts[0]!.currentTime = 0.06;
  await audio.playEffect('click', { volume: 0.2 });
  expect(volumes.map(({ value }) => value)).toEqual([0.9, 0.2]);
});

test.each([
  ['blows of others within an eighth of a second are one', [true, true], 1],
  ["the player's own is heard all the same", [true, false], 2],
  ["and so is each of the player's", [false, false], 2],
])('%s', async (_, inCrowd, times) => {
  const { audio, contexts } = player();
  audio.unlock();
  for (const each of inCrowd) {
    await audio.playEffect('click', { inCrowd: each });
    // 0.1 s lies within the eighth of a second, 0.125 s, in which blows of the crowd count as one.
    contexts[0]!.currentTime += 0.1;
  }
  expect(heard).toHaveLength(times);
});

test('of more than ten effects, one of the crowd makes room', async () => {
  const { audio, contexts } = player();
  audio.unlock();
  await audio.playEffect('battle');
  await audio.playEffect('click', { inCrowd: true });
  for (let i = 0; i < 9; i++) {
    // Steps of 0.06 s keep the same sound from being merged with the one before. The ninth makes
    // eleven effects at 0.54 s, and the click is let go 0.03 s later.
    contexts[0]!.currentTime += 0.06;
    await audio.playEffect('BGM');
  }
  expect(heard.filter((line) => !line.startsWith('play'))).toEqual(['click until 0.57']);
});

test('an effect may come from one side', async () => {
  const sides: number[] = [];
  vi.stubGlobal(
    'StereoPannerNode',
    class {
      constructor(_context: unknown, { pan }: { pan: number }) {
        sides.push(pan);
      }
      connect() {}
    },
  );
  const { audio } = player();
  audio.unlock();
  await audio.playEffect('click', { side: -0.5 });
  await audio.playEffect('battle', { side: 0 });
  expect([sides, heard.length]).toEqual([[-0.5], 2]);
});

test('music and effects have mutes of their own', async () => {
  const { audio } = player();
  audio.unlock();
  await settle();
  audio.musicMuted = true;
  audio.playMusic('BGM');
  // Played from 0.025 to 1.35 s, one round takes 1.325 s and two take 2.65 s. The mute below then
  // stops it at once.
  await audio.playEffect('click', { times: 2 });
  audio.effectsMuted = true;
  await audio.playEffect('click');
  audio.musicMuted = false;
  await settle();
  expect(heard).toEqual(['loop click from 0.025', 'click until 2.65', 'stop click', 'loop BGM 0.300-2.300']);
});

describe('after a rest', () => {
  // Not set back between tests: the player only looks at how much time has passed.
  let now = 0;
  let page: Window;
  let game: ReturnType<typeof player>;
  const touch = () => page.dispatchEvent(new Event('pointerup'));
  const states = () => game.contexts.map(({ state }) => state);
  const show = (isShown: boolean) => {
    Object.assign(page.document, { hidden: !isShown });
    page.document.dispatchEvent(new Event('visibilitychange'));
  };

  beforeEach(async () => {
    vi.spyOn(performance, 'now').mockImplementation(() => now);
    page = Object.assign(new EventTarget(), { document: new EventTarget() }) as unknown as Window;
    game = player();
    keepAudible(game.audio, page);
    // The first touch sets the player's `heard`; without it `wake` would bring nothing back.
    touch();
    await settle();
  });

  test('in the background the sound goes on by itself', () => {
    show(false);
    expect(states()).toEqual(['suspended']);
    show(true);
    expect(states()).toEqual(['running']);
  });

  test('the touch that begins a video does not wake the sound under it', () => {
    game.audio.sleep('ad');
    touch();
    expect(states()).toEqual(['suspended']);
    game.audio.wake('ad');
    expect(states()).toEqual(['running']);
  });

  test('an ad that ends in the background does not bring it back there', () => {
    game.audio.sleep('ad');
    show(false);
    // `hidden` is still among the rests, and `wake` resumes only when none is left.
    game.audio.wake('ad');
    expect(states()).toEqual(['suspended']);
    show(true);
    expect(states()).toEqual(['running']);
  });

  test.each<[string, () => void]>([
    ['the background', () => [false, true].forEach(show)],
    ['an ad', () => game.audio.wake('ad')],
  ])('a touch replaces what came back dead from %s', (_, rest) => {
    game.contexts[0]!.currentTime = 5;
    rest();
    // After a rest the clock must move within 500 ms. At 200 ms the player still waits; at 600 ms
    // the clock stands at 5 as before, so the context is closed and another opened.
    now += 200;
    touch();
    expect(states()).toEqual(['running']);
    now += 400;
    touch();
    expect(states()).toEqual(['closed', 'running']);
    game.contexts[1]!.currentTime = 1;
    now += 1000;
    touch();
    expect(states()).toHaveLength(2);
  });

  // While the game is played, a clock that has moved earns 3000 ms of patience. The third touch,
  // at 3 s, is the last to see it move: the sixth comes exactly at 6 s, which is not yet too late,
  // and the seventh at 7 s opens another context.
  test('a touch also replaces what falls silent while the game is played', () => {
    const touches = [1, 2, 3, 3, 3, 3, 3].map((second) => {
      game.contexts[0]!.currentTime = second;
      now += 1000;
      touch();
      return game.contexts.length;
    });
    expect(touches).toEqual([1, 1, 1, 1, 1, 1, 2]);
  });
});

test('without any speakers, presses hardly ever look for some, and decode the music but once', async () => {
  let now = 0;
  vi.spyOn(performance, 'now').mockImplementation(() => now);
  const read = vi.spyOn(files, 'bytes');
  const { audio, contexts } = player();
  audio.playMusic('BGM');
  // The audio clocks stay at 0, so the patience doubles with each new try after the first: 500,
  // 1000, 2000 ms and so on. Contexts open at 0, 1, 3, 6, 11, 20 and 37 s, seven within the
  // minute, and `tune` keeps the decoded music for all of them.
  for (; now < 60_000; now += 1000) {
    audio.unlock();
    await settle();
  }
  expect(contexts.length).toBeLessThan(8);
  expect(read).toHaveBeenCalledTimes(1);
});

test('a browser that refuses sound leaves the game silent until a touch finds it willing', async () => {
  let isWilling = false;
  const audio = new AudioPlayer(files, () => {
    if (!isWilling) throw new DOMException('no', 'NotSupportedError');
    return new Context() as unknown as AudioContext;
  });
  audio.prepare();
  audio.playMusic('BGM');
  audio.unlock();
  await settle();
  expect(heard).toEqual([]);
  isWilling = true;
  // The track asked for while sound was refused is still wanted, so this touch starts it.
  audio.unlock();
  await settle();
  expect(heard).toEqual(['loop BGM 0.300-2.300']);
});

test('a jingle that has ended does not begin again, nor takes the next track along', async () => {
  const { audio } = player();
  audio.unlock();
  audio.playMusic('battle', 1);
  await settle();
  last!.onended!();
  expect(audio.track).toBeUndefined();
  audio.playMusic('battle', 1);
  await settle();
  // Kept here because the next track takes over `last`.
  const replaced = last!;
  audio.playMusic('BGM');
  await settle();
  released = 0; // Safari would keep the memory of what it has to let go before its end
  // Its gain is let go, but `music` already belongs to BGM, so `stopMusic` is not called.
  replaced.onended!();
  expect([audio.track?.path, released]).toEqual(['BGM', 1]);
});

test("an effect that did not arrive is asked for again, and in its other form when it can't be read", async () => {
  const { audio } = player();
  audio.unlock();
  await settle();
  // Just the first read fails; later ones reach `files.bytes` again.
  const read = vi.spyOn(files, 'bytes').mockResolvedValueOnce(null);
  for (let i = 0; i < 2; i++) await audio.playEffect('click');
  await audio.playEffect('odd.ogg');
  expect(heard).toEqual(['play click from 0.025', 'play odd.mp3 from 0.025']);
  expect(read.mock.calls).toEqual([['click'], ['click'], ['odd.ogg'], ['odd.mp3']]);
});
