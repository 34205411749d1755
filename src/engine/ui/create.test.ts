import { beforeEach, expect, test } from 'vitest';
import type { Button } from './button';
import { createView, installScenes, pathOfRegisteredName } from './create';
import type { List } from './list';
import { Stage } from './stage';
import type { Timeline } from './timeline';
import type { View } from './view';

beforeEach(() => {
  installScenes({
    'Lobby/SlotItem': {
      kind: 'view',
      width: 100,
      height: 100,
      children: [{ kind: 'label', var: 'text_level', text: '1', id: 2 }],
    },
    'Lobby/Lobby': {
      kind: 'view',
      width: 750,
      height: 1334,
      children: [
        { kind: 'view', view: 'ui.Lobby.SlotItemUI', var: 'Slot_0', x: 5, id: 2 },
        { kind: 'view', view: 'ui.Lobby.SlotItemUI', var: 'Slot_1', x: 110 },
        {
          kind: 'button',
          var: 'btn',
          text: '开始',
          size: 30,
          children: [{ kind: 'image', name: 'adNormal' }],
        },
        {
          kind: 'list',
          var: 'list',
          width: 750,
          height: 300,
          cell: { kind: 'view', view: 'ui.Lobby.SlotItemUI', name: 'render' },
        },
      ],
      animations: [{ name: 'ani1', tracks: [{ node: 2, prop: 'y', keys: [{ t: 0, v: 9 }] }] }],
    },
  });
});

type Slot = View & { text_level: { text: string } };
interface Lobby extends View {
  Slot_0: Slot;
  Slot_1: Slot;
  btn: Button;
  list: List<Slot>;
  ani1: Timeline;
}

test('named parts become fields of the view that describes them', () => {
  const view = createView('Lobby/Lobby') as Lobby;
  view.Slot_0.text_level.text = '7';
  expect(view.Slot_1.text_level.text).toBe('1');
  expect('text_level' in view).toBe(false);
  expect([view.Slot_1.x, view.Slot_1.width, view.Slot_1.scenePath]).toEqual([110, 100, 'Lobby/SlotItem']);
  expect([view.btn.text, view.btn.label.size]).toEqual(['开始', 30]);
  expect(view.btn.find('adNormal')).toBeDefined();
});

test('the cells of a list are views', () => {
  const view = createView('Lobby/Lobby') as Lobby;
  view.list.renderHandler = (cell, index) => {
    cell.text_level.text = `${cell.dataSource}${index}`;
  };
  view.list.array = ['a', 'b'];
  new Stage().addChild(view);
  expect(view.list.cells.map((cell) => cell.text_level.text)).toEqual(['a0', 'b1']);
});

test("timelines move the nodes of their own scene, whatever an embedded one's numbers are", () => {
  const view = createView('Lobby/Lobby') as Lobby;
  view.ani1.play();
  expect(view.Slot_0.y).toBe(9);
});

test('registered names lead to paths', () => {
  expect(pathOfRegisteredName('ui.Battle.killMesageItemUI')).toBe('Battle/killMesageItem');
  expect(pathOfRegisteredName('ui.GuideViewUI')).toBe('GuideView');
  expect((createView('Lobby/SlotItem') as View).registeredName).toBe('ui.Lobby.SlotItemUI');
  expect(() => createView('No/Such')).toThrow('No/Such');
});
