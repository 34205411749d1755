import { ItemInfo } from './item-info';

/** A new item, complete with its attributes and skills, that nobody owns yet. */
export function CreateItem(id: number, count: number): ItemInfo {
  const item = new ItemInfo();
  item.ID = id;
  item.count = count;
  item.RefreshItemData();
  item.InitSkills();
  item.commit();
  return item;
}
