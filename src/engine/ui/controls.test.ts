import { beforeEach, expect, test } from 'vitest';
import { CheckBox } from './check-box';
import { ImageNode } from './image';
import { UINode } from './node';
import { Panel } from './panel';
import { Stage } from './stage';
import { TabBar } from './tab-bar';
import { TextInput } from './text-input';

let stage: Stage;

beforeEach(() => {
  stage = new Stage();
});

function tap(x: number, y: number): void {
  stage.touches.press(1, x, y);
  stage.touches.release(1, x, y);
}

test('a tab bar tells each choice, the same one again too, and shows the chosen tab', () => {
  const bar = new TabBar();
  const chosen: number[] = [];
  bar.selectHandler = (index) => chosen.push(index);
  const tabs = [0, 100, 200].map((x) => {
    const tab = bar.addChild(new CheckBox());
    tab.skin = 'Texture/tab_off.png';
    tab.resize(100, 50).pos(x, 0);
    return tab;
  });
  stage.addChild(bar);
  tap(150, 20);
  tap(150, 20);
  bar.selectedIndex = 2;
  expect(chosen).toEqual([1, 1, 2]);
  expect(tabs.map(({ skin }) => skin)).toEqual([
    'Texture/tab_off.png',
    'Texture/tab_off.png',
    'Texture/tab_on.png',
  ]);
});

test('a check box changes at a touch and says so; code changes it in silence', () => {
  const box = stage.addChild(new CheckBox());
  box.resize(50, 50);
  let changes = 0;
  box.on('change', null, () => {
    changes += 1;
  });
  box.selected = true;
  tap(10, 10);
  expect([box.selected, changes]).toEqual([false, 1]);
});

test('a text input keeps to its length and shows its hint while it is empty', () => {
  const input = Object.assign(new TextInput(), { maxChars: 3, prompt: 'code' });
  expect(input.label.text).toBe('code');
  input.text = '兑换码12';
  expect([input.text, input.label.text]).toEqual(['兑换码', '兑换码']);
});

test('a panel scrolls as far as its children reach, and they are touched where they are seen', () => {
  const panel = stage.addChild(new Panel());
  panel.resize(200, 100);
  const child = panel.addChild(new UINode().resize(200, 50).pos(0, 300));
  let clicks = 0;
  child.on('click', null, () => {
    clicks += 1;
  });
  panel.scrollValue = 1000;
  expect([panel.scrollValue, child.localToGlobal().y]).toEqual([250, 50]);
  tap(10, 60);
  tap(10, 150);
  expect(clicks).toBe(1);
  panel.height = 200;
  expect(panel.scrollValue, 'no gap below the last child when there is more room').toBe(150);
});

test('an open dialog keeps touches from what lies beneath, until it is closed', () => {
  const below = stage.addChild(new UINode().resize(750, 1334));
  let clicks = 0;
  below.on('click', null, () => {
    clicks += 1;
  });
  stage.addChild(stage.dialogs);
  const dialog = new ImageNode();
  dialog.resize(400, 300);
  stage.dialogs.popup(dialog);
  tap(10, 10);
  expect(clicks).toBe(0);
  stage.advance(1000);
  expect(dialog.localToGlobal()).toEqual({ x: 175, y: 517 });
  stage.dialogs.close(dialog);
  stage.advance(1000);
  tap(10, 10);
  expect([clicks, dialog.destroyed]).toEqual([1, false]);
});
