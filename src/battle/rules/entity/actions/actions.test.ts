/*
 * Checks interruptible actions through the queues that drive them. Phase and Update write what
 * happens to them into heard; run steps a queue frame by frame and returns one string per frame,
 * so the tests compare whole timelines. What interrupt and clean cause outside run is read from
 * heard itself, emptied just before.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import {
  InterruptDelayAction,
  InterruptDurationAction,
  InterruptDurationUpdateAction,
} from './interrupt-action';
import { InterruptParallelQueue, InterruptSequenceQueue } from './interrupt-queues';

/**
 * Handlers look this variable up when they run, so run can put a fresh array here in each frame.
 */
let heard: string[] = [];
beforeEach(() => {
  heard = [];
});

class Phase extends InterruptDurationAction {
  constructor(
    private readonly word: string,
    public override duration: number,
    public override canInterrupt = true,
  ) {
    super();
  }
  override execute(): void {
    heard.push(`${this.word} starts`);
  }
  override complete(): void {
    super.complete();
    heard.push(`${this.word} ends`);
  }
  override Interrupt(): void {
    super.Interrupt();
    heard.push(`${this.word} is cut`);
  }
}

class Update extends InterruptDurationUpdateAction {
  constructor(public override duration: number) {
    super();
  }
  override execute(delta: number): void {
    heard.push(`run ${delta}`);
  }
  /**
   * Needs no super call: frameUpdate of this base sets isComplete itself before it calls complete.
   */
  override complete(): void {
    heard.push('end');
  }
}

/** Steps once a frame of a quarter of a second and answers what was heard in each. */
function run(queue: InterruptParallelQueue | InterruptSequenceQueue, frames: number): string[] {
  return Array.from({ length: frames }, () => {
    heard = [];
    // Quarters are exact in binary, so 0.5 is exactly 0 after two frames and no rounding adds a
    // frame.
    queue.frameUpdate(0.25);
    return heard.join(', ');
  });
}

const parallel = (...actions: Parameters<InterruptParallelQueue['addAction']>[0][]) => {
  const queue = new InterruptParallelQueue();
  for (const action of actions) queue.addAction(action);
  return queue;
};
const sequence = (...phases: Phase[]) => {
  const queue = new InterruptSequenceQueue();
  for (const phase of phases) queue.addAction(phase);
  return queue;
};

// The length of each expected list also sets the number of frames; the empty string at its end
// shows that nothing follows.
test.each([
  [
    'a delay fires in the frame in which it has run out',
    new InterruptDelayAction(0.5, () => heard.push('now')),
    ['', 'now', ''],
  ],
  ['a duration starts and ends once', new Phase('a', 0.5), ['a starts', 'a ends', '']],
  ['without time both come at once', new Phase('a', 0), ['a starts, a ends', '']],
  ['an update runs in its last frame, too', new Update(0.5), ['run 0.25', 'run 0.25, end', '']],
])('%s', (_, action, expected) => {
  const queue = parallel(action);
  expect(run(queue, expected.length)).toEqual(expected);
  expect(queue.actionList).toEqual([]);
});

describe('several at once', () => {
  test('an action that joins meanwhile waits for the next frame', () => {
    const queue = parallel();
    queue.addAction(new InterruptDelayAction(0, () => queue.addAction(new Phase('new', 0))));
    expect(run(queue, 2)).toEqual(['', 'new starts, new ends']);
  });

  test('an interruption spares those who may not be interrupted', () => {
    const queue = parallel(new Phase('hit', 0.5, false), new Phase('walk', 0.5));
    run(queue, 1);
    heard = [];
    queue.interrupt();
    expect(heard).toEqual(['walk is cut']);
    // One frame before and one after the interruption use up the 0.5 seconds of hit.
    expect(run(queue, 2)).toEqual(['hit ends', '']);
  });

  test('one that is in the list twice runs twice as fast', () => {
    const phase = new Phase('a', 1);
    // Each frame takes 0.25 twice, so 1 second is over in the second frame instead of the fourth.
    expect(run(parallel(phase, phase), 3)).toEqual(['a starts', 'a ends', '']);
  });

  test('a handler that starts its own delay anew is not called again, nor is one that fails', () => {
    let calls = 0;
    const again: InterruptDelayAction = new InterruptDelayAction(0, () => {
      calls += 1;
      // Clears isComplete inside the handler; frameUpdate sets it again after the call, so the
      // later frames stay silent.
      again.SetDelay(0);
    });
    const failing = new InterruptDelayAction(0, () => {
      calls += 1;
      throw new Error('broken');
    });
    run(parallel(again), 3);
    const queue = parallel(failing);
    // The error passes through the queue, but isComplete was set before the call, so the two later
    // frames add nothing to the count.
    expect(() => run(queue, 1)).toThrow('broken');
    run(queue, 2);
    expect(calls).toBe(2);
  });
});

describe('one after another', () => {
  test('the next one starts in the frame after, those without time take none', () => {
    const queue = sequence(new Phase('a', 0), new Phase('b', 0), new Phase('c', 0.5), new Phase('d', 0.25));
    // With 0.5 seconds, c has 0.25 left after frame 1 and ends in frame 2; d needs a single frame
    // and so starts and ends in frame 3.
    expect(run(queue, 4)).toEqual([
      'a starts, a ends, b starts, b ends, c starts',
      'c ends',
      'd starts, d ends',
      '',
    ]);
    expect(queue.current).toBeNull();
  });

  test.each([
    ['the current one is cut and the others are forgotten', true, ['a is cut']],
    ['one that may not be cut is forgotten, too', false, []],
  ])('cleaned, %s', (_, canInterrupt, expected) => {
    const queue = sequence(new Phase('a', 0.25, canInterrupt), new Phase('b', 1));
    run(queue, 1);
    heard = [];
    queue.clean(); // it has just ended, but still is the current one
    expect(heard).toEqual(expected);
    expect(run(queue, 1)).toEqual(['']);
  });

  test('one can take itself out and be followed in the next frame', () => {
    const queue = sequence();
    const first = new Phase('a', 0.25);
    // Replaces complete, so no end is heard for a; b joins while the queue is still in its frame
    // and starts in the next.
    first.complete = () => {
      queue.RemoveAction(first);
      queue.addAction(new Phase('b', 1));
    };
    queue.addAction(first);
    expect(run(queue, 2)).toEqual(['a starts', 'b starts']);
  });
});
