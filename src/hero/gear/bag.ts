import type { CareerType } from '../../data/config/career-type';
import { EquipType } from '../../data/config/items';
import type { ItemData } from '../../data/records/item-data';
import type { ItemInfo } from '../../data/records/item-info';

/** Equally strong ones keep their order. */
function strongestFirst(items: readonly ItemInfo[]): ItemInfo[] {
  return items
    .map((item) => ({ item, power: item.fight }))
    .sort((one, other) => other.power - one.power)
    .map(({ item }) => item);
}

export const isBetter = (item: ItemInfo, worn: ItemInfo | null | undefined): boolean =>
  !worn || worn.fight < item.fight;

/** What a hero could still wear, the strongest first. Each list is made once; after a change of the items make a new bag. */
export class Bag {
  private readonly lists = new Map<EquipType, readonly ItemInfo[]>();
  private strongestRune: ItemInfo | null | undefined;

  constructor(
    private readonly items: ItemData,
    private readonly career: CareerType,
  ) {}

  of(kind: EquipType): readonly ItemInfo[] {
    const known = this.lists.get(kind);
    if (known) return known;
    const isRune = kind >= EquipType.ATK;
    const list = strongestFirst(
      isRune ? this.items.GetRuneByType(kind) : this.items.GetEquipByTypeAndCareer(kind, this.career),
    );
    this.lists.set(kind, list);
    return list;
  }

  /** The best item of a kind, if it is better than what is worn. */
  better(kind: EquipType, worn: ItemInfo | null): ItemInfo | null {
    const best = this.of(kind)[0];
    return best && isBetter(best, worn) ? best : null;
  }

  /** The best rune for a place: an empty one takes any kind, a full one only its own. */
  betterRune(worn: ItemInfo | null): ItemInfo | null {
    if (worn) return this.better(worn.config.EquipType, worn);
    this.strongestRune ??= strongestFirst(this.items.GetAllRunes())[0] ?? null;
    return this.strongestRune;
  }
}
