import { beforeEach, expect, test } from 'vitest';
import { List } from './list';
import { UINode } from './node';
import { Stage } from './stage';

let stage: Stage;
let list: List;
let made: number;
let filled: number[];

beforeEach(() => {
  stage = new Stage();
  list = new List();
  made = 0;
  filled = [];
  list.createCell = () => {
    made += 1;
    return new UINode().resize(100, 40);
  };
  list.resize(200, 200);
  list.spaceY = 10;
  list.columns = 1;
  list.renderHandler = (_, index) => filled.push(index);
  list.array = Array.from({ length: 100 }, (_, index) => `entry ${index}`);
  stage.addChild(list);
  stage.prepare();
});

const shown = () => list.cells.map((cell) => cell.dataSource);

function frames(count: number): void {
  for (let i = 0; i < count; i++) stage.advance(16);
}

test('only cells in view exist, and scrolling uses them again', () => {
  expect(filled).toEqual([0, 1, 2, 3]);
  filled = [];
  list.scrollValue = 70;
  stage.prepare();
  expect(filled).toEqual([4, 5]);
  for (let at = 0; at < 4000; at += 30) {
    list.scrollValue = at;
    stage.prepare();
  }
  expect(made).toBe(5);
});

test('it scrolls to an entry, but not beyond its end', () => {
  list.scrollTo(10);
  expect(shown()[0]).toBe('entry 10');
  list.scrollTo(99);
  expect(list.scrollValue).toBe(100 * 50 - 10 - 200);
  list.array = ['only'];
  expect([list.scrollValue, shown()]).toEqual([0, ['only']]);
});

test('refreshing fills every cell in view anew', () => {
  filled = [];
  list.refreshCells();
  stage.prepare();
  expect(filled).toEqual([0, 1, 2, 3]);
});

test('cells stand in columns, or run sideways', () => {
  list.columns = 0;
  expect(list.cells.slice(0, 3).map(({ x, y }) => [x, y])).toEqual([
    [0, 0],
    [100, 0],
    [0, 50],
  ]);
  Object.assign(list, { direction: 'horizontal', columns: 1, spaceX: 5 });
  expect(list.cells.map(({ x, y }) => [x, y])).toEqual([
    [0, 0],
    [105, 0],
  ]);
});

test('a list held between edges fills its lines by the room it gets', () => {
  const held = Object.assign(new List(), {
    createCell: list.createCell,
    left: 0,
    right: 0,
    array: [1, 2, 3],
  });
  expect(held.width).toBe(100);
  stage.addChild(held);
  expect([held.width, held.columns]).toEqual([750, 7]);
});

function flick(from: number, to: number): void {
  stage.touches.press(1, 50, from);
  for (let step = 1; step <= 5; step++) {
    stage.touches.move(1, 50, from + ((to - from) * step) / 5);
    stage.advance(16);
  }
  stage.touches.release(1, 50, to);
}

test('a flick glides on after the finger has gone, and a cell under it is not clicked', () => {
  let clicks = 0;
  list.cells[2]!.on('click', null, () => {
    clicks += 1;
  });
  flick(120, 20);
  const lifted = list.scrollValue;
  frames(200);
  expect(list.scrollValue).toBeGreaterThan(lifted + 50);
  expect(clicks).toBe(0);
});

test('pulled beyond its end it gives way and comes back', () => {
  flick(20, 190);
  expect(list.scrollValue).toBeLessThan(0);
  frames(100);
  expect(list.scrollValue).toBe(0);
});

test.each([
  ['a gliding list only stops it', 120, 20, 3, 0],
  ['a list that comes back from beyond its end only stops it', 20, 190, 3, 0],
  ['a list that hardly moves any more presses', 120, 20, 80, 1],
])('a finger on %s', (_, from, to, wait, expected) => {
  let clicks = 0;
  list.on('click', null, () => {
    clicks += 1;
  });
  flick(from, to);
  frames(wait);
  const stopped = list.scrollValue;
  stage.touches.press(1, 50, 70);
  frames(5);
  expect(list.scrollValue).toBe(stopped);
  stage.touches.release(1, 50, 70);
  expect(clicks).toBe(expected);
  frames(100);
  expect(list.scrollValue).toBe(Math.max(0, stopped));
});

test('a finger that rolls a little still presses', () => {
  let clicks = 0;
  list.cells[1]!.on('click', null, () => {
    clicks += 1;
  });
  flick(60, 78);
  expect([clicks, list.scrollValue]).toEqual([1, 0]);
});

test('a list under a finger stays when the screen gets another size, which brings a picture without time', () => {
  stage.touches.press(1, 50, 120);
  for (const y of [90, 70]) stage.touches.move(1, 50, y);
  stage.advance(0);
  stage.touches.release(1, 50, 70);
  frames(100);
  expect(list.scrollValue).toBe(20);
});

test('scrolling by touch can be switched off', () => {
  list.scrollEnabled = false;
  flick(120, 20);
  frames(50);
  expect(list.scrollValue).toBe(0);
});

test('a list without a size of its own can be held to an edge before anything else is known', () => {
  const held = new List();
  held.createCell = () => new UINode().resize(100, 40);
  held.left = 20;
  stage.addChild(held);
  expect([held.x, held.columns]).toEqual([20, 1]);
  held.right = 20;
  expect([held.width, held.columns]).toEqual([710, 7]);
});

test('the wheel scrolls what lies under the mouse, and passes on what a list can not use', () => {
  const side = new List();
  side.direction = 'horizontal';
  side.createCell = () => new UINode().resize(100, 40);
  side.resize(200, 40).pos(0, 300);
  side.array = Array(10).fill(0);
  stage.addChild(side);
  stage.prepare();
  const { touches } = stage;
  touches.wheel(50, 50, 0, 30);
  touches.wheel(50, 310, 0, 20);
  touches.wheel(50, 700, 0, 10);
  expect([list.scrollValue, side.scrollValue]).toEqual([30, 20]);
  touches.wheel(50, 50, 0, 100);
  frames(120);
  expect(list.scrollValue).toBeCloseTo(130, -1);
  expect(touches.wheel(50, 50, 0, -500)).toBe(true);
  frames(120);
  expect(list.scrollValue).toBe(0);
  expect(touches.wheel(50, 50, 0, -500), 'a page around the game may scroll').toBe(false);
});

test('a long list can open with whole cells, a short one keeps its spaces', () => {
  const feet = () => list.cells.map(({ y, height }) => y + height);
  list.resize(200, 180);
  list.opensWhole = true;
  expect(feet()).toEqual([40, 110, 180]);
  list.scrollTo(99);
  expect(feet().at(-1)! - list.scrollValue).toBe(180);
  list.array = ['one', 'two'];
  expect(feet()).toEqual([40, 90]);
});
