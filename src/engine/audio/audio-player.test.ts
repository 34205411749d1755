import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AudioPlayer } from './audio-player';
import { keepAudible } from './keep-audible';

/** The sound card: a line for all that begins and ends. */
let heard: string[];
const lengths: Record<string, number> = { BGM: 2, battle: 3, click: 1 };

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
  }

  connect() {}
  disconnect() {}
  start() {
    const { loop, loopStart, loopEnd } = this.options;
    const part = loopEnd === undefined ? '' : ` ${loopStart!.toFixed(3)}-${loopEnd.toFixed(3)}`;
    heard.push(`${loop ? 'loop' : 'play'} ${this.name}${part}`);
  }
  stop(at?: number) {
    heard.push(at === undefined ? `stop ${this.name}` : `${this.name} until ${at}`);
  }
}

class Context {
  state = 'suspended';
  currentTime = 0;
  destination = {};

  async resume() {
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
  vi.stubGlobal('AudioBufferSourceNode', Source);
  vi.stubGlobal(
    'GainNode',
    class {
      connect() {}
      disconnect() {}
    },
  );
  vi.stubGlobal(
    'OfflineAudioContext',
    class {
      async decodeAudioData(bytes: ArrayBuffer) {
        const name = new TextDecoder().decode(bytes);
        return { name, sampleRate: 44100, duration: lengths[name]! + 0.35 };
      }
    },
  );
});
afterEach(() => vi.unstubAllGlobals());

const files = {
  bytes: async (path: string) => (path in lengths ? new TextEncoder().encode(path).buffer : null),
  json: async <T>() => ({ BGM: 2 }) as T,
};
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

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
  audio.playMusic('battle', 1);
  await settle();
  expect(heard).toEqual(['loop BGM 0.300-2.300', 'stop BGM', 'play battle 0.000-3.350']);
});

test('of two tracks asked for at once only the last is heard, and a missing one is silent', async () => {
  const { audio } = player();
  audio.unlock();
  audio.playMusic('BGM');
  audio.playMusic('battle');
  await settle();
  audio.playMusic('no such file');
  await audio.playEffect('no such file');
  await settle();
  expect(heard).toEqual(['loop battle 0.000-3.350', 'stop battle']);
});

test('music and effects have mutes of their own', async () => {
  const { audio } = player();
  audio.unlock();
  await settle();
  audio.musicMuted = true;
  audio.playMusic('BGM');
  await audio.playEffect('click', { times: 2 });
  audio.effectsMuted = true;
  await audio.playEffect('click');
  audio.musicMuted = false;
  await settle();
  expect(heard).toEqual(['loop click', 'click until 2.7', 'stop click', 'loop BGM 0.300-2.300']);
});

test('sound rests in the background, and a touch replaces what came back dead', async () => {
  const { audio, contexts } = player();
  const page = new EventTarget() as Window & { document: EventTarget & { hidden: boolean }; now: number };
  let now = 0;
  Object.assign(page, { document: new EventTarget(), performance: { now: () => now } });
  keepAudible(audio, page);
  const show = (isShown: boolean) => {
    Object.assign(page.document, { hidden: !isShown });
    page.document.dispatchEvent(new Event('visibilitychange'));
  };
  page.dispatchEvent(new Event('pointerup'));
  await settle();
  show(false);
  expect(contexts[0]!.state).toBe('suspended');
  show(true);
  expect(contexts[0]!.state).toBe('running');
  now = 1000;
  contexts[0]!.currentTime = 0.9;
  page.dispatchEvent(new Event('pointerup'));
  expect(contexts).toHaveLength(1);
  show(false);
  show(true);
  now = 2000;
  page.dispatchEvent(new Event('pointerup'));
  expect(contexts.map(({ state }) => state)).toEqual(['closed', 'running']);
});
