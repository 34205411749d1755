/*
 * Steps tweens by hand with `advance` and reads the fields of the target after each step. Only the
 * promise `done` settles outside these steps, so tests that look at it have to wait.
 */
import { expect, test } from 'vitest';
import { Tweens } from './tweens';

test('moves several fields at once and tells each step and the end', async () => {
  const tweens = new Tweens();
  const view = { y: 0, alpha: 1, name: 'toast' };
  const steps: number[] = [];
  const { done } = tweens.to(view, { y: -100, alpha: 0 }, 2000, { onUpdate: ({ y }) => steps.push(y) });
  // A quarter of 2000 ms, so each field has gone a quarter of its way.
  tweens.advance(500);
  expect(view).toEqual({ y: -25, alpha: 0.75, name: 'toast' });
  tweens.advance(5000);
  await done;
  expect(view.y).toBe(-100);
  expect(steps).toEqual([-25, -100]);
});

test('a stopped tween leaves its target where it is and never counts as done', async () => {
  const tweens = new Tweens();
  const view = { x: 0 };
  const ends: string[] = [];
  void tweens.to(view, { x: 10 }, 100).done.then(() => ends.push('done'));
  tweens.advance(50);
  tweens.clear(view);
  tweens.advance(500);
  // Gives a `then` of a settled promise its turn; without it the list would be empty even if
  // `done` had settled.
  await Promise.resolve();
  expect([view.x, ends]).toEqual([5, []]);
});

test('an endless tween starts over and over', () => {
  const tweens = new Tweens();
  const wheel = { rotation: 0 };
  tweens.to(wheel, { rotation: 360 }, 1000, { repeat: Infinity });
  tweens.advance(250);
  // 3250 ms in all are three full runs and a quarter of the fourth, hence 90 of 360 degrees.
  tweens.advance(3000);
  expect(wheel.rotation).toBeCloseTo(90);
});
