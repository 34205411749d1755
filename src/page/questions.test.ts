import { beforeEach, expect, test, vi } from 'vitest';
import { askPlayer } from './questions';

const [text, button] = [{ textContent: '' }, { textContent: '', onclick() {} }];
const box = { hidden: true, children: [text, button] };

const hideSplash = vi.fn();

beforeEach(() => {
  vi.stubGlobal('window', { gameShell: { hideSplash } });
  vi.stubGlobal('document', { getElementById: () => box });
  vi.stubGlobal('location', { search: '?lang=en' });
  vi.stubGlobal('addEventListener', () => {});
});

test('what one question has waited for does not answer the next one', async () => {
  let arrive = () => {};
  const script = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  const line = askPlayer('line', script);
  button.onclick();
  await line;
  const answered = vi.fn();
  const picture = askPlayer('picture').then(answered);
  arrive();
  await script;
  await Promise.resolve();
  expect([box.hidden, text.textContent]).toEqual([false, expect.stringContaining('fell asleep')]);
  expect(answered).not.toHaveBeenCalled();
  expect(hideSplash).toHaveBeenCalledTimes(2); // a native app's own picture would cover them
  button.onclick();
  await picture;
  expect([box.hidden, answered.mock.calls.length]).toEqual([true, 1]);
});
