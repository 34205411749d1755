import { beforeEach, describe, expect, test } from 'vitest';
import { Button } from './button';
import { UINode } from './node';
import { Panel } from './panel';
import { Stage } from './stage';

const frame = 20;

let stage: Stage;
/** What counted, with the milliseconds since the test began. */
let heard: [name: string, time: number][];
let time: number;

beforeEach(() => {
  stage = new Stage();
  heard = [];
  time = 0;
});

/** A button of 200 in a screen of its own, which lies over all that is there. */
function open(name: string, settings: Partial<Button> = {}): Button {
  const screen = stage.addChild(new UINode().resize(750, 1334));
  const button = Object.assign(screen.addChild(new Button()).resize(200, 200), settings);
  button.clickHandler = () => heard.push([name, time]);
  return button;
}

const close = (button: Button) => button.parent!.destroy();

function pass(ms: number): void {
  for (let end = time + ms; time < end; time += frame) stage.advance(frame);
}

function tap(x = 100, held = 80): void {
  stage.touches.press(1, x, 100);
  pass(held);
  stage.touches.release(1, x, 100);
}

/** Taps on and on for a while; a thumb strays a little from tap to tap. */
function hammer(ms: number, rhythm: number): void {
  for (const end = time + ms; time < end; pass(rhythm - 80)) tap(70 + ((time / frame) % 60));
}

const names = () => heard.map(([name]) => name);

describe('who means what has opened', () => {
  test.each([
    ['has not tapped there', 'attack', 0, 0],
    ['taps through menus', 'buy', 1, 420],
    ['has stopped fighting', 'attack', 5, 620],
  ])('and %s is answered', (_, before, taps, reading) => {
    open(before, { answersDown: before === 'attack' });
    for (let i = 0; i < taps; i++) {
      pass(220);
      tap();
    }
    heard = [];
    open('revive');
    pass(reading);
    tap();
    expect(names()).toEqual(['revive']);
  });

  test('is answered while his other thumb rests beside it', () => {
    open('attack', { answersDown: true });
    tap();
    stage.touches.press(2, 180, 100);
    open('revive');
    pass(620);
    tap();
    expect(names()).toEqual(['attack', 'attack', 'revive']);
  });

  test('and pressed too early, beside his last blow, may press again soon', () => {
    open('attack', { answersDown: true });
    tap();
    open('revive').pos(200, 0).parent!.touch = 'on';
    pass(200);
    tap(300);
    expect(names()).toEqual(['attack']);
    pass(340);
    tap(300);
    expect(names()).toEqual(['attack', 'revive']);
  });
});

describe.each([200, 300, 400, 500])('who still taps every %i ms when something opens', (rhythm) => {
  test('presses nothing of it in a fight before he can have stopped', () => {
    open('attack', { answersDown: true });
    hammer(1000, rhythm);
    open('pay');
    hammer(580, rhythm);
    expect(names()).not.toContain('pay');
  });

  test('goes on fighting at once when it has gone by itself', () => {
    open('attack', { answersDown: true });
    hammer(1000, rhythm);
    const window = open('pay');
    hammer(500, rhythm);
    heard = [];
    close(window);
    hammer(rhythm * 3, rhythm);
    expect(names()).toEqual(['attack', 'attack', 'attack']);
  });

  test('presses nothing of it in menus for a moment, then gets on', () => {
    open('search');
    hammer(1000, rhythm);
    heard = [];
    open('choice');
    const opened = time;
    hammer(1200, rhythm);
    expect(names()[0]).toBe('choice');
    expect(heard[0]![1] - opened).toBeGreaterThanOrEqual(400);
  });
});

test('who hammers on in a fight means the fight, however long', () => {
  open('attack', { answersDown: true });
  hammer(1000, 300);
  open('pay');
  hammer(20_000, 300);
  expect(names()).not.toContain('pay');
});

test('fast taps strike a control of the fight that comes under them', () => {
  open('defence', { answersDown: true });
  hammer(1000, 200);
  heard = [];
  open('attack', { answersDown: true });
  hammer(600, 200);
  expect(names()).toEqual(['attack', 'attack', 'attack']);
});

test('a thumb that was held while something opened presses nothing there with its next tap', () => {
  open('attack', { answersDown: true });
  stage.touches.press(1, 100, 100);
  pass(3000);
  open('pay');
  pass(500);
  stage.touches.release(1, 100, 100);
  pass(100);
  tap();
  expect(names()).toEqual(['attack']);
});

test.each([
  ['what it has opened', 'menu', () => open('second')],
  ['a menu that lies beneath', 'menu', close],
  ['a fight that lies beneath', 'fight', close],
])('the second half of a double tap does not press %s', (_, place, act) => {
  open('beneath', { answersDown: place === 'fight' });
  const first = open('first');
  first.clickHandler = () => act(first);
  tap();
  pass(120);
  tap();
  expect(names()).toEqual([]);
  pass(420);
  tap();
  expect(names()).toHaveLength(1);
});

test('a button gives way only where a press counts', () => {
  const isPressed = (button: Button) => {
    stage.touches.press(1, 100, 100);
    pass(60);
    const { scale } = (button as unknown as { view: { scale: { x: number } } }).view;
    const isSmaller = scale.x < 1;
    stage.touches.release(1, 100, 100);
    pass(120);
    return isSmaller;
  };
  const attack = open('attack', { answersDown: true });
  expect(isPressed(attack)).toBe(true);
  const pay = open('pay');
  expect(isPressed(pay)).toBe(false);
  pass(1000);
  expect(isPressed(pay)).toBe(true);
});

test('a neighbour that was there before counts at once, also when what was tapped has changed', () => {
  const buy = open('buy');
  const add = (name: string, x: number) => {
    const button = buy.parent!.addChild(new Button()).resize(200, 200).pos(x, 0);
    button.clickHandler = () => heard.push([name, time]);
    return button;
  };
  add('sell', 200);
  const video = Object.assign(add('video', 0), { visible: false });
  tap(190);
  Object.assign(buy, { visible: false });
  Object.assign(video, { visible: true });
  pass(120);
  tap(190);
  tap(210);
  expect(names()).toEqual(['buy', 'sell']);
});

test.each([
  ['scrolled to the finger', false],
  ['scrolled on by a finger that had stopped the list', true],
])('what was %s counts at once', (_, isGliding) => {
  const list = stage.addChild(new Panel());
  list.resize(750, 200);
  for (let i = 0; i < 20; i++) {
    const cell = list.addChild(new Button());
    cell.resize(750, 200).pos(0, i * 200);
    cell.clickHandler = () => heard.push([`cell ${i}`, time]);
  }
  const scroll = (held: number) => {
    stage.touches.press(1, 100, 100);
    for (const y of [80, 0, -120]) stage.touches.move(1, 100, y);
    pass(held);
    stage.touches.release(1, 100, -120);
    pass(100);
  };
  if (isGliding) scroll(20);
  scroll(200);
  tap();
  expect(heard).toHaveLength(1);
});

test('a thumb that roams over the controls of a fight, and beside them, presses nothing that covers them', () => {
  const attack = open('attack', { answersDown: true });
  const skill = attack.parent!.addChild(new Button()).resize(200, 200).pos(250, 0);
  skill.answersDown = true;
  const roam = (times: number) => {
    for (let i = 0; i < times; i++) {
      tap([100, 350, 225][i % 3]);
      pass(220);
    }
  };
  roam(3);
  const offer = open('pay');
  offer.resize(750, 200);
  roam(10);
  expect(names()).not.toContain('pay');
});
