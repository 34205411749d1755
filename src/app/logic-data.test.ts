import { describe, expect, test, vi } from 'vitest';
import { LogicData } from './logic-data';
import { notice } from './notice';
import { Dictionary } from './utils/dictionary';

const A = notice<[number?]>('a');
const B = notice<[number?]>('b');
const C = notice<[number?]>('c');

/** A record that writes down its deliveries, each followed by what the test does in the handler. */
function listen(inHandler: Record<string, (record: LogicData) => void> = {}) {
  const record = new LogicData();
  const heard: string[] = [];
  for (const name of [A, B, C]) {
    record.regist(name, heard, (...args) => {
      heard.push([name, ...args].join(' '));
      const once = inHandler[name];
      delete inHandler[name];
      once?.(record);
    });
  }
  const commit = () => {
    heard.length = 0;
    record.commit();
    return [...heard];
  };
  return { record, commit };
}

describe('a commit', () => {
  test('delivers each name once, with its last arguments, in the order of first change', () => {
    const { record, commit } = listen();
    record.changeProperty(A, 1);
    record.changeProperty(B);
    record.changeProperty(A, 2);
    expect(commit()).toEqual(['a 2', 'b']);
    expect(commit()).toEqual([]);
  });

  test('hands over no arguments to who changes a name without any while it is delivered with some', () => {
    const record = new LogicData();
    const heard: unknown[][] = [];
    record.regist(A, heard, (...args: unknown[]) => {
      heard.push(args);
      if (heard.length === 1) record.changeProperty(A);
    });
    record.changeProperty(A, 5);
    record.commit();
    record.commit();
    expect(heard).toEqual([[5], []]);
  });

  test.each<[string, string, (record: LogicData) => void, string[], string[]]>([
    ['a change to a name still to come', 'a', (r) => r.changeProperty(B, 9), ['a', 'b 9'], []],
    ['a change to a name already delivered', 'b', (r) => r.changeProperty(A, 9), ['a', 'b'], ['a 9']],
    ['a change to the name itself', 'a', (r) => r.changeProperty(A, 9), ['a', 'b'], ['a 9']],
    ['a change to a name that was not waiting', 'a', (r) => r.changeProperty(C, 9), ['a', 'b'], ['c 9']],
    [
      'a commit, which delivers all that waits',
      'a',
      (r) => {
        r.changeProperty(C);
        r.commit();
      },
      ['a', 'b', 'c'],
      [],
    ],
    ['the end of the record', 'a', (r) => r.dispose(), ['a'], []],
  ])('minds %s inside a handler', (_, name, act, now, later) => {
    const { record, commit } = listen({ [name]: act });
    record.changeProperty(A);
    record.changeProperty(B);
    expect(commit()).toEqual(now);
    expect(commit()).toEqual(later);
  });

  test('hands all listeners the same arguments, whatever the first of them changes', () => {
    const { record, commit } = listen({ a: (r) => r.changeProperty(A, 2) });
    const second: number[][] = [];
    record.regist(A, second, (...args) => second.push(args as number[]));
    record.changeProperty(A, 1);
    commit();
    commit();
    record.changeProperty(A);
    commit();
    expect(second).toEqual([[1], [2], []]);
  });

  test('goes on after a handler of another record commits and fails', () => {
    const inner = new LogicData();
    inner.regist(A, inner, () => {
      throw new Error('broken');
    });
    inner.changeProperty(A);
    inner.changeProperty(B);
    const { record, commit } = listen({ a: () => expect(() => inner.commit()).toThrow('broken') });
    for (const name of [A, B, C]) record.changeProperty(name);
    expect(commit()).toEqual(['a', 'b', 'c']);
  });

  test('that fails leaves the names not yet reached for the next one', () => {
    const { record, commit } = listen({
      b: () => {
        throw new Error('broken');
      },
    });
    for (const name of [A, B, C]) record.changeProperty(name);
    expect(commit).toThrow('broken');
    expect(commit()).toEqual(['c']);
  });
});

describe('registrations', () => {
  test('the first handler of a selector stays until it is taken back, and a new one stands last', () => {
    const record = new LogicData();
    const calls: string[] = [];
    const first = { name: 'first' };
    const second = { name: 'second' };
    const say = (word: string) =>
      function (this: { name: string }) {
        calls.push(`${this.name} ${word}`);
      };
    record.regist(A, first, say('old'));
    const errors = vi.spyOn(console, 'error').mockReturnValue();
    record.regist(A, first, say('ignored'));
    expect(errors).toHaveBeenCalledOnce();
    errors.mockRestore();
    record.regist(A, second, say('other'));
    record.excuteHandler(A, []);
    record.unregist(A, first);
    record.regist(A, first, say('new'));
    record.excuteHandler(A, []);
    expect(calls).toEqual(['first old', 'second other', 'second other', 'first new']);
  });

  test('that change during a delivery count from the next one', () => {
    const record = new LogicData();
    const calls: string[] = [];
    const [early, late, gone] = [{}, {}, {}];
    record.regist(A, early, () => {
      calls.push('early');
      record.unregist(A, gone);
      record.regist(A, late, () => calls.push('late'));
    });
    record.regist(A, gone, () => calls.push('gone'));
    record.excuteHandler(A, []);
    record.excuteHandler(A, []);
    expect(calls).toEqual(['early', 'gone', 'early', 'late']);
  });
});

describe('the written text', () => {
  class Slot extends LogicData {
    secret = 1;
    constructor(public level: number) {
      super();
      this.unSerializeList.push('secret');
    }
  }
  class Bag extends LogicData {
    id = 5;
    config = { big: true };
    nothing = undefined;
    nested = { config: 1, secret: 2 };
    list = [new Slot(1), undefined, 'text'];
    byId = new Dictionary<number | string, unknown>([
      [3, new Slot(2)],
      ['x', new Map([[1, 2]])],
    ]);
    empty = new Dictionary();
    private _hidden = 7;
    constructor() {
      super();
      this.unSerializeList.push('config');
    }
    get hidden() {
      return this._hidden;
    }
  }

  test('holds every field but the skipped ones, maps as pairs, listed records by their own rules', () => {
    expect(JSON.parse(new Bag().toJson())).toEqual({
      id: 5,
      nested: { secret: 2 },
      list: [{ level: 1 }, null, 'text'],
      byId: [
        [3, { level: 2 }],
        ['x', [[1, 2]]],
      ],
      empty: [],
      _hidden: 7,
    });
  });

  test('is compact and in the order of the fields', () => {
    expect(new Slot(4).toJson()).toBe('{"level":4}');
  });
});

test('values from a parsed text reach only members that the record has', () => {
  const record = Object.assign(new LogicData(), { level: 1 });
  record.fromConfigJson(JSON.parse('{"level":2,"other":3,"__proto__":{"toJson":0}}'));
  expect(record.toJson()).toBe('{"level":2}');
});
