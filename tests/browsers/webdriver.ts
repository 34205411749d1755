/*
 * Starts WebKit or Firefox as a process of its own, steers it with WebDriver commands and wraps it
 * in the few page methods that journeys call. Each opener gives the same pair: `ask`, which sends
 * one command and answers its value or throws, and `close`, which kills the browser. WebKit takes
 * commands over HTTP, Firefox as JSON over a socket. `openOther` builds on that pair, and so knows
 * the difference only when it chooses the opener.
 */
import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { connect, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

export type BrowserName = 'webkit' | 'firefox';

/** Sends a command of WebDriver, named as in Firefox, and answers its value. */
type Ask = (command: string, values?: object) => Promise<unknown>;

/** Where WebKit expects a command. */
const routes: Record<string, string> = {
  NewSession: '',
  SetTimeouts: '/timeouts',
  SetWindowRect: '/window/rect',
  Navigate: '/url',
  ExecuteAsyncScript: '/execute/async',
  PerformActions: '/actions',
  SwitchToFrame: '/frame',
};

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Calls `bring` again every 100 ms until it succeeds, for programs that are still starting. The
 * 302nd failure is thrown, after about 30 seconds of pauses.
 */
async function insist<T>(bring: () => T | Promise<T>): Promise<T> {
  for (let tries = 0; ; tries++) {
    try {
      return await bring();
    } catch (error) {
      if (tries > 300) throw error;
      await pause(100);
    }
  }
}

/** Both browsers need a screen, if only one of `xvfb-run`. */
function launch(program: string, args: string[], env = {}): () => void {
  // `detached` makes the child the leader of a process group. The negative pid below then kills
  // the whole group, with the helpers that the browser has started in it.
  const child = spawn(program, args, { stdio: 'ignore', detached: true, env: { ...process.env, ...env } });
  return () => process.kill(-child.pid!);
}

/**
 * Process 12345 begins at 22345, and each further WebKit takes the next port, so browsers that run
 * side by side do not share one.
 */
let ports = 20_000 + (process.pid % 10_000);

async function openWebKit(pixels: number): Promise<{ ask: Ask; close: () => void }> {
  const port = ports++;
  const close = launch('WebKitWebDriver', [`--port=${port}`, '--host=127.0.0.1'], { GDK_SCALE: pixels });
  // Empty until `NewSession` has answered, so that command goes to `/session` itself. With the id
  // `abc`, `Navigate` then goes to `/session/abc/url`.
  let session = '';
  const ask: Ask = async (command, values = {}) => {
    const answer = await fetch(`http://127.0.0.1:${port}/session${session}${routes[command]}`, {
      method: 'POST',
      body: JSON.stringify(values),
    });
    const { value } = (await answer.json()) as { value: { error?: string; sessionId?: string } | null };
    if (value?.error) throw new Error(`${command}: ${JSON.stringify(value)}`);
    if (value?.sessionId) session = `/${value.sessionId}`;
    return value;
  };
  await insist(() => fetch(`http://127.0.0.1:${port}/status`));
  return { ask, close };
}

async function openFirefox(pixels: number): Promise<{ ask: Ask; close: () => void }> {
  const profile = mkdtempSync(join(tmpdir(), 'firefox-'));
  // Port 0 lets Firefox take any free one, which it writes to `MarionetteActivePort` in its
  // profile. The settings must be in `user.js` before the launch, because Firefox reads that file
  // as it starts.
  const settings = {
    'marionette.port': 0,
    'webgl.force-enabled': true,
    'layout.css.devPixelsPerPx': String(pixels),
  };
  const lines = Object.entries(settings).map(
    ([name, value]) => `user_pref("${name}", ${JSON.stringify(value)});`,
  );
  writeFileSync(join(profile, 'user.js'), lines.join('\n'));
  const close = launch('firefox-esr', ['--marionette', '--no-remote', '--profile', profile]);
  const port = Number(await insist(() => readFileSync(join(profile, 'MarionetteActivePort'), 'utf8')));
  const socket = connect(port, '127.0.0.1');
  const answers = readAnswers(socket);
  await answers.next(); // it greets first
  let count = 0;
  // Commands and answers are matched by their order: the generator queues its `next()` calls, so
  // the third command gets the third answer. The greeting has to be taken off beforehand, or each
  // command would get the answer of the one before.
  const ask: Ask = async (command, values = {}) => {
    const text = JSON.stringify([0, ++count, `WebDriver:${command}`, values]);
    // The length counts bytes, not characters: an `é` counts as two.
    socket.write(`${Buffer.byteLength(text)}:${text}`);
    const [, , error, result] = (await answers.next()).value as [
      1,
      number,
      object | null,
      { value?: unknown },
    ];
    if (error) throw new Error(`${command}: ${JSON.stringify(error)}`);
    return result.value;
  };
  return { ask, close };
}

/** Each answer comes behind its length in bytes and a colon. */
async function* readAnswers(socket: Socket): AsyncGenerator<unknown, never> {
  let bytes = Buffer.alloc(0);
  for await (const more of socket) {
    bytes = Buffer.concat([bytes, more]);
    for (;;) {
      const colon = bytes.indexOf(':');
      const end = colon + 1 + Number(bytes.subarray(0, colon));
      // A chunk may end within an answer or hold several. Of `5:[1,2]7:` the first seven bytes
      // give `[1,2]`, and `7:` waits here for more. The inner loop empties the buffer as far as it
      // can before the next chunk is read.
      if (colon < 0 || bytes.length < end) break;
      yield JSON.parse(bytes.toString('utf8', colon + 1, end));
      bytes = bytes.subarray(end);
    }
  }
  throw new Error('Firefox has closed');
}

/** The part of a Chromium page that journeys use. */
export interface OtherPage {
  goto(url: string): Promise<unknown>;
  reload(): Promise<unknown>;
  evaluate(work: (value: never) => unknown, value?: unknown): Promise<unknown>;
  waitForFunction(work: (value: never) => unknown, value?: unknown): Promise<void>;
  touchscreen: { tap(x: number, y: number): Promise<unknown> };
  close(): void;
}

export interface Phone {
  width: number;
  height: number;
  /** Device pixels to one of the page. */
  pixels: number;
}

export async function openOther(name: BrowserName, { width, height, pixels }: Phone): Promise<OtherPage> {
  const { ask, close } = await (name === 'webkit' ? openWebKit(pixels) : openFirefox(pixels));
  await ask('NewSession', { capabilities: {} });
  // Both limits are five minutes. WebDriver's own limit for scripts is 30 seconds.
  await ask('SetTimeouts', { pageLoad: 300_000, script: 300_000 });
  await ask('SetWindowRect', { width: width + 100, height: height + 150 }); // with what the browser shows around it
  const evaluate: OtherPage['evaluate'] = async (work, value) => {
    // `work` travels as its source text, so it can use its argument and what the page knows, but
    // nothing from the scope it was written in. The command ends when `done` is called, so a
    // promise from `work` is waited for, and a failure comes back as text to be thrown here.
    const script = `const [value, done] = arguments;
      Promise.resolve(value).then(${work}).then((result) => done({ result }), (error) => done({ error: String(error) }));`;
    const { result, error } = (await ask('ExecuteAsyncScript', { script, args: [value ?? null] })) as {
      result: unknown;
      error?: string;
    };
    if (error) throw new Error(error);
    // JSON knows no undefined, so null is turned back into it, even where `work` really answered
    // null.
    return result ?? undefined;
  };
  return {
    async goto(url) {
      const { origin, search } = new URL(url);
      const query = encodeURIComponent(search);
      // The game sits in a frame of the `/phone` page, and after the switch scripts and taps go to
      // that frame. Encoding keeps the game's query in one piece: `?step&lang=en` becomes
      // `%3Fstep%26lang%3Den`.
      await ask('Navigate', { url: `${origin}/phone?width=${width}&height=${height}&query=${query}` });
      await ask('SwitchToFrame', { id: 0 });
    },
    async reload() {
      await evaluate(() => {
        // The mark is lost with the old window, so the loop below ends once a new one answers. The
        // reload waits in a timeout so that this script can still answer. A call that fails while
        // the pages change counts as still old.
        Object.assign(window, { isOld: true });
        setTimeout(() => location.reload());
      });
      while (await evaluate(() => 'isOld' in window).catch(() => true)) await pause(100);
    },
    evaluate,
    async waitForFunction(work, value) {
      // Sets no limit of its own, but an error in `work` ends the wait.
      while (!(await evaluate(work, value))) await pause(50);
    },
    touchscreen: {
      tap: (x, y) => {
        const place = { type: 'pointerMove', duration: 0, x: Math.round(x), y: Math.round(y) };
        const actions = [place, { type: 'pointerDown', button: 0 }, { type: 'pointerUp', button: 0 }];
        const finger = { type: 'pointer', id: 'finger', parameters: { pointerType: 'mouse' }, actions };
        return ask('PerformActions', { actions: [finger] });
      },
    },
    close,
  };
}
