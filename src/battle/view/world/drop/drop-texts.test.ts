import { Object3D } from 'three';
import { beforeAll, expect, test } from 'vitest';
import { ConfigData } from '../../../../data/config/config-data';
import { ItemType } from '../../../../data/config/items';
import { CreateItem } from '../../../../data/records/create-item';
import { startGame } from '../../../../start/fixtures';
import { DropTextItemMediator } from './drop-text-item-mediator';

beforeAll(() => startGame());

test.each([
  ['in the picture', 400],
  ['above it, where the way up is rounded', -50.1],
])('what drops in one place %s can be read line by line, and what lies apart stays where it is', (_, y) => {
  const { ID } = ConfigData.itemConfig.valueList.find(({ Type }) => Type === ItemType.Coin)!;
  const texts = [100, 100, 130, 700].map((x) => {
    const text = new DropTextItemMediator();
    text.SetData(new Object3D(), CreateItem(ID, 50000));
    text.view.pos(x, y);
    return text;
  });
  for (const [i, text] of texts.entries()) text.makeRoom(texts.slice(0, i));
  const [first, ...lines] = texts.map(({ view }) => view.y);
  expect([first, lines.at(-1)]).toEqual([y, y]);
  expect(first! - lines[0]!).toBeGreaterThan(28); // the height of its letters
  expect(lines[0]! - lines[1]!).toBeGreaterThan(28);
});

test('coins by the billion are as short as everywhere else', () => {
  const { ID } = ConfigData.itemConfig.valueList.find(({ Type }) => Type === ItemType.Coin)!;
  const text = new DropTextItemMediator();
  text.SetData(new Object3D(), CreateItem(ID, 100_000_000_000));
  expect(text.view.html_name.text).toBe('100.0B');
});
