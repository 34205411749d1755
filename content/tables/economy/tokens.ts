/** Currencies, tickets, locks, heroes as gifts, and the things that lie about in battles. */
import { ItemType } from '../../../src/data/config/items';
import { KnownItem } from '../../../src/data/config/known-items';
import { heroIds } from '../../model/names';
import { Trait } from '../vocabulary';
import { Item } from './items';

const plain = (ID: number, Type: number, Quality: number) =>
  Item.add({ ID, Name: `item_${ID}_Name`, Icon: String(ID), Type, Quality });

plain(KnownItem.BattleExp, ItemType.Battle_Exp, 1);
plain(KnownItem.Coins, ItemType.Coin, 2);
plain(KnownItem.Active, ItemType.Active, 2);
plain(KnownItem.Diamonds, ItemType.Diamond, 4);
plain(KnownItem.Exp, ItemType.Exp, 1);
plain(KnownItem.DialTicket, ItemType.Lottery_Card, 4);
plain(KnownItem.AllSkills, ItemType.Skill_All_Card, 4);
plain(20003, ItemType.Solid_Box, 5);
plain(20004, ItemType.Weapon_Box, 3);
plain(20005, ItemType.Merge_Lock, 1);
plain(KnownItem.BossTicket, ItemType.Boss_Ticket, 5);
plain(20007, ItemType.Merge_NoAdLock, 1);
plain(KnownItem.SkipAd, ItemType.EXEMPT_AD, 5);

/** Heroes come by threes, one of each career, and each three is finer than the last. The first are there from the start. */
for (const hero of heroIds.slice(3)) {
  const gift = {
    Icon: String(hero),
    Quality: Math.min(5, Math.ceil((hero - 100) / 3)),
    Param: [String(hero)],
  };
  Item.add(
    { ID: 21000 + hero, Name: `role_${hero}_Name`, Type: ItemType.Character_Unlock, ...gift },
    { ID: 22000 + hero, Name: `role_${hero}_Name`, Type: ItemType.Character_Get, ...gift },
  );
}

const prop = (ID: number, skill: string, level: number) =>
  Item.add({
    ID,
    Name: `item_${ID}_Name`,
    Icon: String(ID),
    Quality: 1,
    Original: [skill],
    OriginalLevels: [level],
  });
prop(8, '101', 1);
prop(9, '102', 1);
prop(10, '103', 1);
prop(KnownItem.LifeSaver, '104', 50);
prop(1051, '103', 10);

/** A breakable thing takes as many hits as its hit points; `groups` say what falls out. */
export const breakable = (
  ID: number,
  Res: string,
  hits: number,
  Quality: number,
  groups: string[],
  Name = `item_${ID}_Name`,
): void =>
  Item.add({
    ID,
    Name,
    Res,
    Type: ItemType.Chest,
    Quality,
    Original: [Trait.maxHp],
    OriginalLevels: [hits],
    Param: groups,
  });
