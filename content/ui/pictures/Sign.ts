/** What each day brings: money in heaps, all else as the bag shows it. */
import { KnownItem } from '../../../src/data/config/known-items';
import '../../tables/economy';
import { Item } from '../../tables/economy/items';
import { signIn } from '../../tables/economy/sign-in';
import { heap } from '../art/heap';
import { drawnIcons, heroIcons } from '../drawn';
import { coin, gem, pictures } from '../kit';
import { drawings } from './Texture/ItemIcon';

const size = 132;
const money: Record<number, typeof gem> = { [KnownItem.Diamonds]: gem, [KnownItem.Coins]: coin };

export default pictures((files) => {
  const icons = {
    ...drawings(size),
    ...drawnIcons(files, 'item', size),
    ...heroIcons(drawnIcons(files, 'role', size)),
  };
  const days = signIn.flatMap(([item, count], at) => {
    const rows = count < 200 ? 2 : 3;
    const icon = icons[Item.get(item)?.Icon ?? ''];
    const picture = money[item] ? heap(money[item](72 - 4 * rows), size, rows) : icon;
    return picture ? [[`image_day${at + 1}`, picture]] : []; // the tables' own check names an item that is none
  });
  return Object.fromEntries(days);
});
