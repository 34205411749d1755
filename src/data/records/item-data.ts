/*
 * Holds the player's items in one list, which is searched by row id, by unique key or by kind.
 * AddItem keeps it sorted by quality, and both adding and removing send ITEM_CHANGE. The queries
 * for equipment and runes go through unworn, so they return only pieces that aren't marked as
 * worn, in the order of the list.
 */
import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import type { CareerType } from '../config/career-type';
import { EquipType } from '../config/items';
import { ItemInfo } from './item-info';

/** Everything that the player owns, the lowest quality first. */
@Serializable()
export class ItemData extends LogicData {
  /** An item came, went or was spent. */
  static readonly ITEM_CHANGE = notice('item-change');

  @JsonProperty({ type: { category: 'Array', subType: ItemInfo } }) items: ItemInfo[] = [];

  AddItem(item: ItemInfo): void {
    this.items.push(item);
    this.items.sort((one, other) => one.quality - other.quality);
    this.ItemChange();
  }

  RemoveItem(item: ItemInfo): void {
    // Compares by identity: an equal copy isn't found, and then nothing is removed or announced.
    const index = this.items.indexOf(item);
    if (index < 0) return;
    this.items.splice(index, 1);
    this.ItemChange();
  }

  ItemChange(): void {
    this.changeProperty(ItemData.ITEM_CHANGE);
  }

  GetItemByConfigId(id: number): ItemInfo | null {
    return this.items.find((item) => item.ID === id) ?? null;
  }

  /** How many of a kind the player has in his stack. */
  countOf(id: number): number {
    return this.GetItemByConfigId(id)?.count ?? 0;
  }

  GetWeaponById(id: number): ItemInfo | null {
    return this.GetItemByConfigId(id);
  }

  GetItemUnique(unique: string | null): ItemInfo | null {
    return this.items.find((item) => item.unique === unique) ?? null;
  }

  GetEquipByTypeAndCareer(type: EquipType, career: CareerType): ItemInfo[] {
    // A weapon type that belongs to CareerType.All passes for every career.
    return this.unworn((equipType) => equipType === type).filter((item) =>
      ItemInfo.IsCareerWeapon(item, career),
    );
  }

  GetRuneByType(type: EquipType): ItemInfo[] {
    return this.unworn((equipType) => equipType === type);
  }

  GetAllRunes(): ItemInfo[] {
    // Relies on the order of EquipType: ATK and whatever has a higher value counts as a rune.
    return this.unworn((equipType) => equipType >= EquipType.ATK);
  }

  /** The best weapon of a career is the one with the highest id. */
  GetMaxLevelCareerWeapon(career: CareerType): ItemInfo | null {
    const weapons = this.GetEquipByTypeAndCareer(EquipType.Weapon, career);
    // Ids 101, 103 and 102 give 103; without a weapon the answer is null.
    return weapons.reduce<ItemInfo | null>((best, item) => (best && best.ID >= item.ID ? best : item), null);
  }

  private unworn(isWanted: (type: EquipType) => boolean): ItemInfo[] {
    return this.items.filter((item) => !item.state && isWanted(item.config.EquipType));
  }
}
