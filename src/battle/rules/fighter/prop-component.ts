/*
 * Keeps the items that work when somebody is about to die, in one stack for each ID, and spends
 * one of each stack at a time.
 */
import { LogicData } from '../../../app/logic-data';
import { GetRandomInt } from '../../../app/utils/random';
import { KnownItem } from '../../../data/config/known-items';
import type { ItemInfo } from '../../../data/records/item-info';
import { SkillUtils } from '../skill/skill-utils';
import type { BattleEntity } from './battle-entity';

/** Items that save somebody from a deadly blow. */
export class PropComponent extends LogicData {
  readonly nearDeathItem: ItemInfo[] = [];

  AddNearDeathItem(item: ItemInfo): void {
    const held = this.getNearDeathById(item.ID);
    // The held stack takes over the count and the new object is dropped. A first item is kept as
    // the very object given, so later counts change the caller's too.
    if (held) held.count += item.count;
    else this.nearDeathItem.push(item);
  }

  getNearDeathById(id: number): ItemInfo | null {
    return this.nearDeathItem.find((item) => item.ID === id) ?? null;
  }

  RemoveNearDeathItem(id: number, count: number): void {
    // Backwards, since removing an entry shifts those behind it. Taking more than is held just
    // removes the stack.
    for (let i = this.nearDeathItem.length - 1; i >= 0; i--) {
      const item = this.nearDeathItem[i]!;
      if (item.ID !== id) continue;
      item.count -= count;
      if (item.count <= 0) this.nearDeathItem.splice(i, 1);
    }
  }

  /** Uses one of each kind at once. */
  useNearDeathItem(target: BattleEntity): void {
    // Backwards again, as RemoveNearDeathItem() may cut out entry i: stacks of 2 and 1 become a
    // single stack of 1.
    for (let i = this.nearDeathItem.length - 1; i >= 0; i--) {
      const item = this.nearDeathItem[i]!;
      if (item.ID === KnownItem.LifeSaver) {
        // Replaces the hit points instead of adding to them, and comes before the skills, which
        // then meet somebody who has some again.
        target.currentAttribute.hp = GetRandomInt(1, 6);
        target.currentAttribute.commit();
      }
      for (const skill of item.skills) SkillUtils.CastAtOnce(target, skill);
      this.RemoveNearDeathItem(item.ID, 1);
    }
  }
}
