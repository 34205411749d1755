import { AppLog } from '../../app/app-log';
import { ItemInfo } from './item-info';

/** A new item, complete with its attributes and skills, that nobody owns yet. */
export function CreateItem(id: number, count: number): ItemInfo {
  const item = new ItemInfo();
  item.ID = id;
  item.count = count;
  completeItem(item);
  return item;
}

/** Gives an item what its row says. One whose row names a skill that is gone is of less use, but stays. */
export function completeItem(item: ItemInfo): void {
  item.RefreshItemData();
  try {
    item.InitSkills();
  } catch (error) {
    AppLog.error(error);
  }
  item.commit();
}
