import type { NativeBridge, NativeShell } from './shell';

type Values = (string | number)[];

/** What a call is answered, from the result that is wished for and the values that were sent. */
const answers: Record<string, (result: string | undefined, values: Values) => string> = {
  networkState: (state = '1') => state,
  getChannelName: (name = 'KESTOVA') => name,
  getDeviceId: (id = 'stand-in') => id,
  getStatusBarHeight: (height = '88') => height,
  setClipboardData: (result = '1') => result,
  showAdNew: (result = '1', [, scene]) => `${result}|${scene}`,
  pay: (result = '1', [order]) => `${result}|||store-${String(order).split('|')[0]}`,
  delivery: (status = '1', [order]) => JSON.stringify([{ sp_order: order, game_status: Number(status) }]),
  getAdParams: (type = '4', [scene]) => JSON.stringify({ ID: scene, type: Number(type) }),
};

/** Milliseconds until an answer, if nothing else is wished for. */
const usualDelay = 300;

/**
 * Plays the native app, for tests and for looking at the game as it runs inside one. `results` says by call name what
 * comes back, as `{ pay: '0', showAdNew: 'never' }`; all other calls end well.
 */
export class StandInShell implements NativeShell {
  /** Every call so far, as it was sent. */
  readonly calls: [name: string, ...values: Values][] = [];
  hasExited = false;
  isSplashShown = true;
  pressBack = (): void => {};

  constructor(
    readonly system: string,
    readonly results: Record<string, string> = {},
    private readonly delay = usualDelay,
  ) {}

  createBridge(_className: string): NativeBridge {
    return { call: (answer, name, ...values) => this.receive(answer, name, values) };
  }

  private receive(answer: (text: string) => void, sentName: string, values: Values): void {
    this.calls.push([sentName, ...values]);
    const name = sentName.split(':')[0]!;
    const result = this.results[name];
    if (result === 'never') return;
    const text = answers[name]?.(result, values) ?? result ?? '';
    setTimeout(() => answer(text), this.delay);
  }

  onBackKey(pressed: () => void): void {
    this.pressBack = pressed;
  }

  setOrientation(): void {}

  hideSplash(): void {
    this.isSplashShown = false;
  }

  exit(): void {
    this.hasExited = true;
  }

  assetCache(key: string): string {
    return `${key} of the stand-in`;
  }
}

/**
 * Puts the game into a stand-in shell when its address asks for one: `?shell=android`, with `delay` in milliseconds and
 * results by call name, as `&showAdNew=never&pay=0`. To be called before the application object is built.
 */
export function standInFor(query: URLSearchParams): void {
  const { shell, delay, ...results } = Object.fromEntries(query);
  if (shell) globalThis.gameShell = new StandInShell(shell, results, delay ? Number(delay) : undefined);
}
