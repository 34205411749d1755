/*
 * Checks the order, the lengths and the fault handling of a frame through callbacks that write
 * into a list. Each test makes its own loop and list, drives the loop with `run` and compares what
 * was written, so no test depends on another.
 */
import { expect, test } from 'vitest';
import { FrameLoop, phases } from './frame-loop';

test('phases run in order, and callbacks within one in order of registration', () => {
  const loop = new FrameLoop();
  const calls: string[] = [];
  // Registered back to front, so the expected order can only come from the loop.
  for (const phase of [...phases].reverse()) loop.add(phase, () => calls.push(phase));
  loop.add('logic', () => calls.push('second'));
  loop.run(16);
  expect(calls).toEqual(['logic', 'second', 'contacts', 'update', 'lateUpdate', 'animate', 'draw']);
});

test('a slow screen shows one picture after several frames of logic', () => {
  const loop = new FrameLoop();
  const calls: string[] = [];
  for (const phase of ['logic', 'draw'] as const) loop.add(phase, (ms) => calls.push(`${phase} ${ms}`));
  // Two logic frames of 20 ms come before a picture of 50 ms; the next picture has none due, so
  // only `draw` runs.
  loop.run(50, 2, 20);
  loop.run(5, 0, 20);
  expect(calls).toEqual(['logic 20', 'logic 20', 'draw 50', 'draw 5']);
});

test('callbacks may remove themselves and others and add new ones while they run', () => {
  const loop = new FrameLoop();
  const calls: string[] = [];
  const once = () => {
    calls.push('once');
    loop.remove('logic', once);
    loop.remove('logic', removed);
    // Joins behind the count taken when the run began, so it is first called in the second run.
    loop.add('logic', added);
  };
  const removed = () => calls.push('removed');
  const last = () => calls.push('last');
  const added = () => calls.push('added');
  for (const call of [once, removed, last]) loop.add('logic', call);
  loop.run(16);
  expect(calls).toEqual(['once', 'last']);
  loop.run(16);
  expect(calls).toEqual(['once', 'last', 'last', 'added']);
});

test('one that fails stops its phase for this frame, and nothing else', () => {
  const loop = new FrameLoop();
  const calls: string[] = [];
  const fail = () => {
    // Gone before it throws, so the second run gets past it to `next`.
    loop.remove('logic', fail);
    throw new Error('broken');
  };
  loop.add('logic', fail);
  loop.add('logic', () => calls.push('next'));
  loop.add('draw', () => calls.push('drawn'));
  expect(() => loop.run(16)).toThrow('broken');
  expect(calls).toEqual(['drawn']);
  loop.run(16);
  expect(calls).toEqual(['drawn', 'next', 'drawn']);
});
