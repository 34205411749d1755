import { bench, describe } from 'vitest';
import { createView, installScenes } from './create';
import type { NodeDesc } from './description';
import { List } from './list';
import { Stage } from './stage';
import { View } from './view';

/** A cell of 10 nodes, as most screens have them. */
const cell: NodeDesc = {
  kind: 'image',
  skin: 'Texture/slot.png',
  width: 160,
  height: 120,
  children: [
    { kind: 'image', skin: 'Texture/ItemIcon/10001.png', centerX: 0, centerY: 0, width: 80, height: 80 },
    {
      kind: 'label',
      text: '等级 12',
      size: 24,
      stroke: 5,
      align: 'right',
      right: 8,
      bottom: 4,
      width: 90,
      height: 30,
    },
    {
      kind: 'button',
      skin: 'Texture/btn_green.png',
      width: 120,
      height: 50,
      text: '升级',
      centerX: 0,
      bottom: 4,
    },
    {
      kind: 'box',
      left: 0,
      right: 0,
      top: 0,
      bottom: 0,
      children: Array(5).fill({ kind: 'image', skin: 'a.png' }),
    },
  ],
};

installScenes({
  Heavy: { kind: 'view', width: 750, height: 1334, children: Array(40).fill(cell) },
});

describe('2D screens', () => {
  bench('build a view of 400 nodes', () => {
    createView('Heavy');
  });

  const stage = new Stage();
  const view = stage.addChild(createView('Heavy'));
  let step = 0;
  bench('a frame with 400 nodes, 100 of which move', () => {
    step += 1;
    for (let i = 0; i < 40; i++) view.children[i]!.x = step % 100;
    stage.prepare();
  });

  const list = new List();
  list.createCell = () => new View().resize(700, 100);
  list.resize(750, 1000);
  list.array = Array(200).fill(0);
  const listStage = new Stage();
  listStage.addChild(list);
  bench('scroll a list of 200 entries by a frame', () => {
    step += 1;
    list.scrollValue = (step * 40) % 18000;
    listStage.prepare();
  });
});
