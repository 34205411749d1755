import { beforeEach, describe, expect, test } from 'vitest';
import {
  type BaseAction,
  CallBackDurationAction,
  CallBackDurationUpdateAction,
  DelayAction,
  ExternalCtrlAction,
  JudgeDurationUpdateAction,
  ParallelQueue,
  RepeatAction,
  SequenceQueue,
} from '.';

let heard: string[] = [];
const say = (word: string) => (delta?: number) => {
  heard.push(delta === undefined ? word : `${word} ${delta}`);
};

beforeEach(() => {
  heard = [];
});

/** Steps once a frame and answers what was heard in each. */
function run(stepped: { frameUpdate(delta: number): void }, frames: number, delta = 0.25): string[] {
  return Array.from({ length: frames }, () => {
    heard = [];
    stepped.frameUpdate(delta);
    return heard.join(', ');
  });
}

const delay = (seconds: number, word = 'now') => new DelayAction(seconds, null, say(word));
const duration = (seconds: number) => new CallBackDurationAction(null, seconds, say('start'), say('end'));
const update = (seconds: number) =>
  new CallBackDurationUpdateAction(null, seconds, say('run'), say('end'), say('start'));
const judge = (isOver: boolean) =>
  new JudgeDurationUpdateAction(null, say('run'), () => isOver, say('end'), say('start'));
const repeat = () => new RepeatAction(3, 0.5, null, say('tick'), say('end'));

test.each<[string, BaseAction, number, string[]]>([
  ['a delay fires once, when it has run out', delay(1), 0.25, ['', '', '', 'now', '']],
  ['a delay of nothing fires at once', delay(0), 0.25, ['now', '']],
  ['a duration ends when less than a frame is left', duration(1), 0.25, ['start', '', '', 'end', '']],
  ['the same, a little shorter', duration(0.9), 0.25, ['start', '', 'end', '']],
  ['a duration below two frames is one frame long', duration(0.3), 0.25, ['start, end', '']],
  ['an update runs while it has time', update(0.5), 0.25, ['start, run 0.25', 'run 0.25', 'end']],
  ['an update without time only ends', update(0), 0.25, ['start, end']],
  ['a judged action that is over never runs', judge(true), 0.25, ['start, end']],
  ['a judged action runs until then', judge(false), 0.25, ['start, run 0.25', 'run 0.25']],
  ['a repetition drops surplus time', repeat(), 0.2, ['', '', 'tick', '', '', 'tick', '', '', 'tick, end']],
])('%s', (_, action, delta, expected) => {
  expect(run(action, expected.length, delta)).toEqual(expected);
});

test('a delay can be ended early, and still fires once', () => {
  const action = delay(1);
  action.complete();
  expect(heard).toEqual(['now']);
  expect(run(action, 5)).toEqual(['', '', '', '', '']);
});

test('a delay whose handler fails does not run again', () => {
  const action = new DelayAction(0, null, () => {
    throw new Error('broken');
  });
  expect(() => action.frameUpdate(1)).toThrow('broken');
  expect(action.isComplete).toBe(true);
});

describe('a sequence', () => {
  const sequence = (...actions: BaseAction[]) => {
    const queue = new SequenceQueue();
    for (const action of actions) queue.addAction(action);
    return queue;
  };

  test('begins the next action one frame after the last one ended', () => {
    const queue = sequence(delay(0.5, 'first'), delay(0, 'second'));
    expect(run(queue, 4)).toEqual(['', 'first', 'second', '']);
    expect(queue.current).toBeNull();
  });

  test('passes over actions that were completed from outside or cancelled', () => {
    const control = new ExternalCtrlAction(null, say('run'), say('end'));
    control.SetComplete();
    const cancelled = delay(0, 'cancelled');
    cancelled.dispose();
    expect(run(sequence(control, cancelled, delay(0, 'next')), 1)).toEqual(['next']);
  });

  test('waits for an action that is ended from outside', () => {
    const control = new ExternalCtrlAction(null, say('run'), say('end'));
    const queue = sequence(control, delay(0, 'next'));
    expect(run(queue, 2)).toEqual(['run', '']);
    control.SetComplete();
    expect(heard).toEqual(['end']);
    expect(run(queue, 1)).toEqual(['next']);
  });

  test('leaves the flags of its actions when it is cleaned', () => {
    const action = delay(1);
    sequence(action).clean();
    expect(action.isComplete).toBe(false);
  });
});

describe('a parallel queue', () => {
  const parallel = (...actions: BaseAction[]) => {
    const queue = new ParallelQueue();
    for (const action of actions) queue.addAction(action);
    return queue;
  };

  test('steps the newest first, each once a frame', () => {
    const endless = (word: string) =>
      new JudgeDurationUpdateAction(
        null,
        () => say(word)(),
        () => false,
      );
    expect(run(parallel(endless('a'), endless('b'), endless('c')), 2)).toEqual(['c, b, a', 'c, b, a']);
  });

  test('steps actions that join during a pass from the next one on', () => {
    const queue = parallel();
    queue.addAction(new DelayAction(0, queue, () => queue.addAction(delay(0, 'joined'))));
    expect(run(queue, 3)).toEqual(['', 'joined', '']);
    expect(queue.actionList).toEqual([]);
  });

  test('can be cleaned by one of its actions', () => {
    const other = delay(0, 'other');
    const queue = parallel(other, delay(9));
    queue.addAction(new DelayAction(0, queue, queue.clean));
    expect(run(queue, 2)).toEqual(['', '']);
    expect(other.isComplete).toBe(true);
  });
});
