import { beforeEach, expect, test } from 'vitest';
import { createSkeleton } from './create';
import { UINode } from './node';
import { Stage } from './stage';
import { Timeline } from './timeline';

const stage = new Stage();
let node: UINode;
let timeline: Timeline;
let ends: number;

beforeEach(() => {
  node = new UINode().pos(7, 0);
  ends = 0;
  timeline = new Timeline(
    {
      name: 'ani1',
      tracks: [
        {
          node: 1,
          prop: 'x',
          keys: [
            { t: 0, v: 0 },
            { t: 100, v: 100 },
            { t: 200, v: 200, ease: 'step' },
          ],
        },
      ],
    },
    () => node,
  );
  timeline.on('complete', null, () => {
    ends += 1;
  });
});

test('values run from key to key, and the end is told once', () => {
  timeline.play();
  const seen = [node.x];
  for (let i = 0; i < 5; i++) {
    stage.advance(50);
    seen.push(node.x);
  }
  expect(seen).toEqual([0, 50, 100, 100, 200, 200]);
  expect(ends).toBe(1);
});

test('a hidden node reaches the end as well', () => {
  node.visible = false;
  timeline.play();
  stage.advance(1000);
  expect(ends).toBe(1);
});

test('a play that another one cuts short still ends', () => {
  timeline.play();
  stage.advance(50);
  timeline.play();
  expect([ends, node.x]).toEqual([1, 0]);
  stage.advance(200);
  expect(ends).toBe(2);
});

test('a loop goes on until it is reset, which brings the first look back', () => {
  timeline.play(true);
  stage.advance(250);
  expect([node.x, ends]).toEqual([50, 0]);
  timeline.reset();
  stage.advance(50);
  expect([node.x, ends]).toEqual([7, 0]);
});

test("a figure's clip tells its end, also when the next clip takes over", () => {
  const figure = createSkeleton({
    kind: 'box',
    children: [{ kind: 'box', name: 'arm' }],
    animations: ['wave', 'rest'].map((name) => ({
      name,
      tracks: [
        {
          node: 'arm',
          prop: 'rotation',
          keys: [
            { t: 0, v: 0 },
            { t: 100, v: 90 },
          ],
        },
      ],
    })),
  });
  let stops = 0;
  figure.on('stopped', null, () => {
    stops += 1;
  });
  figure.play('wave');
  stage.advance(50);
  expect(figure.find('arm')?.rotation).toBeCloseTo(45);
  figure.play(1);
  expect(stops).toBe(1);
  stage.advance(100);
  expect(stops).toBe(2);
});

test('a listener may play it again at each end', () => {
  timeline.on('complete', null, () => timeline.play());
  timeline.play();
  stage.advance(250);
  timeline.play();
  expect([ends, timeline.isPlaying]).toEqual([2, true]);
  timeline.offAll();
  timeline.stop();
});

test('a loop ends with the screen that it moves', () => {
  timeline.play(true);
  node.destroy();
  stage.advance(50);
  expect(timeline.isPlaying).toBe(false);
});
