import { Constants } from '../../app/constants';
import { AddItemCmd } from '../records/add-item-cmd';
import { CreateItem, completeItem } from '../records/create-item';
import type { ItemData } from '../records/item-data';
import { LoadRecordCmd } from './load-record-cmd';

const firstWeapons = [Constants.def_weaponId_1, Constants.def_weaponId_2, Constants.def_weaponId_3];

export class GetItemInfoCmd extends LoadRecordCmd<'itemData'> {
  protected readonly record = 'itemData';
  protected override readonly message = '加载物品数据';
  protected override readonly code = '2005';

  protected override revive({ items }: ItemData): void {
    items.forEach(completeItem);
  }

  protected override begin(inventory: ItemData): void {
    for (const id of firstWeapons) inventory.AddItem(CreateItem(id, 1));
    void new AddItemCmd(this.app).send(CreateItem(Constants.BossTickId, 0));
  }
}
