import { beforeEach, expect, test } from 'vitest';
import { Button } from './button';
import { UINode } from './node';
import { Shade } from './shade';
import { Stage } from './stage';
import { type Touch, touchEvents } from './touches';

let stage: Stage;
let heard: string[];

beforeEach(() => {
  stage = new Stage();
  heard = [];
});

/** A square of 100 at a place, which writes down what it hears. */
function square(parent: UINode, name: string, x: number, y = 0): UINode {
  const node = parent.addChild(new UINode().resize(100, 100).pos(x, y));
  for (const event of touchEvents) node.on(event, null, () => heard.push(`${name} ${event}`));
  return node;
}

function tap(x: number, y: number): void {
  stage.touches.press(1, x, y);
  stage.touches.release(1, x, y);
}

test('a child hears a touch before its parents, and can keep it from them', () => {
  const outer = square(stage, 'outer', 0);
  const inner = square(outer, 'inner', 0);
  tap(50, 50);
  expect(heard).toEqual('inner down,outer down,inner up,outer up,inner click,outer click'.split(','));
  heard = [];
  inner.on('down', null, (touch) => touch.stop());
  stage.touches.press(1, 50, 50);
  expect(heard).toEqual(['inner down']);
});

test('a finger that slides off leaves the node and clicks nothing', () => {
  square(stage, 'a', 0);
  square(stage, 'b', 200);
  stage.touches.press(1, 50, 50);
  stage.touches.move(1, 250, 50);
  stage.touches.release(1, 250, 50);
  expect(heard).toEqual(['a down', 'a out', 'b move', 'b up']);
});

test('fingers do not disturb each other', () => {
  square(stage, 'a', 0);
  square(stage, 'b', 200);
  stage.touches.press(1, 50, 50);
  stage.touches.press(2, 250, 50);
  stage.touches.release(1, 50, 50);
  stage.touches.release(2, 250, 50);
  expect(heard).toEqual(['a down', 'b down', 'a up', 'a click', 'b up', 'b click']);
});

test('a node that caught a touch gets its moves and its release from anywhere', () => {
  const pad = square(stage, 'pad', 0);
  const knob = square(stage, 'knob', 400);
  pad.on('down', null, (touch) => touch.catch(knob));
  stage.touches.press(1, 50, 50);
  heard = [];
  stage.touches.move(1, 700, 900);
  stage.touches.release(1, 700, 900);
  expect(heard).toEqual(['knob move', 'knob up']);
});

test('a touch that the screen takes away is told to all who had it, the stage too', () => {
  square(stage, 'a', 0);
  stage.on('out', null, () => heard.push('stage out'));
  stage.touches.press(1, 50, 50);
  stage.touches.lose(1);
  stage.touches.release(1, 50, 50);
  expect(heard).toEqual(['a down', 'a out', 'stage out']);
});

test.each([
  ['a layer lets touches through its empty places', { touch: 'through' }, 'below'],
  ['a node that nobody listens to is no obstacle', {}, 'below'],
  ['a cover keeps them', { touch: 'on' }, ''],
  ['a hidden cover does not', { touch: 'on', visible: false }, 'below'],
  ['an untouchable one does not', { touch: 'off' }, 'below'],
] as const)('%s', (_, settings, expected) => {
  square(stage, 'below', 0);
  Object.assign(stage.addChild(new UINode().resize(750, 1334)), settings);
  tap(50, 50);
  expect(heard.at(-1)?.split(' ')[0] ?? '').toBe(expected);
});

test('what is dragged follows the finger; the release names the node beneath', () => {
  const slot = square(stage, 'slot', 300);
  const copy = stage.addChild(new UINode().resize(80, 80).pos(10, 10));
  Object.assign(copy, { touch: 'off', zOrder: 99999 });
  let end: Touch | undefined;
  stage.on('up', null, (touch) => {
    end = touch;
  });
  stage.on('down', null, (touch) => touch.carry(copy));
  stage.touches.press(1, 50, 50);
  stage.touches.move(1, 200, 60);
  stage.touches.release(1, 350, 60);
  expect([copy.x, copy.y, end?.target]).toEqual([310, 20, slot]);
});

test('a press on a hand that points at a button is one on the button, not on what lies beneath', () => {
  square(stage, 'other', 200);
  const button = square(stage, 'button', 0);
  stage.addChild(new UINode().resize(100, 100).pos(200, 0)).standsFor = button;
  tap(250, 50);
  expect(heard).toEqual(['button down', 'button up', 'button click']);
});

test('a shade lets touches through its hole only', () => {
  square(stage, 'below', 0);
  const shade = stage.addChild(new Shade());
  shade.cutCircle(50, 50, 40);
  tap(50, 50);
  expect(heard).toContain('below click');
  heard = [];
  tap(12, 12);
  shade.close();
  tap(50, 50);
  expect(heard).toEqual([]);
});

test('a button has one handler, which may close the screen; disabled it does nothing but still covers', () => {
  square(stage, 'below', 0);
  const button = stage.addChild(new Button());
  button.resize(100, 100);
  button.clickHandler = () => heard.push('old');
  button.clickHandler = () => {
    heard.push('new');
    button.destroy();
  };
  button.disabled = true;
  tap(50, 50);
  expect(heard).toEqual([]);
  button.disabled = false;
  tap(50, 50);
  expect(heard).toEqual(['new']);
  stage.advance(420);
  tap(50, 50);
  expect(heard).toContain('below click');
});

test.each([
  ['at once is not meant for what lies beneath', 100, 60, []],
  ['counts later', 420, 60, ['below click']],
  ['counts elsewhere', 100, 150, ['below click']],
])('after a press that closed its window, a second one %s', (_, ms, x, expected) => {
  square(stage, 'below', 0).resize(200, 100);
  const button = stage.addChild(new Button());
  button.resize(100, 100);
  button.clickHandler = () => button.removeSelf();
  tap(50, 50);
  stage.advance(ms);
  tap(x, 50);
  expect(heard.filter((event) => event.endsWith('click'))).toEqual(expected);
});
