/** Currencies, tickets, locks, heroes as gifts, and the things that lie about in battles. */
import { Item } from './items';
import { Id, ItemType, Trait } from './vocabulary';

const plain = (ID: number, Type: number, Quality: number) =>
  Item.add({ ID, Name: `item_${ID}_Name`, Icon: String(ID), Type, Quality });

plain(Id.battleExp, ItemType.BattleExp, 1);
plain(Id.coins, ItemType.Coin, 2);
plain(Id.active, ItemType.Active, 2);
plain(Id.diamonds, ItemType.Diamond, 4);
plain(Id.exp, ItemType.Exp, 1);
plain(Id.dialTicket, ItemType.DialTicket, 4);
plain(Id.allSkills, ItemType.AllSkillsCard, 4);
plain(20003, ItemType.VideoBox, 5);
plain(20004, ItemType.WeaponBox, 3);
plain(20005, ItemType.AdLock, 1);
plain(Id.bossTicket, ItemType.BossTicket, 5);
plain(20007, ItemType.FreeLock, 1);
plain(Id.skipAd, ItemType.SkipAd, 5);

/** Heroes come by threes, one of each career, and each three is finer than the last. */
for (let hero = 104; hero <= 118; hero++) {
  const gift = {
    Icon: String(hero),
    Quality: Math.min(5, Math.ceil((hero - 100) / 3)),
    Param: [String(hero)],
  };
  Item.add(
    { ID: 21000 + hero, Name: `role_${hero}_Name`, Type: ItemType.HeroUnlock, ...gift },
    { ID: 22000 + hero, Name: `role_${hero}_Name`, Type: ItemType.HeroGet, ...gift },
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
prop(11, '104', 50);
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
    Original: [Trait.hp],
    OriginalLevels: [hits],
    Param: groups,
  });
