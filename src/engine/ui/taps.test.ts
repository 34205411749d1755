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

/** Taps on and on; a thumb strays a little from tap to tap, and in the long run far. */
function hammer(ms: number, rhythm: number): void {
  for (const end = time + ms; time < end; pass(rhythm - 80)) tap(30 + Math.abs(((time / 40) % 280) - 140));
}

const names = () => heard.map(([name]) => name);

describe.each([200, 300, 400, 500, 600])('a thumb that taps every %i ms', (rhythm) => {
  test('presses nothing that opens beneath it, however long it does', () => {
    open('attack', { answersDown: true });
    hammer(1000, rhythm);
    open('pay');
    hammer(20_000, rhythm);
    expect(names()).not.toContain('pay');
  });

  test('presses nothing that lies beneath what it closes, unless it slowly goes on there', () => {
    open('buy');
    const claim = open('claim');
    claim.clickHandler = () => close(claim);
    hammer(1200, rhythm);
    expect(names()).toEqual([]);
    hammer(3800, rhythm);
    expect(names().includes('buy')).toBe(rhythm === 600);
  });

  test('gets through a choice that opens beneath it, unless it fights', () => {
    open('search');
    hammer(1000, rhythm);
    heard = [];
    const choice = open('choice');
    const opened = time;
    hammer(8000, rhythm);
    expect(names()[0]).toBe('choice');
    expect(heard[0]![1] - opened).toBeLessThanOrEqual(6700);
    close(choice);
  });

  test('presses nothing that takes the place of a button', () => {
    const buy = open('buy');
    const video = Object.assign(buy.parent!.addChild(new Button()).resize(200, 200), { visible: false });
    video.clickHandler = () => heard.push(['video', time]);
    hammer(1000, rhythm);
    Object.assign(buy, { visible: false });
    Object.assign(video, { visible: true });
    hammer(1200, rhythm);
    expect(names()).not.toContain('video');
  });

  test('gets past each further "Continue" within 1.5 s, but not from a fight', () => {
    const fight = open('attack', { answersDown: true });
    hammer(1000, rhythm);
    close(fight);
    heard = [];
    const goOn = (left: number) => {
      const button = open('continue', { leadsOn: true });
      button.clickHandler = () => {
        heard.push(['continue', time]);
        close(button);
        if (left > 0) goOn(left - 1);
      };
    };
    goOn(3);
    hammer(5000, rhythm);
    expect(heard).toEqual([]);
    pass(800);
    hammer(4500, rhythm);
    expect(names()).toEqual(['continue', 'continue', 'continue', 'continue']);
    const waits = heard.slice(1).map(([, at], i) => at - heard[i]![1]);
    expect(Math.max(...waits)).toBeLessThanOrEqual(1500);
  });

  test('strikes on at once when a window has gone by itself', () => {
    open('attack', { answersDown: true });
    hammer(1000, rhythm);
    const window = open('pay');
    hammer(3000, rhythm);
    heard = [];
    close(window);
    hammer(rhythm * 3, rhythm);
    expect(names()).toEqual(['attack', 'attack', 'attack']);
  });
});

test.each([
  ['who has not tapped there', 0, 0],
  ['who has paused', 1, 720],
  ['who has paused long', 1, 1500],
])('%s is answered at once', (_, taps, reading) => {
  open('attack', { answersDown: true });
  for (let i = 0; i < taps; i++) tap();
  heard = [];
  open('pay');
  pass(reading);
  tap();
  expect(names()).toEqual(['pay']);
});

test('who presses just as something opens may press again at once', () => {
  open('attack', { answersDown: true });
  tap();
  pass(1000);
  open('pay');
  pass(100);
  tap();
  expect(names()).toEqual(['attack']);
  pass(300);
  tap();
  expect(names()).toEqual(['attack', 'pay']);
});

test('the second half of a double tap presses neither what has opened nor what lies beneath', () => {
  open('skill', { answersDown: true });
  const claim = open('claim');
  claim.clickHandler = () => close(claim);
  tap();
  pass(120);
  tap();
  expect(names()).toEqual([]);
  const skins = open('skins');
  skins.clickHandler = () => open('find');
  pass(1000);
  tap();
  pass(120);
  tap();
  expect(names()).toEqual([]);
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

test('a neighbour that was there before counts at once', () => {
  const sell = open('buy').parent!.addChild(new Button());
  sell.resize(200, 200).pos(200, 0);
  sell.clickHandler = () => heard.push(['sell', time]);
  tap(190);
  tap(210);
  expect(names()).toEqual(['buy', 'sell']);
});

test('what was scrolled to the finger counts at once', () => {
  const list = stage.addChild(new Panel());
  list.resize(750, 200);
  for (const [i, name] of ['first', 'second', 'third'].entries()) {
    const cell = list.addChild(new Button());
    cell.resize(750, 200).pos(0, i * 200);
    cell.clickHandler = () => heard.push([name, time]);
  }
  stage.touches.press(1, 100, 100);
  for (const y of [80, 0, -120]) stage.touches.move(1, 100, y);
  pass(200);
  stage.touches.release(1, 100, -120);
  pass(100);
  tap();
  expect(names()).toEqual(['second']);
});

test('a thumb that roams over the controls of a fight presses nothing that covers them', () => {
  const attack = open('attack', { answersDown: true });
  const skill = attack.parent!.addChild(new Button()).resize(200, 200).pos(250, 0);
  skill.answersDown = true;
  const roam = (times: number) => {
    for (let i = 0; i < times; i++) {
      tap(i % 2 ? 350 : 100);
      pass(320);
    }
  };
  roam(4);
  const offer = open('pay');
  offer.resize(750, 200);
  roam(10);
  expect(names()).not.toContain('pay');
});
