import { beforeEach, expect, test } from 'vitest';
import { engine } from '../engine';
import { startHeadless } from '../engine/host/headless';
import { UpdateSystem } from './update-system';

let heard: string[];
let loop: UpdateSystem;

class Listener {
  constructor(
    private readonly name: string,
    private readonly act = () => {},
  ) {}
  frameUpdate(delta: number) {
    heard.push(`${this.name} ${Math.round(delta * 1000)}`);
    this.act();
  }
  secondUpdate(delta: number) {
    heard.push(`${this.name} ${delta}s`);
  }
}
class LateListener extends Listener {}

beforeEach(async () => {
  await startHeadless();
  loop = new UpdateSystem();
  heard = [];
});

test.each([
  ['a second is over in the first frame beyond it', Array(31).fill(1000 / 30), ['a 33', 'a 1s']],
  ['exactly a second is not yet over', [500, 500], ['a 500', 'a 500']],
  ['a long frame gives all its seconds at once', [3400], ['a 3400', 'a 3s']],
  ['the rest counts for the next second', [3400, 601], ['a 601', 'a 1s']],
])('%s', (_, frames, last) => {
  loop.regist(new Listener('a'));
  for (const ms of frames) engine.frame(ms);
  expect(heard.slice(-last.length)).toEqual(last);
});

test('seconds that pass during a pause are lost, but the time goes on', () => {
  const start = loop.localTime;
  loop.regist(new Listener('a'));
  loop.pause = true;
  engine.frame(1400);
  loop.pause = false;
  engine.frame(500);
  expect(heard).toEqual(['a 500']);
  engine.frame(200);
  expect(heard.at(-1)).toBe('a 1s');
  expect(loop.localTime - start).toBe(2100);
});

test('listeners may come and go while they are called', () => {
  const last = new Listener('last');
  const leaving: Listener = new Listener('leaving', () => loop.unregist(leaving));
  const inviting = new Listener('inviting', () => loop.regist(last));
  for (const listener of [leaving, inviting, inviting]) loop.regist(listener);
  loop.unregist(last);
  engine.frame(1001);
  expect(heard).toEqual(['leaving 1001', 'inviting 1001', 'inviting 1s', 'last 1s']);
});

test('a listener can pause the seconds of its own frame', () => {
  loop.regist(
    new Listener('a', () => {
      loop.pause = true;
    }),
  );
  engine.frame(1500);
  expect(heard).toEqual(['a 1500']);
});

test('a whole class of listeners can be removed, its subclasses too', () => {
  const other = { frameUpdate: () => heard.push('other'), secondUpdate() {} };
  for (const listener of [new Listener('a'), other, new LateListener('b')]) loop.regist(listener);
  loop.stopAction(Listener);
  engine.frame(16);
  expect(heard).toEqual(['other']);
});
