/*
 * Drives a command through a real `HttpSystem`, with `fetch` and the alert replaced by mocks, so
 * that repeats, failure answers and headers are checked together. `ask` builds the command and
 * both mocks; a test then sends, waits where promises have to settle, and looks at the recorded
 * calls.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from './config';
import { appWith } from './fixtures';
import { HttpSystem } from './http-system';
import { MsgCmd } from './msg-cmd';

class AskCmd extends MsgCmd {
  override get api() {
    return 'api/ask';
  }
  send() {
    return Promise.resolve(null);
  }
}

/** A command whose server always answers this, and a player who answers the alerts in turn. */
function ask(answer: Response | Error, playerSays: number[] = [], bridge?: object) {
  const sent = vi.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    if (answer instanceof Error) throw answer;
    // A response body can be read only once, and the same answer serves every repeat, so each send
    // gets its own copy.
    return answer.clone();
  });
  // The alert answers at once, taking the next entry of `playerSays`. When the list is used up it
  // says 0, which is not Yes, so a chain of repeats comes to an end.
  const show = vi.fn(
    (_message: string, _type?: number, _selector?: object, callBack?: (answer: number) => void) =>
      callBack?.(playerSays.shift() ?? 0),
  );
  const app = appWith({ alertSystem: { show: show as never }, platformSystem: { bridge: bridge as never } });
  app.httpSystem = new HttpSystem(app);
  return { command: new AskCmd(app), sent, show };
}

/**
 * The timer fires after the waiting promise callbacks have run. Failing sends wait for nothing
 * else here, so one call covers a whole chain of repeats.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

afterEach(() => {
  vi.restoreAllMocks();
});

// For [1, 1, 0] the first send fails and asks. Each Yes sets `repeatTimes` to 3 and sends at once,
// so four sends fail before the next alert: 1 + 4 + 4 = 9 sends and 3 alerts.
test.each([
  ['ends silently when the player is not to be asked', false, [], 1, 0],
  ['asks after the first failure, and No ends it', true, [0], 1, 1],
  ['is sent four times for each Yes', true, [1, 1, 0], 9, 3],
])('a failing request %s', async (_, CanRetry, playerSays, sends, alerts) => {
  const { command, sent, show } = ask(new Response('', { status: 500 }), playerSays);
  command.CanRetry = CanRetry;
  command.post({ coins: 1 });
  await settle();
  expect(sent).toHaveBeenCalledTimes(sends);
  expect(show).toHaveBeenCalledTimes(alerts);
  const body = { method: 'POST', body: '{"coins":1}' };
  expect(sent).toHaveBeenLastCalledWith(`${GlobalConfig.API_URL}api/ask`, expect.objectContaining(body));
});

test('a request by address goes again to the same address', async () => {
  const { command, sent } = ask(new Error('no line'), []);
  command.repeatTimes = 1;
  command.get('?id=1');
  await settle();
  expect(sent.mock.calls.map(([url]) => url)).toEqual(Array(2).fill(`${GlobalConfig.API_URL}api/ask?id=1`));
});

// The status is stored before the text is parsed, so broken JSON still reports 200 and not the
// initial 0.
test.each<[string, BodyInit, number, object]>([
  ['parsed', '{"coins":5}', 200, { coins: 5 }],
  ['a failure with its status', 'gone', 404, { error_code: 99999, message: 404 }],
  ['a failure when it is no JSON', '<html>', 200, { error_code: 99999, message: 200 }],
])('an answer is %s', async (_, body, status, expected) => {
  const { command } = ask(new Response(body, { status }));
  const answer = await new Promise((resolve) => command.app.httpSystem.get('x', resolve));
  expect(answer).toEqual(expected);
});

test.each([
  ['outside the native shell', undefined, true],
  ['not inside it', {}, false],
])('the session id is sent %s', async (_, bridge, isSent) => {
  const { command, sent } = ask(new Response('{}'), [], bridge);
  // `fetch` is called before the request first waits, so its headers can be read without settling.
  command.get('');
  expect('sessionid' in (sent.mock.calls[0]![1]!.headers as object)).toBe(isSent);
});
