import { Object3D } from 'three';
import { beforeAll, expect, test } from 'vitest';
import { ConfigData } from '../../../../data/config/config-data';
import { ItemType } from '../../../../data/config/items';
import { CreateItem } from '../../../../data/records/create-item';
import { startGame } from '../../../../start/fixtures';
import { DropTextItemMediator } from './drop-text-item-mediator';

beforeAll(() => startGame());

test('what drops in one place can be read line by line, and what lies apart stays where it is', () => {
  const { ID } = ConfigData.itemConfig.valueList.find(({ Type }) => Type === ItemType.Coin)!;
  const texts = [100, 100, 130, 700].map((x) => {
    const text = new DropTextItemMediator();
    text.SetData(new Object3D(), CreateItem(ID, 50000));
    text.view.pos(x, 400);
    return text;
  });
  for (const [i, text] of texts.entries()) text.makeRoom(texts.slice(0, i));
  const [first, ...lines] = texts.map(({ view }) => view.y);
  expect([first, lines.at(-1)]).toEqual([400, 400]);
  expect(first! - lines[0]!).toBeGreaterThan(28); // the height of its letters
  expect(lines[0]! - lines[1]!).toBeGreaterThan(28);
});
