/*
 * Drives `Timers` by hand with `advance`, so no real time passes and each due moment is exact.
 * Every test takes fresh timers, a list and an owner from `started`; callbacks write into the
 * list, and its content after each step shows what ran and in which order.
 */
import { expect, test } from 'vitest';
import { Timers } from './timers';

function started() {
  const timers = new Timers();
  const calls: unknown[] = [];
  const owner = { note: (what: unknown) => void calls.push(what) };
  return { timers, calls, owner };
}

test('timers run in the order in which they are due, with their arguments and owner', () => {
  const { timers, calls, owner } = started();
  timers.once(200, owner, owner.note, 'late');
  timers.once(100, owner, owner.note, 'early');
  // A plain function, since an arrow function would ignore the `this` that the timer sets.
  timers.once(100, owner, function (this: unknown) {
    calls.push(this === owner);
  });
  timers.advance(99);
  expect(calls).toEqual([]);
  // The clock jumps to 249, so all three are due in one step; the two at 100 keep the order in
  // which they were added.
  timers.advance(150);
  expect(calls).toEqual(['early', true, 'late']);
});

test('a timer that a timer starts waits at least for the next frame', () => {
  const { timers, calls, owner } = started();
  // The inner timer is due at once, but the due ones were already taken out of the queue, so it
  // has to wait for the next `advance`.
  timers.once(1, owner, () => timers.once(0, owner, owner.note, 'second'));
  timers.advance(16);
  expect(calls).toEqual([]);
  timers.advance(16);
  expect(calls).toEqual(['second']);
});

test('a loop keeps its rhythm and never runs twice in a frame', () => {
  const { timers, calls, owner } = started();
  timers.loop(100, owner, owner.note, 'tick');
  // The clock reads 90, 110, 195, 695, 696, 795, 796. At 695 the turns missed since 200 make a
  // single call, and the next is set to 700, back on the grid of 100.
  const counts = [90, 20, 85, 500, 1, 99, 1].map((ms) => {
    timers.advance(ms);
    return calls.length;
  });
  expect(counts).toEqual([0, 1, 1, 2, 2, 3, 3]);
});

test('frame timers count frames, however long they are', () => {
  const { timers, calls, owner } = started();
  timers.frameOnce(2, owner, owner.note, 'now');
  // However long, this is one frame of the two.
  timers.advance(5000);
  expect(calls).toEqual([]);
  timers.advance(1);
  expect(calls).toEqual(['now']);
});

test('cancelled timers stay silent, also when cancelled by one that runs in the same frame', () => {
  const { timers, calls, owner } = started();
  // Shares the function but not the owner, so only the owner tells its timer apart.
  const other = { note: owner.note };
  timers.once(10, owner, () => timers.clearAll(other));
  timers.once(20, other, other.note, 'cancelled');
  timers.loop(10, owner, owner.note, 'cleared');
  timers.clear(owner, owner.note);
  timers.advance(100);
  expect(calls).toEqual([]);
});

test('a loop that clears itself while it runs does not come back', () => {
  const { timers, calls, owner } = started();
  const run = () => {
    calls.push('once');
    // The next turn is queued before the callback runs, so `clear` finds it there and cancels it.
    timers.clear(owner, run);
  };
  timers.loop(10, owner, run);
  for (let i = 0; i < 5; i++) timers.advance(10);
  expect(calls).toEqual(['once']);
});

test('a pause holds all timers where they are', () => {
  const { timers, calls, owner } = started();
  timers.once(100, owner, owner.note, 'done');
  timers.advance(60);
  timers.pause();
  timers.advance(1000);
  timers.resume();
  // 60 and 30 make 90 of the 100 ms; the 1000 during the pause don't count.
  timers.advance(30);
  expect(calls).toEqual([]);
  timers.advance(10);
  expect(calls).toEqual(['done']);
});

test('behind one that fails, the others come in the next frame', () => {
  const { timers, calls, owner } = started();
  timers.once(10, owner, () => {
    throw new Error('broken');
  });
  timers.once(10, owner, owner.note, 'next');
  expect(() => timers.advance(10)).toThrow('broken');
  timers.advance(10);
  expect(calls).toEqual(['next']);
});
